namespace Zavo;

/// <summary>A button for this page was just lit; those for other pages go out.</summary>
public sealed class DeselectButtons(UIConstants.Screen screenName) : EventBase
{
    public readonly UIConstants.Screen screenName = screenName;
}
