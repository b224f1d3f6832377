namespace ME;

/// <summary>Who takes a corner, where the attackers wait for it and who stands beside them.</summary>
public partial class cTeam
{
    private const float DeepestCornerSpot = 43.5f;

    public v3d getCornerPos(v3d deadBallSide) =>
        new(44.57f * goalDirection, deadBallSide.vy >= 0 ? 31.12f : -31.12f, 0);

    public int getCornerTaker(v3d cornerPos)
    {
        if (homeAway == match.managedTeam)
        {
            int wanted = (cornerPos.vy * goalDirection < 0 ? inst.cornertakerleft : inst.cornertakerright).value + 1;
            if (players.ContainsKey(wanted))
                return wanted;
        }

        return BestOnPitch(player => player.attributes.corners.value);
    }

    /// <summary>The first of the best by a skill; 0 when nobody is on.</summary>
    private int BestOnPitch(Func<cPlayer, float> skill)
    {
        int best = 0;
        float bestSkill = float.NegativeInfinity;
        foreach (int number in getPlayersOnPitch())
        {
            float value = skill(players[number]);
            if (value <= bestSkill)
                continue;
            best = number;
            bestSkill = value;
        }

        return best;
    }

    public bool ballOnSpot(v3d spotPos) =>
        match.ball.getPlayer(0) == null
        && v3d.distSquaredXY(match.ball.getPosition(0), spotPos) < 0.1f
        && v3d.lengthSquared(match.ball.getVelocity(0)) < 0.01f;

    public bool tooCloseToDeadBall(float minDist, v3d ballPos, v3d playerPos) =>
        v3d.distSquared(playerPos, ballPos) < (minDist - 0.1f) * (minDist - 0.1f);

    public SerializableDictionary<int, v3d> getCornerPreferredAttackingPositions(int takerNum,
        int cornerDetailsType, v3d ballPos, int goalDirection)
    {
        List<cCornerPlayer> routine = soccerEngine.matchSetup.corners[match.engineStateInfo?.GetInt("cornerIdx") ?? 0].players;
        var spots = new SerializableDictionary<int, v3d>();
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (position == 1 || player.playerNum == takerNum)
                continue;
            v3d spot = getPosFromRel(Variant(routine[position - 2].pos, cornerDetailsType), ballPos, goalDirection);
            spots[player.playerNum] = KeepOffGoalLine(spot + rand.randXY(rand.Float() * 3.5f), goalDirection);
        }

        return spots;
    }

    private static cCornerPos Variant(List<cCornerPos> variants, int type) => variants[Math.Clamp(type, 0, variants.Count - 1)];

    private static v3d KeepOffGoalLine(v3d spot, int direction)
    {
        if (spot.vx * direction > DeepestCornerSpot)
            spot.vx = DeepestCornerSpot * direction;
        return spot;
    }

    /// <summary>
    /// Asked of the defending side. The best in the air stand beside the best attackers, the rest fill fixed slots.
    /// </summary>
    public SerializableDictionary<int, v3d> getCornerPreferredDefendingPositions(int cornerDetailsType,
        SerializableDictionary<int, v3d> preferredAttackingPositions, v3d ballPos, int goalDirection) =>
        DefendCorner(cornerDetailsType, preferredAttackingPositions, ballPos, goalDirection,
            MathF.Sign(ballPos.vx * ballPos.vy));

    /// <param name="highLow">The half that the ball comes into, as <see cref="getCornerYHighLow"/> names it.</param>
    public SerializableDictionary<int, v3d> getCornerPreferredDefendingPositions(int cornerDetailsType,
        SerializableDictionary<int, v3d> preferredAttackingPositions, v3d ballPos, int goalDirection, string highLow) =>
        DefendCorner(cornerDetailsType, preferredAttackingPositions, ballPos, goalDirection, highLow == "high" ? 1 : -1);

    /// <param name="skew">Below 0 when the ball lies on the skew side of its end.</param>
    private SerializableDictionary<int, v3d> DefendCorner(int cornerDetailsType,
        SerializableDictionary<int, v3d> preferredAttackingPositions, v3d ballPos, int goalDirection, int skew)
    {
        List<int> attackers = otherTeam.getBestAerialPlayers(true);
        List<int> defenders = getBestAerialPlayers(false);
        v3d beside = new(this.goalDirection < 0 ? 2 : -2, skew < 0 ? 0.5f : -0.5f, 0);

        var spots = new SerializableDictionary<int, v3d>();
        int next = 0;
        for (int i = 0; i < attackers.Count && i < defenders.Count; i++)
            if (preferredAttackingPositions.TryGetValue(attackers[i], out v3d attackerSpot))
                spots[defenders[next++]] =
                    KeepOffGoalLine(attackerSpot + beside + rand.randXY(rand.Float() * 2.5f), goalDirection);

        List<List<cCornerPos>> slots = soccerEngine.matchSetup.cornerDefencePos;
        for (int slot = 0; next < defenders.Count && slot < slots.Count; slot++)
            spots[defenders[next++]] = getPosFromRel(Variant(slots[slot], cornerDetailsType), ballPos, goalDirection);

        if (cornerDetailsType != 2)
            StandBackFromCorner(spots, ballPos, skew);
        return spots;
    }

    private void StandBackFromCorner(SerializableDictionary<int, v3d> spots, v3d ballPos, int skew)
    {
        float distance = soccerEngine.matchSetup.dimensions.cornerwall;
        int moved = 0;
        foreach (int number in spots.Keys)
        {
            if (!tooCloseToDeadBall(distance, ballPos, spots[number]))
                continue;
            float angle = moved++ * MathF.PI / (2 * numStarting);
            if (skew > 0)
                angle = -angle;
            spots[number] = ballPos + v3d.rotateXY(new v3d(0, skew < 0 ? -distance : distance, 0), angle);
        }
    }

    /// <summary>Weakest first.</summary>
    public List<int> getBestAerialPlayers(bool attacking)
    {
        var rated = new List<(int number, float rating)>();
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (attacking
                ? position is 1 or 2 or 3 or 5
                : position == 1 || Array.IndexOf(cFormationConstants.POS_FC_FLR, player.currentTacticalPos) >= 0)
                continue;
            float rating = player.ratePlayerForRole("aerial");
            if (!attacking && player.type == formPlayerTypes.defender)
                rating *= 1.75f;
            rated.Add((player.playerNum, rating));
        }

        return rated.OrderBy(entry => entry.rating).Select(entry => entry.number).ToList();
    }

    /// <summary>While the ball lies loose in front of a goal, both sides stay around it.</summary>
    public float formationToCornerBallPos(v3d vBallLocation, TeamID teamInPlay, cFormation.cFormationOptions? options)
    {
        options ??= new cFormation.cFormationOptions();
        v3d ball = v3d.flattenZ(vBallLocation);
        if (teamInPlay == homeAway && match.nextTeamInPlay == homeAway
            && match.prevBallPos.vx * goalDirection < -15 && ball.vx * goalDirection < match.prevBallPos.vx * goalDirection)
            ball.vx = match.prevBallPos.vx;
        ball = v3d.pitchPos(goalDirection, ball);

        float longest = 0.1f;
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (Contains(options.playersToIgnore, position) || player.moved || position is < 1 or > 11
                || player.getIndyType(0) == indyTypes.OCCUPIED)
                continue;

            longest = MathF.Max(longest, new PlaceAtGoalmouth(this, player, ball).Run(options));
        }

        offsideTrapLine = -HalfLength;
        return longest;
    }
}
