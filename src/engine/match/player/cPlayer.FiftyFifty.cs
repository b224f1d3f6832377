namespace ME;

/// <summary>A challenge that the player has won, and what the user's gesture asks of him then.</summary>
public partial class cPlayer
{
    private const float OldestGesture = 5;
    private const float FurthestGesture = 15;
    internal const float QuickestPlay = 0.45f;

    public TeamID forceFiftyFiftyWinner = TeamID.UNDEFINED;
    public float lastFiftyFiftyTime = -1;

    public cPlayResult Post5050(cActionFiftyFifty action, MatchInput? homeInput, MatchInput? awayInput)
    {
        cPlayer loser = action.player1.team == team ? action.player2 : action.player1;
        MatchInput? gesture = team.homeAway == TeamID.HOME ? homeInput : awayInput;
        if (gesture != null && match.time - gesture.time > OldestGesture)
            gesture = null;
        lastFiftyFiftyTime = match.time;
        return new WonDuel(this, loser, gesture).Play();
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
}
