/*
 * Decides where the referee goes in each engine state. refRunState turns the state number into a
 * run to a spot, a signal given standing still, or a run that follows the ball, and hands back the
 * time that the chosen helper returns. The signal lives in refState, which stays in force between
 * calls, so some cases reset it to 0 and others pass it on. Fixed spots come from the other fields
 * of the class.
 */
namespace ME;

public partial class cReferee
{
    private const int SignalWarning = 1;
    private const int SignalNoCard = 3;
    private const int SignalYellow = 4;
    private const int SignalSecondYellow = 5;
    private const int SignalRed = 6;
    private const int SignalSendingOff = 7;

    /// <summary>Plans the run for the current state and answers when to ask again.</summary>
    private float refRunState()
    {
        int state = match.engineStateVal;
        ESI? info = match.engineStateInfo;
        // A tackle is only a passage to what follows, so the next state decides already now. State
        // and info are replaced together because the cases read their details from info.
        if (state == engineStates.TACKLE)
        {
            state = match.nextEngineStateVal;
            info = match.nextEngineStateInfo;
        }

        int direction = DirectionInPlay;
        switch (state)
        {
            // In a pattern "and" binds tighter than "or", so the last part is the range 250 to
            // 252.
            case 6 or 101 or 111 or >= 250 and <= 252:
                return runToPos(KickOffPosition);
            case 60 or 62 or 103:
                return runToPos(spotGoalKick);
            case 104:
                return runToPos(v3d.pitchPos(direction, spotCornerKick, true));
            case 106:
                refState = 0;
                return runToPos(v3d.pitchPos(direction, spotPenalty, true));
            case 205:
                refState = 0;
                return runToFreeKickPos(info);
            case >= 210 and <= 217:
                return LeavePitch();
            case 301:
                return Signal(SignalYellow);
            case 302:
                return Signal(SignalRed);
            case 303:
                return Signal(SignalSendingOff);
            case 305:
                return Signal(SignalWarning);
            case 306:
                return Signal(SignalNoCard);
            case 307:
                return Signal(SignalSecondYellow);
            case >= 401 and <= 408 and not 406:
                // Missing info, foulEsi or type makes the comparison false, and the signal already
                // in refState is then held. State 406 is left out of the range and falls to the
                // default, which clears the signal.
                bool cardFollows = info?.Get<ESI>("foulEsi")?.GetText("type") == "card";
                return Signal(cardFollows ? SignalWarning : refState);
            case >= 504 and <= 507:
                return Signal(refState);
            case >= 600 and <= 607:
                refState = 0;
                return runToPos(v3d.pitchPos(info?.GetInt("goalDir", 1) ?? 1, new v3d(31f, -13f, 0f), true));
            default:
                refState = 0;
                return followPlay();
        }
    }

    /// <summary>
    /// Stands still for 0.1 s and returns the same 0.1, so the next request comes as the pause
    /// ends. Passing refState itself renews the pause without changing the signal.
    /// </summary>
    private float Signal(int signal)
    {
        refState = signal;
        newRun.standStill(0.1f);
        return 0.1f;
    }

    /// <summary>
    /// Works in two legs over repeated calls: first to tunnelEnd, then, once he is beyond y = -36
    /// and less than 4 m from x = 0, on to tunnel. At (2, -30) he still heads for tunnelEnd, at (2,
    /// -37) for tunnel.
    /// </summary>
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
        // Aims from where the ball will be when the state ends, not where it is now. The point
        // handed on lies 5 m behind it in the direction of play: with direction 1 and the ball at
        // x = 10 it is x = 5.
        v3d target = getDiagPos(match.ball.getPosition(interval) - new v3d(BehindBall * direction, 0f, 0f));
        float speed = 7f;
        // A goal kick, corner or penalty coming next replaces the ball as target, so he sets off
        // for the spot early. Speed 7 is left for targets at least 20 m away with no such restart
        // ahead.
        if (RestartSpot(match.nextEngineStateVal) is { } spot)
        {
            target = v3d.pitchPos(direction, spot, true);
            speed = 4f;
        }
        if (v3d.dist(target, getPosition(0f)) < 20f)
            speed = 4f;
        float time = headFor(target, interval, speed);
        setNewRun();
        return time;
    }

    private v3d? RestartSpot(int state) => state switch
    {
        103 => spotGoalKick,
        104 => spotCornerKick,
        106 => spotPenalty,
        _ => null,
    };

    /// <summary>15 to 20 m from the ball, on the side of a diagonal across the pitch.</summary>
    private v3d getDiagPos(v3d ballPos)
    {
        int home = match.teams[TeamID.HOME].goalDirection;
        float along = Math.Clamp((ballPos.vx + 45f) / 90f, 0f, 1f);
        // The anchor slides along the diagonal with the ball's x. With home = 1 it is (-41, 15) at
        // x = -45, the centre at x = 0 and (41, -15) at x = 45.
        v3d anchor = new v3d(-41f * home, 15f * home, 0f) * (1f - 2f * along);
        v3d away = anchor - ballPos;
        v3d position = ballPos + v3d.normScale(away, Math.Clamp(v3d.length(away), 15f, 20f), true);
        return new v3d(Math.Clamp(position.vx, -45f, 45f), Math.Clamp(position.vy, -32f, 32f), 0f);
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
        // Stands 1 m behind the foul and 8 m across, toward the other side line. Where that is
        // less than 10 m into the attacking half he goes 25 m further ahead. With direction 1, a
        // foul at (20, 12) gives (19, 4), and one at (5, 12) gives x = 4, moved to 29, with y = 4.
        float x = foul.vx - direction;
        float y = foul.vy >= 0f ? foul.vy - 8f : foul.vy + 8f;
        if (x * direction < 10f)
            x += 25f * direction;
        return runToPos(new v3d(x, y, foul.vz));
    }
}
