using static ME.engineStates;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

public partial class cReferee
{
    /// <summary>Plans the run for the current state and answers when to ask again.</summary>
    private float refRunState()
    {
        (int state, ESI? info) = match.StateForOfficials;

        int direction = DirectionInPlay;
        switch (state)
        {
            // After a goal, while the scorers are still in play, he is there before the others.
            case GOAL_CELEBRATION or END_GOAL_CELEBRATION or KICKOFF_RETURN:
                refState = 0;
                return runToPos(v3d.pitchPos(-direction, spotKickOff), 6f);
            case KICK_OFF or KICK_OFF_PREPARE or KICK_OFF_DECISION or >= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION:
                return runToPos(KickOffPosition);
            case KEEPER_KICK_PREPARE or KEEPER_MAKING_SAVE or GOAL_KICK_PREPARE:
                return runToPos(spotGoalKick);
            case CORNER_PREPARE:
                return runToPos(v3d.pitchPos(direction, spotCornerKick));
            case PENALTY_PREPARE:
                refState = 0;
                return runToPos(v3d.pitchPos(direction, spotPenalty));
            case FREE_KICK_PREPARE:
                refState = 0;
                return runToFreeKickPos(info);
            case >= MATCH_END_DEPART and <= PENALTIES_DEPART:
                return LeavePitch();
            case YELLOW_CARD:
                return Signal(refStates.YELLOW_CARD);
            case RED_CARD:
                return Signal(refStates.RED_CARD);
            case SENDING_OFF:
                return Signal(refStates.AFTER_CARD);
            case CARD_DECISION:
                return Signal(refStates.ASSESS);
            case NO_CARD:
                return Signal(refStates.WARNING);
            case SECOND_YELLOW_CARD:
                return Signal(refStates.SECOND_YELLOW_CARD);
            case >= INJURY_ASSESS and <= INJURY_TEMP_WITHDRAWAL and not INJURY:
                bool cardFollows = info?.Get<ESI>("foulEsi")?.GetText("type") == "card";
                return Signal(cardFollows ? refStates.ASSESS : refState);
            case >= SUB_START and <= SWAP_END:
                return Signal(refState);
            case >= SHOOTOUT_PREPARE and <= SHOOTOUT_CELEBRATE:
                refState = 0;
                return runToPos(v3d.pitchPos(info?.GetInt("goalDir", 1) ?? 1, new v3d(31f, -13f, 0f)));
            default:
                refState = 0;
                return followPlay();
        }
    }

    private float Signal(int signal)
    {
        refState = signal;
        newRun.standStill(0.1f);
        return 0.1f;
    }

    private float LeavePitch()
    {
        v3d position = getPosition(0f);
        bool atTunnel = position.vy < -36f && MathF.Abs(position.vx) < 4f;
        return runToPos(atTunnel ? soccerEngine.places.tunnel : soccerEngine.places.tunnelEnd);
    }

    private float followPlay()
    {
        const float BehindBall = 5f;
        float interval = match.nextStateTime - match.time;
        int direction = DirectionInPlay;
        v3d target = getDiagPos(match.ball.getPosition(interval) - new v3d(BehindBall * direction, 0f, 0f));
        float speed = 7f;
        if (RestartSpot(match.nextEngineStateVal) is { } spot)
        {
            target = v3d.pitchPos(direction, spot);
            speed = 4f;
        }
        if (v3d.dist(target, getPosition(0f)) < 20f)
            speed = 4f;
        v3d? aside = WayRoundPlay(target, match.ball.getPosition(interval)) ?? WayRoundPlay(target, match.ball.getPosition(0f));
        if (aside != null)
            (target, speed) = (aside.Value, 7f);
        float time = headFor(target, interval, speed);
        setNewRun();
        return time;
    }

    /// <summary>Where he turns to when his way, or he himself, is too near to where the ball is played next.</summary>
    private v3d? WayRoundPlay(v3d target, v3d ball)
    {
        const float KeepsOff = 7f, PassesAt = 9f;
        v3d place = getPosition(0f), way = target - place;
        // With play upon him he first makes off, whatever his way.
        float share = v3d.distXY(place, ball) < KeepsOff
            ? 0f
            : Math.Clamp(v3d.dot(ball - place, way) / MathF.Max(v3d.lengthSquared(way), 0.01f), 0f, 1f);
        v3d off = v3d.flattenZ(place + way * share - ball);
        if (v3d.length(off) >= KeepsOff)
            return null;
        if (v3d.length(off) < 0.1f)
            off = new v3d(-way.vy, way.vx, 0f);
        return OnPitch(ball + v3d.normScale(off, PassesAt));
    }

    private v3d? RestartSpot(int state) => state switch
    {
        GOAL_KICK_PREPARE => spotGoalKick,
        CORNER_PREPARE => spotCornerKick,
        PENALTY_PREPARE => spotPenalty,
        _ => null,
    };

    /// <summary>15 to 20 m from the ball, on the side of a diagonal across the pitch.</summary>
    private v3d getDiagPos(v3d ballPos)
    {
        int home = match.teams[TeamID.HOME].goalDirection;
        float along = Math.Clamp((ballPos.vx + HalfLength) / 90f, 0f, 1f);
        v3d anchor = new v3d(-41f * home, 15f * home, 0f) * (1f - 2f * along);
        v3d away = anchor - ballPos;
        return OnPitch(ballPos + v3d.normScale(away, Math.Clamp(v3d.length(away), 15f, 20f)));
    }

    private static v3d OnPitch(v3d position)
    {
        // He arrives at a run; from the goal line itself he would run on into the net.
        const float FurthestAlong = 41f;
        return new v3d(Math.Clamp(position.vx, -FurthestAlong, FurthestAlong), Math.Clamp(position.vy, -32f, 32f), 0f);
    }

    private float runToFreeKickPos(ESI? info)
    {
        if (info == null || !info.ContainsKey("foulPos"))
        {
            newRun.standStill(0.1f);
            return 0.1f;
        }
        int direction = DirectionInPlay;
        v3d foul = info.GetVec("foulPos");
        float x = foul.vx - direction;
        float y = foul.vy >= 0f ? foul.vy - 8f : foul.vy + 8f;
        if (x * direction < 10f)
            x += 25f * direction;
        return runToPos(new v3d(x, y, foul.vz));
    }
}
