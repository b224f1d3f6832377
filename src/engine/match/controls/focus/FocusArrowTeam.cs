/*
 * Picks one man of one side at each update and moves that side's arrow to him. Update first
 * settles the focus, which is the man in control on screen or else the man on the ball, then
 * derives TargetPlayer from it and lets Mark switch the arrow. GetClosestPlayerToPlayerOnBall
 * reads the focus fields, so they must be set before it runs. A choice that finds nobody leaves
 * the last TargetPlayer standing.
 */
namespace ME;

/// <summary>Keeps the arrow of one side over the man who matters most to the user. The same man is named.</summary>
public sealed class FocusArrowTeam(bool isPlayerTeam)
{
    public int TargetPlayer, FocusPlayerId;
    public TeamID FocusTeamId;

    /// <summary>Who wears the arrow.</summary>
    public cPlayer? PreviousPlayer { get; private set; }

    private static cMatch Match => cMatch.instance;

    private static SwipeKickInputController Controls => SwipeKickInputController.Instance;

    public void Update()
    {
        if (SeController.instance?.match?.currentState is not { } state)
            return;
        (FocusTeamId, FocusPlayerId) = Controls.GetPlayerInControlOnScreen() is { } focus
            ? (focus.team.homeAway, focus.playerNum)
            : (state.teamInPlay, state.playerOnBall);
        bool isOurs = FocusTeamId == Match.managedTeam;
        TeamID side = isPlayerTeam ? Match.managedTeam : Match.oppositionTeam;
        // An upcoming contest outranks the focus. If none is found but fiftyFiftyState holds,
        // target and arrow stay untouched.
        if (SeController.instance.GetPlayersInUpcoming5050()?.Find(man => man.team.homeAway == side) is { } contender)
            TargetPlayer = contender.playerNum;
        else if (Match.fiftyFiftyState)
            return;
        else if (isPlayerTeam == isOurs)
            TargetPlayer = FocusPlayerId > 0 ? FocusPlayerId : TargetPlayer;
        else if (isPlayerTeam)
            TargetPlayer = cPlayer.currentQevDefensive?.playerNum ?? TargetPlayer;
        else
        {
            cPlayer? tackler = Controls.TackleInputs.GetPlayerPerformingTackle(Match.oppositionTeam, state.time);
            TargetPlayer = (tackler ?? GetClosestPlayerToPlayerOnBall())?.playerNum ?? TargetPlayer;
        }
        // Whoever only watches needs only the man on the ball marked.
        bool isWanted = !SeController.instance.ShouldControlsBeHidden() && !SeController.instance.IsGoalCelebrated
            && (!Match.UserTeam.isBot || isPlayerTeam == isOurs);
        // A failed lookup falls back on the man already marked; null takes the arrow away.
        Mark(isWanted ? Match.GetPlayer(TargetPlayer, side) ?? PreviousPlayer : null);
    }

    public cPlayer? GetClosestPlayerToPlayerOnBall() =>
        FocusPlayerId >= 1 && Match.GetPlayer(FocusPlayerId, FocusTeamId) is { } focus
        ? SwipeKickInputController.GetClosestPlayerToPlayer(focus)
        : null;

    private void Mark(cPlayer? player)
    {
        // Without this check an unchanged man would have his arrow switched off and on at each
        // update.
        if (player == PreviousPlayer)
            return;
        PreviousPlayer?.ShowArrow(false);
        player?.ShowArrow(true);
        PreviousPlayer = player;
    }
}
