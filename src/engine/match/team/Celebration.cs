namespace ME;

/// <summary>The scorer runs off to celebrate, and his team-mates follow and gather around him.</summary>
internal sealed class Celebration
{
    private const int ChaseSteps = 7;
    private const float HalfRing = 3 * MathF.PI / 4, RingRadius = 3;

    private readonly cTeam team;
    private readonly DeterministicRandom rand;
    private readonly float sprint;
    private readonly cPlayer? scorer;
    private readonly bool isShootout, slides;

    /// <summary>Where they celebrate, and from where the scorer starts.</summary>
    private readonly v3d point, start;

    /// <param name="info">Gets to know how and where.</param>
    public Celebration(cTeam team, ESI info)
    {
        (this.team, rand, isShootout) = (team, team.soccerEngine.rand, info.ContainsKey("shootout"));
        sprint = PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint);

        // Dropped picks belong to the match's sequence.
        PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog);
        CelebTypes kind = team.soccerEngine.GetRandomCelebration();
        slides = kind is CelebTypes.KNEE_SLIDE or CelebTypes.CHEST_SLIDE;
        team.soccerEngine.GetRandomFlourish();

        team.players.TryGetValue(info.GetInt("celebrator", -1), out scorer);
        info.Set("celebType", kind);
        info.Set("celebCount", 0);
        point = ChoosePoint();
        point.vx *= info.GetInt("goalDirection", team.goalDirection);
        info.Set("celebPoint", point);
        start = scorer?.getPosition(0) ?? point;
        if (scorer != null)
            info.Set("runStartPoint", start);
    }

    /// <summary>Gives the seconds that all of it takes.</summary>
    public float Begin()
    {
        float runTime = 5;
        if (scorer != null)
        {
            runTime = SendScorer(scorer);
            team.CELEBRATE_END_TIME = runTime + 2;
        }
        List<cPlayer> joiners = ChooseJoiners(isShootout ? 10 : 3 + rand.Int(4));
        if (joiners.Count > 0)
            GatherRound(joiners);
        return Math.Clamp(runTime + 4, 6, 11);
    }

    private v3d ChoosePoint()
    {
        if (isShootout)
            return new v3d(41.5f, rand.Float() < 0.5f ? 16 : -16, 0) + rand.randXYSingleUse(2);
        if (scorer == null)
            return team.celebrationPoints[^1];

        v3d farthest = team.celebrationPoints[0];
        foreach (v3d candidate in team.celebrationPoints)
            if (v3d.distSquared(candidate, scorer.startPosition) > v3d.distSquared(farthest, scorer.startPosition))
                farthest = candidate;
        return farthest;
    }

    /// <summary>Gives the seconds until his run ends.</summary>
    private float SendScorer(cPlayer scorer)
    {
        v3d back = v3d.normalize(v3d.flattenZ(start - point));
        float now = cMatch.instance.time;
        scorer.syncToState();
        if (slides)
        {
            scorer.appendAvoidGoal(point + back * 8, cSoccerEngine.runTypes.SPEED, 8, 0, 10);
            scorer.newRun.slowToStop(4, 0);
            float slideTime = MathF.Max(scorer.newRun.stop - now, 0);
            scorer.KeepRun();
            MEEventHelpers.AddGoalCelebrationMEEvent(scorer.Pointer, now + slideTime, 1, false);
            return slideTime;
        }

        v3d near = point + back * (0.7f * v3d.distXY(start, point));
        float approach = scorer.appendAvoidGoal(near, cSoccerEngine.runTypes.SPEED, sprint - 3, 0, 10);
        scorer.AppendRun(point + back * 3, 7, 3, cSoccerEngine.runTypes.SPEED, 1);
        scorer.newRun.slowToStop(4, 0);
        scorer.KeepRun();
        MEEventHelpers.AddGoalCelebrationMEEvent(scorer.Pointer, now + approach, 0.5f, false);
        return MathF.Max(scorer.newRun.stop - now, 0);
    }

    private List<cPlayer> ChooseJoiners(int most)
    {
        var joiners = new List<cPlayer>();
        foreach ((int position, cPlayer player) in team.teamPos)
            if (position >= 1 && player != scorer && !(player.isIndependent(0) && player.isOnGround(0)))
                joiners.Add(player);

        while (joiners.Count > most)
        {
            int farthest = 0;
            for (int i = 1; i < joiners.Count; i++)
                if (v3d.dist(joiners[i].startPosition, start) > v3d.dist(joiners[farthest].startPosition, start))
                    farthest = i;
            joiners.RemoveAt(farthest);
        }
        return joiners;
    }

    private void GatherRound(List<cPlayer> joiners)
    {
        float step = MathF.Max(team.CELEBRATE_END_TIME / ChaseSteps, 0.1f);
        var route = new v3d[ChaseSteps];
        for (int i = 0; i < ChaseSteps; i++)
            route[i] = scorer?.getPosition(step * (i + 1) + team.CELEBRATE_START_DELAY_TIME) ?? point;

        float angle = cRot.vectorToAngle(scorer?.startPosition ?? start, point) + MathF.PI / 4
            - HalfRing / (2 * joiners.Count);
        foreach (cPlayer player in joiners)
        {
            team.soccerEngine.GetRandomBackgroundFlourish();
            rand.Float();
            MEEventHelpers.AddGoalCelebrationMEEvent(player.Pointer, cMatch.instance.time, 0.25f, true);

            v3d place = new v3d(RingRadius * Maths.Cos(angle), RingRadius * Maths.Sin(angle), 0) + rand.randXYSingleUse(0.5f);
            angle += HalfRing / joiners.Count;
            Follow(player, route, place, step);

            player.rot = cRot.moveTo(player.rot.angle(0), cRot.vectorToAngle(player.startPosition, point),
                0, 0, 0, cRot.maxSpeed, cRot.maxAcc);
            player.rot.addSection(player.rot.angle(player.rot.stop), 0, 0, player.rot.stop, player.rot.stop + 15);
        }
    }

    private void Follow(cPlayer player, v3d[] route, v3d place, float step)
    {
        player.ResetRun(player.startPosition, v3d.zero);
        player.KeepRun();
        player.newRun.slowToStop(5, 0);
        player.newRun.chopEnd(Match.SimTime + team.CELEBRATE_START_DELAY_TIME);
        for (int i = 0; i < route.Length; i++)
        {
            v3d target = route[i] + place;
            float distance = v3d.dist(target, player.getPosition(step * i));
            float speed = MathF.Min(sprint, MathF.Max(0.1f, 0.8f * distance / step));
            player.appendAvoidGoal(target, cSoccerEngine.runTypes.SPEED, speed, 0, 15);
            if (i < route.Length - 1)
                player.newRun.chopEnd(Match.SimTime + step * (i + 1) + team.CELEBRATE_START_DELAY_TIME);
        }
        player.newRun.slowToStop(10, 0);
    }
}
