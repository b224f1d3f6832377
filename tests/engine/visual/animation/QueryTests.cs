/*
 * Checks how clips are scored against what a player and the ball are doing. Plain makes a query
 * from bare numbers for RunQuery, while Captured flies a ball and places a man so that
 * RunQueryWithRootmotion can compare recorded paths with his run. Weights are mostly switched on
 * singly, so that the result equals the score under test. Both runs leave the best result at index
 * 0, which the checks rely on.
 */
using VisualEngine;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Foot = VisualEngine.Foot;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

public class QueryTests : Rehearsal
{
    private static readonly Vector3 ahead = Vector3.UnitZ;

    /// <summary>
    /// The band decides and not the bare distance: 1.5 against 0.8 scores nothing, while 9 against
    /// 2.65 still scores 0.8.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0.1f, 1)]
    [InlineData(1.5f, 0.8f, 0)]
    [InlineData(0.45f, 0.8f, 0.8f)]
    [InlineData(9, 2.65f, 0.8f)]
    public void A_clip_scores_for_height_only_in_the_balls_band(float ball, float contact, float score)
    {
        Add("touch", Tag.Control, input: new() { m_BoneWorldPosition = new(0, contact, 0) }, output: new());
        Assert.Equal(score, Best(Plain(ballHeight: ball), new QueryWeights(heightDifference: 1)).m_weight, 3);
    }

    /// <summary>
    /// With full skill the score is 3.125. Without skill, 2.5 times its size is taken off: 3.125 -
    /// 7.8125 = -4.6875. Using the size matters for a negative score, where -3.125 - 7.8125 =
    /// -10.9375; multiplying by -1.5 instead would turn it into a gain.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 3.125f)]
    [InlineData(1, 0, -4.6875f)]
    [InlineData(-1, 0, -10.9375f)]
    public void Too_hard_a_kick_always_loses_weight(float speedWeight, float skill, float weight)
    {
        AnimationMetaData record = Add("kick", Tag.KickBall, input: new(), output: new());
        // The with expression makes a copy, so it has to be written back into the list for the
        // query to see the added data.
        clips[0] = record with
        {
            QueryData = QueryDataStore.Of(
                (QueryDataType.KickData, new KickMetaData { KickDifficulty = 1 }),
                (QueryDataType.MovementInitialVelocity, new MovementVelocityData { MovementVelocity = 5 * ahead })),
        };
        Query query = Plain(playerSpeed: 3) with { KickData = new(true, Foot.Right, skill, 1, default, 0, 0) };
        Assert.Equal(weight, Best(query, new QueryWeights(playerVelocity: speedWeight)).m_weight, 3);
    }

    /// <summary>
    /// The score falls by the distance from the middle over the whole width: 20 of 80 leaves 0.75.
    /// -390 wraps to -30 and leaves 0.625. The bound itself already scores 0. In the last row -90
    /// counts as the middle of 0 to 180, so the sign of the angle is not taken as it stands.
    /// </summary>
    [Theory]
    [InlineData(-40, 40, 0, 0, 1)]
    [InlineData(-40, 40, 0, 20, 0.75f)]
    [InlineData(-40, 40, 0, -390, 0.625f)]
    [InlineData(-40, 40, 0, 40, 0)]
    [InlineData(0, 180, 0, -90, 1)]
    public void An_angle_scores_by_its_nearness_to_the_middle(float min, float max, float offset, float angle, float score) =>
        Assert.Equal(score, QueryHelpers.CalculateAngleQueryValue(min, max, offset, angle), 3);

    /// <summary>
    /// The clip kicks with the right foot and the query wants the left, so the mirrored form ranks
    /// first. It is also the form returned when mirroring is not asked for.
    /// </summary>
    [Fact]
    public void The_other_foot_takes_the_mirror_and_length_flags_and_distance_sort_out_the_rest()
    {
        Add("fits", Tag.Idle, 1, new() { m_ContactBone = Bone.RightFoot, m_ContactTime = 0.5f },
            new() { m_ContactBone = Bone.RightFoot },
            (QueryDataType.MiscFlag, new MiscFlagData { MyData = MiscFlag.PlaceBall }));
        Add("short", Tag.Idle, 0.8f, new() { m_ContactTime = 0.5f });
        Add("far", Tag.Idle, 3, data: (QueryDataType.DistanceToTarget, new DistanceToTargetMetaData()));
        Query query = Plain() with { KickData = QueryKickData.NoKick(Foot.Left) };
        Assert.Equal([("fits", true), ("fits", false)], Names(QueryRunner.RunQuery(query, new(), true, 2)));

        // The distance stays set on this query, which is why "far" also leads the last result.
        query.m_distanceToTarget.SetDistance(2);
        Assert.Equal((50, "far"), (Best(query, new()).m_weight, Best(query, new()).m_metadata.Clip!.Name));
        query.m_flagsToCheckFor.m_toCheckFor.AddRange(MiscFlag.PlaceBall, MiscFlag.PickUpBall);
        Assert.Equal([("fits", true)], Names(QueryRunner.RunQuery(query, new(), false, -1)));
        // Under All, "fits" drops out because it has only one of the two flags, while the clips
        // without any flag data stay in.
        query.m_flagsToCheckFor.m_searchMode = SearchMode.All;
        Assert.Equal([("far", false), ("short", false)], Names(QueryRunner.RunQuery(query, new(), false, -1)));
    }

    /// <summary>
    /// The margin grows with the size of the best weight: 96 is near enough to 100, but -22 is too
    /// far from -20 although the gap is smaller. It also has to work below zero, where a plain
    /// share of the best would lie above it.
    /// </summary>
    [Theory]
    [InlineData(100, 96, 94)]
    [InlineData(-20, -20.5f, -22)]
    public void Chance_picks_only_among_the_nearly_best(float best, float near, float far)
    {
        var store = new QueryResultStore();
        store.m_results.AddRange(
            new[] { far, best, near }.Select(weight => new QueryPotentialResult(default, new()) { m_weight = weight }));
        store.SortResultsByWeight();
        // Fifty draws make it very likely that both candidates turn up, and Distinct then shows
        // that no third one did.
        Assert.Equal([near, best],
            Enumerable.Range(0, 50).Select(_ => store.GetPorportionallyRandomResult().m_weight).Distinct().Order());
    }

    /// <summary>
    /// The ball arrives along +Z and leaves along +X, while the man runs along -X, so each
    /// direction has a heading that can be told apart.
    /// </summary>
    [Theory]
    [InlineData(FixedDirection.BallIn, 0)]
    [InlineData(FixedDirection.BallOut, 90)]
    [InlineData(FixedDirection.PlayerIn, -90)]
    [InlineData(FixedDirection.PlayerOut, -90)]
    public void The_capture_takes_its_heading_from_the_fixed_direction(FixedDirection direction, float degrees)
    {
        FlyThroughOrigin(leaving: new(8, 0, 0));
        QueryInformation info = new QueryInformation().Capture(Ball, AddMan(velocity: new(-2, 0, 0)).Node, 10, direction);
        Assert.Equal(degrees, info.BaseAnimationRotation, 0.5f);
        Near(new(0.1f, 0, 0), info.CharacterPositionData.GetPositionRelativeToContactTime(-0.05f));
        // At -2 per second, 5 seconds would give -10. The expected -2.4 shows that the run is
        // projected for no more than 1.2 seconds.
        Near(new(-2.4f, 0, 0), info.CharacterPositionData.GetPositionRelativeToContactTime(5));
    }

    /// <summary>
    /// The ball has the same place at both times and so no direction of its own; the heading of 90
    /// comes from the man's run along +X.
    /// </summary>
    [Fact]
    public void A_resting_ball_is_met_from_where_the_player_comes()
    {
        Fly((0, new(0, 0.11f, 0)), (20, new(0, 0.11f, 0)));
        QueryInformation info = new QueryInformation()
            .Capture(Ball, AddMan(velocity: new(3, 0, 0)).Node, 10, FixedDirection.BallIn);
        Assert.Equal(90, info.BaseAnimationRotation, 0.5f);
    }

    /// <summary>
    /// The second Position row mixes two distances, 1.3 and 2.3, each scored as 1 - distance / 3,
    /// three to one. StartDiff is lopsided: over 0.3 seconds, 0.05 too much halves the score, while
    /// it takes 0.5 too little to do the same.
    /// </summary>
    [Theory]
    [InlineData("Position", 5, 1)]
    [InlineData("Position", 0, 0.75f * (1 - 1.3f / 3) + 0.25f * (1 - 2.3f / 3))]
    [InlineData("Direction", 5, 1)]
    [InlineData("Direction", -5, 0)]
    [InlineData("StartDiff", 5 + 0.05f / 0.3f, 0.5f)]
    [InlineData("StartDiff", 5 - 0.5f / 0.3f, 0.5f)]
    [InlineData("ContactDiff", 0, 1)]
    public void A_path_scores_by_its_likeness_to_the_players_run(string score, float clipSpeed, float expected)
    {
        AddWithPath("run", Tag.Control, clipSpeed * ahead);
        var weights = new QueryWeights { Ball = new() { Height = 0 }, Player = new() };
        // The field is set by name, so the strings in the rows have to match the fields of
        // PlayerWeights. This works because Player is a reference; on a struct only a boxed copy
        // would change.
        typeof(QueryWeights.PlayerWeights).GetField(score)!.SetValue(weights.Player, 1f);
        Query query = Captured(leaving: 5 * ahead, velocity: 5 * ahead);
        Assert.Equal(expected, QueryRunner.RunQueryWithRootmotion(query, weights, false).m_results[0].m_weight, 0.01f);
    }

    /// <summary>
    /// The ball leaves at -10 degrees and the clip at 30. Mirrored, the clip leaves at -30, which
    /// is 20 off: 1 - 20 / 90. Unmirrored it is 40 off and on the wrong side, so its score is also
    /// cut to a fifth.
    /// </summary>
    [Fact]
    public void A_turn_of_the_ball_to_the_other_side_counts_a_fifth_and_its_mirror_wins()
    {
        AddWithPath("right", Tag.Dribble, ahead).InputContact!.contactData!.BallExitDirection = new(0, 30, 0);
        Query query = Captured(leaving: Vector3.Transform(5 * ahead, Rotations.FromEulerDegrees(new(0, -10, 0))), ahead);
        var weights = new QueryWeights { Ball = new() { Height = 0, Direction = 1 }, Player = new() };
        List<QueryPotentialResult> results = QueryRunner.RunQueryWithRootmotion(query, weights, true).m_results;
        Assert.True(results[0].m_mirrorResult);
        Assert.Equal(1 - 20 / 90f, results[0].m_weight, 0.005f);
        Assert.Equal((1 - 40 / 90f) * 0.2f, results[1].m_weight, 0.005f);
    }

    [Theory]
    [InlineData(6, 99999)]
    [InlineData(1, 1)]
    [InlineData(0, 0.01f)]
    public void Rarity_promotes_or_demotes_a_kick(float rarity, float weight)
    {
        AddWithPath("kick", Tag.KickBall, ahead, data: (QueryDataType.KickData, new KickMetaData { KickRarity = rarity }));
        // This clip has the right tag but no recorded path, and Assert.Single shows that it is
        // left out.
        Add("without a path", Tag.KickBall, input: new());
        Query query = Captured(5 * ahead, ahead) with { KickData = new(true, Foot.Right, 0.5f, 0.5f, default, 0, 0) };
        Assert.Equal(weight,
            Assert.Single(QueryRunner.RunQueryWithRootmotion(query, new() { Ball = new(), Player = new() }, false).m_results)
                .m_weight);
    }

    /// <summary>
    /// A hundred clips, each plain and mirrored, make 200 results. The first run grows the store,
    /// so the second can be measured on its own. Staying under 200 bytes rules out even one small
    /// object per result, and the count of 200 shows that the store is emptied before it is filled
    /// again.
    /// </summary>
    [Fact]
    public void A_query_into_a_used_store_makes_next_to_nothing()
    {
        for (int speed = 0; speed < 100; speed++)
            AddWithPath($"run {speed}", Tag.Control, speed * 0.1f * ahead);
        Query query = Captured(5 * ahead, 3 * ahead);
        var weights = new QueryWeights
        {
            Ball = new() { Direction = 1, Speed = 1 }, Player = new() { Position = 1, Rotation = 1 }
        };
        QueryResultStore store = QueryRunner.RunQueryWithRootmotion(query, weights, true);
        long before = GC.GetAllocatedBytesForCurrentThread();
        QueryRunner.RunQueryWithRootmotion(query, weights, true, store);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200);
        Assert.Equal(200, store.m_results.Count);
    }

    private static Query Plain(float ballHeight = 0, float playerSpeed = 0) => new(
        new QueryPositionData(new(0, ballHeight, 0), default, playerSpeed * ahead, Quaternion.Identity, 1, default),
        default, Tag.None, QueryKickData.NoKick(Foot.Both));

    /// <summary>
    /// Takes the top result, without mirroring and with -1 as the last argument; it throws if no
    /// clip qualifies.
    /// </summary>
    private static QueryPotentialResult Best(Query query, QueryWeights weights) =>
        QueryRunner.RunQuery(query, weights, false, -1).m_results[0];

    private static IEnumerable<(string, bool)> Names(QueryResultStore store) =>
        store.m_results.Select(result => (result.m_metadata.Clip!.Name, result.m_mirrorResult));

    /// <summary>
    /// The flight has to be set before the capture, which reads Ball at time 10. The man is added
    /// half a unit behind the origin, and each call adds another man.
    /// </summary>
    private Query Captured(Vector3 leaving, Vector3 velocity)
    {
        FlyThroughOrigin(leaving);
        AnimationPlayerNode node = AddMan(-0.5f * ahead, velocity).Node;
        return new(new QueryInformation().Capture(Ball, node, 10, FixedDirection.BallIn, 0, true),
            Tag.None, QueryKickData.NoKick(Foot.Both));
    }
}
