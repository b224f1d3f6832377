/*
 * Settles the aim, curl, speed and launch angle of a shot before the ball is kicked. ChooseStrike
 * first works out where the shooter would aim, moves that point for pressure or a forced miss, and
 * then takes the first strike on offer: the one asked for by input, one from a special ability, or
 * a plain one. The result goes into the strike field, and the chosen aim into the match's state
 * record. Many steps draw from the random generator, so their order affects the outcome.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>How the ball is struck: as the user asks, by a special ability, or as well as the shooter can.</summary>
internal sealed partial class ShotAtGoal
{
    /// <summary>
    /// AlwaysMiss lies below the -10 limit in ChooseStrike, so a forced miss also hands the plain
    /// strike a very low accuracy.
    /// </summary>
    private const float JustWide = 3.76f, JustOver = 2.54f, AlwaysMiss = -11;

    private struct Strike
    {
        public v3d Aim;
        public v3d Curl;
        public float Speed;
        public bool Lofted;
        public float LaunchAngle;
        public bool FromAbility;
        /// <summary>
        /// Of the three ways to make a strike, only AbilityStrike sets this.
        /// </summary>
        public bool IsGood;
        public int AbilityID;
    }

    private void ChooseStrike()
    {
        cPlayer.cShotAimRes chosen = isFreeKick
            ? shooter.selectFreekickAim(from, direction)
            : shooter.selectShotAim(direction, ToGoal, distance, shooter.selectShotType(0), action.specialType, action.shootout);

        // Free kicks and penalties use the chosen position as it is: defenders do not disturb it,
        // and the computer side's accuracy setting is left out.
        bool isOpenPlay = !isFreeKick && !isPenalty;
        float accuracy = isOpenPlay && shooter.team.isBot ? match.m_botAI.CurrentProfile.ShotAccuracyBoost : 0;
        v3d aim = isOpenPlay ? AimUnderPressure(chosen) : chosen.pos;
        if (action.forceMiss || accuracy < -10)
        {
            aim = AimToMiss(aim.vy);
            accuracy = MathF.Min(accuracy, AlwaysMiss);
        }

        // A record that already has a type keeps it, so a shot from a restart is not renamed. The
        // aim stored is the one the shooter intended, before pressure moved it.
        ESI info = match.engineStateInfo ??= new ESI();
        info.SetIfMissing("type", "shot");
        info.Set("aimPos", chosen.aimPos);
        info.Set("shotType", chosen.shotType);
        info.Set("shotTaker", shooter.playerNum);

        float launchAngle = shooter.getShotAngle(distance, aim - from);
        v3d curl = ChooseCurl(chosen.shotType, aim);
        // The order is the priority, and a later method runs only if the earlier ones gave null.
        // That matters because AbilityStrike informs the host and PlainStrike uses up random
        // numbers. An asked strike brings its own target, so the aim worked out above, even a
        // forced miss, does not touch it.
        strike = AskedStrike() ?? AbilityStrike(aim) ?? PlainStrike(aim, curl, accuracy);
        // In a shoot-out one side kicks at the goal that it has defended.
        if (!action.HasInput && strike.Aim.vx * direction < 0)
            strike.Aim = v3d.pitchPos(-1, strike.Aim);
        strike.FromAbility |= action.IsFromAbility;
        // A lofted ball leaves at 45 degrees; any other uses the angle worked out from the aim
        // above.
        strike.LaunchAngle = strike.Lofted ? MathF.PI / 4 : launchAngle;
        shooter.BookKick(strike.AbilityID);
    }

    /// <summary>Defenders at hand push the shot away from where the shooter means to put it.</summary>
    internal v3d AimUnderPressure(cPlayer.cShotAimRes chosen)
    {
        float time = opponents.firstToPoint(from, [opponents.getKeeperNum()], 0).time;
        // The keeper's time counts threefold, so he raises the pressure only if he needs less than
        // a third of the time found above.
        if (keeper != null)
            time = MathF.Min(time, 3 * keeper.getInterceptPointTime(from, 0, true));
        // Runs from 1 when an opponent needs 0.2 or less to 0.1 at 0.8 or more; at 0.5 it is 0.55.
        float push = 1 - 0.9f * (Math.Clamp(time, 0.2f, 0.8f) - 0.2f) / 0.6f;
        if (match.prevAction is actions.DRIBBLE or actions.CONTROL or actions.HOLD_BALL or actions.STANDOFF)
            push = 0.1f;

        // Pressure scales the gap between the intended and the chosen point. With a gap of 2 and a
        // push of 0.55 the aim moves 0.66; even full pressure moves it only 60 percent of the way.
        v3d aim = chosen.aimPos + (chosen.pos - chosen.aimPos) * (0.6f * push);
        aim.vz = MathF.Max(aim.vz, 0);
        // Far misses are pulled in to pass closer to the post on the same side; the height below
        // is treated likewise.
        if (MathF.Abs(aim.vy) > 4.66f)
            aim.vy = MathF.Sign(aim.vy) * (JustWide + rand.Float());
        if (aim.vz > 3.44f)
            aim.vz = JustOver + 2 * rand.Float();
        return aim;
    }

    /// <summary>Over the bar, or past one of the posts.</summary>
    private v3d AimToMiss(float side)
    {
        v3d aim = rand.Float() > 0.5f
            ? new v3d(HalfLength * direction, side, 2.52f + 0.5f * rand.Float())
            : new v3d(HalfLength * direction, 3.8f + 0.5f * rand.Float(), 3 * rand.Float());
        // Applies to both kinds of miss, so a ball sent over the bar may also change sides.
        if (rand.Float() > 0.5f)
            aim.vy = -aim.vy;
        return aim;
    }

    private v3d ChooseCurl(cSoccerEngine.shotTypes type, v3d aim)
    {
        // Headers and shots from 18 or nearer fly straight, and they leave before the random draw.
        if (type == cSoccerEngine.shotTypes.HEADER || distance <= 18 || SeController.instance.debugNoShotCurl)
            return v3d.zero;

        float skill = shooter.attributes.finishing.value * 0.6f * rand.Float();
        if (isFreeKick)
            return new v3d(15 * ((from.vy * direction >= 0 ? -0.6f : 0.6f) + skill), 0, 0);

        // From an angle of 70 or more the side comes from where the ball lies, otherwise from the
        // aim. With a positive source, goalDirection -1 and skill 0.2, the curl is 15 * -1 * 0.6 =
        // -9.
        float source = angle >= 70 ? from.vy : aim.vy;
        int sign = shooter.team.goalDirection;
        return new v3d(15 * (source >= 0 ? sign : -sign) * (skill + 0.4f), 0, 0);
    }

    private Strike? AskedStrike()
    {
        if (!action.HasInput)
            return null;
        match.CleanupKeeperCharge();
        // vNull means that no curl was given, and it becomes zero before the ball's flight can use
        // it.
        return new Strike
        {
            Aim = action.Target,
            Curl = action.Curl == v3d.vNull ? v3d.zero : action.Curl,
            Speed = action.Speed,
            Lofted = action.Lofted,
            AbilityID = action.SpecialAbilityID,
        };
    }

    private Strike? AbilityStrike(v3d aim)
    {
        if (!shooter.CanPlayerUseShotAbility(match.time))
            return null;

        var ability = Qev_SpecialAbilitiesData.SpecialAbilityType.None;
        if (from.vz >= Qev_SpecialAbilitiesData.AcrobatHeight)
            ability = shooter.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.VolleyShot);
        // A high ball without a volley ability can still be struck with a ground one. Only the
        // ground ability has to pass the host's condition, and null here leads on to the plain
        // strike.
        if (ability == Qev_SpecialAbilitiesData.SpecialAbilityType.None)
        {
            ability = shooter.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.GroundShot);
            var condition = new DelegateStructs.BotAbilityCondition(shooter.teamPos, (int)ability, shooter.team.homeAway);
            if (ability == Qev_SpecialAbilitiesData.SpecialAbilityType.None
                || !MatchdayData.instance.GetAbilityCondition(condition))
                return null;
        }

        ModularMatchSections.TellHostOfAbility(shooter, (int)ability, match.time);
        // The ability uses the aim just to tell left from right, then supplies its own target
        // point.
        SwipeKickShoot.ShotData data = Qev_SpecialAbilitiesData.GetSpecialShotData((int)ability, shooter, aim);
        return new Strike
        {
            Aim = data.Aim,
            Curl = data.Curl,
            Speed = data.Power,
            Lofted = data.Input.Lob,
            AbilityID = (int)ability,
            FromAbility = data.ShotAbilityType != SwipeKickShoot.ShotAbilityType.None,
            IsGood = true,
        };
    }

    /// <summary>A shot as a swipe would have made it.</summary>
    private Strike PlainStrike(v3d aim, v3d curl, float accuracy)
    {
        // All five draws are made up front in a fixed order, so each plain strike uses the same
        // count of them here whatever shot comes out.
        int powerSide = rand.Toss(0.5f);
        float power = rand.Float();
        int bendSide = rand.Toss(0.5f);
        float bend = rand.Float();
        float kind = rand.Float();

        v3d powerPoint = aim;
        // Shifting a copy along the pitch varies only the swipe length that sets the power; the
        // aim stays put.
        powerPoint.vx += 5 * power * powerSide;
        // A kind up to 0.15 is a lob, above that up to 0.25 a forced ground shot, and the rest are
        // neither. The exponent favours small bends: a draw of 0.25 gives 10 * 0.125 = 1.25.
        SwipeKickShoot.ShotData data = SwipeKickShoot.CalculateShot(new SwipeKickShoot.ShotInput
        {
            ShotTarget = SwipeKickShoot.SideOf(aim, shooter),
            LineCurvature = new v3d(10 * Maths.Pow(bend, 1.5f) * bendSide, 0, 0),
            PlayerShooting = shooter,
            PowerScale = SwipeKickShoot.GetSwipePowerScale(shooter.getPosition(0).ToScreen(), powerPoint.ToScreen()),
            Lob = kind <= 0.15f,
            ForceGround = kind is > 0.15f and <= 0.25f,
            BotShotAccuracyBoost = accuracy,
        });
        // The curl comes from ChooseCurl, while the aim and speed are those of the calculated
        // swipe.
        return new Strike { Aim = data.Aim, Curl = curl, Speed = data.Power, Lofted = data.Input.Lob };
    }
}
