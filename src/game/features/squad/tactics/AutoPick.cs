namespace Zavo;

public static class AutoPick
{
    /// <summary>The one on the pitch whom the others follow most.</summary>
    public static void PickBestCaptainRole()
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        Player? captain = account.GetTacticsPlayersOnPitch()
            .MaxBy(static player => player.PlayerData.PlayerAttributes.Leadership);
        if (captain == null)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-players-lineup"), false);
            return;
        }
        account.Tactics.inst.captainid = captain.PlayerID;
        account.Tactics.inst.captain = new cTactics.TacticsOption((byte)Array.IndexOf(account.Tactics.lineUp, captain.PlayerID));
        ZavoController.Instance.Events.Emit(new TacticsChange(false));
    }
}
