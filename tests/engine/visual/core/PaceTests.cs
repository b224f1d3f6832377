/*
 * Steps a figure through frames of a sixtieth of a second and checks that the pace seen on screen
 * stays humanly possible when an override stops him, while he still arrives where he must in time.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

public class PaceTests : PlaybackTest
{
    private const float Frame = 1 / 60f;

    [Fact]
    public void Who_was_held_up_catches_up_no_faster_than_anybody_can_run_and_meets_the_next_ball()
    {
        Somebody man = AddPlayer(velocity: X(8));
        // He stands at 8 until 1.25 and must be at 20 by 2.5, a mean of 9.6 metres a second
        // against the limit of 9.9.
        Plan(new BallActionEvent(1), man, 1, 1.25f, X(8)).AddBlendOut(1.25f, 2.5f);
        var way = new List<Vector3>();
        for (float time = 0.9f; time < 4; time += Frame)
        {
            Show(time);
            way.Add(man.Node.PlayerTransform.Position);
        }
        Assert.All(way.Zip(way[1..], Vector3.Distance), step => Assert.InRange(step, 0, 9.9f * Frame));
        Near(man.Node.RunTimeline.GetPositionAtTime(Shown), way[^1]);
    }

    [Fact]
    public void Who_is_stopped_at_a_stroke_slows_down_and_is_at_the_ball_in_time()
    {
        Somebody man = AddPlayer(velocity: X(9));
        Plan(new BallActionEvent(1.05f), man, 1, 1.5f, X(9));
        float before = 9 * (1 - 2 * Frame), pace = 9;
        for (float time = 1 - Frame; time < 1.04f; time += Frame)
        {
            Show(time);
            float place = man.Node.PlayerTransform.Position.X;
            // A frame may take off at most 5 metres a second, and he hardly ever speeds up.
            Assert.InRange((place - before) / Frame, pace > 5 ? pace - 5 : -2.6f, pace + 0.1f);
            (before, pace) = (place, (place - before) / Frame);
        }
        Show(1.05f);
        Near(X(9), man.Node.PlayerTransform.Position, metres: 0.01f);
    }
}
