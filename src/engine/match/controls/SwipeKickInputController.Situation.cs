/*
 * Answers what the user may do at the shown moment and which player he acts with. The first group
 * of methods tests the present and next engine state, for restarts also the latest time for input,
 * and the broader questions such as IsInLivePlay are built from them. The second group picks a
 * player, from who touches the ball now and next or by the shortest distance at the end of the
 * shown state. It has no fields of its own, so every answer is worked out anew from
 * cMatch.instance.
 */
using static ME.engineStates;
using static ME.SwipeKickConstants;

namespace ME;

/// <summary>What the shown moment of the match lets the user do, and with whom.</summary>
public partial class SwipeKickInputController
{
    private static cMatch Match => cMatch.instance;

    /// <summary>
    /// Needs a current state. Without one a pattern test as in IsKickOff is false, but a direct
    /// read such as Shown.time throws.
    /// </summary>
    private static cState Shown => Match.currentState!;

    /// <summary>
    /// Any mix of the two states counts, so the step from KICK_OFF_PREPARE to KICK_OFF is still a
    /// kick-off. Unlike the other restarts it has no time limit here.
    /// </summary>
    public bool IsKickOff() =>
        Shown is { engineStateVal: KICK_OFF_PREPARE or KICK_OFF, nextEngineStateVal: KICK_OFF_PREPARE or KICK_OFF };

    public bool IsThrowIn() => IsWaitingAt(THROW_IN_PREPARE, FixedRollbackType.ThrowIn);

    public bool IsGoalKick() => IsWaitingAt(GOAL_KICK_PREPARE, FixedRollbackType.GoalKick);

    public bool IsCorner() => IsWaitingAt(CORNER_PREPARE, FixedRollbackType.Corner);

    public bool IsFreeKick() => IsWaitingAt(FREE_KICK_PREPARE, FixedRollbackType.FreeKick);

    public bool IsKeeperKick() => IsWaitingAt(KEEPER_KICK_PREPARE, FixedRollbackType.KeeperKick);

    public bool IsPenalty() => IsWaitingAt(PENALTY_PREPARE, FixedRollbackType.Penalty);

    public bool IsPostSetPieceFirstTouch() => Shown is { engineStateVal: CORNER, prevEngineState: CORNER_PREPARE };

    /// <summary>
    /// The throw-in is asked for separately because CanPerformSetPieceInput leaves it out. A
    /// penalty is judged by its state alone, so it is not live play even when the time for input is
    /// over.
    /// </summary>
    public bool IsInLivePlay() => !CanPerformSetPieceInput() && !IsThrowIn() && Shown.engineStateVal != PENALTY_PREPARE;

    public bool IsInputValid() => Match.playerOnBall >= 1
        && (Match.engineStateVal is PLAYER_IN_CONTROL or PENALTY_PREPARE or SHOOTOUT_PENALTY
            || Match.nextEngineStateVal == PLAYER_IN_CONTROL
            || CanPerformSetPieceInput() || IsThrowIn() || IsPostSetPieceFirstTouch());

    /// <summary>
    /// The latest time is included: a shown time equal to it still allows the kick.
    /// </summary>
    public bool CanPerformSetPieceInput(FixedRollbackType type) => Match.Rollbacks.GetFixedInputMaxTime(type) >= Shown.time;

    public bool CanPerformSetPieceInput() => IsKeeperKick() || IsGoalKick() || IsFreeKick() || IsCorner() || IsKickOff();

    public bool DoesCurrentEngineStateHaveFixedRollback() => Match.IsInSetPieceInputState();

    public bool IsBallControlled() => Match.teamVal == Match.nextTeamInPlay && Match.playerOnBall == Match.nextPlayerOnBall;

    public bool IsEngineStateSameAsNext(int state) => state == Match.nextEngineStateVal;

    public bool AreWeLeavingSetPiece() => Match.engineStateVal == Match.nextEngineStateVal;

    public float GetSwipeAngleRange()
    {
        if (Match.playerOnBall < 1 || NextOnBall is not { } player)
            return 0;
        // Places the rating of the next man on the ball between the two limits as 0 to 1. A rating
        // halfway gives the angle halfway between the smallest and the largest, and ratings beyond
        // the limits are clamped to the nearer one.
        float skill = (player.playerSetup.rating - SWIPE_AREA_RATING_MIN) / (SWIPE_AREA_RATING_MAX - SWIPE_AREA_RATING_MIN);
        return SWIPE_AREA_ANGLE_MIN + (SWIPE_AREA_ANGLE_MAX - SWIPE_AREA_ANGLE_MIN) * Math.Clamp(skill, 0, 1);
    }

    /// <summary>
    /// Whoever touched the ball last, of either side. A pass of the user's side is for the man whom it is meant for: whether he
    /// gets it is seen at the next touch, and no control tells it before.
    /// </summary>
    public cPlayer? GetPlayerToControl()
    {
        if (Match.teamVal == TeamID.UNDEFINED || Match.playerOnBall < 1)
            return null;
        cPlayer? last = Match.GetPlayer(Match.playerOnBall, Match.teamVal);
        // The same man has the ball before and after, or a shot is on its way that has no receiver
        // to hand control to.
        if (IsBallControlled() || IsShot(Shown))
            return last;
        if (Match.fiftyFiftyState)
            return GetFiftyFiftyPlayer();
        bool isOurs = Match.teamVal == Match.managedTeam;
        if (!isOurs && IsBallFree(Shown))
            return last;
        // The next man is named only if he is the user's. Otherwise a kick of the user's side
        // gives the likely receiver, and whatever finds nobody falls back to the last man on the
        // ball.
        return (Match.nextTeamInPlay == Match.managedTeam ? NextOnBall : isOurs && Shown.IsKickState() ? MeantFor(last) : null)
            ?? last;
    }

    /// <summary>
    /// When the next man is an opponent, the user gets his own player nearest to that opponent.
    /// </summary>
    public cPlayer? GetFiftyFiftyPlayer() =>
        NextOnBall is not { } next ? null : Match.nextTeamInPlay == Match.managedTeam ? next : GetClosestPlayerToPlayer(next);

    /// <summary>Whom the user sees on the ball now, or has seen touch it last.</summary>
    public cPlayer? GetPlayerInControlOnScreen()
    {
        if (Match.currentState is not { } state || state.teamInPlay == TeamID.UNDEFINED || state.playerOnBall < 1)
            return null;
        cPlayer current = Match.teams[state.teamInPlay].playerCache[state.playerOnBall];
        if (state.nextTeamVal == state.teamInPlay && state.nextPlayerOnBall == state.playerOnBall)
            return current;
        // Besides keeping the shooter in control, this makes sure that a next team and player
        // exist before they are looked up below.
        if (state.nextTeamVal == TeamID.UNDEFINED || state.nextPlayerOnBall < 1 || IsShot(state))
            return current;
        if (state.fiftyFiftyState)
            return GetFiftyFiftyPlayer();
        return IsBallFree(state) ? current : Match.teams[state.nextTeamVal].playerCache[state.nextPlayerOnBall];
    }

    /// <summary>The opponent who is nearest to him at the end of the shown state.</summary>
    public static cPlayer? GetClosestPlayerToPlayer(cPlayer player)
    {
        // The run is asked for a place by seconds since match.time, hence the difference and not
        // the state's end time itself.
        float offset = Match.nextStateTime - Match.time, shortest = float.PositiveInfinity;
        v3d place = player.newRun.position(offset);
        cPlayer? closest = null;
        foreach ((_, cPlayer opponent) in player.team.otherTeam.playerCache)
        {
            // Squared distances rank the players just as true ones do.
            if (opponent.onPitch && v3d.distSquared(opponent.newRun.position(offset), place) is var away && away < shortest)
                (closest, shortest) = (opponent, away);
        }
        return closest;
    }

    public cPlayer? GetPlayerOffBallToControl(v3d point)
    {
        float offset = Match.nextStateTime - Match.time, shortest = SWIPE_PLAYER_INDICATOR_DISTANCE;
        cPlayer? closest = null;
        foreach ((int position, cPlayer player) in Match.UserTeam.teamPos)
        {
            // Position 1 is passed over, as in the choice of a defender, and a man exactly at the
            // indicator distance is too far.
            if (player.onPitch && position != 1 && v3d.distXY(player.getPosition(offset), point) is var away && away < shortest)
                (closest, shortest) = (player, away);
        }
        return closest;
    }

    /// <summary>In play between two men, also on its way from a restart.</summary>
    internal static bool IsBallFree(cState state) =>
        state.engineStateVal < OUT_OF_PLAY || state.nextEngineStateVal == PLAYER_IN_CONTROL;

    /// <summary>
    /// Either the action or the type of the state is enough to make it a shot.
    /// </summary>
    private static bool IsShot(cState state) => state.action == actions.SHOOT || state.type == cAction.Type.SHOOT;

    /// <summary>Of the kicker's team-mates the one whom the ball passes nearest at the end of the shown state.</summary>
    private static cPlayer? MeantFor(cPlayer? kicker)
    {
        float offset = Match.nextStateTime - Match.time, shortest = float.PositiveInfinity;
        v3d ball = Match.ball.getPosition(offset);
        cPlayer? closest = null;
        foreach ((_, cPlayer player) in Match.UserTeam.playerCache)
        {
            // The kicker is left out because he may still be the nearest to the ball.
            if (player != kicker && player.onPitch && v3d.distXY(player.getPosition(offset), ball) is var away && away < shortest)
                (closest, shortest) = (player, away);
        }
        return closest;
    }

    private static cPlayer? NextOnBall =>
        Match.nextTeamInPlay == TeamID.UNDEFINED ? null : Match.GetPlayer(Match.nextPlayerOnBall, Match.nextTeamInPlay);

    /// <summary>
    /// The state must be the same now and next, so the answer turns false as soon as the shown
    /// state is the one leading out of the restart.
    /// </summary>
    private bool IsWaitingAt(int state, FixedRollbackType type) =>
        Shown.engineStateVal == state && Shown.nextEngineStateVal == state && CanPerformSetPieceInput(type)
        && DoesCurrentEngineStateHaveFixedRollback();
}
