/*
 * Plays matches without a picture to check that a defender led by the user carries on from where
 * he was seen, and that his tackles and slides are made. A test steps the match until the away
 * side has the ball, leads a defender or presses for a tackle, steps on and compares positions. A
 * press is RollbackDueToTacklePress followed by SetOffForTackle. The tests that need a duel take
 * them from Duels, which goes on with the same match, so each ends its duel with
 * CancelRealtimeTackle. Match times are absolute, while getIndyType and getVelocity want them less
 * ME.Match.SimTime.
 */
namespace Engine.Tests;

public class SteeredDefenderTests
{
    [Fact]
    public void A_defender_is_led_on_from_where_he_was_seen()
    {
        var match = new HeadlessMatch(FixtureMaker.Make(200));
        cPlayer defender = match.Match.HomeTeam.teamPos[5];
        // With more than 0.5 s to go, the step of 0.3 s below ends before the state that was due.
        // The speed of at least 4 makes sure that he is really running when his run is cut.
        while (match.Match.nextStateTime - match.Time is not (> 0.5f and < 0.9f)
            || v3d.length(defender.newRun.velocityAbs(match.Time)) < 4)
            match.Step(0.1f);

        // What was planned for him ends here, and the next state lets him come to rest.
        defender.newRun.chopEnd(match.Time);
        match.Match.PlayOnFromRunOf(defender);
        match.Step(0.3f);
        v3d seen = defender.GetPositionAbs(match.Time);
        // No step lies between the two readings, so any difference in position is a jump caused by
        // leading him.
        defender.DefensiveAnalogMovement(v3d.zero, 8);
        Assert.Equal(0, v3d.distXY(seen, defender.GetPositionAbs(match.Time)), 2);
    }

    [Fact]
    public void The_linesmen_stay_where_they_are_when_their_last_man_is_led_away()
    {
        var match = new HeadlessMatch(FixtureMaker.Make(200));
        int led = 0;
        while (led < 100 && !match.IsOver)
        {
            match.Step(0.4f);
            if (match.Match.currentState is not { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamInPlay: TeamID.AWAY })
                continue;
            v3d[] seen = Places();
            // This takes players 2, 3, 4 and 5 in turn, and counts the attempt in the same
            // expression.
            match.Match.HomeTeam.teamPos[2 + led++ % 4].DefensiveAnalogMovement(v3d.zero, 8);
            // In a thousandth of a second nobody can walk 5 cm, so anything beyond that limit is a
            // jump. Places reads the current match time, which is why the earlier places are kept
            // in an array.
            match.Step(0.001f);
            Assert.All(seen.Zip(Places()), place => Assert.InRange(v3d.distXY(place.First, place.Second), 0, 0.05f));
        }
        Assert.Equal(100, led);

        v3d[] Places() => [.. match.Match.linesmen.Select(linesman => linesman.GetPositionAbs(match.Time))];
    }

    [Fact]
    public void A_tackle_starts_where_the_user_led_his_defender()
    {
        HeadlessMatch match = SteeredMatch(200);
        const float frame = 1 / 30f;
        int tackles = 0;
        while (tackles < 20 && !match.IsOver)
        {
            match.Step(frame);
            if (match.Match.currentState is not { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamInPlay: TeamID.AWAY })
                continue;
            // When no home player is contesting the ball there is nobody to lead, so the loop
            // moves on by another frame.
            if (SwipeKickInputController.Instance.GetContestingPlayerOnTeam(TeamID.HOME) is not { } defender)
                continue;
            defender.DefensiveAnalogMovement(match.Match.ball.getPositionAbs(match.Time), 8);
            // Ten frames lead him for a third of a second, long enough to part him from the run
            // the match had planned for him.
            for (int i = 0; i < 10; i++)
                match.Step(frame);

            v3d led = defender.GetPositionAbs(match.Time);
            match.Match.RollbackDueToTacklePress(false);
            // He goes on running during this frame, so the check allows some distance instead of
            // asking for the same spot.
            match.Step(frame);
            Assert.InRange(v3d.distXY(led, defender.GetPositionAbs(match.Time)), 0, 0.7f);
            tackles++;
        }
        Assert.Equal(20, tackles);
    }

    [Fact]
    public void Whoever_is_to_tackle_is_beside_the_dribbler_at_his_next_touch()
    {
        var gaps = new List<float>();
        foreach ((HeadlessMatch match, cPlayer defender, cPlayer dribbler) in Duels(1.5f).Take(20))
        {
            // The time of the touch is read before the press, because the rollback may put another
            // state in its place.
            float touch = match.Match.currentState!.nextStateTime;
            match.Match.RollbackDueToTacklePress(false);
            match.Match.SetOffForTackle();
            // Stops a hundredth of a second short of the touch, while the state before it still
            // holds.
            match.Step(touch - match.Time - 0.01f);
            gaps.Add(v3d.distXY(defender.GetPositionAbs(match.Time), dribbler.GetPositionAbs(match.Time)));
            match.Match.CancelRealtimeTackle();
        }
        // Within the reach of a tackle, unless the touch itself turns out another.
        Assert.InRange(gaps.Count(gap => gap < 1), 16, 20);
    }

    [Fact]
    public void A_slide_that_reaches_nobody_is_made_all_the_same()
    {
        int missed = 0;
        // The sequence is lazy: TakeWhile looks at the count each time another duel is fetched, so
        // it stops after five misses, and Take gives up after a hundred duels.
        foreach ((HeadlessMatch match, cPlayer defender, _) in Duels(3.5f).Take(100).TakeWhile(_ => missed < 5))
        {
            match.Match.RollbackDueToTacklePress(true);
            match.Match.SetOffForTackle();
            match.Step(0.05f);
            // Only a slide that has begun within 0.05 s of the press is counted here. In the other
            // duels he is still on his way, and they are left alone.
            if (IndyNow() == indyTypes.SLIDING)
            {
                missed++;
                // The press is already spent once the slide is under way, so nothing is left
                // waiting for a tackle.
                Assert.False(match.Match.RealtimeInputTackle);
                match.Step(2);
                Assert.Equal(indyTypes.SLIDING, IndyNow());
            }
            match.Match.CancelRealtimeTackle();

            indyTypes IndyNow() => defender.getIndyType(match.Time - ME.Match.SimTime);
        }
        Assert.Equal(5, missed);
    }

    [Fact]
    public void A_slide_pressed_far_away_wins_the_ball_or_misses_it_once_he_is_there()
    {
        int slides = 0;
        foreach ((HeadlessMatch match, cPlayer defender, _) in Duels(7).Take(20))
        {
            match.Match.RollbackDueToTacklePress(true);
            match.Match.SetOffForTackle();
            match.Step(0.1f);
            match.Match.RollbackDueToTackleRelease();
            bool isMade = false;
            // He gets 2.5 s to cover the 7 m. Either a slide or the home side on the ball counts
            // as an answer to the press.
            for (int i = 0; i < 25 && !isMade; i++)
            {
                match.Step(0.1f);
                isMade = defender.getIndyType(match.Time - ME.Match.SimTime) == indyTypes.SLIDING
                    || match.Match.currentState!.teamInPlay == TeamID.HOME;
            }
            slides += isMade ? 1 : 0;
            match.Match.CancelRealtimeTackle();
        }
        // Now and then the ball is passed on before.
        Assert.InRange(slides, 16, 20);
    }

    [Fact]
    public void Who_is_on_the_ground_at_the_press_goes_for_the_ball_as_soon_as_he_is_up()
    {
        int answered = 0;
        foreach ((HeadlessMatch match, cPlayer defender, cPlayer dribbler) in Duels(9).Take(10))
        {
            // The order matters: his run is cut and replaced by standing still, the fall is laid
            // over it and everything after the fall is removed. Only then does PlayOnFromRunOf
            // make the match go on from that run.
            defender.newRun.chopEnd(match.Time);
            defender.newRun.standStill(2);
            defender.setIndependent(indyTypes.FALLING, match.Time, match.Time + 0.2f, false);
            defender.ChopIndyListAtEnd(match.Time + 0.2f);
            match.Match.PlayOnFromRunOf(defender);
            match.Match.RollbackDueToTacklePress(true);
            match.Match.SetOffForTackle();
            match.Step(0.05f);
            match.Match.RollbackDueToTackleRelease();
            v3d from = defender.GetPositionAbs(match.Time);
            // The fall lasts 0.2 s and only 0.05 s have passed, so he is still down in the first
            // rounds. That is why the request is repeated before each step.
            for (int frame = 0; frame < 10; frame++)
            {
                match.Match.SetOffOnceFree();
                match.Step(0.05f);
            }
            v3d way = defender.GetPositionAbs(match.Time) - from;
            // The dot product with a unit vector gives the metres he has covered towards the
            // dribbler; running elsewhere does not count.
            answered += v3d.dot(way, v3d.normalize(dribbler.GetPositionAbs(match.Time) - from)) > 0.5f ? 1 : 0;
            match.Match.CancelRealtimeTackle();
        }
        Assert.InRange(answered, 8, 10);
    }

    /// <summary>The user's defender runs beside dribblers who are between two touches.</summary>
    private static IEnumerable<(HeadlessMatch Match, cPlayer Defender, cPlayer Dribbler)> Duels(float apart)
    {
        int seed = 200;
        // The loop has no end of its own and starts a match with the next seed when one is over,
        // so callers must limit it with Take. Each continue below moves the match on by 0.1 s.
        for (HeadlessMatch match = SteeredMatch(seed); ; match.Step(0.1f))
        {
            if (match.IsOver)
                match = SteeredMatch(++seed);
            cPlayer defender = match.Match.HomeTeam.teamPos[5];
            // A duel needs an away dribbler who will keep the ball at his next touch, at least 0.4
            // s before that touch, and a defender who is not busy with a movement of his own.
            if (match.Match.currentState is not { action: actions.DRIBBLE, teamInPlay: TeamID.AWAY } state
                || state.nextEngineStateVal != engineStates.PLAYER_IN_CONTROL || !match.Match.WillPlayerOnBallStayOnBall()
                || state.nextStateTime - match.Time < 0.4f
                || defender.getIndyType(match.Time - ME.Match.SimTime) != indyTypes.NONE)
                continue;
            cPlayer dribbler = match.Match.GetPlayer(state.playerOnBall, TeamID.AWAY)!;
            // His own run is ended first, then he is set down beside the dribbler with the same
            // velocity, so that the two stay level.
            defender.newRun.FinishAtTime(match.Time);
            defender.newRun.teleport(dribbler.GetPositionAbs(match.Time) + new v3d(0, apart, 0),
                dribbler.getVelocity(match.Time - ME.Match.SimTime), 0.1f);
            match.Match.PlayOnFromRunOf(defender);
            cPlayer.qevDefensive = defender;
            yield return (match, defender, dribbler);
            // Runs only when the caller asks for the next duel, and by then the caller may have
            // moved the match on. The extra second keeps the same dribble from being handed out
            // twice in a row.
            match.Step(1);
        }
    }

    private static HeadlessMatch SteeredMatch(int seed)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        // With the AI off, the home side is the user's, which is what makes its defender one to be
        // led.
        fixture.Data.home.isAI = false;
        return new HeadlessMatch(fixture);
    }
}
