namespace ME;

/// <summary>
/// One kind of run that a player without the ball considers: whether it is open to him now, and the best of the points that
/// it could lead to.
/// </summary>
internal ref partial struct OffBallRun
{
    private const string AtDefaultPoint = "The best index for run was the same as the default point";
    private const string Unlucky = "Failed random chance dice roll";
    private const string Immobile = "Failed a dice roll based on this players movement attribute";
    private const float HalfWidth = PitchData.Dimensions.Pitch.HalfWidth, HalfLength = PitchData.Dimensions.Pitch.HalfLength;
    private const float WidestRun = 40.5f;

    // One run is considered after the other.
    [OutlivesMatch] private static readonly List<v3d> inTheWay = new(22);

    private readonly cMatch match = cMatch.instance;
    private readonly cPlayer player;
    private readonly cTeam team;
    private readonly DeterministicRandom rand;
    private readonly int forward;
    private readonly float interval;
    private readonly cDecisionResult result;

    private cMatchGatheredData data = null!;

    /// <summary>The least obstructed point so far; 0 is the default point, which is no run.</summary>
    private int best;
    private float least = 1;

    public OffBallRun(cPlayer player, eAttackingDecisions decision, float interval)
    {
        (this.player, team, rand, this.interval) = (player, player.team, player.soccerEngine.rand, interval);
        forward = team.goalDirection;
        result = player.currentDecisionResult = player.attackingPlayerDecisions.results[(int)decision];
    }

    private readonly float BackLine => team.formationReport.formationEdges.backline;

    private void Gather() => data = match.GatherMatchData(match.time + interval);

    private readonly cMatchGatheredPlayerData Gathered(cPlayer somebody) =>
        data.GetTeamData(somebody.team.homeAway).playerData[somebody.quickTeamPos];

    private readonly v3d Ahead(v3d offset) => new(offset.vx * forward, offset.vy, 0);

    private readonly v3d Ahead(v3d offset, float side) => new(offset.vx * forward, offset.vy * side * forward, 0);

    private readonly bool FailsMovementRoll(float chance, float span) =>
        rand.Float() < chance - span * Math.Clamp(player.attributes.movement.value, 0, 1);

    private readonly float LastDefenderLine()
    {
        float line = float.MinValue;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (opponent.teamPos != 1)
                line = MathF.Max(line, Gathered(opponent).stateStartPos.vx * forward);
        }
        return line;
    }

    private readonly void ListOpponents(float range)
    {
        inTheWay.Clear();
        float[] distances = Gathered(player).distancesToOpposition;
        foreach ((_, cPlayer opponent) in team.otherTeam.teamPos)
        {
            if (distances[opponent.quickTeamPos] < range)
                inTheWay.Add(Gathered(opponent).stateStartPos);
        }
    }

    /// <summary>How much somebody stands in the direction of a point: 0 for nobody, 1 for straight in line.</summary>
    private static float Alignment(v3d from, v3d point)
    {
        float worst = 0;
        foreach (v3d other in inTheWay)
            worst = MathF.Max(worst, v3d.CompareDirection(from, point, other));
        return worst;
    }

    private void KeepLeast(float value, int index)
    {
        if (value < least)
            (least, best) = (value, index);
    }

    private readonly void Complete(v3d target, float score, float duration, float? cooldown = null)
    {
        if (best == 0)
            result.Reject(AtDefaultPoint);
        else
            CompleteAnyhow(target, score, duration, cooldown);
    }

    private readonly void CompleteAnyhow(v3d target, float score, float duration, float? cooldown = null)
    {
        result.duration = duration > 0 ? duration + 1.5f * rand.Float() : 0;
        if (cooldown != null)
            result.cooldown = cooldown.Value;
        RunTo(target, score);
    }

    private readonly void RunTo(v3d target, float score)
    {
        result.scoreData.score = score;
        result.positionData = new cDecisionPositions { runTarget = new v2d(target.vx, target.vy) };
        result.decisionData = null;
        result.SetAsCompleted();
    }
}
