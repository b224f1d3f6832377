namespace Zavo;

/// <summary>Shows a step of the open tutorial; the number after its last closes it.</summary>
public sealed class NextTutorialStep(int index) : EventBase
{
    public readonly int Index = index;
}
