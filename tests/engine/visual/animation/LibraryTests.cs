/*
 * Checks the stores that animations are looked up in: clips by tag and name, pairs of characters,
 * turns by angle, query data read from JSON, and recorded ball paths. Each test fills a store with
 * a few entries and compares what a lookup returns, including its order and its answer when
 * nothing fits. Some of the stores are reached through static instances, so a test that replaces
 * one has to clean up the old one first.
 */
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

public class LibraryTests : Rehearsal
{
    /// <summary>
    /// Reads Instance anew on each use, so after a cleanup and a new Create it refers to the new
    /// library, where a cached reference would still hold the old one.
    /// </summary>
    private static AnimationLibraryService Library => AnimationLibraryService.Instance!;

    /// <summary>
    /// A clip needs all of the mandatory tags, at least one of the optional tags if any are given,
    /// and none of the excluded ones. For Shot or Scoop as optional, "shot" and "catch" each
    /// qualify with one of the two. Exclusion beats a mandatory match: asking for Shot without
    /// KickBall finds nothing. Results keep the order of adding.
    /// </summary>
    [Theory]
    [InlineData(Tag.None, Tag.None, Tag.None, "pass shot header catch")]
    [InlineData(Tag.KickBall, Tag.None, Tag.Shot, "pass header")]
    [InlineData(Tag.KickBall | Tag.Header, Tag.None, Tag.None, "header")]
    [InlineData(Tag.None, Tag.Shot | Tag.Scoop, Tag.None, "shot catch")]
    [InlineData(Tag.Shot, Tag.None, Tag.KickBall, "")]
    public void Clips_are_found_by_their_tags(Tag mandatory, Tag optional, Tag excluded, string found)
    {
        Add("pass", Tag.KickBall);
        Add("shot", Tag.KickBall | Tag.Shot);
        Add("header", Tag.KickBall | Tag.Header);
        Add("catch", Tag.GoalKeeper | Tag.Scoop);
        Assert.Equal(found,
            string.Join(' ', Library.FindMatchingAnimations(mandatory, optional, excluded).Select(record => record.Clip)));
    }

    [Fact]
    public void The_next_match_finds_the_clips_again_and_a_second_library_is_refused()
    {
        Add("pass", Tag.KickBall);
        // The cleanup has to come before Create, because a library created while another is
        // registered is refused, as the end of this test shows.
        manager.OnMatchCleanup();
        AnimationLibraryService next = AnimationLibraryService.Create(Scenes.Persistent.Root, assets);
        GameLoop.Step(0.1f);
        Assert.NotNull(Library.GetAnimationWithName("pass").Clip);
        // Names are case-sensitive, and an unknown name gives a record whose Clip is null.
        Assert.Null(Library.GetAnimationWithName("Pass").Clip);
        Assert.Empty(logged.Errors);

        AnimationLibraryService.Create(Scenes.Persistent.Root, assets);
        Assert.Same(next, Library);
        Assert.Contains("more than one instance", Assert.Single(logged.Errors));
    }

    /// <summary>
    /// [1, 2] is dropped because "other" lacks Contest, and [1, 1, 1] because it has three
    /// characters. [1, 1] comes before [0, 1], although it was added later, because both of its
    /// clips have Header. Here a missing optional tag only adds to the count and does not rule the
    /// group out.
    /// </summary>
    [Fact]
    public void Pairs_are_found_when_both_have_the_tags_and_the_closest_comes_first()
    {
        Add("plain", Tag.Contest);
        Add("header", Tag.Contest | Tag.Header);
        Add("other", Tag.Idle);
        foreach (int[] group in new int[][] { [0, 1], [1, 2], [1, 1, 1], [1, 1] })
            Library.GetMultiCharacterAnimations()
                .Add(new([.. group.Select(index => new SingleCharacterAnimationData(index, index, 0, 0, 0, 0))]));

        var pairs = Library.FindMatchingMultiCharacterAnimations<MultiCharacterQueryMatch2>(Tag.Contest, Tag.Header);
        Assert.Equal([0, 1], pairs.Select(pair => pair.UnmatchedOptionalTagCount));
        var (first, second) = pairs[1];
        Assert.Equal(("plain", "header", 1),
            (first.AnimationData.Clip!.Name, second.AnimationData.Clip!.Name, second.StartTimeOffset));
        Assert.Throws<IndexOutOfRangeException>(() => pairs[0][2]);
    }

    /// <summary>
    /// A negative angle is matched by its size and mirrored, so -80 takes 90. A tie such as 67.5
    /// goes to the smaller turn. The clips last a hundredth of their degrees, so a limit of 1 rules
    /// out 135 (1.35) for an angle of 130 and leaves 90. A limit of -1 means no limit.
    /// </summary>
    [Theory]
    [InlineData(-80, -1, "90", true)]
    [InlineData(67.5f, -1, "45", false)]
    [InlineData(130, 1, "90", false)]
    public void The_nearest_turn_that_is_short_enough_is_taken(float angle, float limit, string name, bool isMirrored)
    {
        foreach (int degrees in new[] { 45, 90, 135 })
            TurnAnimationStore.Instance!.Turns.Add(new(new(Add($"{degrees}", Tag.None, degrees / 100f)), degrees));
        QueryPotentialResult turn = TurnAnimationStore.Instance!.GetAnimationForTurn(angle, limit);
        Assert.Equal((name, isMirrored), (turn.m_metadata.Clip!.Name, turn.m_mirrorResult));
    }

    [Fact]
    public void Query_data_is_read_from_its_text_and_keeps_the_defaults_of_what_is_left_out()
    {
        var store = new QueryDataStore
        {
            m_myData = ["""{"KickEffort":0.5,"TimeDilation":[2]}""", """{"MovementVelocity":{"x":1,"y":2,"z":3}}""", "{}"],
            m_dataTypes = [QueryDataType.KickData, QueryDataType.MovementFinalVelocity, (QueryDataType)99],
        };
        Dictionary<QueryDataType, QueryData> map = store.DeserializeData();
        Assert.Equal(2, map.Count);
        var kick = (KickMetaData)map[QueryDataType.KickData];
        // KickRarity and KickFoot are missing from the text, so they keep the defaults of the
        // class.
        Assert.Equal((0.5f, 1, VisualEngine.Foot.Both), (kick.KickEffort, kick.KickRarity, kick.KickFoot));
        Assert.Equal([2f], kick.TimeDilation);
        Assert.Equal("""{"MovementVelocity":{"x":1.0,"y":2.0,"z":3.0}}""", map[QueryDataType.MovementFinalVelocity].ToJSON());
        Assert.Equal("""{"ThrowInStep":2,"Distance":1}""", new ThrowInData().ToJSON());
    }

    /// <summary>
    /// At time 11, with a start of 10, the path is sampled at 1 of 2: (0, 0.5, 1). The quarter turn
    /// makes that (1, 0.5, 0), and the position adds 5 to x. The velocity is turned but not moved.
    /// The spin is 90 degrees over 2, so 45. Past the end the sample is zero.
    /// </summary>
    [Fact]
    public void A_recorded_ball_path_is_found_by_name_placed_at_the_player_and_can_be_split()
    {
        var recorded = new AnimatedBallPathData(Still("Kick Ups", 2));
        recorded.GenerateBallPointBetweenTwoCachedPositions(new(Vector3.Zero, default), new(new(0, 1, 2), new(90, 0, 0)), 2);
        AnimatedBallPathManager paths = AnimatedBallPathManager.Instance!;
        paths.AddPath(new(recorded));
        // A second path for the same clip but without points; the lookup must still return the one
        // with points.
        paths.AddPath(new(new AnimatedBallPathData(recorded.clip)));
        // The name index is built after both paths have been added and before the first lookup.
        paths.CreateNameToIndexDictionary();

        AnimatedBallPathData path = paths.GetBallPathForAnimation("Kick Ups")!;
        Quaternion right = Rotations.FromEulerDegrees(new Vector3(0, 90, 0));
        Near(new(6, 0.5f, 0), path.SamplePathWithOffset(11, new Vector3(5, 0, 0), right, 10));
        Near(new(1, 0.5f, 0), path.SamplePathVelocityWithOffset(11, right, 10));
        Near(new(45, 0, 0), path.SampleAngularVelocity(1));
        Near(Vector3.Zero, path.SamplePath(2.1f));
        Assert.False(path.DoesPathHaveIntoBlend() || path.DoesPathHaveOutroBlend());

        // Turning the segment into a Bezier curve must not move it: at 0.5 of 2 it is still a
        // quarter of the way along.
        path.AllPoints[0].SetBezier(true);
        Near(new(0, 0.25f, 0.5f), path.SamplePath(0.5f));
        // 0.25 is a share of the segment and not a time, so the cut falls at 0.5 of its 2. The
        // halves have to meet there, and the change is visible through the recorded data as well.
        path.SplitPoint(0.25f, 0);
        Assert.Equal((0.5f, 0.5f, 2), (recorded.AllPoints[0].EndTime, recorded.AllPoints[1].StartTime, path.EndTime));
        Near(path.AllPoints[0].GetEnd(), path.AllPoints[1].GetStart());
        Assert.Null(paths.GetBallPathForAnimation("Juggle"));
    }
}
