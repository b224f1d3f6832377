using static ME.FormationData;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Which team-mate a long ball should be aimed at.</summary>
internal sealed class LongBallSearch
{
    private const float MeetingDelay = 0.7f;

    private readonly cTeam team;
    private readonly cPlayer kicker;
    private readonly cPlayer.cControlInfo? controlInfo;
    private readonly float interval;
    private readonly bool isFreeKick;

    /// <summary>The kicker's place, and the same in the attacking frame.</summary>
    private readonly v3d from, own;

    private cPlayer? receiver;
    private cActionControl? control;
    private Foot foot = Foot.RIGHT;
    private float best = -100000f;

    /// <summary>How much of a touch the ball needs before it can be kicked.</summary>
    private float controlTotal;

    public LongBallSearch(cTeam team, cPlayer kicker, int kickType, cPlayer.cControlInfo? controlInfo, float interval)
    {
        (this.team, this.kicker, this.controlInfo, this.interval) = (team, kicker, controlInfo, interval);
        isFreeKick = kickType == (int)cSoccerEngine.specialShotTypes.FREE_KICK;
        from = kicker.getPosition(interval);
        own = v3d.pitchPos(team.goalDirection, from);
    }

    private bool IsKeeper => kicker.teamPos == 1;

    private bool IsNearGoal =>
        MathF.Sqrt((HalfLength - own.vx) * (HalfLength - own.vx) + 0.66f * own.vy * (0.66f * own.vy)) < 17f;

    /// <summary>Receiver, score, error radius, foot and the touch before the kick; none when nobody is worth it.</summary>
    public ESI? Run()
    {
        if (!IsKeeper && IsNearGoal)
            return null;
        controlTotal = IsKeeper || isFreeKick ? 0f : kicker.getKickControlTotal(controlInfo, interval);
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            if (mate == kicker)
                continue;
            cDecisionData.Current?.Consider(mate, from);
            if (Weigh(mate) is not { } kick)
                continue;
            cDebugMatch.breakAt("Longball", mate.playerNum);
            float score = WithReceiver(mate, kick);
            cPlayerSpecificDecisionData.Current?.SetTarget(MeetingPlace(mate), score);
            if (score > best)
                Try(mate, score);
        }
        return receiver == null ? null : Result();
    }

    private v3d MeetingPlace(cPlayer mate) => mate.getPosition(interval + MeetingDelay);

    /// <summary>How good the kick itself is, or none when it makes no sense.</summary>
    private float? Weigh(cPlayer mate)
    {
        v3d to = v3d.pitchPos(team.goalDirection, MeetingPlace(mate));
        if (MathF.Abs(to.vy) < 19f && to.vx + HalfLength < 18f)
            return null;
        v3d kick = to - own;
        if (isFreeKick && kick.vx < 0f)
            return null;
        float distance = cGameutil.scoreFromArray(v3d.length(kick), team.longBallDist);
        if (distance < 0f && !IsKeeper)
            return null;
        float score = 30f * cGameutil.scoreFromArray(own.vx, team.longBallAbsPos);
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Distance Score", distance * 10f);
        score += cGameutil.scoreFromArray(kick.vx, team.longBallForward) * 30f;
        if (IsKeeper)
            score = MathF.Max(score, 0f);
        if (own.vx is > -30f and < 25f)
            cPlayerSpecificDecisionData.AddScoreValue(ref score, "Attack Style", 70f * FlankScore(to.vy + 32f));
        return score;
    }

    /// <summary>How well a place across the pitch, 0 to 64 m, suits the attacking style.</summary>
    private float FlankScore(float across) => team.StateInstructions.attackingstyle.value switch
    {
        Tactics.AttackingStyleBothFlanks => cGameutil.scoreFromArray(across, team.longBallSideBothFlanks),
        Tactics.AttackingStyleLeftFlank => cGameutil.scoreFromArray(across, team.longBallSideLeftFlank),
        Tactics.AttackingStyleRightFlank => cGameutil.scoreFromArray(across, team.longBallSideRightFlank),
        Tactics.AttackingStyleMiddle => cGameutil.scoreFromArray(across, team.longBallSideMiddle),
        _ => 0f,
    };

    private float WithReceiver(cPlayer mate, float score)
    {
        score *= team.StateInstructions.passingstyleid.value switch
        {
            Tactics.PassingStyleShort => 7f,
            Tactics.PassingStyleMixed => 10f,
            Tactics.PassingStyleDirect => 11f,
            _ => 18f,
        };
        if (mate.currentTacticalRole is PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.DEEP_LYING_PLAYMAKER
            or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER or PlayerRoles.TARGET_MAN)
            score += 20f;
        cPlayerSpecificDecisionData.AddScoreValue(ref score, "Space score", MathF.Min(RoomAround(mate), 15f) * 3f);
        return score;
    }

    private float RoomAround(cPlayer mate)
    {
        float nearest = 10000f;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            float squared = v3d.distSquaredXY(opponent.startPosition, mate.startPosition);
            if (squared > 0f)
                nearest = MathF.Min(nearest, squared);
        }
        return MathF.Sqrt(nearest);
    }

    private void Try(cPlayer mate, float score)
    {
        cActionControl? touch = null;
        float touchTime = 0f;
        if (controlTotal > 0f)
        {
            touch = kicker.handleKickControl(
                cAction.Type.LONG_BALL, mate.getPosition(interval), controlInfo, controlTotal, interval, Foot.BOTH, mate);
            touchTime = kicker.getControlInterceptTime(touch, 1f / 15f, interval);
            if (touchTime < 0f)
                return;
        }
        if (team.IsBeyondOffsideLine(mate, kicker, touchTime + interval))
            return;
        (best, receiver, control) = (score, mate, touch);
        foot = kicker.longBallChooseFoot(from, MeetingPlace(mate), interval);
    }

    private ESI Result()
    {
        if (v3d.dist(own, team.spaceBallGoalPos) < 25f)
            best *= 0.5f;
        if (kicker.currentTacticalRole == PlayerRoles.STOPPER)
            best -= 10f;
        float skill = isFreeKick ? kicker.attributes.freekicks.value : kicker.attributes.longPassing.value;
        var result = new ESI();
        result.Set("player", receiver);
        result.Set("score", best * cMatchSetup.MODDED_LONGBALL_WEIGHT.value);
        result.Set("errorRadius", SeController.instance.debugNoLongballError ? 0f : cPlayer.GetErrorRadius(skill, 1f));
        result.Set("foot", foot);
        result.Set("actionControl", control);
        return result;
    }
}
