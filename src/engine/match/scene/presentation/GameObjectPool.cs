/*
 * Lends out scene objects and takes them all back at once, so that they need not be made anew. An
 * object is in exactly one of the two lists: GetFreeObject moves it to the used ones, and
 * FreeAllObjects returns it. The pool grows by one when it runs dry and never shrinks.
 */
namespace ME;

/// <summary>Copies of one thing that are used again. A free one has no size; who takes it gives it one.</summary>
public sealed class GameObjectPool
{
    public readonly List<SceneObject> objectsFree = [], objectsInUse = [];

    private readonly Func<SceneObject> template;
    private readonly SceneObject parent;

    public GameObjectPool(Func<SceneObject> template, SceneObject parent, int numberToInitWith)
    {
        (this.template, this.parent) = (template, parent);
        for (int i = 0; i < numberToInitWith; i++)
            MakeOne();
    }

    public SceneObject GetFreeObject()
    {
        if (objectsFree.Count == 0)
            MakeOne();
        SceneObject taken = objectsFree[0];
        objectsFree.RemoveAt(0);
        objectsInUse.Add(taken);
        return taken;
    }

    public void FreeAllObjects()
    {
        // Free must not touch objectsInUse, because changing a list during its own ForEach throws;
        // hence the separate Clear.
        objectsInUse.ForEach(Free);
        objectsInUse.Clear();
    }

    private void MakeOne() => Free(parent.AddChild(template()));

    private void Free(SceneObject item)
    {
        (item.LocalScale, item.Name) = (Vector3.Zero, "Free Arrow");
        objectsFree.Add(item);
    }
}
