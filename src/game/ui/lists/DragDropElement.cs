namespace Zavo;

/// <summary>Something that can be dragged on the training page.</summary>
public sealed class DragDropElement : Component
{
    public bool swapped, subbedOff;
    public int TrainingDrillID;
}
