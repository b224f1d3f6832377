namespace Zavo;

/// <summary>What a drawn object of the developers' tools has to say when it is pointed at.</summary>
public sealed class TooltipOnHover : Component
{
    public string tooltipText = "";
}
