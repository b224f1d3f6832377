using static ME.InteractionConstants;
using static ME.MatchInteractions;

namespace Engine.Tests.Core;

public class InteractionPauseTests
{
    private const float Frame = 1 / 30f;

    private readonly List<InteractionUnpause> unpauses = [];
    private HeadlessMatch game = null!;
    private MatchInteractions interactions = null!;

    [Fact]
    public void Every_kick_is_paused_for_once_and_the_moves_end_as_the_match_went()
    {
        Start();
        int goals = 0;
        // A penalty comes after the move that won it.
        SeController.instance.OnStateShown += state =>
            goals += state is { engineStateVal: engineStates.GOAL, prevEngineState: not engineStates.PENALTY_PREPARE } ? 1 : 0;
        while (!game.IsOver)
            Step();
        ulong hash = game.Hash;
        List<(Conclusion, float)> results = Results();
        int pauses = unpauses.Count;

        Assert.Equal(goals, interactions.interactionChains.Count(chain => chain.conclusion == Conclusion.Goal));
        Assert.Superset(new HashSet<Conclusion> { Conclusion.Pass, Conclusion.LongBall, Conclusion.Intercepted },
            results.Select(result => result.Item1).ToHashSet());
        Assert.InRange(pauses, 20, 200);

        Start();
        for (int frame = 0; !game.IsOver; frame++)
        {
            if (frame % 50 == 0)
                game.Match.Rollbacks.AddRollback(game.Time, MatchRollback.Reason.INPUT, TeamID.UNDEFINED);
            Step();
        }
        Assert.Equal((hash, pauses), (game.Hash, unpauses.Count));
        Assert.Equal(results, Results());

        List<(Conclusion, float)> Results() => interactions.pauseResults.ConvertAll(result => (result.conclusion, result.time));
    }

    [Theory]
    [InlineData(true, eType.Dribble, 1)]
    [InlineData(false, eType.Timeout, 5)]
    public void The_host_waits_for_the_device_and_then_for_the_choice(bool chooses, eType outcome, float seconds)
    {
        Start();
        while (interactions.pendingPauses is [])
            Step();
        InteractionPause pause = interactions.pendingPauses[0];
        pause.botPause = false;

        for (int frame = 0; frame < 600; frame++)
            Step(deviceAnswers: false);
        Assert.Equal(pause.stateTime - 0.65f - 0.01f, game.Time, 0.001f);
        Assert.Equal(eState.NotInteracting, pause.interactionState);

        float waited = 0;
        for (; pause.interactionState != eState.DoneInteracting; waited += Frame)
        {
            Step();
            Assert.True(game.Time < pause.stateTime);
            if (!chooses || waited < 1)
                continue;
            Assert.False(
                interactions.AddInput(new MatchInput(MatchInput.Type.Pass, game.Time, pause.player!.GetOppositionKeeper())));
            Assert.True(interactions.AddInput(new MatchInputDribble(game.Time, pause.player, v3d.zero, v3d.zero)));
            Assert.Equal(game.Time, VisualEngine.ContactBallTimeline.s_inputStartTime);
        }
        Assert.Equal(seconds, waited, 0.15f);
        Assert.Equal(new InteractionUnpause(pause.pauseID, outcome), unpauses[^1]);
        Assert.Equal((chooses, false), (pause.GetInput<MatchInputDribble>() != null, pause.GetInput<MatchInputPass>() != null));
    }

    [Fact]
    public void The_second_after_a_pause_covers_six_tenths_of_the_match() =>
        Assert.Equal(0.593f, GetTransitionProgress(1, 0.2f, 1, 1, 1), 0.001f);

    private void Start()
    {
        game = new HeadlessMatch(FixtureMaker.Make(5));
        interactions = new MatchInteractions(game.Match);
        unpauses.Clear();
        interactions.Unpaused += unpauses.Add;
        SeController.instance.OnRollback += interactions.ChopEnd;
    }

    private void Step(bool deviceAnswers = true)
    {
        Assert.True(game.Time < 1000);
        interactions.ReadNewStates();
        if (deviceAnswers)
            interactions.UpdateClient(game.Time, 0);
        game.Step(interactions.UpdateServer(game.Time, Frame) - game.Time);
        interactions.DestroyOld(game.Time);
    }
}
