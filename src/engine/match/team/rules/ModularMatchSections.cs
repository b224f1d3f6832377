/*
 * Gives the match engine static entry points for shots, dribbles and restarts, and holds switches
 * that other rule code reads. A shot or a dribble builds a fresh object, plays it and hands back
 * its result. The restart methods return nothing: each asks Restart.Begin for a step and, if it
 * gets one, lets the step class for that kind of kick take it. The static flags outlive a single
 * call, so a change to one is seen by the next rule that reads it.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>
/// The rules of play, one section a file. Every rule is a static method that a slot can hold; some only call an object.
/// </summary>
public static partial class ModularMatchSections
{
    public const float MaxDistFor5050 = 10;

    internal const float PlacedBallWait = 0.5f;
    /// <summary>
    /// The three speeds are taken from PlayerMovementModel, so change them there to keep rules and
    /// movement in step.
    /// </summary>
    internal const float WalkingSpeed = PlayerMovementModel.WalkSpeed;
    internal const float JoggingSpeed = PlayerMovementModel.JogSpeed;
    internal const float SprintingSpeed = PlayerMovementModel.SprintSpeed;

    public static bool isSuperSlide;
    public static bool isSuperTackle;
    public static uint PlayerOnBallAtSuperTackle;
    /// <summary>
    /// Cleared when CanDribbleAbilitesBeTriggered grants a boost. While this or CanUseSuperSprint
    /// is false, that method refuses both abilities.
    /// </summary>
    [NotCarried] public static bool CanUseDribbleBoost = true;
    [NotCarried] public static bool CanUseSuperSprint = true;
    public static bool isBotSuperSprint;
    public static bool Debug_StopOppTackling;
    public static bool Debug_YouAlwaysWin;

    public static cSoccerEngine soccerEngine => cSoccerEngine.instance;

    public static cPlayResult Shoot_Qev(cActionShoot action, cPlayer player) => new ShotAtGoal(player, action).Play();

    public static cPlayResult Dribble_Qev_Unified(cActionDribble action, cPlayer dribbler) =>
        new DribbleTouch(dribbler, action).Play();

    /// <summary>
    /// Begin returns null when the match's side in play is not this team, so a call for the other
    /// side does nothing. It clears old inputs and waiting counters only if the prepare state was
    /// entered from a different state; later steps keep them.
    /// </summary>
    public static void ProcessFreeKick_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.FreeKick, "freeKick", engineStates.FREE_KICK_PREPARE,
            team.freeKickSetPieceValues) is { } restart)
            new FreeKickStep(restart).Take();
    }

    public static void ProcessThrowIn_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.ThrowIn, "throwin", engineStates.THROW_IN_PREPARE,
            team.throwInSetPieceValues) is { } restart)
            new ThrowInStep(restart).Take();
    }

    public static void ProcessGoalKick_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.GoalKick, "goalKick", engineStates.GOAL_KICK_PREPARE,
            team.goalKickValueStore) is { } restart)
            new GoalKickStep(restart).Take();
    }

    public static void ProcessCornerKick_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.Corner, "corner", engineStates.CORNER_PREPARE,
            team.cornerSetPeiceValues) is { } restart)
            new CornerStep(restart).Take();
    }

    public static void ProcessKeeperKick_Qev(cTeam team)
    {
        if (Restart.Begin(team, FixedRollbackType.KeeperKick, "keeperKick", engineStates.KEEPER_KICK_PREPARE,
            team.keeperKickValueStore) is { } restart)
            new KeeperKickStep(restart).Take();
    }

    internal static void TellHostOfAbility(cPlayer player, int ability, float time) =>
        MatchdayData.instance.BotAbilityHandler.Execute(
            new DelegateStructs.BotAbilityAssignment(player.teamPos, ability, player.team.homeAway, time, time));

    /// <summary>
    /// Looks up position 1. If it is empty, the error is logged and play goes on with the player
    /// nearest the middle of the team's own goal line: with goalDirection 1 that is x =
    /// -HalfLength.
    /// </summary>
    internal static cPlayer KeeperOf(cTeam team)
    {
        if (team.teamPos.TryGetValue(1, out cPlayer? keeper))
            return keeper;
        Log.Error($"The {team.homeAway} side has no goalkeeper; another player takes his kick.");
        return team.GetNearestPlayerQuick(new v3d(-HalfLength * team.goalDirection, 0f, 0f), -1, true).player!;
    }
}
