/*
 * Chooses how a dribbler plays his next touch by rating a handful of directions, each with a
 * close, an average and a far kick. Find turns the directions into vectors, gathers the opponents
 * nearby, rates the three kicks along each direction the intent allows, weighs the result by
 * objective and wing, and takes the best. All methods write into one shared result, and the
 * obstacles have to be in it before AddTouches reads them. Directions are worked out as if the
 * side attacked towards positive x; Find's early return and Take turn the chosen one back with
 * pitchPos.
 */
using static ME.cPlayer;
using static ME.cPlayer.eDribbleDirections;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Where the dribbler's next touch takes the ball: directions by his intent, three lengths for each.</summary>
internal readonly ref struct TouchSearch
{
    private const float Degree = meConst.DEG_TO_RAD;
    private const float ObstacleRange = 15, DeepInOwnHalf = -28.5f, NearGoal = 15, BesideArea = 22;

    /// <summary>Turns from straight ahead, by direction; the last one leads to the goal instead.</summary>
    private static readonly float[] turns =
    [
        -81 * Degree, 81 * Degree, -27 * Degree, -54 * Degree, 27 * Degree, 54 * Degree, -108 * Degree, 108 * Degree, MathF.PI,
    ];

    private static readonly eDribbleDirections[] hold = [FORWARD_STEEP_RIGHT, RIGHT, LEFT, FORWARD_STEEP_LEFT];
    private static readonly eDribbleDirections[] byline =
        [FORWARD_STEEP_LEFT, FORWARD_SHALLOW_LEFT, FORWARD, FORWARD_SHALLOW_RIGHT, FORWARD_STEEP_RIGHT];
    private static readonly eDribbleDirections[] toRight = [FORWARD_SHALLOW_RIGHT, FORWARD_STEEP_RIGHT, RIGHT];
    private static readonly eDribbleDirections[] toLeft = [FORWARD_SHALLOW_LEFT, FORWARD_STEEP_LEFT, LEFT];
    /// <summary>
    /// Static fields are set in the order they are written, so toRight and toLeft must stay above
    /// the arrays that spread them; the same holds for byline and advance.
    /// </summary>
    private static readonly eDribbleDirections[] insideFromLeft = [.. toRight, TO_GOAL];
    private static readonly eDribbleDirections[] insideFromRight = [.. toLeft, TO_GOAL];
    private static readonly eDribbleDirections[] roundKeeper =
        [LEFT, FORWARD_STEEP_LEFT, FORWARD_SHALLOW_LEFT, FORWARD_SHALLOW_RIGHT, FORWARD_STEEP_RIGHT, RIGHT];
    private static readonly eDribbleDirections[] advance = [.. byline, TO_GOAL];
    private static readonly eDribbleDirections[] onlyToGoal = [TO_GOAL];

    private readonly cPlayer player;
    private readonly cTeam team;
    private readonly eDribbleIntent intent;
    private readonly float interval;
    private readonly DribblerInfo dribbler;
    private readonly DribbleDirection result;

    public TouchSearch(cPlayer player, eDribbleIntent intent, float interval)
    {
        (this.player, team, this.intent, this.interval) = (player, player.team, intent, interval);
        // The result belongs to this one search: a second Find on the same instance would add its
        // options and obstacles to those already there.
        result = new DribbleDirection(player);
        dribbler = new DribblerInfo(player, intent, team.goalDirection, interval);
    }

    private v3d Place => dribbler.pos;

    /// <summary>
    /// Height is left out, so the direction is flat. With the goal line at 45, a dribbler at (25,
    /// 20) gets (20, -20), which is 45 degrees off straight ahead.
    /// </summary>
    private v3d ToGoal => v3d.normalize(new v3d(HalfLength - Place.vx, -Place.vy, 0));

    /// <summary>Deep in his own half he just plays it forward, and the score stays as it is.</summary>
    public DribbleDirection Find(ref float score)
    {
        // This comes before the early return, so the player's direction table is renewed even when
        // he only plays it forward.
        TurnDirections();
        if (Place.vx < DeepInOwnHalf)
        {
            result.direction = v3d.pitchPos(team.goalDirection, new v3d(1, 0, 0));
            result.distance = 2.5f;
            return result;
        }

        // AddObstacles measures its distances from this point, so it has to be set before that
        // call.
        result.position = player.getPosition(interval);
        // The caller's score becomes a flat 1 here; the rating of the chosen touch travels
        // separately in result.score.
        score = 1;
        v3d objective = Objective();
        AddObstacles(objective);
        eDribbleIntent rated = intent;
        foreach (eDribbleDirections direction in Directions())
        {
            // The table of turns has no entry for zero degrees, so straight ahead is written out
            // instead of being looked up.
            var option = new DribbleDirectionOption(direction,
                direction == FORWARD ? new v3d(1, 0, 0) : player.dribbleDirections[(int)direction]);
            result.options.Add(option);
            AddTouches(option, ref rated);
            Weigh(option, objective);
        }
        Take(BestOption());
        return result;
    }

    private void TurnDirections()
    {
        // The index is also the number of the eDribbleDirections member that Find looks up, so the
        // order of turns and the order of the enum must change together.
        for (int i = 0; i < turns.Length; i++)
            player.dribbleDirections[i] = v3d.rotateXY(new v3d(1, 0, 0), turns[i]);
        player.dribbleDirections[(int)TO_GOAL] = v3d.rotateXY(ToGoal, player.DribbleDirectionVariation());
    }

    /// <summary>
    /// No case gives an empty array, and BestOption relies on that. At vy = 0 WIDE and the two
    /// inside intents alike use the directions to the right.
    /// </summary>
    private eDribbleDirections[] Directions() => intent switch
    {
        eDribbleIntent.HOLD => hold,
        eDribbleIntent.BYLINE => byline,
        eDribbleIntent.WIDE => Place.vy >= 0 ? toRight : toLeft,
        eDribbleIntent.INSIDE or eDribbleIntent.CUT_INSIDE => Place.vy <= 0 ? insideFromLeft : insideFromRight,
        eDribbleIntent.AROUND_KEEPER => roundKeeper,
        _ => team == cMatch.instance.UserTeam && !team.isBot ? onlyToGoal : advance,
    };

    private v3d Objective()
    {
        // Beyond x = 15 the aim bends towards the goal, except for a run to the byline, which
        // stays straight. WIDE then turns it 45 degrees to his own side of the pitch and INSIDE 45
        // degrees the other way; at vy = 0 his side counts as the negative one.
        v3d objective = Place.vx > NearGoal && intent != eDribbleIntent.BYLINE ? ToGoal : new v3d(1, 0, 0);
        float outwards = Place.vy > 0 ? 45 * Degree : -45 * Degree;
        return intent switch
        {
            eDribbleIntent.WIDE => v3d.rotateXY(objective, outwards),
            eDribbleIntent.INSIDE => v3d.rotateXY(objective, -outwards),
            _ => objective,
        };
    }

    private void AddObstacles(v3d objective)
    {
        for (int position = 1; position <= 11; position++)
        {
            // A position nobody fills is skipped, and so is an opponent on the ground, so fewer
            // than eleven men is no special case.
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
    /// <param name="rated">The intent by which they are rated.</param>
    private void AddTouches(DribbleDirectionOption option, ref eDribbleIntent rated)
    {
        // The kicks take their intent before rated can change below. A computer side's first
        // direction therefore has kicks built with its real intent but with the advancing lengths
        // 2.1, 2.55 and 3.
        var close = new DribbleKickOption(rated, DribbleKickDistance.CLOSE);
        var average = new DribbleKickOption(rated, DribbleKickDistance.AVERAGE);
        var far = new DribbleKickOption(rated, DribbleKickDistance.FAR);
        // From the second direction on, a computer side rates its touches as it does when it advances.
        if (team.isBot)
            rated = eDribbleIntent.ADVANCE;
        (close.distance, average.distance, far.distance) = rated switch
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
            kick.destination = Place + option.direction * kick.distance;

        // For a computer side rated is ADVANCE by now, so this holds only for a side that is not a
        // bot. Any obstacle in range then rules out the far touch by setting its score to zero.
        bool slow = rated is eDribbleIntent.SLOW or eDribbleIntent.HOLD;
        foreach (DribbleObstacle obstacle in result.obstacles)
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
        // Weigh scales this copy only; the kick option keeps its unweighted score, which Take
        // needs later.
        option.score = option.bestKickOption.kickScore;
    }

    /// <summary>Towards the objective, and on the wing rather inwards.</summary>
    private void Weigh(DribbleDirectionOption option, v3d objective)
    {
        float wing = MathF.Abs(Place.vy);
        // The objective does little more than separate near equals. At x > 15, a direction 22.5
        // degrees off scores 0.5 and keeps 0.985 of its rating; from 45 degrees on it keeps 0.97,
        // or 0.99 further back.
        option.objectiveWeight = Place.vx > NearGoal ? 0.03f : 0.01f;
        option.objectiveScore = 1 - MathF.Min(v3d.angleTo(objective, option.direction) / (45 * Degree), 1);
        option.score *= 1 - option.objectiveWeight + option.objectiveWeight * option.objectiveScore;
        if (wing <= BesideArea)
            return;
        // The weight grows from 0 at 22 from the middle to 0.9 at 32. At vy = 27 it is 0.45, and a
        // direction with vy = -1 scores 1 - 10/16 = 0.375, against 0.25 for one with vy = +1.
        option.horizontalWeight = Math.Clamp((wing - BesideArea) / 10, 0, 1) * 0.9f;
        option.horizontalScore = 1 - Math.Clamp((MathF.Abs(Place.vy + option.direction.vy) - 16) / 16, 0, 1);
        option.score *= cGameutil.ApplyWeight(option.horizontalWeight, option.horizontalScore);
    }

    private DribbleDirectionOption BestOption()
    {
        DribbleDirectionOption best = result.options[0];
        for (int i = 1; i < result.options.Count; i++)
        {
            DribbleDirectionOption option = result.options[i];
            // A random number is drawn only on an exact tie, so an extra draw here would shift the
            // engine's later ones. Of three equal options the last wins about half the time and
            // the others about a quarter each.
            if (option.score > best.score || (option.score == best.score && player.soccerEngine.rand.Float() <= 0.5f))
                best = option;
        }
        best.chosen = true;
        return best;
    }

    private void Take(DribbleDirectionOption best)
    {
        // The obstacle closest in angle to the objective decides: 90 degrees or more gives full
        // clarity of 1, 45 degrees gives 0.5. Without obstacles the starting value is merely
        // scaled and clamped.
        foreach (DribbleObstacle obstacle in result.obstacles)
            result.objectiveClarity = MathF.Min(result.objectiveClarity, obstacle.objectiveAngle);
        result.objectiveClarity = Math.Clamp(result.objectiveClarity * 2 / MathF.PI, 0, 1);
        result.direction = v3d.pitchPos(team.goalDirection, best.direction);
        result.distance = best.distance;
        result.score = best.score;
        result.kickScore = best.bestKickOption.kickScore;
        // Validity goes by the unweighted kick score, so a touch worth 0.12 stays valid even if
        // the wing weighting pulls its option below 0.1.
        result.valid = result.kickScore > 0.1f;
    }
}
