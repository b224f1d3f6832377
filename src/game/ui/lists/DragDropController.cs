/*
 * Moves a DragDropElement's widget with the pointer while the first button is held. Each update
 * handles release or press, then shifts the item that Grasp picked, keeping the distance between
 * pointer and item noted in grip.
 */
namespace Zavo;

/// <summary>Lets the items of the training page follow the pointer. What is let go stays where it is.</summary>
public sealed class DragDropController : Component
{
    private const string FixedTag = "TrainingOpenSlot";

    private readonly List<DragDropElement> found = [];
    private Vector2 grip;

    public bool draggingObject { get; private set; }
    public Widget? objectToDrag { get; private set; }
    public SceneObject? objectPreDragParent { get; private set; }
    public int objectPreDragIndex { get; private set; }
    public Vector2 originalObjectPos { get; private set; }
    public float pressTime { get; private set; }

    private static Vector2 Pointer => Input.PointerPosition / InterfaceHost.Scale;

    protected override void OnUpdate()
    {
        // Release only forgets the item; its offset isn't put back.
        if (!Input.IsHeld(0))
            (draggingObject, objectToDrag, pressTime) = (false, null, 0);
        else if (Input.WasPressed(0))
            Grasp();
        if (!draggingObject)
            return;
        pressTime += Clock.Delta;
        if (objectToDrag != null)
            objectToDrag.Offset = Pointer - grip;
    }

    private void Grasp()
    {
        found.Clear();
        Object.CollectInChildren(found);
        Vector2 at = Pointer;
        // Where items overlap, the one collected last wins. Items tagged as fixed can't be picked.
        objectToDrag = found.Select(static element => (Widget)element.Object)
            .LastOrDefault(item => item.IsActive && item.Tag != FixedTag && item.AreaOnCanvas.Contains(at));
        draggingObject = objectToDrag != null;
        if (objectToDrag == null)
            return;
        (originalObjectPos, objectPreDragParent, objectPreDragIndex) =
            (objectToDrag.Offset, objectToDrag.Parent, objectToDrag.SiblingIndex);
        // Keeps the item from jumping: pointer 100 and offset 20 give grip 80, so moving the
        // pointer to 110 gives offset 30.
        grip = at - objectToDrag.Offset;
    }
}
