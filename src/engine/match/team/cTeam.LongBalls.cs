/*
 * Scores long passes and tells which player a pass in progress is for. The two score methods hand
 * each request to a new search object and return its result. CalculateTargettedPassReceiver fills
 * the shared receiver, position and flag from the match plan or, without one, from a player number
 * in the state info. StayOnside reads the receiver and the flag to leave that player's spot alone.
 */
namespace ME;

/// <summary>Long balls and balls into space, and whom a pass in progress is meant for.</summary>
public partial class cTeam
{
    /// <summary>Receiver, score, error radius, foot and the touch before the kick; none when nobody is worth it.</summary>
    public ESI? longBallScore(cPlayer kicker, int kickType, cPlayer.cControlInfo? controlInfo,
        float interceptTime, float interval) =>
        new LongBallSearch(this, kicker, kickType, controlInfo, interval).Run();

    /// <summary>Balls into space, each better than the one before.</summary>
    public List<cSpaceBallResult> spaceBallScore(
        cPlayer kicker, float threshold, cDecisionData? decisionData, cPlayer.cControlInfo? controlInfo,
        cSpaceballConfig.DecisionConfig config, float interceptTime, float interval,
        cSpaceballConfig.ForceOutcome? forceOutcome = null) =>
        new SpaceBallSearch(this, kicker, threshold, controlInfo, config, interceptTime, interval, forceOutcome).Run();

    public void SetSpaceBallInterceptSpeeds()
    {
        foreach ((_, cPlayer player) in teamPos)
            player.maxInterceptSpeed = player.InterceptMaxSpeed();
    }

    /// <summary>Works out which player a pass in progress is aimed at, and where he will meet it.</summary>
    public void CalculateTargettedPassReceiver()
    {
        targettedPassReciever = null;
        targettedPassPos = v3d.vNull;
        hasTargettedPass = false;
        if (match.plan is { } plan)
            TakeTargetOf(plan);
        else
        {
            // The current state's info goes first, then the previous, then the next; if none names
            // a player, 0 is looked up.
            int number = TargetedPlayerIn(match.engineStateInfo) ?? TargetedPlayerIn(match.prevEngineStateInfo)
                ?? TargetedPlayerIn(match.nextEngineStateInfo) ?? 0;
            // The number belongs to the side in play, so the receiver may be an opponent of this
            // team.
            cTeam side = match.teamVal is TeamID.HOME or TeamID.AWAY ? match.teams[match.teamVal] : this;
            if (side.players.TryGetValue(number, out cPlayer? named))
                targettedPassReciever = named;
            hasTargettedPass = targettedPassReciever != null;
        }
        // A position given by the plan is kept; only an unset one is worked out from the ball's
        // start.
        if (targettedPassReciever == null || targettedPassPos.vx != v3d.NULL)
            return;
        cRange pass = soccerEngine.matchSetup.kick.pass;
        targettedPassPos = targettedPassReciever.receiveBallPos(match.ball.startPosition, pass.min, pass.max, 0f);
    }

    private void TakeTargetOf(cPlan plan)
    {
        switch (plan.findLastPlayerTargettingAction())
        {
            case cActionPass pass:
                (targettedPassReciever, targettedPassPos) = (pass.receiver, pass.passPos);
                break;
            case cActionLongball longBall:
                (targettedPassReciever, targettedPassPos) = (longBall.receiver, longBall.passPos);
                break;
            case cActionSpaceball spaceBall:
                (targettedPassReciever, targettedPassPos) = (spaceBall.receiver, spaceBall.passPos);
                break;
            default:
                // Here the pass counts as targeted only if the plan names a receiver, and the
                // position stays unset for the caller to work out.
                targettedPassReciever = plan.getReciever();
                hasTargettedPass = targettedPassReciever != null;
                return;
        }
        hasTargettedPass = true;
    }

    /// <summary>
    /// Null, not 0, marks a missing entry, so the chain of ?? can move on to the next info.
    /// </summary>
    private static int? TargetedPlayerIn(ESI? info) =>
        info != null && info.ContainsKey("targetedPlayer") ? info.GetInt("targetedPlayer") : null;

    internal bool IsBeyondOffsideLine(cPlayer receiver, cPlayer kicker, float time)
    {
        // Level with the line is still onside. The kicker's error can add a random amount, so two
        // calls may differ.
        return receiver.getPosition(time).vx * goalDirection > otherTeam.findOffsideLine(time, kicker.getOffsideError());
    }
}
