namespace ME;

/// <summary>Gives the home side of two computer sides to whoever watches them, and takes it back.</summary>
public sealed class SideHandover
{
    private readonly cMatch match = cMatch.instance;
    private readonly SeController scene = SeController.instance;

    public bool IsSteered { get; private set; } = !cMatch.instance.HomeTeam.isBot;

    public void TakeOver() => Change(isSteered: true);

    public void GiveBack()
    {
        match.HomeTeam.IsSprintingViaInput = false;
        match.CancelRealtimeTackle();
        cPlayer.qevDefensive = null;
        Change(isSteered: false);
    }

    private void Change(bool isSteered)
    {
        IsSteered = isSteered;
        match.managedTeam = scene.homeAway = TeamID.HOME;
        scene.OnRollback -= Settle;
        scene.OnRollback += Settle;
        match.PlayAnew();
    }

    /// <summary>A rollback brings the side back as it was, also when somebody else played it then.</summary>
    private void Settle(float time)
    {
        match.squads[TeamID.HOME].isAI = match.HomeTeam.isBot = !IsSteered;
        match.HomeTeam.PlayersCanOnlyDribble = IsSteered;
        // Who takes over at a restart gets a person's time for it, not what is left of the computer's.
        foreach (SetPieceValueStore restart in match.HomeTeam.SetPieceValueStores)
            restart.isBot = !IsSteered;
    }
}
