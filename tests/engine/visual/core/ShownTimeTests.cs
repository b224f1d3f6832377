using VisualEngine;

namespace Engine.Tests.Playback;

public class ShownTimeTests : PlaybackTest
{
    [Theory]
    [InlineData(-40.1f, 1)]
    [InlineData(40, 0)]
    public void A_shot_is_on_target_within_five_metres_of_the_goal_mouth(float endsAtX, int onTarget)
    {
        AddFlight(Piece(2, new Vector3(endsAtX, 1.22f, 0), default));
        var shot = new ShotActionEvent(1, AddPlayer().Subject, null, shotSpeed: 30, shotEndTime: 1);
        Manager.m_VEStatsManager.ProcessAction(shot, new DeadballActionEvent(3));
        Assert.Equal([1, 0, onTarget, 0], Manager.m_VEStatsManager.GetStats(VEStatType.Shots)!);
    }

    [Fact]
    public void A_goal_that_is_rolled_back_is_taken_off_the_tally()
    {
        Somebody scorer = AddPlayer();
        foreach (float time in new float[] { 1, 2 })
            Events.AddEvent(new ContextActionEvent(time, scorer.Subject, null) { Context = "GOAL" });
        Show(0.5f);
        Dictionary<uint, int> goals = Manager.m_VEStatsManager.GetTeamGoalsData(home: true).Goals;
        Assert.Equal(2, goals[scorer.Id.GetIDVal()]);
        Manager.RollbackVisualEngine(1.5f);
        Assert.Equal(1, goals[scorer.Id.GetIDVal()]);
    }

    [Fact]
    public void A_sound_plays_once_when_its_time_has_passed_and_not_after_a_rollback()
    {
        Resources.Register("kickBall", () => new SoundClip("Kick", 44100, new float[44100]));
        AudioManager.Initialise();
        AudioManager audio = AudioManager.Instance!;
        audio.AddSound(2, AudioManager.eSound.KickBall, volume: 0.2f);
        audio.AddSound(1, AudioManager.eSound.KickBall, volume: 0.1f);
        audio.UpdateStep(1);
        Assert.Null(audio.Get<SoundSource>());

        audio.UpdateStep(1.1f);
        SoundSource source = audio.Get<SoundSource>()!;
        Assert.Equal((true, 0.1f), (source.IsPlaying, source.Volume));
        Manager.RollbackVisualEngine(1.5f);
        audio.UpdateStep(3);
        Assert.False(source.IsPlaying);
        audio.Release();
    }

    [Fact]
    public void The_query_display_keeps_the_latest_fifty()
    {
        DebugQueryDisplay display = DebugQueryDisplay.Instance;
        QueryResultStore[] queries = [.. Enumerable.Range(0, 51).Select(_ => new QueryResultStore())];
        Array.ForEach(queries, display.AddQueryResult);
        Assert.Equal((50, 0), (display.m_QueryResults.Count, display.GetLastQueryIndex()));
        Assert.Same(queries[50], display.m_QueryResults[0].results);
        display.Cleanup();
        Assert.NotSame(display, DebugQueryDisplay.Instance);
        DebugQueryDisplay.Instance.Cleanup();
    }
}
