/*
 * Plays whole headless matches in steps of 1/30 s and watches what happens while play is stopped.
 * Since a fixture's seed decides which restarts come up, the tests try seeds in rising order until
 * they have seen what they need. One test checks waiting times and uses CheckSteps to catch
 * players who jump, one feeds in a user's kick-off, and one follows the taker before a kick-off.
 */
namespace Engine.Tests.Persons;

public class RestartTests
{
    /// <summary>
    /// The order matters: AllSeen takes the first five as those that must occur. The last two are
    /// held to the same time limit when they come up but are not required.
    /// </summary>
    private static readonly int[] Waiting =
    [
        engineStates.KICK_OFF_PREPARE, engineStates.THROW_IN_PREPARE, engineStates.GOAL_KICK_PREPARE, engineStates.CORNER_PREPARE,
        engineStates.FREE_KICK_PREPARE, engineStates.PENALTY_PREPARE, engineStates.KEEPER_KICK_PREPARE,
    ];

    [Fact]
    public void Every_restart_is_taken_before_long_and_nobody_jumps()
    {
        var waits = new Dictionary<int, int>();
        bool AllSeen() => Waiting.Take(5).All(waits.ContainsKey);
        // Stops as soon as the five required restarts have occurred, and gives up after 15 seeds
        // so that a missing one fails the test.
        for (int seed = 1; seed <= 15 && !AllSeen(); seed++)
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
                // The waiting time counts from the step in which the state changed, so it starts
                // again with each new state.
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
        Assert.True(AllSeen(), $"only {string.Join(", ", waits.Keys)} came up");
    }

    [Fact]
    public void A_kick_off_goes_where_the_user_aims_as_soon_as_he_does()
    {
        HeadlessMatch game = KickedOffByUser();
        cMatch match = game.Match;
        // Without an input the kick-off must still be waiting after 5 s, which shows that the
        // input below is what sets it off.
        while (game.Time < 5f)
            game.Step(1f / 30f);
        Assert.Equal(engineStates.KICK_OFF_PREPARE, match.currentState!.engineStateVal);

        // Multiplying by goalDirection puts the target 15 m inside the user's own half, whichever
        // way he plays.
        var target = new v3d(-15f * match.UserTeam.goalDirection, 20f, 0f);
        // The aim is stored before the input is added, because the input itself carries only its
        // kind, time and team.
        SwipeKickInputController.Instance.SetPieceInputs.KickOffPassData.SetTarget(
            new InputKickActions.PassSettings { target = target, power = 0.8f }, match.managedTeam);
        match.Inputs.AddInput(new MatchInput(MatchInput.Type.KickOff, game.Time, null) { TeamPerforming = match.managedTeam });
        // The limit of 20 s ends the loop if the kick is never taken, and the range check below
        // then fails.
        while (match.currentState!.engineStateVal != engineStates.PLAYER_IN_CONTROL && game.Time < 20f)
            game.Step(1f / 30f);

        Assert.InRange(game.Time, 7f, 10.5f);
        v3d ball = match.ball.getPositionAbs(match.currentState.time);
        Assert.True(v3d.distXY(ball, target) < 6f, $"the ball came to {ball}");
    }

    [Fact]
    public void Before_a_kick_off_its_taker_walks_up_and_not_to_and_fro()
    {
        int kickOffs = 0;
        // Matches are played to the end, so the count may pass six before the loop stops.
        for (int seed = 1; kickOffs < 6; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            cMatch match = game.Match;
            bool wasWaiting = false;
            while (!game.IsOver)
            {
                game.Step(1f / 30f);
                bool isWaiting = !match.halfStart && match.engineStateVal == engineStates.KICK_OFF_PREPARE;
                // Counts only the step in which the waiting begins. Kick-offs that start a half
                // are left out through halfStart.
                kickOffs += isWaiting && !wasWaiting ? 1 : 0;
                wasWaiting = isWaiting;
                if (!isWaiting)
                    continue;
                cTeam team = match.teams[match.teamVal];
                cPlayer taker = team.players[match.currentState!.nextPlayerOnBall];
                // Positive means beyond the halfway line in the direction of attack: with
                // goalDirection -1, x = -0.9 gives 0.9 and fails.
                float ahead = team.goalDirection * taker.GetPositionAbs(game.Time).vx;
                Assert.True(ahead < 0.7f, $"seed {seed}: the taker is {ahead} m past the ball at {game.Time}");
            }
        }
    }

    /// <summary>
    /// Tries seeds until the managed team has the first kick-off; there is no other way out of the
    /// loop.
    /// </summary>
    private static HeadlessMatch KickedOffByUser()
    {
        for (int seed = 1; ; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed, true));
            if (game.Match.teamVal == game.Match.managedTeam)
                return game;
        }
    }

    /// <summary>
    /// The caller keeps the dictionary from step to step. A player seen for the first time is only
    /// recorded; after that, 0.9 m in 1/30 s, or 27 m/s, is the limit.
    /// </summary>
    private static void CheckSteps(HeadlessMatch game, Dictionary<cPlayer, v3d> seen, int seed)
    {
        foreach (cTeam team in game.Match.teams)
        {
            foreach (var (number, player) in team.players)
            {
                v3d now = player.newRun.positionAbs(game.Time);
                if (seen.TryGetValue(player, out v3d before))
                    Assert.True(v3d.distXY(now, before) < 0.9f,
                        $"seed {seed}: {team.homeAway} {number} jumps from {before} to {now} at {game.Time}");
                seen[player] = now;
            }
        }
    }
}
