/*
 * Works out a shot from the choice of aim to its result. Shoot_Qev fills one ShotFlight in a fixed
 * order: ChooseStrike gives the strike, calcKick the flight, the sampled points the collision with
 * goal, post or line, and the points before it the interception. Each step reads what the earlier
 * ones stored, so they cannot change places. The strike comes from the user's input, else from an
 * ability, else from PlainStrike. The result is then a stop by keeper or defender, a free run, or
 * the goal or line.
 */
namespace ME;

/// <summary>Resolves every shot: its aim and its flight.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Smallest sideways distance given to an aim that was too far out; the draw adds up to 1, so
    /// it lands between 3.76 and 4.76.
    /// </summary>
    private const float JustWide = 3.76f;
    /// <summary>
    /// Lowest height given to an aim that was too high; the draw adds up to 2, so it lands between
    /// 2.54 and 4.54.
    /// </summary>
    private const float JustOver = 2.54f;
    /// <summary>
    /// Lies below the -10 under which ChooseStrike treats an accuracy as a miss.
    /// </summary>
    private const float AlwaysMiss = -11;

    /// <summary>How the ball is struck.</summary>
    private struct Strike
    {
        public v3d Aim;
        public v3d Curl;
        public float Speed;
        public bool Lofted;
        public bool FromAbility;
        /// <summary>
        /// Set by an ability only. Such a shot counts as good whatever its flight hits.
        /// </summary>
        public bool IsGood;
        public int AbilityID;
    }

    /// <summary>One shot on its way; the helpers below read it instead of a dozen arguments each.</summary>
    private sealed class ShotFlight
    {
        public cActionShoot Action = null!;
        public cPlayer Shooter = null!;
        public cPlayer? Keeper;
        public Strike Strike;
        public v3d From;
        /// <summary>
        /// Sign of the goal shot at, taken from the action when it names one. In a shoot-out it can
        /// differ from the side's own direction.
        /// </summary>
        public int Direction;
        public bool IsPenalty;
        public List<int> Reachable = [];
        public cCollisionInfo? Collision;
        public bool IsGood;
        public bool OnTarget;
    }

    public static cPlayResult Shoot_Qev(cActionShoot action, cPlayer player)
    {
        cMatch match = soccerEngine.match;
        cTeam opponents = player.team.otherTeam;
        match.lastShotTime = match.time;
        var shot = new ShotFlight
        {
            Action = action,
            Shooter = player,
            Keeper = opponents.teamPos.TryGetValue(1, out cPlayer? keeper) ? keeper : null,
            From = match.ball.getPosition(0),
            Direction = action.goalDirection != 0 ? action.goalDirection : player.team.goalDirection,
            IsPenalty = action.specialType == cSoccerEngine.specialShotTypes.PEN,
        };
        // The goal's middle lies at 45 in the direction of the shot. The angle is 0 straight in
        // front of it and nears 90 close to the goal line, the same on both sides.
        v3d toGoal = new v3d(45 * shot.Direction, 0, 0) - shot.From;
        float angle = v3d.radToDeg(Maths.Atan2(MathF.Abs(toGoal.vy), MathF.Abs(toGoal.vx)));

        shot.Strike = ChooseStrike(match, shot, toGoal, angle, out float launchAngle);

        p3d flight = player.calcKick(shot.Strike.Aim, new cRange(shot.Strike.Speed, shot.Strike.Speed),
            shot.Strike.Curl, shot.From,
            shot.Strike.Lofted ? MathF.PI / 4 : launchAngle, meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0);
        // The kick comes first, since the points are sampled from the ball, and the collision is
        // then sought among these points.
        match.ball.kick(flight);
        flight.genPoints(match.ball, SecondsLookedAhead, FlightStep, false);
        shot.Collision = p3d.collidePoints(match.ball.posList, match.ball, match.ball.posListLength, true, FlightStep, 0);
        // The points go on past a post, and come back from the edge of the net; nobody stops the shot there.
        if (shot.Collision != null)
            match.ball.posListLength = Math.Min(match.ball.posListLength, (int)(shot.Collision.t / FlightStep) + 2);
        // Only a boundary hit whose first entry is the goal is on target; other boundaries mean
        // that the ball goes out.
        shot.OnTarget = shot.Collision is { hitBoundary: true } && shot.Collision.boundaryInfo[0] == KEY.bGoal;
        shot.IsGood = shot.Strike.IsGood || shot.OnTarget || ReboundsInwards(shot.Collision, shot.Direction);
        RecordShotForm(player, shot.IsGood, v3d.length(toGoal), angle);
        // Taken after the points have been cut off at the collision, so nobody is given a point
        // behind it.
        shot.Reachable = p3d.prunePoints(match.ball.posList, match.ball.posListLength, false);

        ThrowBlockersInTheWay(match, opponents, shot.From);
        cInterception interception = FindShotInterception(match, opponents, shot);
        bool goesOut = shot.Collision is { hitBoundary: true } && !shot.OnTarget;
        Announce("IsNextMiss", !shot.IsGood);
        Announce("IsNextSet", true);
        TurnTo(player, shot.Strike.Aim, 0);

        cPlayResult result;
        // A stop needs a player and a point index. Shots that go out are nobody's to stop, and
        // penalties are left to the branches below.
        if (interception is { player: { } stopper, index: >= 0 } && !goesOut && !shot.IsPenalty)
            result = stopper.teamPos == 1
                ? CutOutByKeeper(match, shot, stopper, interception.index)
                : CutOutByDefender(match, shot, stopper, interception.index);
        else if (shot.Collision == null)
            result = RunFree(match, shot, flight);
        else
            result = ReachGoalOrLine(match, shot);

        // Whatever became of the ball, the state is on record as a shot.
        result.action = actions.SHOOT;
        return result;
    }

    private static Strike ChooseStrike(cMatch match, ShotFlight shot, v3d toGoal, float angle, out float launchAngle)
    {
        cActionShoot action = shot.Action;
        cPlayer player = shot.Shooter;
        float distance = v3d.length(toGoal);
        cPlayer.cShotAimRes chosen = action.specialType == cSoccerEngine.specialShotTypes.FREE_KICK
            ? player.selectFreekickAim(shot.From, shot.Direction)
            : player.selectShotAim(shot.Direction, toGoal, distance, player.selectShotType(0),
                action.specialType, action.shootout);

        bool openPlay =
            action.specialType is not (cSoccerEngine.specialShotTypes.FREE_KICK or cSoccerEngine.specialShotTypes.PEN);
        // Only bots in open play get the boost from their profile; free kicks, penalties and sides
        // without a bot have 0.
        float accuracy = openPlay && player.team.isBot
            ? match.m_botAI.CurrentProfile.ShotAccuracyBoost
            : 0;
        bool miss = action.forceMiss || accuracy < -10;
        v3d aim = openPlay ? AimUnderPressure(match, player, chosen, shot.From) : chosen.pos;
        if (miss)
        {
            aim = AimToMiss(shot.Direction, aim.vy);
            // A forced miss starts from 0 and becomes -11; a bot already at -20 stays there.
            accuracy = MathF.Min(accuracy, AlwaysMiss);
        }

        ESI info = match.engineStateInfo ??= new ESI();
        info.SetIfMissing("type", "shot");
        // The aim he meant is what goes on record, without the effect of pressure or of a miss.
        info.Set("aimPos", chosen.aimPos);
        info.Set("shotType", chosen.shotType);
        info.Set("shotTaker", player.playerNum);

        launchAngle = player.getShotAngle(distance, aim - shot.From);
        v3d curl = ShotCurl(action, player, chosen, shot, aim, distance, angle);

        // The first source that answers wins. PlainStrike makes its draws only when neither user
        // nor ability has given a strike.
        Strike strike = UserStrike(match, action)
            ?? AbilityStrike(match, player, aim, shot.From)
            ?? PlainStrike(player, aim, curl, accuracy);
        // In a shoot-out one side kicks at the goal that it has defended.
        if (!action.HasInput && strike.Aim.vx * shot.Direction < 0)
            strike.Aim = v3d.pitchPos(-1, strike.Aim);
        strike.FromAbility |= action.IsFromAbility;
        player.BookKick(strike.AbilityID);
        return strike;
    }

    /// <summary>Defenders at hand push the shot away from where the shooter means to put it.</summary>
    private static v3d AimUnderPressure(cMatch match, cPlayer player, cPlayer.cShotAimRes chosen, v3d ball)
    {
        // The time is that of the opponent who reaches the ball first. The keeper is kept out of
        // that search and counts with three times his own time, so he presses less than a defender
        // as near.
        cTeam opponents = player.team.otherTeam;
        float time = opponents.firstToPoint(ball, [opponents.getKeeperNum()], 0).time;
        if (opponents.teamPos.TryGetValue(1, out cPlayer? keeper))
            time = MathF.Min(time, 3 * keeper.getInterceptPointTime(ball, 0, true));
        // Turns the time into a share: 0.2 or less gives 1, 0.5 gives 0.55, and 0.8 or more gives
        // 0.1. After a dribble or another touch it is 0.1 in any case.
        float pull = 1 - 0.9f * (Math.Clamp(time, 0.2f, 0.8f) - 0.2f) / 0.6f;
        if (match.prevAction is actions.DRIBBLE or actions.CONTROL or actions.HOLD_BALL or actions.STANDOFF)
            pull = 0.1f;

        DeterministicRandom rand = soccerEngine.rand;
        // The aim moves from the wanted point towards the chosen one by at most 60 per cent of the
        // way, and by 6 per cent without pressure.
        v3d aim = chosen.aimPos + (chosen.pos - chosen.aimPos) * (0.6f * pull);
        aim.vz = MathF.Max(aim.vz, 0);
        if (MathF.Abs(aim.vy) > 4.66f)
            aim.vy = MathF.Sign(aim.vy) * (JustWide + rand.Float());
        if (aim.vz > 3.44f)
            aim.vz = JustOver + 2 * rand.Float();
        return aim;
    }

    private static v3d AimToMiss(int direction, float side)
    {
        DeterministicRandom rand = soccerEngine.rand;
        // Half of the misses go high at the given side, between 2.52 and 3.02. The others go wide,
        // between 3.8 and 4.3, at a height of up to 3. The toss below may then swap the side.
        v3d aim = rand.Float() > 0.5f
            ? new v3d(45 * direction, side, 2.52f + 0.5f * rand.Float())
            : new v3d(45 * direction, 3.8f + 0.5f * rand.Float(), 3 * rand.Float());
        if (rand.Float() > 0.5f)
            aim.vy = -aim.vy;
        return aim;
    }

    private static v3d ShotCurl(cActionShoot action, cPlayer player, cPlayer.cShotAimRes chosen,
        ShotFlight shot, v3d aim, float distance, float angle)
    {
        if (chosen.shotType == cSoccerEngine.shotTypes.HEADER || distance <= 18 || SeController.instance.debugNoShotCurl)
            return v3d.zero;

        float skill = player.attributes.finishing.value * 0.6f * soccerEngine.rand.Float();
        // The side of the ball, seen in the shot's direction, sets the sign of the base and skill
        // is added to it. With a skill of 0.3 the curl is -4.5 on one side and 13.5 on the other.
        if (action.specialType == cSoccerEngine.specialShotTypes.FREE_KICK)
            return new v3d(15 * ((shot.From.vy * shot.Direction >= 0 ? -0.6f : 0.6f) + skill), 0, 0);

        // From a narrow angle, 70 or more, the ball's side decides which way the shot bends;
        // otherwise it is the side aimed at. A skill of 0.2 gives a curl of 9 either way.
        float source = angle >= 70 ? shot.From.vy : aim.vy;
        int sign = player.team.goalDirection;
        return new v3d(15 * (source >= 0 ? sign : -sign) * (skill + 0.4f), 0, 0);
    }

    private static Strike? UserStrike(cMatch match, cActionShoot action)
    {
        if (!action.HasInput)
            return null;
        match.CleanupKeeperCharge();
        return new Strike
        {
            Aim = action.Target,
            Curl = action.Curl == v3d.vNull ? v3d.zero : action.Curl,
            Speed = action.Speed,
            Lofted = action.Lofted,
            AbilityID = action.SpecialAbilityID,
        };
    }

    private static Strike? AbilityStrike(cMatch match, cPlayer player, v3d aim, v3d ball)
    {
        if (!player.CanPlayerUseShotAbility(match.time))
            return null;

        Qev_SpecialAbilitiesData.SpecialAbilityType ability = Qev_SpecialAbilitiesData.SpecialAbilityType.None;
        // A ball high enough is tried as a volley first. A ground ability is the second choice,
        // and only that one must also meet the ability condition.
        if (ball.vz >= Qev_SpecialAbilitiesData.AcrobatHeight)
            ability = player.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.VolleyShot);
        if (ability == Qev_SpecialAbilitiesData.SpecialAbilityType.None)
        {
            ability = player.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.GroundShot);
            var condition = new DelegateStructs.BotAbilityCondition(player.teamPos, (int)ability, player.team.homeAway);
            if (ability == Qev_SpecialAbilitiesData.SpecialAbilityType.None
                || !MatchdayData.instance.GetAbilityCondition(condition))
                return null;
        }

        TellHostOfAbility(player, (int)ability, match.time);
        SwipeKickShoot.ShotData data = Qev_SpecialAbilitiesData.GetSpecialShotData((int)ability, player, aim);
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
    private static Strike PlainStrike(cPlayer player, v3d aim, v3d curl, float accuracy)
    {
        // The five draws are made up front in a fixed order, so each plain shot uses the same
        // number of them whatever kind it turns out to be.
        DeterministicRandom rand = soccerEngine.rand;
        int powerSide = rand.Toss(0.5f);
        float power = rand.Float();
        int bendSide = rand.Toss(0.5f);
        float bend = rand.Float();
        float kind = rand.Float();

        // Moving the point by up to 5 along the pitch, either way, varies the length of the
        // imagined swipe and with it the power.
        v3d powerPoint = aim;
        powerPoint.vx += 5 * power * powerSide;
        // One draw sets the kind: 15 per cent lobs, 10 per cent along the ground, the rest
        // neither. The power of 1.5 keeps most bends small: a draw of 0.25 gives 1.25 out of 10.
        SwipeKickShoot.ShotData data = SwipeKickShoot.CalculateShot(new SwipeKickShoot.ShotInput
        {
            ShotTarget = SwipeKickShoot.SideOf(aim, player),
            LineCurvature = new v3d(10 * Maths.Pow(bend, 1.5f) * bendSide, 0, 0),
            PlayerShooting = player,
            PowerScale = SwipeKickShoot.GetSwipePowerScale(player.getPosition(0).ToScreen(), powerPoint.ToScreen()),
            Lob = kind <= 0.15f,
            ForceGround = kind is > 0.15f and <= 0.25f,
            BotShotAccuracyBoost = accuracy,
        });
        return new Strike { Aim = data.Aim, Curl = curl, Speed = data.Power, Lofted = data.Input.Lob };
    }

    private static bool ReboundsInwards(cCollisionInfo? collision, int direction)
    {
        // Only a hit on post or bar by a ball moving towards the goal can qualify.
        if (collision == null || collision.hitBoundary || collision.postIndex < 0 || collision.vel.vx * direction <= 0)
            return false;
        // Off the bar the ball must go down. Off post 0 it must leave with a positive vy and off
        // the other post with a negative one.
        return collision.postIndex == KEY.postsBar
            ? collision.pVel.vz < 0
            : collision.pVel.vy * (collision.postIndex == 0 ? -1 : 1) < 0;
    }

    private static void RecordShotForm(cPlayer player, bool good, float distance, float angle)
    {
        if (good)
            player.form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotOnTarget, cFormConstants.shotOnTarget);
        else if (distance < 10 && (distance < 4 || angle < 70))
            player.form.AddLoss(formPlayerTypes.forward, cConfidenceConstants.shotEasyMiss, cFormConstants.shotEasyMiss);
        else
            player.form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotNotOnTarget, cFormConstants.shotNotOnTarget);
    }
}
