using static ME.PitchData.Dimensions.Pitch;
using InputType = ME.Qev_SpecialAbilitiesData.InputType;
using SpecialAbilityType = ME.Qev_SpecialAbilitiesData.SpecialAbilityType;

namespace ME;

/// <summary>Long balls, deliveries from restarts, and passes into space that the engine chose.</summary>
public partial class cPlayer
{
    public cPlayResult longKick(LongKickConfig config, bool generateVisEngAction)
    {
        v3d from = match.ball.getPosition(0);
        v3d target = StrayFrom(config.vTarget, config.radius, config.clampWidth);
        float distance = v3d.dist(target, from);
        // Level, it would never land where it is aimed.
        if (config.angle <= 0)
            config.angle = LoftFor(distance);
        cRange range = config.throwin ? KickSpeeds.throwin : config.speedRange;
        bool alongGround = config.alongGround;
        v3d curl = config.curl;
        float angle = config.angle;

        SpecialAbilityType ability = distance > 15 ? PassAbility(from.vz) : SpecialAbilityType.None;
        if (ability != SpecialAbilityType.None)
        {
            Qev_SpecialAbilitiesData.SpecialAbilityPassData data =
                Qev_SpecialAbilitiesData.GetPassData(this, config.intendedPlayer, (int)ability);
            range = data.SpeedRange;
            curl = data.Curl;
            alongGround = data.AlongGround;
            if (!alongGround)
                angle = data.Angle;
            target = config.intendedPlayer?.receiveBallPos(from, range.min, range.max, 0) ?? config.vTarget;
        }

        p3d flight = config.IsAimed ? calcKickToLand(angle, from, target, curl)
            : alongGround ? calcKick(target, range, curl, from, 0, meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, true, 0)
            : calcKickFromAngle(angle, from, target, curl, Gravity, 0, range);
        ShowFlight(flight);
        match.ball.kick(flight);

        bool ordinary = ability == SpecialAbilityType.None;
        var loose = new InterceptFreeBallConfig
        {
            projectile = flight,
            challenge = ordinary,
            block = ordinary,
            pruneUp = config.pruneUp,
            ignore = config.ignorePlayers,
            throwin = config.throwin,
            intendedTarget = config.intendedPlayer,
            ballTarget = new InterceptTarget(target, config.intendedPlayer),
            fullDepth = true,
            overrideIntercept = !ordinary,
        };
        cPlayResult result = interceptFreeBallNew(loose, true);
        if (!ordinary)
            MatchdayData.instance.BotAbilityHandler.Execute(new DelegateStructs.BotAbilityAssignment(teamPos,
                (int)ability, team.homeAway, match.time + result.t, match.time));
        if (generateVisEngAction && !config.throwin)
            MEEventHelpers.AddPassSpaceMEEvent(Pointer, match.time, target.toVector3(true), config.IsSetPiece, (int)ability);

        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("PassStart", from);
        result.engineStateInfo.Set("PassEnd", match.ball.getPosition(result.t));
        return result;
    }

    public cPlayResult longKick(v3d vTarget, float angle, float radius, TeamID pruneUp, List<cPlayer>? ignorePlayers,
        v3d curl, bool clampWidth, float distLimit, bool throwin, bool generateVisEngAction, int specialAbilityID) =>
        longKick(new LongKickConfig
        {
            vTarget = vTarget,
            angle = angle,
            radius = radius,
            pruneUp = pruneUp,
            ignorePlayers = ignorePlayers,
            curl = curl,
            clampWidth = clampWidth,
            distLimit = distLimit,
            throwin = throwin,
            specialAbilityID = specialAbilityID,
        }, generateVisEngAction);

    /// <summary>The kicker watches his ball; his form counts it; an offside replaces the result.</summary>
    public cPlayResult longBallAftermath(cPlayResult result, v3d passPos)
    {
        bool success = result.action == actions.PASS && result.teamInPlay == team.homeAway;
        if (result.teamInPlay == team.otherTeam.homeAway && result.playerOnBall == team.otherTeam.getKeeperNum())
            match.fiftyFiftyState = true;

        rot = cRot.moveTo(rot.angle(0), cRot.vectorToAngle(getPosition(0), passPos), rot.angvel(0),
            0, 0, TurnRate, TurnAcceleration);
        rot.addSection(rot.angle(rot.stop), 0, 0, rot.stop, rot.stop + 2);
        rot.flag = 1;
        form.AddWinOrLoss(formPlayerTypes.frontlines, success, cConfidenceConstants.longBall, cFormConstants.longBall);
        return team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) ?? result;
    }

    /// <summary>A place near the target, which no error carries over the goal line.</summary>
    private v3d StrayFrom(v3d target, float radius, bool clampWidth)
    {
        DeterministicRandom rand = soccerEngine.rand;
        v3d place = target + rand.randXY(rand.Float() * radius);
        if (MathF.Abs(place.vx) > HalfLength)
            place.vx = 2 * target.vx - place.vx;
        if (clampWidth && MathF.Abs(place.vy) > 32)
            place.vy = MathF.CopySign(31, place.vy);
        return place;
    }

    private SpecialAbilityType PassAbility(float ballHeight)
    {
        if (!CanPlayerUsePassAbility(match.time))
            return SpecialAbilityType.None;
        if (ballHeight >= 1.5f)
            return GetAbilityToUse(InputType.VolleyPass);
        if (ballHeight >= 0.5f)
            return SpecialAbilityType.None;
        SpecialAbilityType ability = GetAbilityToUse(InputType.GroundPass);
        bool allowed = ability != SpecialAbilityType.None
            && MatchdayData.instance.GetAbilityCondition(
                new DelegateStructs.BotAbilityCondition(teamPos, (int)ability, team.homeAway));
        return allowed ? ability : SpecialAbilityType.None;
    }

    /// <summary>Lets the picture draw the flight up to its first bounce.</summary>
    internal static void ShowFlight(p3d flight)
    {
        flight.DrawTrajectory = true;
        if (flight.sections.Count > 1)
            flight.TrajectoryDestination = flight.sections[1].pos;
    }
}
