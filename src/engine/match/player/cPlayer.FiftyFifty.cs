namespace ME;

/// <summary>What the winner of a challenge does with the ball in the same instant.</summary>
public partial class cPlayer
{
    private const float OldestGesture = 5;
    private const float FurthestGesture = 15;
    internal const float QuickestPlay = 0.45f;
    private const float AerialHeight = 1;

    public TeamID forceFiftyFiftyWinner = TeamID.UNDEFINED;
    public float lastFiftyFiftyTime = -1;

    public cPlayResult Post5050(cActionFiftyFifty action, MatchInput? homeInput, MatchInput? awayInput)
    {
        cPlayer ours = action.player1.team == team ? action.player1 : action.player2;
        cPlayer theirs = ours == action.player1 ? action.player2 : action.player1;
        MatchInput? gesture = team.homeAway == TeamID.HOME ? homeInput : awayInput;
        if (gesture != null && match.time - gesture.time > OldestGesture)
            gesture = null;
        if (match.ball.getPosition(0).vz >= AerialHeight)
            NoteAerialChallenge(ours, theirs);

        bool loserShown;
        cPlayResult? result = team == match.UserTeam && !team.isBot
            ? PlayGesture(ours, theirs, gesture, out loserShown)
            : PlayOwnChoice(theirs, out loserShown);
        if (result is not { t: > 0 })
        {
            cControlInfo? info = getControlInfo(0.5f);
            result = ours.control(ours.handleKickControl(cAction.Type.CONTROL, getPosition(0), info, 0, 0.6f, Foot.BOTH, null));
            if (!loserShown)
                MEEventHelpers.AddControlMEEvent(ours.Pointer, match.time, result.t);
        }

        (result.engineStateInfo ??= new ESI()).Set("5050", true);
        lastFiftyFiftyTime = match.time;
        return result;
    }

    /// <summary>For the statistics.</summary>
    private void NoteAerialChallenge(cPlayer winner, cPlayer loser)
    {
        match.ArialChallengeFlag = true;
        (match.ArialChallenger1, match.Challenger1Team) = (winner.playerNum, winner.team.homeAway);
        (match.ArialChallenger2, match.Challenger2Team) = (loser.playerNum, loser.team.homeAway);
        match.ArialChallengePosition = match.ball.getPosition(0);
    }

    /// <summary>Where a gesture aims, as an offset from the player.</summary>
    public void GetInfoFromInputFor5050(MatchInput? input, out v3d targetPos, out float power,
        out bool gotData, out bool isShot, out float startInputTime, out float stopInputTime)
    {
        targetPos = v3d.zero;
        power = 1;
        gotData = false;
        isShot = input is MatchInputShoot;
        startInputTime = stopInputTime = -1;
        float reach;
        switch (input)
        {
            case MatchInputShoot shot:
                power = shot.MyRawInput?.Power ?? shot.ShotData.Input.PowerScale;
                targetPos = v3d.normScale(GetOppositionGoalPos(), power);
                reach = 25;
                break;
            case MatchInputPass passed:
                power = passed.power;
                v3d direction = new(passed.target.vx, passed.target.vz, passed.target.vy);
                targetPos = v3d.normScale(direction, DeterministicRandoms.Noise.minMax(5, 10) * power);
                reach = 10;
                break;
            default:
                return;
        }
        gotData = true;
        if (input.MyRawInput is not { } raw)
            return;
        targetPos = new v3d(-raw.AnalogStick.X, raw.AnalogStick.Y, 0) * (raw.Power * reach);
        startInputTime = raw.StartHold;
        stopInputTime = raw.EndHold;
    }

    /// <summary>An aim at his own feet becomes one at the nearest team-mate.</summary>
    public void ValidateTargetDataFromInput(ref v3d target)
    {
        v3d here = getPosition(0);
        if (v3d.dist(target, here) < 0.1f && team.getClosePlayer2(here, 0, [playerNum]).player is { } nearest)
            target = nearest.getPosition(0);
    }

    public v3d ThresholdFinalTargetPosition(v3d pos, cPlayer winner)
    {
        v3d from = winner.getPosition(0);
        return v3d.dist(pos, from) < FurthestGesture ? pos : from + v3d.normScale(pos - from, FurthestGesture);
    }

    /// <summary>An acrobat passes to his man wherever the stick points, or to nobody.</summary>
    private cPlayer? forceFiftyFiftyTarget(MatchInput? gesture) =>
        MatchInputs.IsAcrobatPass(gesture) ? team.GetPlayerWithNumber(((MatchInputPass)gesture!).playerNum) : null;

    /// <summary>None when the gesture says nothing.</summary>
    private cPlayResult? PlayGesture(cPlayer ours, cPlayer theirs, MatchInput? gesture, out bool loserShown)
    {
        GetInfoFromInputFor5050(gesture, out v3d offset, out float power, out _, out bool isShot, out _, out _);
        bool aimed = v3d.lengthSquared(offset) >= 1e-10f;
        v3d from = ours.getPosition(0);
        v3d aim = new v3d(from.vx, from.vy, match.ball.getPosition(0).vz) + offset * (isShot ? 10 : 1);
        if (forceFiftyFiftyTarget(gesture) is { } receiver)
            (aim, aimed) = (receiver.getPosition(0), true);
        ValidateTargetDataFromInput(ref aim);
        loserShown = !isShot;
        if (isShot)
            return aimed
                ? ours.shoot(new cActionShoot { HasInput = true, Target = aim, ShowBallTrail = true, Speed = power * 15 })
                : null;

        MEEventHelpers.AddFiftyFiftyMEEvent(theirs.Pointer, match.time - 0.01f, false);
        MEEventHelpers.AddControlMEEvent(ours.Pointer, match.time, 0);
        if (!aimed)
            return null;
        return ours.spaceBall(new cActionSpaceball(ThresholdFinalTargetPosition(aim, this), from, 0)
        {
            speedRange = new cRange(power, 0),
            distLimit = 1,
            ThrottleSpaceball = true,
            customInput = true,
        });
    }

    /// <summary>None when nothing is worth a pass or a shot.</summary>
    private cPlayResult? PlayOwnChoice(cPlayer theirs, out bool loserShown)
    {
        loserShown = true;
        playerDecisions = onBallPlayerDecisions;
        playerDecisions.Reset();
        v3d ball = match.ball.getPosition(0);
        float opponentTime = team.otherTeam.firstToPoint(ball, null, 0).time;
        var planData = new cPlanData();
        getBestPassScore(Option(eOnBallDecisions.PASS_FORWARDS), planData, null, true,
            (int)cSoccerEngine.specialShotTypes.OPEN_PLAY, opponentTime, 0);
        getBackPassScore(Option(eOnBallDecisions.PASS_BACKWARDS), planData, null, opponentTime, 0);
        float range = 33 + 7 * Math.Clamp(attributes.longshots.value, 0, 1);
        if (ball.vz > 1.25f)
            range /= 2;
        v3d toGoal = getVecToGoal(0);
        if (v3d.length(toGoal) < range)
            getShotScore(Option(eOnBallDecisions.SHOOT), (int)cSoccerEngine.specialShotTypes.OPEN_PLAY,
                planData, null, opponentTime, 0);

        cPlayResult? result = playerDecisions.GetHighestScoringResult().plan?.actions[^1] switch
        {
            cActionPass passed when v3d.dist(passed.passPos, ball) >= QuickestPlay * passed.passType.min => pass(passed, true),
            cActionShoot shot => shoot(shot),
            cActionSpaceball spaced => spaceBall(spaced),
            _ => null,
        };
        loserShown = result?.action != actions.SHOOT;
        if (loserShown)
            MEEventHelpers.AddFiftyFiftyMEEvent(theirs.Pointer, match.time - 0.01f, false);
        return result;

        cDecisionResult Option(eOnBallDecisions decision) => playerDecisions.results[(int)decision];
    }
}
