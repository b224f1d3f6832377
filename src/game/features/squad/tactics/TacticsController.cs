namespace Zavo;

public static class TacticsController
{
    /// <summary>For a card that leaves the club. Its place stays empty until the server fills it for the next match.</summary>
    public static void RemovePlayerFromTactics(Player card)
    {
        cTactics tactics = ZavoController.Zavoaccount.Tactics;
        int place = Array.IndexOf(tactics.lineUp, card.PlayerID);
        if (place < 0)
            return;
        tactics.lineUp[place] = -1;
        if (tactics.inst.captainid == card.PlayerID)
            AutoPick.PickBestCaptainRole();
        UIController.Instance.ReloadScreen(UIController.CurrentScreen);
        ZavoController.Instance.ServerCallController.RequestServerCall(new SaveUserProfile());
    }
}
