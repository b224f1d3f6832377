/*
 * Answers questions about places, players and the phase of play without changing the match. Places
 * are measured from the centre of the pitch, with the ends along x and the touchlines along y.
 * Questions of phase compare the loaded state with its neighbours, while IsBallGoingOutOfPlay and
 * GetNextKickOffTime search stateHistory and so know only what is already generated.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

public partial class cMatch
{
    public v3d matchEventPosition;

    public bool ballOutOfPlay() => IsDeadBall(engineStateVal);

    private static bool IsDeadBall(int state) => state is engineStates.GOAL or engineStates.OUT_OF_PLAY
        or engineStates.GOAL_CELEBRATION or engineStates.END_GOAL_CELEBRATION or engineStates.KICKOFF_RETURN;

    /// <summary>
    /// Looks only at states that begin after the time; the one under way then is not asked, nor is
    /// the oldest in the history.
    /// </summary>
    public bool IsBallGoingOutOfPlay(float time)
    {
        for (int i = stateHistory.Count - 1; i > 0 && stateHistory[i].time > time; i--)
            if (IsDeadBall(stateHistory[i].engineStateVal))
                return true;
        return false;
    }

    /// <summary>The side that attacks an end: 0 is the end at x = -45, 1 the one at x = +45.</summary>
    public TeamID whoseGoal(int boundary) => boundary switch
    {
        0 => HomeTeam.goalDirection >= 0 ? TeamID.AWAY : TeamID.HOME,
        1 => HomeTeam.goalDirection < 1 ? TeamID.AWAY : TeamID.HOME,
        _ => TeamID.UNDEFINED,
    };

    /// <summary>
    /// Points on the centre lines have a fixed answer: x = 0 counts as left and y = 0 as top, so
    /// the centre spot is topLeft.
    /// </summary>
    public string getCorner(v3d position)
    {
        if (position.vx <= 0f && position.vy > 0f)
            return "bottomLeft";
        if (position.vx > 0f)
            return position.vy <= 0f ? "topRight" : "bottomRight";
        return "topLeft";
    }

    /// <summary>
    /// Lowered without regard to the system's language, so the text is the same on every machine.
    /// </summary>
    public string getFreeKickType(v3d position, cPlayer kicker, int kickDirection) =>
        kicker.team.getFreeKickType(position, kicker, kickDirection).ToString().ToLowerInvariant();

    /// <summary>
    /// A positive margin keeps the point that far inside the lines, a negative one lets it go
    /// beyond them. A margin above half the pitch's width makes Math.Clamp throw, as its lower
    /// bound then exceeds the upper. The height is kept.
    /// </summary>
    public v3d clampToPitch(v3d position, float margin) => new(
        Math.Clamp(position.vx, margin - HalfLength, HalfLength - margin),
        Math.Clamp(position.vy, margin - HalfWidth, HalfWidth - margin), position.vz);

    /// <summary>Where a way from inside first meets the edge of the pitch, or its end.</summary>
    public v3d clampVecToPitch(v3d start, v3d end, float margin)
    {
        v3d inside = clampToPitch(end, margin);
        float share = 1f;
        // Each axis that was clamped gives the share of the way up to its line, and the smaller
        // share is the line met first. From (40, 0) to (50, 10) with the line at x = 45 it is 0.5,
        // which gives (45, 5). The start must lie inside, or the share can turn negative.
        if (inside.vx != end.vx && start.vx != end.vx)
            share = (inside.vx - start.vx) / (end.vx - start.vx);
        if (inside.vy != end.vy && start.vy != end.vy)
            share = MathF.Min(share, (inside.vy - start.vy) / (end.vy - start.vy));
        return start + (end - start) * share;
    }

    /// <summary>The stands are closer on one side than on the other.</summary>
    public v3d clampInsideWalls(v3d position, float margin) => new(
        Math.Clamp(position.vx, margin - 48.7f, 48.7f - margin), Math.Clamp(position.vy, margin - 40.3f, 35.7f - margin),
        position.vz);

    public cPlayer? GetPlayer(int playerNumber, TeamID side) => teams[side].GetPlayerWithNumber(playerNumber);

    /// <summary>
    /// Searches both sides one by one and gives null when nobody in their players has the id.
    /// </summary>
    public cPlayer? GetPlayer(EntityId id)
    {
        foreach (cTeam team in teams)
            foreach ((_, cPlayer player) in team.players)
                if (player.Id.Equals(id))
                    return player;
        return null;
    }

    /// <summary>Also one who has left the pitch.</summary>
    internal cPlayer? FindInSquad(TeamID side, int number) =>
        teams.ContainsKey(side) && teams[side].playerCache.TryGetValue(number, out cPlayer? player) ? player : null;

    /// <summary>The player nearest to a point over both sides, and the nearest of the other side.</summary>
    public (cPlayer? nearest, cPlayer? other) findNearestPlayer(v3d point, float time)
    {
        cNearest home = HomeTeam.getClosePlayer2(point, time, null);
        cNearest away = AwayTeam.getClosePlayer2(point, time, null);
        // At equal distance the home player comes first. The first value is null only if neither
        // side has anybody.
        return away.player != null && (home.player == null || away.dist < home.dist)
            ? (away.player, home.player)
            : (home.player, away.player);
    }

    public float GetNextKickOffTime(float time)
    {
        // The kick-off is the end of the walk back after a goal. If no such state is generated
        // yet, the given time comes back unchanged.
        foreach (cState state in stateHistory)
            if (state.engineStateVal == engineStates.KICKOFF_RETURN && state.nextStateTime > time)
                return state.nextStateTime;
        return time;
    }

    /// <summary>
    /// The preparation of a kick-off belongs to the cutscene only directly after the line-up, not
    /// after a goal.
    /// </summary>
    public bool IsCutsceneState() =>
        engineStateVal is >= engineStates.MATCH_FIRST_STATE and <= engineStates.KICKOFF_LINEUP_TO_FORMATION
        || (engineStateVal == engineStates.KICK_OFF_PREPARE && prevEngineState == engineStates.KICKOFF_LINEUP_TO_FORMATION);

    public static float GetTimeWastingMultiplier() => 0.1f;

    /// <summary>
    /// Wider than IsNewPlayerOnBall: a ball that is out, or about to go out, is free even if the
    /// same player has it next.
    /// </summary>
    public bool IsFreeBall() => teamVal != nextTeamInPlay || playerOnBall != nextPlayerOnBall
        || engineStateVal == engineStates.OUT_OF_PLAY || nextEngineStateVal == engineStates.OUT_OF_PLAY;

    /// <summary>
    /// The side is compared as well as the number, since both teams can have a player with the same
    /// one.
    /// </summary>
    public bool IsNewPlayerOnBall() => teamVal != nextTeamInPlay || playerOnBall != nextPlayerOnBall;
}
