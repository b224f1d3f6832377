/*
 * Counts updates in a private component that the text adds to itself, and rewrites the text each
 * time at least half a second has passed.
 */
using Platform;

namespace Content;

/// <summary>Frames per second and the time of one, over the last half second.</summary>
public sealed class FrameTimeText : Text
{
    private const double Interval = 0.5;

    public FrameTimeText() : base("", new TextStyle(28, FontWeight.SemiBold, Colour.White, Figures: true))
    {
        (Anchor, Margin) = (Platform.Anchor.TopLeft, 32);
        Add(new Counter());
    }

    private sealed class Counter : Component
    {
        private int frames;
        private double since;

        protected override void OnUpdate()
        {
            frames++;
            double passed = Clock.RealTime - since;
            // Both figures are averages over the time really passed: 30 frames in 0.5 seconds read
            // as 60 a second and 16.7 ms.
            if (passed < Interval)
                return;
            ((FrameTimeText)Object).Value = $"{frames / passed:0} frames a second, {passed * 1000 / frames:0.0} ms each";
            (frames, since) = (0, Clock.RealTime);
        }
    }
}
