using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Core.Common;

/// <summary>A template and how many copies of it are made up front.</summary>
public sealed record ObjectPoolItem(Template ObjectToPool, int Capacity);

/// <summary>Keeps sleeping copies of templates ready for effects that appear often. A pool is asked for by its index.</summary>
public sealed class ObjectPooler : Component
{
    private readonly List<ObjectPoolItem> itemsToPool = [];
    private readonly List<List<SceneObject>> pooledObjects = [];
    private SceneObject? pool;

    public void AddToPool(Template item, int count)
    {
        itemsToPool.Add(new(item, count));
        if (pool is not null)
            InstantiatePool(itemsToPool[^1]);
    }

    public int GetItemsToPoolCount() => itemsToPool.Count;

    /// <summary>A copy that nobody uses, switched on. Switch it off to give it back. No such pool gives null.</summary>
    public SceneObject? GetPooledObject(int listId)
    {
        if (listId < 0 || listId >= pooledObjects.Count)
            return null;
        // Its own switch counts: what is hidden with everything around it is still in use.
        var copy = pooledObjects[listId].Find(one => !one.ActiveSelf);
        if (copy is null)
            pooledObjects[listId].Add(copy = MakeCopy(itemsToPool[listId]));
        copy.SetActive(true);
        return copy;
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        CreatePoolSceneObject();
        foreach (var item in itemsToPool)
            InstantiatePool(item);
    }

    protected override void OnDestroy()
    {
        pool?.Destroy();
        base.OnDestroy();
    }

    private void CreatePoolSceneObject()
    {
        var scene = Owner.Scene!;
        var name = "Dynamics" + scene.Name;
        // Far away, so that nothing is seen of what waits there.
        var parent = scene.Roots.FirstOrDefault(root => root.Name == name) ?? scene.Add(new SceneObject(name) { Position = new(10000, 10000) });
        pool = new SceneObject(Owner.Name + "Pool");
        pool.SetParent(parent);
        pool.Position = Owner.Position;
    }

    private void InstantiatePool(ObjectPoolItem item) =>
        pooledObjects.Add([.. Enumerable.Range(0, item.Capacity).Select(_ => MakeCopy(item))]);

    private SceneObject MakeCopy(ObjectPoolItem item)
    {
        var copy = item.ObjectToPool.Make();
        copy.SetActive(false);
        copy.SetParent(pool);
        return copy;
    }
}
