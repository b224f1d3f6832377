namespace Zavo;

/// <summary>Another page is about to show, by whichever way.</summary>
public sealed class ScreenSelectedOutsideOfButton(UIConstants.Screen screenName) : EventBase
{
    public readonly UIConstants.Screen screenName = screenName;
}
