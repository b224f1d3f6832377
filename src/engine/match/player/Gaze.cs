using static ME.engineStates;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>What a player looks at, at a time into the state.</summary>
internal readonly struct Gaze(cPlayer player, float time)
{
    private const float JoggingSpeed = 5, ReadyForPass = 0.8f;

    private static cMatch Match => cMatch.instance;

    private static cPlayer? PlayerOnBall =>
        Match.teams[Match.teamVal].players.TryGetValue(Match.playerOnBall, out cPlayer? player) ? player : null;

    /// <summary>None when he looks where he runs.</summary>
    public float? Heading()
    {
        int state = Match.engineStateVal;
        if (state == KICKOFF_LINEUP_SHAKE
            && player.team.otherTeam.GetNearestPlayerQuick(player.startPosition, -1, true).player is { } opposite)
            return player.getRotationToFacePlayer(opposite, time);
        if (state == KICK_OFF_PREPARE)
            return player.getRotationToFaceBall(time);
        if (player.isInjured)
            return null;

        if (player.teamPos == 1)
        {
            if (state >= SHOOTOUT_PREPARE && Match.nextEngineStateVal != SHOOTOUT_CELEBRATE)
                return state == SHOOTOUT_PREPARE ? null : player.getRotationToFacePoint(player.centerSpotPos, time);
            if ((ShotTaker(Match.engineStateInfo) ?? ShotTaker(Match.prevEngineStateInfo)) is { } taker)
                return player.getRotationToFacePlayer(taker, time);
        }
        if (state is SHOOTOUT_RUN_DOWN or SHOOTOUT_RUN_UP or SHOOTOUT_PENALTY && player.isPOB())
            return player.getRotationToFacePoint(
                new v3d(HalfLength * (Match.engineStateInfo?.GetInt("goalDir", 1) ?? 1), 0, 0), time);
        if (player.isHoldingBall)
        {
            return player.teamPos == 1 && state == KEEPER_KICK_PREPARE
                ? player.getRotationToFacePoint(player.centerSpotPos, time)
                : null;
        }
        return HeadingWithoutBall(state);
    }

    private float? HeadingWithoutBall(int state)
    {
        bool keeperWatches = player.teamPos == 1 && state is not (SHOOTOUT_PREPARE or SHOOTOUT_BALL_RETURN
            or SHOOTOUT_RUN_DOWN or SHOOTOUT_IN_PLAY or SHOOTOUT_LOOP);
        if (keeperWatches || state == SHOOTOUT_RUN_DOWN)
            return player.getRotationToFaceBall(time);
        if (Celebrated(state) is { } celebrated)
            return player.getRotationToFacePlayer(celebrated, time);
        if (state is SUB_START or HALF_END_DEPART)
            return null;

        bool card = state is YELLOW_CARD or RED_CARD or CARD_DECISION or NO_CARD or SECOND_YELLOW_CARD;
        if (card && !player.isFouled)
            return player.getRotationToFaceReferee(time);
        if (player.verticalOffset > 0)
            return player.getRotationToFaceBall(time);
        if (player.isSentOff || player.isUpset)
            return null;

        bool receives = player.isNextPOB();
        if (receives && Match.nextStateTime - Match.time - time < ReadyForPass && PlayerOnBall is { } passer && passer != player)
            return player.getRotationToFacePlayer(passer, time);
        bool slow = IsSlowAt(time) && IsSlowAt(time + player.rotationDuration);
        return !player.isPOB() && !receives && slow && state != SHOOTOUT_CELEBRATE ? player.getRotationToFaceBall(time) : null;
    }

    private bool IsSlowAt(float time) => v3d.lengthSquared(player.getVelocity(time)) <= JoggingSpeed * JoggingSpeed;

    private cPlayer? ShotTaker(ESI? info) =>
        info != null && info.ContainsKey("shotTaker")
            && player.team.otherTeam.players.TryGetValue(info.GetInt("shotTaker"), out cPlayer? taker) ? taker : null;

    /// <summary>The team-mate everybody runs to after a goal or a won shoot-out.</summary>
    private cPlayer? Celebrated(int state)
    {
        ESI? info = Match.engineStateInfo;
        if (info == null)
            return null;
        int number = 0;
        if (Match.nextEngineStateVal == SHOOTOUT_CELEBRATE && info.ContainsKey("celebrator")
            && info.GetInt("winners") == (int)player.team.homeAway)
            number = info.GetInt("celebrator");
        else if (state == GOAL && info.Get<cPlayerID[]>("players") is [{ } scorer, ..]
            && scorer.team == player.team.homeAway)
            number = scorer.playerNum;
        return number != player.playerNum && player.team.players.TryGetValue(number, out cPlayer? mate) ? mate : null;
    }
}
