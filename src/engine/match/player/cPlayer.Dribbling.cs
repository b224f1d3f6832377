namespace ME;

/// <summary>Where the next touch takes the ball.</summary>
public partial class cPlayer
{
    public const int TOTAL_DRIBBLE_INTENTS = 10;

    private const float Degree = MathF.PI / 180;
    private const float ObstacleRange = 15;
    private const float DeepInOwnHalf = -28.5f;

    /// <summary>Turns from straight ahead, by direction; the last one leads to the goal instead.</summary>
    private static readonly float[] DribbleTurns =
    [
        -81 * Degree, 81 * Degree, -27 * Degree, -54 * Degree, 27 * Degree, 54 * Degree, -108 * Degree, 108 * Degree, MathF.PI,
    ];

    private static readonly eDribbleDirections[] HoldDirections =
        [
            eDribbleDirections.FORWARD_STEEP_RIGHT, eDribbleDirections.RIGHT,
            eDribbleDirections.LEFT, eDribbleDirections.FORWARD_STEEP_LEFT
        ];
    private static readonly eDribbleDirections[] BylineDirections =
        [eDribbleDirections.FORWARD_STEEP_LEFT, eDribbleDirections.FORWARD_SHALLOW_LEFT, eDribbleDirections.FORWARD,
         eDribbleDirections.FORWARD_SHALLOW_RIGHT, eDribbleDirections.FORWARD_STEEP_RIGHT];
    private static readonly eDribbleDirections[] RightDirections =
        [eDribbleDirections.FORWARD_SHALLOW_RIGHT, eDribbleDirections.FORWARD_STEEP_RIGHT, eDribbleDirections.RIGHT];
    private static readonly eDribbleDirections[] LeftDirections =
        [eDribbleDirections.FORWARD_SHALLOW_LEFT, eDribbleDirections.FORWARD_STEEP_LEFT, eDribbleDirections.LEFT];
    private static readonly eDribbleDirections[] InsideRightDirections = [.. RightDirections, eDribbleDirections.TO_GOAL];
    private static readonly eDribbleDirections[] InsideLeftDirections = [.. LeftDirections, eDribbleDirections.TO_GOAL];
    private static readonly eDribbleDirections[] RoundKeeperDirections =
        [eDribbleDirections.LEFT, eDribbleDirections.FORWARD_STEEP_LEFT, eDribbleDirections.FORWARD_SHALLOW_LEFT,
         eDribbleDirections.FORWARD_SHALLOW_RIGHT, eDribbleDirections.FORWARD_STEEP_RIGHT, eDribbleDirections.RIGHT];
    private static readonly eDribbleDirections[] AdvanceDirections = [.. BylineDirections, eDribbleDirections.TO_GOAL];
    private static readonly eDribbleDirections[] GoalDirectionOnly = [eDribbleDirections.TO_GOAL];

    private readonly v3d[] dribbleDirections = new v3d[TOTAL_DRIBBLE_INTENTS];

    /// <summary>The best direction and length of the next touch. Deep in his own half he just plays it forward.</summary>
    public DribbleDirection FindBestDribble(ref float dribbleScore, eDribbleIntent intent, float interval)
    {
        int forward = team.goalDirection;
        var result = new DribbleDirection(this);
        var dribbler = new DribblerInfo(this, intent, forward, interval);
        v3d place = dribbler.pos;
        TurnDribbleDirections(place);
        if (place.vx < DeepInOwnHalf)
        {
            result.direction = v3d.pitchPos(forward, new v3d(1, 0, 0));
            result.distance = 2.5f;
            return result;
        }

        result.position = getPosition(interval);
        dribbleScore = 1;
        v3d objective = DribbleObjective(intent, place);
        AddObstacles(result, dribbler, objective, interval);

        float objectiveWeight = place.vx > 15 ? 0.03f : 0.01f;
        float horizontalWeight = Math.Clamp((MathF.Abs(place.vy) - 22) / 10, 0, 1) * 0.9f;
        eDribbleIntent touches = intent;
        foreach (eDribbleDirections direction in DirectionsFor(intent, place.vy))
        {
            var option = new DribbleDirectionOption(direction,
                direction == eDribbleDirections.FORWARD ? new v3d(1, 0, 0) : dribbleDirections[(int)direction]);
            result.options.Add(option);
            AddTouches(option, ref touches, place, result.obstacles);

            option.objectiveWeight = objectiveWeight;
            option.objectiveScore = 1 - MathF.Min(v3d.angleTo(objective, option.direction) / (45 * Degree), 1);
            option.score *= 1 - objectiveWeight + objectiveWeight * option.objectiveScore;
            if (MathF.Abs(place.vy) <= 22)
                continue;
            option.horizontalWeight = horizontalWeight;
            option.horizontalScore = 1 - Math.Clamp((MathF.Abs(place.vy + option.direction.vy) - 16) / 16, 0, 1);
            option.score *= cGameutil.ApplyWeight(horizontalWeight, option.horizontalScore);
        }

        DribbleDirectionOption best = BestDirection(result.options);
        foreach (DribbleObstacle obstacle in result.obstacles)
            result.objectiveClarity = MathF.Min(result.objectiveClarity, obstacle.objectiveAngle);
        result.objectiveClarity = Math.Clamp(result.objectiveClarity * 2 / MathF.PI, 0, 1);
        result.direction = v3d.pitchPos(forward, best.direction);
        result.distance = best.distance;
        result.score = best.score;
        result.kickScore = best.bestKickOption.kickScore;
        result.valid = result.kickScore > 0.1f;
        return result;
    }

    public DribbleDirection findBestControl(float interval)
    {
        float unused = 0;
        return FindBestDribble(ref unused, eDribbleIntent.ADVANCE, interval);
    }

    public bool isOnGround(float interval) =>
        getIndyType(interval) is indyTypes.SLIDING or indyTypes.FALLING or indyTypes.INJURED;

    /// <summary>0 at <paramref name="close"/> or nearer, 1 at <paramref name="far"/> or beyond.</summary>
    public static float CalculateDistanceScore(float dist, float close, float far) =>
        Math.Clamp((dist - close) / (far - close), 0, 1);

    private void TurnDribbleDirections(v3d place)
    {
        for (int i = 0; i < DribbleTurns.Length; i++)
            dribbleDirections[i] = v3d.rotateXY(new v3d(1, 0, 0), DribbleTurns[i]);
        v3d toGoal = v3d.normalize(new v3d(45 - place.vx, -place.vy, 0));
        dribbleDirections[(int)eDribbleDirections.TO_GOAL] = v3d.rotateXY(toGoal, DribbleDirectionVariation());
    }

    private eDribbleDirections[] DirectionsFor(eDribbleIntent intent, float y) => intent switch
    {
        eDribbleIntent.HOLD => HoldDirections,
        eDribbleIntent.BYLINE => BylineDirections,
        eDribbleIntent.WIDE => y >= 0 ? RightDirections : LeftDirections,
        eDribbleIntent.INSIDE or eDribbleIntent.CUT_INSIDE => y <= 0 ? InsideRightDirections : InsideLeftDirections,
        eDribbleIntent.AROUND_KEEPER => RoundKeeperDirections,
        _ => team == match.UserTeam && !team.isBot ? GoalDirectionOnly : AdvanceDirections,
    };

    private static v3d DribbleObjective(eDribbleIntent intent, v3d place)
    {
        v3d objective = place.vx > 15 && intent != eDribbleIntent.BYLINE
            ? v3d.normalize(new v3d(45 - place.vx, -place.vy, 0))
            : new v3d(1, 0, 0);
        float outwards = place.vy > 0 ? 45 * Degree : -45 * Degree;
        return intent switch
        {
            eDribbleIntent.WIDE => v3d.rotateXY(objective, outwards),
            eDribbleIntent.INSIDE => v3d.rotateXY(objective, -outwards),
            _ => objective,
        };
    }

    private void AddObstacles(DribbleDirection result, DribblerInfo dribbler, v3d objective, float interval)
    {
        for (int position = 1; position <= 11; position++)
        {
            if (!team.otherTeam.teamPos.TryGetValue(position, out cPlayer? opponent) || opponent.isOnGround(0))
                continue;
            if (v3d.distXY(opponent.getPosition(interval), result.position) >= ObstacleRange)
                continue;
            var obstacle = new DribbleObstacle(opponent);
            obstacle.CompareWithDribbler(dribbler, team.goalDirection, interval);
            obstacle.CompareWithObjective(objective);
            result.obstacles.Add(obstacle);
        }
    }

    /// <summary>The three touches along a direction, and the best of them.</summary>
    private void AddTouches(DribbleDirectionOption option, ref eDribbleIntent intent, v3d place, List<DribbleObstacle> obstacles)
    {
        var close = new DribbleKickOption(intent, DribbleKickDistance.CLOSE);
        var average = new DribbleKickOption(intent, DribbleKickDistance.AVERAGE);
        var far = new DribbleKickOption(intent, DribbleKickDistance.FAR);
        // From the second direction on, a computer side rates its touches as it does when it advances.
        if (team.isBot)
            intent = eDribbleIntent.ADVANCE;
        (close.distance, average.distance, far.distance) = intent switch
        {
            eDribbleIntent.ADVANCE when team.isBot => (2.1f, 2.55f, 3f),
            eDribbleIntent.ADVANCE => (1f, 1f, 1f),
            eDribbleIntent.SLOW or eDribbleIntent.HOLD => (0.1f, 0.5f, 1f),
            eDribbleIntent.KNOCK_AND_RUN => (3f, 4f, 5f),
            _ => (2f, 3f, 4f),
        };
        option.kickOptions.Add(close);
        option.kickOptions.Add(average);
        option.kickOptions.Add(far);
        foreach (DribbleKickOption kick in option.kickOptions)
            kick.destination = place + option.direction * kick.distance;

        bool slow = intent is eDribbleIntent.SLOW or eDribbleIntent.HOLD;
        foreach (DribbleObstacle obstacle in obstacles)
        {
            obstacle.CalculateKickResult(close);
            obstacle.CalculateKickResult(average);
            if (slow)
                far.kickScore = 0;
            else
                obstacle.CalculateKickResult(far);
        }
        option.bestKickOption = CalculateBestKickOption(close, average, far);
        option.distance = option.bestKickOption.distance;
        option.score = option.bestKickOption.kickScore;
    }

    /// <summary>A tie goes to the longer touch.</summary>
    private static DribbleKickOption CalculateBestKickOption(DribbleKickOption close, DribbleKickOption average,
        DribbleKickOption far)
    {
        if (close.kickScore > average.kickScore)
            return close.kickScore > far.kickScore ? close : far;
        return average.kickScore > far.kickScore ? average : far;
    }

    private DribbleDirectionOption BestDirection(List<DribbleDirectionOption> options)
    {
        DribbleDirectionOption best = options[0];
        for (int i = 1; i < options.Count; i++)
        {
            if (options[i].score > best.score || (options[i].score == best.score && soccerEngine.rand.Float() <= 0.5f))
                best = options[i];
        }
        best.chosen = true;
        return best;
    }
}
