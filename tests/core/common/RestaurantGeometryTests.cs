/*
 * Checks movement along curves, the camera's distance, the walls and the object pools. Objects are
 * built with their components, put into the stage's lasting scene and then driven by RunFrame, so
 * time passes only by the seconds a test hands over. The expected positions follow from evenly
 * spaced points on a line, where the curve moves at a steady pace.
 */
using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Common;

public sealed class RestaurantGeometryTests : StageTest
{
    [Fact]
    public void A_curve_leads_from_its_second_point_to_the_last_but_one()
    {
        // The outer points only shape the curve, so two stretches of 10 share the 4 seconds. Time
        // 3.5 is three quarters through the second one: 20 + 7.5 = 27.5.
        var line = new CatmullRomSpline([new(0, 0), new(10, 0), new(20, 0), new(30, 0), new(40, 0)], duration: 4);
        Assert.Equal([10, 15, 20, 27.5f, 30], new[] { 0, 1, 2, 3.5f, 4 }.Select(time => line.GetPosition(time).X));
    }

    [Fact]
    public void An_object_moves_along_its_curve_and_tells_when_the_time_is_over()
    {
        var item = stage.Scenes.Lasting.Add(new SceneObject("coin"));
        var ended = 0;
        item.Add<OnSplineMovement>().Move([new(0, 0), new(10, 0), new(20, 0), new(30, 0)], .25f, () => ended++);
        Assert.Equal(new Vector2(10, 0), item.Position);
        stage.RunFrame(.125);
        Assert.Equal(new Vector2(15, 0), item.Position);
        Assert.Equal(0, ended);
        stage.RunFrame(.125);
        Assert.Equal(1, ended);

        item.Require<OnSplineMovement>().Move([new(0, 0), new(1, 0), new(2, 0), new(3, 0)], 0, () => ended++);
        // No time means the callback runs at once and the position is left alone. It is still 15,
        // because the frame that ended the first movement did not set the end point either.
        Assert.Equal((2, new Vector2(15, 0)), (ended, item.Position));
    }

    [Theory]
    [InlineData(100, 698)]
    [InlineData(200, 568)]
    public void The_camera_steps_back_when_the_table_stands_too_near_to_the_wall(float space, float halfHeight)
    {
        stage.Screen.Resize(640, 1136);
        var camera = new SceneObject("camera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        camera.Add<RestaurantCameraResizer>(resizer => resizer.TableEdgeMarker = new SceneObject("edge") { LocalPosition = new(320 - space, 0) });
        stage.Scenes.Lasting.Add(camera);

        // Half of the 1136 high screen is 568, which stays with 200 of space; with only 100 the
        // view grows to 698.
        Assert.Equal(halfHeight, camera.Require<Camera>().HalfHeight, .01f);
        Assert.Equal(RestaurantBoundaries.GetRestaurantSize() / 2, RestaurantBoundaries.GetDistanceFromClosestWall(0), .01f);
        Assert.Equal(0, RestaurantBoundaries.GetDistanceFromClosestWall(RestaurantBoundaries.LeftWall), .01f);
    }

    [Fact]
    public void Pools_hand_out_what_is_free_and_grow_when_nothing_is()
    {
        var coin = stage.Templates.Register("coin", () => new SceneObject("coin"));
        var pooler = new SceneObject("spawner");
        pooler.Add<ObjectPooler>(pool => pool.AddToPool(coin, 2));
        stage.Scenes.Lasting.Add(pooler);
        var pools = pooler.Require<ObjectPooler>();

        Assert.Null(pools.GetPooledObject(1));
        var used = new HashSet<SceneObject>();
        for (var i = 0; i < 3; i++)
            used.Add(pools.GetPooledObject(0)!);
        Assert.Equal(3, used.Count(copy => copy.IsActive));
        var everything = used.First().Parent!.Parent!;
        everything.SetActive(false);
        // Copies hidden only through an inactive ancestor do not count as free, so a fourth one is
        // made. Once a copy itself is switched off, it is handed out again.
        Assert.True(used.Add(pools.GetPooledObject(0)!));
        everything.SetActive(true);
        used.First().SetActive(false);
        Assert.Same(used.First(), pools.GetPooledObject(0));

        pooler.DestroyNow();
        stage.RunFrame(.02);
        Assert.All(used, copy => Assert.True(copy.IsDestroyed));
    }
}
