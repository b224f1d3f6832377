namespace Zavo;

/// <summary>What pages and dialogs have to hand: the user's account, the game's events and the server.</summary>
public abstract class MenuPart : Component
{
    protected static ZavoAccount Account => ZavoController.Zavoaccount;
    protected static EventManager Events => ZavoController.Instance.Events;

    protected static void Request(ServerCallBase call) => ZavoController.Instance.ServerCallController.RequestServerCall(call);
}
