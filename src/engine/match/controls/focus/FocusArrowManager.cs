/*
 * Decides whom the match view marks as involved in the play. Update refreshes the arrows of both
 * sides, and each side works out its own man from the match state. The circle methods keep no
 * state: CanShowCircle answers for one player, while ShowTacklerCircles switches circles on
 * directly. In a fifty-fifty, CanShowCircle reads the other side's arrow target, so it relies on
 * Update having run.
 */
namespace ME;

/// <summary>Whom the play is about: an arrow over one man of each side, and circles at the feet of those involved.</summary>
public sealed class FocusArrowManager
{
    public readonly FocusArrowTeam PlayerTeam = new(isPlayerTeam: true), OtherTeam = new(isPlayerTeam: false);

    private static SwipeKickInputController Controls => SwipeKickInputController.Instance;

    public void Update()
    {
        PlayerTeam.Update();
        OtherTeam.Update();
    }

    public static bool CanShowCircle(cPlayer player)
    {
        if (SeController.instance is not { match: { currentState: { } state, UserTeam.isBot: false } match } scene
            || scene.IsGoalCelebrated)
            return false;
        // With a contest coming up, its contestants alone get circles and the rules below are
        // skipped.
        if (scene.GetPlayersInUpcoming5050() is { } contestants)
            return contestants.Contains(player);
        TeamID side = player.team.homeAway;
        bool isDefender = player == cPlayer.currentQevDefensive;
        cPlayer? inControl = Controls.GetPlayerToControl();
        if (isDefender && inControl?.team == player.team.otherTeam)
            return true;
        if (isDefender && side == state.teamInPlay && player.playerNum != state.playerOnBall && player != inControl)
            return false;
        // The third case marks a coming change of possession: the next man on the ball belongs to
        // the side that is not in play now.
        return isDefender && state.teamInPlay != match.managedTeam
            || player == inControl && side == match.managedTeam
            || player.playerNum == state.nextPlayerOnBall && side == state.nextTeamVal && side != state.teamInPlay
                && !SwipeKickInputController.IsBallFree(state)
            || inControl != null && match.fiftyFiftyState && side != match.managedTeam
                && player.playerNum == Controls.FocusArrowManager?.OtherTeam.TargetPlayer;
    }

    public static void ShowTacklerCircles()
    {
        if (SeController.instance?.match is not { currentState: { } state, fiftyFiftyState: false } match)
            return;
        Controls.TackleInputs.GetPlayerPerformingTackle(match.oppositionTeam, state.time)?.ShowFeetCircle(true);
        cPlayer.currentQevDefensive?.ShowFeetCircle(true);
    }
}
