/*
 * Checks how a person's independent actions overlap in time and how his runs behave near the
 * goals. The constructor rebuilds the shared static match state and then the person, whose run
 * starts at (20, 0) at time 10. Most tests replace newRun with one starting elsewhere, give an
 * order and then sample positions along the result. Two clocks are in use: getPosition,
 * getIndyType and setIndependent take offsets from Match.SimTime, while GetPositionAbs,
 * positionAbs, runStop and ChopDefensiveIndySections work in absolute match time.
 */
namespace Engine.Tests.Persons;

public class PersonTests
{
    private readonly cPerson person;

    /// <summary>
    /// xUnit creates a new instance for each test case, so the statics are set afresh each time.
    /// With the clock at 10, an offset and an absolute time can't be mistaken for each other
    /// without a test noticing.
    /// </summary>
    public PersonTests()
    {
        MatchStatics.Reset();
        SeController.instance = new SeController();
        Match.SimTime = 10f;
        cMatch.instance = new cMatch();
        person = new cPerson();
        person.newRun = new cNewRun(person.Id, new v3d(20f, 0f, 0f), 10f);
    }

    [Fact]
    public void The_last_action_that_covers_a_time_counts()
    {
        // Both actions cover 2.2, where the one added later wins. At 2.8 the defensive action is
        // over and the slide, which lasts until 3, shows again.
        person.setIndependent(indyTypes.SLIDING, 1f, 3f);
        person.setIndependent(indyTypes.DEFENSIVE, 2f, 2.5f);
        Assert.Equal(
            [indyTypes.NONE, indyTypes.SLIDING, indyTypes.DEFENSIVE, indyTypes.SLIDING, indyTypes.NONE],
            new[] { 0.5f, 1.5f, 2.2f, 2.8f, 3.5f }.Select(person.getIndyType));
        // A slide rules out a tackle, but at 2.2 the defensive action on top of it makes the
        // tackle possible again.
        Assert.False(person.IsAbleToTackle(1.5f));
        Assert.True(person.IsAbleToTackle(2.2f));
    }

    [Fact]
    public void Ending_defensive_actions_leaves_a_dive_alone()
    {
        person.setIndependent(indyTypes.DEFENSIVE, 0f, 5f);
        // Added straight to the list, so its times are absolute: offset 1.5 is time 11.5 and falls
        // inside the dive. The defensive action ran from 10 to 15 and is cut at 10.5, which is why
        // offset 3 finds nothing.
        person.indyList.Add(new cIndySection(indyTypes.DIVING, 11f, 12f));
        person.ChopDefensiveIndySections(10.5f);
        Assert.Equal(indyTypes.DIVING, person.getIndyType(1.5f));
        Assert.Equal(indyTypes.NONE, person.getIndyType(3f));
    }

    [Fact]
    public void Only_the_first_order_of_a_state_counts()
    {
        // A move returns its duration: 20 m at 6 m/s takes a little over 3.3 s. The refused second
        // order returns 0 and must leave the end of the run untouched.
        Assert.True(person.move(new v3d(0f, 0f, 0f), cSoccerEngine.runTypes.SPEED, 6f) > 3f);
        float stop = person.runStop;
        Assert.Equal(0f, person.move(new v3d(30f, 0f, 0f), cSoccerEngine.runTypes.SPEED, 6f));
        Assert.Equal(stop, person.runStop);
    }

    [Theory]
    [InlineData(46f, 6f, 46f, -6f)]
    [InlineData(44f, 0f, 48f, 1f)]
    [InlineData(40f, 0f, 50f, 0f)]
    [InlineData(-46f, 6f, -46f, -6f)]
    [InlineData(-40f, 0f, -50f, 0f)]
    [InlineData(50f, 1f, 46.2f, 0f)]
    public void Nobody_runs_through_a_net(float x, float y, float toX, float toY)
    {
        var (start, target) = (new v3d(x, y, 0f), new v3d(toX, toY, 0f));
        // Each way of planning gets a fresh run from the same start. Without the second one,
        // appendAvoidGoal would begin where moveTo had ended.
        person.newRun = new cNewRun(person.Id, start, 10f);
        AssertRunsRoundNets(target, person.moveTo(target, 8f));

        person.newRun = new cNewRun(person.Id, start, 10f);
        AssertRunsRoundNets(target, person.appendAvoidGoal(target, cSoccerEngine.runTypes.SPEED, 8f, 0f));
    }

    [Fact]
    public void A_run_that_would_bend_into_a_net_is_bent_less()
    {
        var (start, target) = (new v3d(44f, 6f, 0f), new v3d(49f, 6f, 0f));
        person.newRun = new cNewRun(person.Id, start, 10f);
        // Taken before the bent section is added, so that checkGoalArcs can be told where the new
        // part of the run begins.
        int first = person.newRun.sectionCount;
        person.newRun.addSection(1.2f, start, new v3d(3f, 0f, 0f), new v3d(0f, -4f, 0f));
        Assert.True(person.checkGoalArcs(first, target));
        AssertRunsRoundNets(target, person.newRun.stop - Match.SimTime);
        // A straight run would stay at y = 6, so the upper bound shows that some of the bend
        // survives, while the lower one keeps the runner outside the side netting at 3.66.
        Assert.InRange(person.getPosition(1.2f).vy, 3.66f, 5.9f);
    }

    /// <summary>
    /// Takes a duration, not an end time, because getPosition counts from the current clock. The
    /// run must end within half a metre of its target, and no sampled point may touch a net.
    /// </summary>
    private void AssertRunsRoundNets(v3d target, float time)
    {
        Assert.True(v3d.dist(person.newRun.endPosition(), target) < 0.5f, $"ended at {person.newRun.endPosition()}");
        for (float t = 0f; t < time; t += 0.02f)
        {
            v3d at = person.getPosition(t);
            float depth = MathF.Abs(at.vx);
            // The first part is the side netting, the second the back. Absolute values fold both
            // ends and both posts into one case: (-46, -3.65) has depth 46 and lies 0.01 from
            // 3.66, so it counts as in the net.
            bool inNet = (depth is > 45.3f and < 46.9f && MathF.Abs(MathF.Abs(at.vy) - 3.66f) < 0.02f)
                || (MathF.Abs(depth - 46.95f) < 0.02f && MathF.Abs(at.vy) < 3.6f);
            Assert.False(inNet, $"in the net at {at}");
        }
    }

    [Theory]
    [InlineData("brake")]
    [InlineData("dash")]
    [InlineData("timed")]
    [InlineData("arrive")]
    public void Momentum_carries_nobody_through_a_net_or_far_over_a_line(string order)
    {
        // The fixed seed repeats the same 500 situations on every run, so a failure can be
        // reproduced.
        var chance = new Random(1);
        float Between(float low, float high) => low + (high - low) * chance.NextSingle();
        for (int i = 0; i < 500; i++)
        {
            // Alternates between -1 and 1, so both ends of the pitch are covered equally.
            int end = i % 2 * 2 - 1;
            var from = new v3d(end * Between(42f, 45.5f), Between(-6f, 6f), 0f);
            var target = new v3d(end * Between(42f, 45f), Between(-6f, 6f), 0f);
            person.newRun = new cNewRun(person.Id, from, 10f);
            // A section of no duration gives the runner a speed of up to 9 m/s in any direction
            // without moving him first.
            person.newRun.addSection(0f, from, v3d.rotateXY(new v3d(Between(0f, 9f), 0f, 0f), Between(0f, MathF.Tau)));
            // "brake" falls through to the default and plans nothing, so runToStandstill alone has
            // to deal with the momentum. It has no target either, hence the condition on the next
            // check.
            _ = order switch
            {
                "dash" => person.moveTo(target, 8f),
                "timed" => person.moveToTime(target, Between(1.5f, 4f)),
                "arrive" => person.moveToX(target, 0f, 8f),
                _ => 0f,
            };
            if (order != "brake")
                Assert.True(v3d.dist(person.newRun.endPosition(), target) < 0.7f,
                    $"{from} to {target} ended at {person.newRun.endPosition()}");
            person.newRun.runToStandstill(4f);

            for (float t = 10f; t < person.runStop; t += 0.01f)
            {
                v3d at = person.GetPositionAbs(t);
                // Tests the stretch between two neighbouring samples, not just the points, so a
                // net can't be skipped between them.
                Assert.False(Core.MatchObserver.CrossesNet(at, person.GetPositionAbs(t + 0.01f)),
                    $"{from} to {target} crosses the net at {at}");
                Assert.True(MathF.Abs(at.vx) < 47.8f, $"{from} to {target} strays to {at}");
            }
        }
    }

    [Theory]
    [InlineData(30f, 9f, 0f, 3f)]
    [InlineData(44.5f, 3.9f, 3f, 9f)]
    [InlineData(-30f, -9f, 0f, 3f)]
    [InlineData(-44.5f, -3.9f, -3f, 9f)]
    public void Waiting_beside_a_post_leads_nobody_into_the_goal(float x, float y, float speed, float time)
    {
        person.newRun = new cNewRun(person.Id, new v3d(x, y, 0f), 10f);
        person.newRun.addSection(0.01f, new v3d(x, y, 0f), new v3d(speed, 0f, 0f));
        var post = new v3d(44.5f * MathF.Sign(x), 3.9f * MathF.Sign(y), 0f);
        // Read after the short opening section, because the first order begins where that section
        // ends.
        float start = person.runStop;
        person.moveToTime(post, time);
        // He is already at the post, so this order makes him spend 5 s there. The loop below
        // checks that he does not drift over the line meanwhile.
        person.moveToTime(post, 5f);
        Assert.True(v3d.dist(person.newRun.positionAbs(start + time), post) < 0.3f,
            $"is at {person.newRun.positionAbs(start + time)} in time");
        for (float t = start; t < person.runStop; t += 0.02f)
            Assert.True(MathF.Abs(person.newRun.positionAbs(t).vx) < 45.6f, $"at {person.newRun.positionAbs(t)}");
    }

    [Fact]
    public void Resetting_a_run_lets_it_go_on_from_the_new_place()
    {
        // The clock moves past the start of the old run, so offset 0 now means time 12 and must
        // give the new place. Half a second later he has left x = 1 but can't have come near 9.
        Match.SimTime = 12f;
        person.ResetRun(new v3d(1f, 2f, 0f), new v3d(3f, 0f, 0f));
        Assert.Equal(new v3d(1f, 2f, 0f), person.getPosition(0f));
        person.moveTo(new v3d(9f, 2f, 0f), 6f);
        Assert.True(person.getPosition(0.5f).vx is > 1.5f and < 6f);
    }
}
