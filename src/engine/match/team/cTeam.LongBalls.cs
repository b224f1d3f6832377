using static ME.FormationData;

namespace ME;

/// <summary>The long ball: which team-mate the kicker should aim at.</summary>
public partial class cTeam
{
    private const float MeetingDelay = 0.7f;

    /// <summary>Receiver, score, error radius, foot and the touch before the kick; none when nobody is worth it.</summary>
    public ESI? longBallScore(cPlayer kicker, int kickType, cPlayer.cControlInfo? controlInfo,
        float interceptTime, float interval)
    {
        bool isKeeper = kicker.teamPos == 1;
        bool isFreeKick = kickType == (int)cSoccerEngine.specialShotTypes.FREE_KICK;
        v3d from = kicker.getPosition(interval);
        v3d own = v3d.pitchPos(goalDirection, from, true);
        if (!isKeeper && MathF.Sqrt((45f - own.vx) * (45f - own.vx) + 0.66f * own.vy * (0.66f * own.vy)) < 17f)
            return null;

        float controlTotal = isKeeper || isFreeKick ? 0f : kicker.getKickControlTotal(controlInfo, interval);
        float kickerScore = 30f * cGameutil.scoreFromArray(own.vx, longBallAbsPos);
        float best = -100000f;
        cPlayer? receiver = null;
        cActionControl? control = null;
        Foot foot = Foot.RIGHT;
        foreach ((_, cPlayer player) in teamPos)
        {
            if (player == kicker)
                continue;
            cDecisionData.Current?.Consider(player, from);
            if (LongBallScoreFor(kicker, player, own, kickerScore, interval, isFreeKick) is not { } score)
                continue;
            cDebugMatch.breakAt("Longball", player.playerNum);
            score = FinishLongBallScore(player, score);
            cPlayerSpecificDecisionData.Current?.SetTarget(player.getPosition(interval + MeetingDelay), score);
            if (score <= best)
                continue;

            v3d target = player.getPosition(interval + MeetingDelay);
            cActionControl? touch = null;
            float touchTime = 0f;
            if (controlTotal > 0f)
            {
                touch = kicker.handleKickControl(
                    cAction.Type.LONG_BALL, player.getPosition(interval), controlInfo, controlTotal, interval, Foot.BOTH, player);
                touchTime = kicker.getControlInterceptTime(touch, 1f / 15f, interval);
                if (touchTime < 0f)
                    continue;
            }
            if (IsBeyondOffsideLine(player, kicker, touchTime + interval))
                continue;
            best = score;
            receiver = player;
            control = touch;
            foot = kicker.longBallChooseFoot(from, target, interval);
        }
        if (receiver == null)
            return null;

        var result = new ESI();
        result.Set("player", receiver);
        result.Set("score", WeighLongBall(best, kicker, own));
        result.Set("errorRadius", LongBallError(kicker, isFreeKick));
        result.Set("foot", foot);
        result.Set("actionControl", control);
        return result;
    }

    private float WeighLongBall(float score, cPlayer kicker, v3d from)
    {
        if (v3d.dist(from, spaceBallGoalPos) < 25f)
            score *= 0.5f;
        if (kicker.currentTacticalRole == PlayerRoles.STOPPER)
            score -= 10f;
        return score * cMatchSetup.MODDED_LONGBALL_WEIGHT.value;
    }

    private static float LongBallError(cPlayer kicker, bool isFreeKick)
    {
        float skill = isFreeKick ? kicker.attributes.freekicks.value : kicker.attributes.longPassing.value;
        return SeController.instance.debugNoLongballError ? 0f : cPlayer.GetErrorRadius(skill, 1f);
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
            int number = TargetedPlayerIn(match.engineStateInfo) ?? TargetedPlayerIn(match.prevEngineStateInfo)
                ?? TargetedPlayerIn(match.nextEngineStateInfo) ?? 0;
            cTeam side = match.teamVal is TeamID.HOME or TeamID.AWAY ? match.teams[match.teamVal] : this;
            if (side.players.TryGetValue(number, out cPlayer? named))
                targettedPassReciever = named;
            hasTargettedPass = targettedPassReciever != null;
        }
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
                targettedPassReciever = plan.getReciever();
                hasTargettedPass = targettedPassReciever != null;
                return;
        }
        hasTargettedPass = true;
    }

    private static int? TargetedPlayerIn(ESI? info) =>
        info != null && info.ContainsKey("targetedPlayer") ? info.GetInt("targetedPlayer") : null;

    /// <summary>How good the kick itself is, or none when it makes no sense.</summary>
    private float? LongBallScoreFor(cPlayer kicker, cPlayer player, v3d from, float kickerScore, float interval, bool isFreeKick)
    {
        v3d to = v3d.pitchPos(goalDirection, player.getPosition(interval + MeetingDelay), true);
        if (MathF.Abs(to.vy) < 19f && to.vx + HalfLength < 18f)
            return null;
        v3d kick = to - from;
        if (isFreeKick && kick.vx < 0f)
            return null;
        float distance = cGameutil.scoreFromArray(v3d.length(kick), longBallDist);
        if (distance < 0f && kicker.teamPos != 1)
            return null;
        float score = kickerScore;
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Distance Score", distance * 10f);
        score += cGameutil.scoreFromArray(kick.vx, longBallForward) * 30f;
        if (kicker.teamPos == 1)
            score = MathF.Max(score, 0f);
        if (from.vx is > -30f and < 25f)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Attack Style", 70f * FlankScore(to.vy + HalfWidth));
        return score;
    }

    private float FinishLongBallScore(cPlayer player, float score)
    {
        score *= StateInstructions.passingstyleid.value switch
        {
            1 => 7f,
            2 => 10f,
            3 => 11f,
            _ => 18f,
        };
        if (player.currentTacticalRole is PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.PLAYMAKER
            or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.TARGET_MAN)
            score += 20f;
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Space score", MathF.Min(FreeSpaceAround(player), 15f) * 3f);
        return score;
    }

    /// <summary>How well a place across the pitch, 0 to 64 m, suits the attacking style.</summary>
    private float FlankScore(float across) => StateInstructions.attackingstyle.value switch
    {
        2 => cGameutil.scoreFromArray(across, longBallSideBothFlanks),
        3 => cGameutil.scoreFromArray(across, longBallSideLeftFlank),
        4 => cGameutil.scoreFromArray(across, longBallSideRightFlank),
        5 => cGameutil.scoreFromArray(across, longBallSideMiddle),
        _ => 0f,
    };

    private float FreeSpaceAround(cPlayer player)
    {
        float nearest = 10000f;
        foreach ((_, cPlayer opponent) in otherTeam.teamPos)
        {
            float squared = v3d.distSquaredXY(opponent.startPosition, player.startPosition);
            if (squared > 0f)
                nearest = MathF.Min(nearest, squared);
        }
        return MathF.Sqrt(nearest);
    }

    internal bool IsBeyondOffsideLine(cPlayer receiver, cPlayer kicker, float time)
    {
        return receiver.getPosition(time).vx * goalDirection > otherTeam.findOffsideLine(time, kicker.getOffsideError());
    }
}
