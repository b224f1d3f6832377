/*
 * Tells the navigation bar which screen it should now reflect.
 */
namespace Zavo;

public sealed class UpdateNavBar(UIConstants.Screen screenID) : EventBase
{
    public readonly UIConstants.Screen ScreenID = screenID;
}
