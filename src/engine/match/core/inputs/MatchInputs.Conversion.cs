namespace ME;

public partial class MatchInputs
{
    private const float shortestTurn = 0.01f;

    /// <summary>What the person wants the player on the ball to do now, as a plan for the engine.</summary>
    public MatchInputResult? GetCurrentInputResult(
        cPlayer inputPlayer, bool useDribble, bool canTurn, List<MatchInput.Type>? excludedInputTypes)
    {
        Cleanup();
        BlockAnyInvaidInputs();
        MatchInput? input = GetAnyPlayerInputAtTime(MatchInput.State.ReadyToAction, match.time, inputPlayer, useDribble);
        var result = new MatchInputResult { InputHappening = input != null };
        if (input == null)
            return result;
        if (input.type != MatchInput.Type.Dribble && match.DribbleInfo.InDribble)
            match.DribbleInfo.EndDribble();
        if (excludedInputTypes?.Contains(input.type) == true)
            return result;
        if (match.plan == null)
            return null;
        // He has turned for a kick: the stick, which is still held, must not take it back.
        if (input.type == MatchInput.Type.Dribble && match.plan.IsInputResult)
            return result;

        match.lastInputType = input.type;
        switch (input)
        {
            case MatchInputPass pass:
                ConvertPass(result, pass, inputPlayer, canTurn);
                break;
            case MatchInputShoot shot:
                ConvertShot(result, shot, inputPlayer);
                break;
            case MatchInputLongPass ball:
                result.Action = LongBall(ball, inputPlayer);
                break;
            case MatchInputDribble dribble:
                result.Action = new cActionDribble(dribble.direction);
                match.DribbleInfo.StartDribble(inputPlayer, dribble, match.time);
                return result;
        }
        input.SetActionedAtTime(match.time);
        return result;
    }

    private static void ConvertPass(MatchInputResult result, MatchInputPass input, cPlayer player, bool canTurn)
    {
        cKick speeds = match.seSetup.kick;
        cPlayer? receiver = player.team.GetPlayerWithNumber(input.playerNum);
        v3d ballPos = match.ball.getPosition(input.time - match.time);
        v3d target = receiver?.receiveBallPos(ballPos, speeds.pass.min, speeds.pass.max, input.time - match.time) ?? input.target;
        cAction.Type kind = receiver == null ? cAction.Type.SPACE_BALL : cAction.Type.PASS;
        cFootTurnRes? turn = canTurn
            ? player.chooseFootAndTurnKick(kind, match.ball.getPosition(0f), target, meConst.KickArc, 0f, false)
            : null;

        cAction kick = receiver == null ? PassIntoSpace(input, target, player) : PassTo(receiver, input, target, player);
        if (input.SpecialAbilityData is { } ability)
            kick.SpecialAbilityID = (int)ability.Type;
        bool turnsFirst = turn is { turn.time: >= shortestTurn } && !match.IsInAcrobatPass
            && (receiver != null || input.SpecialAbilityData != null);
        result.Plan = InputPlan(receiver == null ? subPlan.SPACE_BALL : subPlan.PASS, turnsFirst ? turn : null, kick);
        result.Action = result.Plan.actions[0];
        result.PlanIndex = 0;
    }

    private static cPlan InputPlan(subPlan intent, cFootTurnRes? turn, cAction kick)
    {
        var plan = new cPlan(intent) { IsInputResult = true };
        if (turn != null)
            plan.actions.Add(new cActionTurn(turn));
        plan.actions.Add(kick);
        return plan;
    }

    private static cActionPass PassTo(cPlayer receiver, MatchInputPass input, v3d target, cPlayer player)
    {
        cKick speeds = match.seSetup.kick;
        return new cActionPass(receiver, v3d.vNull, input.CanIntercept ? speeds.pass : speeds.fastPass,
            Foot.RIGHT)
        {
            ballTarget = new cPlayer.InterceptTarget(target, receiver),
            fullDepth = true,
            foot = player.preferredFoot,
            canIntercept = input.CanIntercept,
            curl = input.curl,
            AllowRandomness = input.SpecialAbilityData == null,
            FlatKick = input.FlatKick,
            KickAngleOverride = input.KickAngleOverride,
            OverrideCurl = input.OverrideCurl,
            LobPass = !input.alongGround,
            Lofted = input.lofted,
        };
    }

    private static cActionSpaceball PassIntoSpace(MatchInputPass input, v3d target, cPlayer player)
    {
        var kick = new cActionSpaceball(target, v3d.vNull, 0f)
        {
            customInput = true,
            alongGround = input.alongGround,
            lofted = input.lofted,
            curl = input.curl,
            forceTurnover = input.forceTurnover,
            foot = player.preferredFoot,
            canIntercept = input.CanIntercept,
            angle = input.KickAngleOverride,
            WhippedCross = input.whippedCross,
        };
        kick.speedRange.min = input.power;
        return kick;
    }

    private static void ConvertShot(MatchInputResult result, MatchInputShoot input, cPlayer player)
    {
        SwipeKickShoot.ShotData shot = input.ShotData;
        cFootTurnRes? turn = player.chooseFootAndTurnKick(
            cAction.Type.SHOOT, match.ball.getPosition(0f), shot.Aim, meConst.KickArc, 0f, false);
        var kick = new cActionShoot
        {
            HasInput = true,
            Target = shot.Aim,
            Curl = shot.Curl,
            Speed = shot.Power,
            Lofted = shot.Input.Lob,
            AlongGround = shot.Input.ForceGround,
            ShowBallTrail = true,
            foot = player.preferredFoot,
            IsFromAbility = shot.ShotAbilityType != SwipeKickShoot.ShotAbilityType.None,
        };
        if (input.SpecialAbilityData is { } ability)
            kick.SpecialAbilityID = (int)ability.Type;
        result.Plan = InputPlan(subPlan.SHOOT, turn is { turn.time: >= shortestTurn } ? turn : null, kick);
        if (input.SpecialAbilityData == null && IsTooFarForHeader(player))
            result.Plan.actions = [player.handleKickControl(
                cAction.Type.SHOOT, shot.Aim, null, 0f, 0f, player.preferredFoot, null), kick];
        result.Action = result.Plan.actions[0];
    }

    /// <summary>He then takes the ball down and shoots with the foot.</summary>
    private static bool IsTooFarForHeader(cPlayer player)
    {
        const float heading = 15f;
        v3d ball = match.ball.getPosition(0f);
        return ball.vz > cMatchSetup.aiDefines["maxHeightDivingHeader"]
            && v3d.distXY(ball, player.GetOppositionGoalPos()) > heading;
    }

    private static cActionLongball LongBall(MatchInputLongPass input, cPlayer player)
    {
        var kick = new cActionLongball(input.target, 0f) { ShowBallTrail = true, foot = player.preferredFoot };
        kick.speedRange.max = kick.speedRange.min + (kick.speedRange.max - kick.speedRange.min) * input.power;
        if (input.SpecialAbilityData is { } ability)
            kick.SpecialAbilityID = (int)ability.Type;
        return kick;
    }
}
