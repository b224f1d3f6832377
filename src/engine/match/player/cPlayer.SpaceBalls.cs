/*
 * Tries an aimed pass into space as several kick shapes, rates each by how near to the aim it is
 * won, and judges the pass once played. GetCustomSpaceballScore simulates one shape, and
 * GetHighestScoringCustomSpaceBall picks from customSpaceballResults, which must be filled before.
 * spaceBallAlongGround skips that comparison and kicks at once. Trials and real passes both kick
 * the match ball, so after a trial the ball has to be kicked again with the chosen flight.
 */
namespace ME;

/// <summary>Tries the shapes of an aimed pass into space, and notes what became of one.</summary>
public partial class cPlayer
{
    /// <summary>
    /// Lies below 0, the lowest score of a ball that somebody does reach, so any reached shape
    /// beats an unreached one.
    /// </summary>
    private const float Unreached = -100;

    /// <summary>How much each kick shape is worth beside the others.</summary>
    private static readonly float[] ShapeWorth = [1, 0.7f, 0.6f, 0.5f, 1, 0.7f, 0.6f, 0.5f];

    /// <summary>
    /// Data, results and ShapeWorth go by the same index, so a new config type needs an entry in
    /// ShapeWorth too.
    /// </summary>
    internal readonly SpaceballCustomData[] customSpaceballData = new SpaceballCustomData[(int)eConfigType.TOTAL_CONFIG_TYPES];
    [NotCarried]
    internal readonly SpaceballCustomResult[] customSpaceballResults =
        new SpaceballCustomResult[(int)eConfigType.TOTAL_CONFIG_TYPES];

    public cPlayResult spaceBallCustom(cActionSpaceball action) => new AimedSpaceBall(this, action).Play();

    /// <summary>Tries one kick shape. This kicks the match ball, whose path the search reads.</summary>
    public SpaceballCustomResult GetCustomSpaceballScore(SpaceballCustomData data)
    {
        v3d from = match.ball.getPosition(0);
        p3d flight = data.stayFlat
            ? calcKick(data.passPos, data.speedRange, data.curl, from, data.launchAngle, data.groundFriction,
                data.airFriction, true, 0)
            : calcKickFromAngle(data.launchAngle, from, data.passPos, data.curl, Gravity, 0, data.speedRange);
        match.ball.kick(flight);

        var config = new InterceptFreeBallConfig
        {
            projectile = flight, ballTarget = new InterceptTarget(data.passPos, null), fullDepth = true
        };
        contenders.Clear();
        contenders.AddRange(data.players);
        var search = new cInterceptPointGenConfig(flight, contenders, config.timeStep, 0, data.canHeader,
            config.pruneUp, config.controlling, 0, 0)
        {
            ballTarget = config.ballTarget,
            fullDepth = true,
        };
        var result = new SpaceballCustomResult(data.configType)
        {
            config = config, genResult = interceptPointGen(search), score = Unreached
        };
        // With no one to reach the ball, the score stays at Unreached.
        if (result.genResult?.player0 is not { } receiver)
            return result;

        // Loses 2 points for each metre between the aim and where the ball is won: 10 m off gives
        // 80, and 50 m or more gives 0.
        float missed = v3d.dist(result.genResult.ballPoints[result.genResult.index0], data.passPos);
        result.score = 100 * (1 - MathF.Min(1, missed / 50));
        // Halved once, whether an opponent gets there or a second player contests the ball: the 80
        // becomes 40.
        if (receiver.team != team || result.genResult.player1 != null)
            result.score *= 0.5f;
        return result;
    }

    public SpaceballCustomResult GetHighestScoringCustomSpaceBall()
    {
        SpaceballCustomResult best = customSpaceballResults[0];
        int equal = 1;
        for (int i = 1; i < customSpaceballResults.Length; i++)
        {
            SpaceballCustomResult result = customSpaceballResults[i];
            // Only positive scores are weighted. Half of Unreached would be -50, and an unreached
            // shape would then beat another one.
            if (result.score > 0)
                result.score *= ShapeWorth[i];
            // Where nobody gets to the ball, the first shape goes where it was aimed and the steep ones fly far beyond.
            if (result.score < best.score || result.score == Unreached && best.score == Unreached)
                continue;
            // Counts the shapes that share the best score. With three of them, the second replaces
            // the first half of the time and the third takes over in one case of three, which
            // leaves a third for each.
            equal = result.score > best.score ? 1 : equal + 1;
            // Each of the equal ones has the same chance to be the last one kept.
            if (equal == 1 || DeterministicRandoms.Noise.Int(equal) == 0)
                best = result;
        }
        return best;
    }

    /// <summary>
    /// Form is booked before the offside check, so a pass that reaches a team-mate in an offside
    /// position still counts as a success for the passer. A lost ball returns at once, without that
    /// check.
    /// </summary>
    public cPlayResult spaceBallAftermath(cPlayResult result, v3d passPos)
    {
        bool success = result.action == actions.PASS && result.teamInPlay == team.homeAway;
        form.AddWinOrLoss(formPlayerTypes.frontlines, success, cConfidenceConstants.spaceBall, cFormConstants.spaceBall);
        if (!success)
            return result;
        if (team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) is { } offside)
            return offside;
        result.backpass = true;
        return result;
    }

    /// <summary>Rolls the ball towards a point, without trying other kicks first.</summary>
    public cPlayResult spaceBallAlongGround(cActionSpaceball action)
    {
        // The scattered point replaces the aim from here on, so the kick, the event and the
        // aftermath all agree on where the ball was sent.
        v3d target = action.passPos + soccerEngine.rand.randXY(action.errorRadius);
        p3d flight = calcKick(target, action.speedRange, v3d.zero, match.ball.getPosition(0), 0,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, true, 0);
        match.ball.kick(flight);
        cPlayResult result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight }, true);
        ShowPassIntoSpace(action, target, false);
        return spaceBallAftermath(result, target);
    }

    /// <summary>
    /// True only for a goal, but col is also set when the path hits something else, and is null
    /// when it hits nothing.
    /// </summary>
    public bool WillProjectileReachGoal(p3d projectile, out cCollisionInfo? col)
    {
        cBall ball = match.ball;
        // The path has to be generated first, because the collision test reads it from the ball's
        // posList.
        projectile.genPoints(ball, 6, SampleStep, false);
        col = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, SampleStep, 0);
        return col is { IsGoal: true };
    }

    /// <summary>
    /// Expects the point the ball was really sent to, which can differ from action.passPos by the
    /// error radius.
    /// </summary>
    internal void ShowPassIntoSpace(cActionSpaceball action, v3d target, bool isSetPiece)
    {
        BookKick(action.SpecialAbilityID);
        MEEventHelpers.AddPassSpaceMEEvent(Pointer, match.time, target.toVector3(), isSetPiece, action.SpecialAbilityID);
    }
}
