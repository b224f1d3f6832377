namespace ME;

/// <summary>The scorer runs off to celebrate and his team-mates gather around him.</summary>
public partial class cTeam
{
    private const int ChaseSteps = 7;
    private const float HalfRing = 3 * MathF.PI / 4;

    public float celebrateGoal(ESI esi, int shootoutDir)
    {
        bool shootout = esi.ContainsKey("shootout");
        float sprint = PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint);

        // Dropped picks belong to the match's sequence.
        PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog);
        CelebTypes kind = soccerEngine.GetRandomCelebration();
        soccerEngine.GetRandomFlourish();

        players.TryGetValue(esi.GetInt("celebrator", -1), out cPlayer? scorer);
        esi.Set("celebType", kind);
        esi.Set("celebCount", 0);
        v3d point = CelebrationPoint(scorer, shootout);
        point.vx *= esi.GetInt("goalDirection", goalDirection);
        esi.Set("celebPoint", point);

        float runTime = 5;
        v3d reference = point;
        if (scorer != null)
        {
            reference = scorer.getPosition(0);
            esi.Set("runStartPoint", reference);
            runTime = SendScorer(scorer, point, reference, kind, sprint);
            CELEBRATE_END_TIME = runTime + 2;
        }

        List<cPlayer> joiners = ChooseJoiners(scorer, reference, shootout ? 10 : 3 + rand.Int(4));
        GatherRound(scorer, joiners, point, reference, sprint);
        return Math.Clamp(runTime + 4, 6, 11);
    }

    private v3d CelebrationPoint(cPlayer? scorer, bool shootout)
    {
        if (shootout)
            return new v3d(41.5f, rand.Float() < 0.5f ? 16 : -16, 0) + rand.randXYSingleUse(2);
        if (scorer == null)
            return celebrationPoints[^1];

        v3d farthest = celebrationPoints[0];
        foreach (v3d candidate in celebrationPoints)
            if (v3d.distSquared(candidate, scorer.startPosition) > v3d.distSquared(farthest, scorer.startPosition))
                farthest = candidate;
        return farthest;
    }

    /// <summary>Gives the seconds until his run ends.</summary>
    private float SendScorer(cPlayer scorer, v3d point, v3d from, CelebTypes kind, float sprint)
    {
        v3d back = v3d.normalize(v3d.flattenZ(from - point));
        float start = match.time;
        scorer.syncToState();
        if (kind is CelebTypes.KNEE_SLIDE or CelebTypes.CHEST_SLIDE)
        {
            scorer.appendAvoidGoal(point + back * 8, 1, 8, 0, 10);
            scorer.newRun.slowToStop(4, 0);
            float slideTime = MathF.Max(scorer.newRun.stop - start, 0);
            scorer.playerMoved(true, false);
            MEEventHelpers.AddGoalCelebrationMEEvent(scorer.Pointer, start + slideTime, 1, false);
            return slideTime;
        }

        float approach = scorer.appendAvoidGoal(point + back * (0.7f * v3d.distXY(from, point)), 1, sprint - 3, 0, 10);
        scorer.AppendRun(point + back * 3, 7, 3, 1, 1);
        scorer.newRun.slowToStop(4, 0);
        scorer.playerMoved(true, false);
        MEEventHelpers.AddGoalCelebrationMEEvent(scorer.Pointer, start + approach, 0.5f, false);
        return MathF.Max(scorer.newRun.stop - start, 0);
    }

    private List<cPlayer> ChooseJoiners(cPlayer? scorer, v3d reference, int most)
    {
        var joiners = new List<cPlayer>();
        foreach ((int position, cPlayer player) in teamPos)
            if (position >= 1 && player != scorer && !(player.isIndependent(0) && player.isOnGround(0)))
                joiners.Add(player);

        while (joiners.Count > most)
        {
            int farthest = 0;
            for (int i = 1; i < joiners.Count; i++)
                if (v3d.dist(joiners[i].startPosition, reference) > v3d.dist(joiners[farthest].startPosition, reference))
                    farthest = i;
            joiners.RemoveAt(farthest);
        }

        return joiners;
    }

    private void GatherRound(cPlayer? scorer, List<cPlayer> joiners, v3d point, v3d reference, float sprint)
    {
        if (joiners.Count == 0)
            return;

        float step = MathF.Max(CELEBRATE_END_TIME / ChaseSteps, 0.1f);
        var route = new v3d[ChaseSteps];
        for (int i = 0; i < ChaseSteps; i++)
            route[i] = scorer?.getPosition(step * (i + 1) + CELEBRATE_START_DELAY_TIME) ?? point;

        float angle = cRot.vectorToAngle(scorer?.startPosition ?? reference, point) + MathF.PI / 4
            - HalfRing / (2 * joiners.Count);
        foreach (cPlayer player in joiners)
        {
            soccerEngine.GetRandomBackgroundFlourish();
            rand.Float();
            MEEventHelpers.AddGoalCelebrationMEEvent(player.Pointer, match.time, 0.25f, true);

            v3d place = new v3d(3 * Maths.Cos(angle), 3 * Maths.Sin(angle), 0) + rand.randXYSingleUse(0.5f);
            angle += HalfRing / joiners.Count;
            FollowScorer(player, route, place, step, sprint);

            player.rot = cRot.moveTo(player.rot.angle(0), cRot.vectorToAngle(player.startPosition, point),
                0, 0, 0, cRot.maxSpeed, cRot.maxAcc);
            player.rot.addSection(player.rot.angle(player.rot.stop), 0, 0, player.rot.stop, player.rot.stop + 15);
        }
    }

    private void FollowScorer(cPlayer player, v3d[] route, v3d place, float step, float sprint)
    {
        player.ResetRun(player.startPosition, v3d.zero);
        player.playerMoved(true, false);
        player.newRun.slowToStop(5, 0);
        player.newRun.chopEnd(Match.SimTime + CELEBRATE_START_DELAY_TIME);
        for (int i = 0; i < route.Length; i++)
        {
            v3d target = route[i] + place;
            float distance = v3d.dist(target, player.getPosition(step * i));
            player.appendAvoidGoal(target, 1, MathF.Min(sprint, MathF.Max(0.1f, 0.8f * distance / step)), 0, 15);
            if (i < route.Length - 1)
                player.newRun.chopEnd(Match.SimTime + step * (i + 1) + CELEBRATE_START_DELAY_TIME);
        }

        player.newRun.slowToStop(10, 0);
    }
}
