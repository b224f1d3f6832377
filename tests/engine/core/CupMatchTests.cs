namespace Engine.Tests.Core;

public class CupMatchTests : IDisposable
{
    public CupMatchTests()
    {
        MatchFeaturePlaceholder.UseHalfTime = MatchFeaturePlaceholder.UseTiebreakers = true;
        MatchFeaturePlaceholder.UseGoalWinCount = false;
    }

    public void Dispose()
    {
        MatchFeaturePlaceholder.UseHalfTime = MatchFeaturePlaceholder.UseTiebreakers = false;
        MatchFeaturePlaceholder.UseGoalWinCount = true;
    }

    [Fact]
    public void A_level_cup_match_goes_through_halves_and_extra_time_to_a_shoot_out()
    {
        using var log = new LoggedLines();
        HeadlessMatch game = null!;
        HashSet<int> periods = [];
        List<MEEvent> told = [];
        for (int seed = 25; seed < 60 && !periods.Contains(4); seed++)
            (game, periods, told) = Play(seed);

        Assert.True(game.IsOver);
        Assert.Equal([0, 1, 2, 3, 4], periods.Order());
        Assert.Equal(game.Match.homeScore, game.Match.awayScore);
        Assert.NotEqual(game.Match.shootoutGoals[0], game.Match.shootoutGoals[1]);
        // Nobody rejoices over a kick that he has missed.
        Assert.Equal(game.Match.shootoutGoals.Sum(), told.Count(static it => it is EmotionMEEvent { Emotion: MEEmotion.Happy }));
        Assert.Empty(log.Errors);
    }

    private static (HeadlessMatch, HashSet<int>, List<MEEvent>) Play(int seed)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        fixture.Data.extraTime = fixture.Data.penalties = true;
        var game = new HeadlessMatch(fixture);
        var periods = new HashSet<int>();
        List<MEEvent> told = [];
        MEEventManager.OnMEEventGenerated += told.Add;
        while (!game.IsOver && game.Time < 1500)
        {
            game.Step(1 / 30f);
            periods.Add(game.Match.currentState!.currentPeriod);
        }
        return (game, periods, told);
    }
}
