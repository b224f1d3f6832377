/*
 * Answers questions about the shown moment from the match, its current state and its plan, and
 * sets no field of its own. The lookups of the player on the ball treat number 0 as nobody and
 * then give null. Questions about a coming fifty-fifty go through UpcomingAction, which reads the
 * plan at planIndex. Some queries allow for a missing match; the others need it to be set. Many
 * compare engine states by range, so they depend on the numeric order of those constants.
 */
using Assets.Character;
using static ME.engineStates;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Answers about what is being shown.</summary>
public partial class SeController
{
    /// <summary>The scale factors along and across are taken crosswise.</summary>
    public static Vector3 pitchToScreen(v3d v, bool useHeight, bool makeNew = false) => new(
        (v.vx - localPos.X) * localScale.Z,
        useHeight ? (v.vz + REAL_PITCH_H_OFFSET - localPos.Y) * localScale.Y : 0,
        (-v.vy - localPos.Z) * localScale.X);

    public TeamID GetUserHomeAway() => homeAway;

    /// <summary>Two clubs without an account, and nobody plays for either: no side to be glad or sad with.</summary>
    public bool IsOnlyWatched =>
        match is { HomeTeam.isBot: true, AwayTeam.isBot: true } && fixtureInfo?.Data is { home.uid: "", away.uid: "" };

    /// <summary>The player on the ball of the shown state; a change of possession never gives the next player.</summary>
    public cPlayer? GetCurrentPlayerOnBall(bool getNextIfChanging = false) => !IsSomebodyOnBall ? null
        : match.FindInSquad(match.teamVal,
            getNextIfChanging && match.teamVal == match.nextTeamInPlay ? match.nextPlayerOnBall : match.playerOnBall);

    public cPlayer? GetNextPlayerOnBall() => match?.currentState is { nextPlayerOnBall: not 0 }
        ? match.FindInSquad(match.nextTeamInPlay, match.nextPlayerOnBall)
        : null;

    /// <summary>
    /// Even a valid number gives null while nobody is on the ball.
    /// </summary>
    public cPlayer? GetSpecificPlayer(int num, TeamID team) => IsSomebodyOnBall ? match.FindInSquad(team, num) : null;

    public cPlayer? GetPlayerOnBallFromCurrentState(bool getNextIfChanging)
    {
        if (match?.currentState is not { playerOnBall: not 0 } state)
            return null;
        // The next player counts only if his side keeps the ball; when possession changes, the
        // present player is still the answer.
        bool takesNext = getNextIfChanging && state.teamInPlay == state.nextTeamVal;
        return match.FindInSquad(state.teamInPlay, takesNext ? state.nextPlayerOnBall : state.playerOnBall);
    }

    /// <summary>
    /// Home players come first. The list is new at each call, so changing it leaves the teams
    /// alone.
    /// </summary>
    public List<cPlayer> GetPlayers() => [.. match.HomeTeam.players.Values, .. match.AwayTeam.players.Values];

    /// <summary>Or -1. The shown state knows only the challenges before it.</summary>
    public float GetTimeToNext5050() => match.FiftyFiftyFrom(time) is { } at && at > time ? at - time : -1f;

    public bool InStatePriorTo5050() => match.TimeBefore5050 < time && time < match.Last5050;

    /// <summary>
    /// With no contest ahead the time is -1, which fails against any minimum above that.
    /// </summary>
    public bool CanPerform5050Input() => GetTimeToNext5050() >= MinTimeTo5050ForInput;

    public bool FiftyFiftyUpcoming() => UpcomingAction()?.type is cAction.Type.FIFTYFIFTY or cAction.Type.POST_FIFTY_FIFTY;

    public List<cPlayer>? GetPlayersInUpcoming5050() =>
        UpcomingContest() is { } contest ? [contest.player1, contest.player2] : null;

    /// <summary>
    /// The first player is tested first, and null means that no contest is coming or neither player
    /// is on the user's side.
    /// </summary>
    public cPlayer? GetUsersPlayerInUpcoming5050() => UpcomingContest() switch
    {
        { player1: var first } when first.team.homeAway == homeAway => first,
        { player2: var second } when second.team.homeAway == homeAway => second,
        _ => null,
    };

    /// <summary>
    /// Fast mode rules out both cases: normal speed outside a quick match, or a cutscene during the
    /// states from the first up to the line-up's move into formation.
    /// </summary>
    public bool IsRealtimeState() => !InFastMode && (speedLevel == 0 && !InQuickMatch
        || IsCutscenePlaying && match.engineStateVal is >= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION);

    /// <summary>
    /// Knows just these two states, whereas CanUserSeeShootout takes in everything from the first
    /// of them up to, but without, SHOOTOUT_END.
    /// </summary>
    public bool CheckForShootout(int state) => state is SHOOTOUT_PREPARE or SHOOTOUT_IN_PLAY;

    public bool CanUserSeeShootout() => match.currentState?.engineStateVal is >= SHOOTOUT_PREPARE and < SHOOTOUT_END;

    /// <summary>
    /// Measures the distance to the state's end, not the time since its start: a state at 10 that
    /// takes 4, seen at 11.5, gives 2.5. The sign is lost, so 16.5 gives 2.5 too.
    /// </summary>
    public float CurrentTimeThisState() => MathF.Abs(match.time + match.timeTaken - time);

    /// <summary>Nobody is steered until the kick-off.</summary>
    public bool IsGoalCelebrated => match.engineStateVal is GOAL or GOAL_CELEBRATION or END_GOAL_CELEBRATION;

    /// <summary>
    /// The neighbouring states count as well, so this is already true in the state before a
    /// kick-off and still true in the one after it.
    /// </summary>
    public bool IsInKickOff() => match.currentState is { } state
        && (IsKickOff(state.engineStateVal) || IsKickOff(state.prevEngineState) || IsKickOff(state.nextEngineStateVal));

    /// <summary>
    /// The ball must go to another player of the same side; a loss of possession is no pass.
    /// </summary>
    public bool IsPass() => match.playerOnBall != match.nextPlayerOnBall && match.teamVal == match.nextTeamInPlay;

    /// <summary>Whether heads may follow the ball.</summary>
    public bool IsValidPlayerLookState() => !InFastMode && !IsKickOff(match.engineStateVal)
        && match.engineStateVal is not (SUB_START or SUB_END or SENDING_OFF or >= INJURY_ASSESS and <= INJURY_TEMP_WITHDRAWAL
            or >= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION or KICKOFF_RETURN);

    /// <summary>
    /// Nobody on the ball gives NONE, and any goalDirection other than -1 counts as left to right.
    /// </summary>
    public PlayDirection CalculatePlayDirection() => GetCurrentPlayerOnBall()?.team.goalDirection switch
    {
        null => PlayDirection.NONE,
        -1 => PlayDirection.MOVING_RIGHT_TO_LEFT,
        _ => PlayDirection.MOVING_LEFT_TO_RIGHT,
    };

    public bool YourTeamInPossession() => match.teamVal == (isHome ? TeamID.HOME : TeamID.AWAY);

    /// <summary>
    /// Adding 1 relies on the enum's order: each away type must directly follow its home type.
    /// Position 0 is the goalkeeper.
    /// </summary>
    public CharacterData.Type GetPitchPlayerType(TeamID team, int playerPos) =>
        (playerPos == 0 ? CharacterData.Type.HOME_GOALKEEPER : CharacterData.Type.HOME_PLAYER) + (team == TeamID.AWAY ? 1 : 0);

    /// <summary>The ball's at a free kick, for its taker steps back and runs up.</summary>
    public v3d GetKickPlace(cPlayer kicker) =>
        match.engineStateVal == FREE_KICK_PREPARE && match.engineStateInfo.ContainsKey("foulPos")
            ? match.engineStateInfo.GetVec("foulPos")
            : kicker.GetPositionAbs(time);

    /// <summary>
    /// Only the sign of the ball's x decides, and the exact middle goes to Goal2.
    /// </summary>
    public SceneObject? GetClosestGoalToBall() => Scenes.Find(ballPos.vx < 0 ? "PitchExtras/Goal1" : "PitchExtras/Goal2");

    /// <summary>
    /// Expects screen coordinates with the centre spot at the origin. A point exactly on a boundary
    /// line is outside.
    /// </summary>
    public bool IsOnPitch(Vector3 pos) => MathF.Abs(pos.X) < HalfLength && MathF.Abs(pos.Z) < HalfWidth;

    /// <summary>
    /// The person must be a player still listed in his team; an unknown ID gives false. The time is
    /// moved back by Match.SimTime before he is asked.
    /// </summary>
    public bool IsPlayerIndependent(EntityId id, float time) =>
        PersonDictionary.TryGetValue(id.GetIDVal(), out cPerson? person) && person is cPlayer player
        && player.team.players.ContainsKey(player.playerNum) && player.isIndependent(time - Match.SimTime);

    private bool IsSomebodyOnBall => match?.currentState is { playerOnBall: not 0 };

    private static bool IsKickOff(int state) => state is KICK_OFF_PREPARE or KICK_OFF_DECISION or KICK_OFF;

    /// <summary>
    /// Null as well if the planned action has a matching type but is of another class.
    /// </summary>
    private cActionFiftyFifty? UpcomingContest() => FiftyFiftyUpcoming() ? UpcomingAction() as cActionFiftyFifty : null;

    private cAction? UpcomingAction()
    {
        cPlan? plan = match.plan;
        // The index may stand outside the list, before the first action or past the last, and then
        // nothing is upcoming.
        return plan != null && match.planIndex >= 0 && match.planIndex < plan.actions.Count
            ? plan.actions[match.planIndex]
            : null;
    }
}
