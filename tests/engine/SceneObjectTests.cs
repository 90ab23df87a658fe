/*
 * Checks how scene objects live on the stage: the order of their hooks, searches, changes of
 * parent, and the loading and unloading of scenes. The injector and each Teller write to one list,
 * so it holds the whole sequence. Tests build objects with Make, add them to a scene and run
 * frames. TakeLog then returns what was logged since its last call and empties the list.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine;

public sealed class SceneObjectTests : StageTest
{
    private readonly List<string> log = [];

    public SceneObjectTests() => stage.Injector = injected => log.Add($"inject {((Component)injected).Name}");

    private sealed class Teller(List<string> log) : Component
    {
        protected override void OnCreate() => log.Add($"create {Name}");
        protected override void OnFirstEnable() => log.Add($"first {Name}");
        protected override void OnEnable() => log.Add($"enable {Name}");
        protected override void OnStart() => log.Add($"start {Name}");
        protected override void OnFixedStep() => log.Add($"fixed {Name}");
        protected override void OnFrame() => log.Add($"frame {Name}");
        protected override void OnLateFrame() => log.Add($"late {Name}");
        protected override void OnDisable() => log.Add($"disable {Name}");
        protected override void OnDestroy() => log.Add($"destroy {Name}");
    }

    /// <summary>
    /// No hook runs here. Hooks wait until the object joins a scene, so a child made first still
    /// logs after its parent.
    /// </summary>
    private SceneObject Make(string name, params SceneObject[] children)
    {
        var made = new SceneObject(name, children);
        made.Attach(new Teller(log));
        return made;
    }

    private string TakeLog()
    {
        var text = string.Join(", ", log);
        log.Clear();
        return text;
    }

    [Fact]
    public void Hooks_come_in_the_order_of_life()
    {
        var off = Make("off");
        off.SetActive(false);
        var root = stage.Scenes.Lasting.Add(Make("on", off));
        // The inactive child is injected and created with its parent, but its first and enable
        // hooks wait until it is switched on.
        Assert.Equal("inject on, create on, inject off, create off, first on, enable on", TakeLog());

        stage.RunFrame(.02);
        Assert.Equal("start on, fixed on, frame on, late on", TakeLog());

        off.SetActive(true);
        Assert.Equal("first off, enable off", TakeLog());
        root.SetActive(false);
        root.SetActive(true);
        Assert.Equal("disable on, disable off, enable on, enable off", TakeLog());

        root.Destroy();
        Assert.Equal("", TakeLog());
        stage.RunFrame(0);
        // Destruction waits for the end of the frame, so both objects still get their frame and
        // late hooks. The child starts only now, as no frame has run since it was switched on. A
        // frame of 0 seconds brings no fixed step.
        Assert.Equal("start off, frame on, frame off, late on, late off, disable on, disable off, destroy on, destroy off", TakeLog());
    }

    [Fact]
    public void What_appears_within_a_frame_is_started_before_anything_else_happens_to_it()
    {
        var maker = new SceneObject("maker");
        maker.Attach(new Maker(() => Make("made")));
        stage.Scenes.Lasting.Add(maker);
        stage.RunFrame(.01);
        // The new object joins during the frame hooks, so it misses that hook and goes from start
        // straight to late.
        Assert.Equal("inject maker, inject made, create made, first made, enable made, start made, late made", TakeLog());
    }

    private sealed class Maker(Func<SceneObject> make) : Component
    {
        protected override void OnFrame() => make().SetParent(Owner);
    }

    [Fact]
    public void A_window_without_focus_gets_no_frames_and_the_next_one_is_short()
    {
        stage.Scenes.Lasting.Add(Make("a"));
        stage.RunFrame(.02);
        TakeLog();
        stage.SetFocus(false);
        stage.RunFrame(5);
        Assert.Equal("", TakeLog());
        stage.SetFocus(true);
        stage.RunFrame(3600);
        Assert.InRange(stage.Time.Delta, 0, .34f);
    }

    [Fact]
    public void Active_objects_are_found_by_name_or_tag_in_all_scenes()
    {
        stage.Scenes.Register("Near", scene => Build(scene, "near"));
        stage.Scenes.Register("Far", scene => Build(scene, "far"));
        stage.Scenes.Load("Near");
        stage.Scenes.Load("Far");
        stage.RunFrame(.02);
        // Both builders have added their coins and paused at the yield, but a scene still loading
        // is not searched.
        Assert.Null(stage.Find("coin"));
        stage.RunFrame(.02);
        Assert.Equal(("near", "near"), (stage.Find("coin")!.Parent!.Name, stage.FindByTag("Money")!.Parent!.Name));

        stage.Find("near")!.SetActive(false);
        Assert.Equal("far", stage.FindByTag("Money")!.Parent!.Name);
        stage.Scenes.Lasting.Add(new SceneObject("coin"));
        // Having no parent marks this as the new coin, so the lasting scene is searched before
        // Far.
        Assert.Null(stage.Find("coin")!.Parent);
        stage.Scenes.Unload("Far");
        stage.RunFrame(.02);
        // The coin in Near is inactive, Far is gone and the lasting coin has no tag.
        Assert.Null(stage.FindByTag("Money"));

        static IEnumerator<float> Build(Scene scene, string name)
        {
            scene.Add(new SceneObject(name, new SceneObject("coin") { Tag = "Money" }));
            yield return .5f;
        }
    }

    [Fact]
    public void Reparenting_can_keep_the_place_on_the_screen()
    {
        var child = new SceneObject("child") { LocalPosition = new(10, 0), LocalTurn = 20, LocalScale = new(2, 3) };
        var parent = new SceneObject("parent") { LocalPosition = new(5, 5), LocalTurn = 90, LocalScale = new(2, 2) };
        stage.Scenes.Lasting.Add(parent);
        stage.Scenes.Lasting.Add(child);
        // A point off the origin is compared, so a wrong turn or scale shows too. Under a parent
        // turned by 90 and scaled by 2, the child needs a local turn of 20 - 90 = -70 and a scale
        // of (1, 1.5) to stay put.
        var before = child.ToScene(new Vector2(1, 1));

        child.SetParent(parent, keepPlace: true);

        var after = child.ToScene(new Vector2(1, 1));
        Assert.Equal(before.X, after.X, 3);
        Assert.Equal(before.Y, after.Y, 3);
        Assert.Same(parent, child.Parent);
    }

    [Fact]
    public void Scenes_load_beside_each_other_and_take_what_they_own_along()
    {
        stage.Scenes.Register("Kitchen", Build);
        var loading = stage.Scenes.Load("Kitchen");
        var seen = new List<float>();
        while (!loading.IsDone)
        {
            stage.RunFrame(.02);
            seen.Add(loading.Progress);
        }
        // Each frame takes the builder to its next yield. The third takes it to its end, which
        // counts as 1.
        Assert.Equal([.25f, .5f, 1f], seen);
        Assert.NotNull(stage.Find("stove"));

        stage.Scenes.Active = stage.Scenes.Find("Kitchen")!;
        stage.Scenes.Unload("Kitchen");
        stage.RunFrame(.02);
        Assert.Null(stage.Find("stove"));
        Assert.Same(stage.Scenes.Lasting, stage.Scenes.Active);
        // The log still holds the hooks from loading, so only its end is compared: what the scene
        // owns is disposed after its objects are destroyed.
        Assert.EndsWith("destroy stove, disposed", TakeLog());

        IEnumerator<float> Build(Scene scene)
        {
            scene.Own(System.Reactive.Disposables.Disposable.Create(() => log.Add("disposed")));
            yield return .25f;
            scene.Add(Make("stove"));
            yield return .5f;
        }
    }
}
