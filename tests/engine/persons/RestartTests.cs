namespace Engine.Tests.Persons;

public class RestartTests
{
    private static readonly int[] Waiting =
    [
        engineStates.KICK_OFF_PREPARE, engineStates.THROW_IN_PREPARE, engineStates.GOAL_KICK_PREPARE, engineStates.CORNER_PREPARE,
        engineStates.FREE_KICK_PREPARE, engineStates.PENALTY_PREPARE, engineStates.KEEPER_KICK_PREPARE,
    ];

    [Fact]
    public void Every_restart_is_taken_before_long_and_nobody_jumps()
    {
        var waits = new Dictionary<int, int>();
        for (int seed = 1; seed <= 4; seed++)
        {
            using var log = new LoggedLines();
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            var seen = new Dictionary<cPlayer, v3d>();
            float since = 0f;
            int restart = 0;
            while (!game.IsOver && game.Time < 400f)
            {
                game.Step(1f / 30f);
                int state = game.Match.currentState!.engineStateVal;
                if (state != restart)
                {
                    restart = state;
                    since = game.Time;
                    waits[state] = waits.GetValueOrDefault(state) + 1;
                }
                if (Waiting.Contains(state))
                    Assert.True(game.Time - since < 45f, $"seed {seed}: state {state} does not end");
                CheckSteps(game, seen, seed);
            }
            Assert.Empty(log.Errors);
        }
        Assert.All(Waiting.Take(5), state => Assert.True(waits.ContainsKey(state), $"no restart {state} in four matches"));
    }

    private static void CheckSteps(HeadlessMatch game, Dictionary<cPlayer, v3d> seen, int seed)
    {
        bool lineUp = game.Match.currentState!.engineStateVal is 6 or 101 or 111 or 250 or 251 or 252;
        foreach (cTeam team in game.Match.teams)
        {
            foreach (var (number, player) in team.players)
            {
                v3d now = player.newRun.positionAbs(game.Time);
                if (!lineUp && seen.TryGetValue(player, out v3d before))
                    Assert.True(v3d.distXY(now, before) < 0.7f, $"seed {seed}: {team.homeAway} {number} jumps from {before} to {now} at {game.Time}");
                seen[player] = now;
            }
        }
    }
}
