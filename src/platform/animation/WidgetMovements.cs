using System.Numerics;

namespace Platform;

/// <summary>The movements that pages use all the time.</summary>
public static class WidgetMovements
{
    public static Tween FadeTo(this Widget widget, float opacity, float seconds = Look.Quick, float delay = 0)
    {
        float from = widget.Opacity;
        return Tween.Run(widget, seconds, t => widget.Opacity = float.Lerp(from, opacity, t), delay: delay, purpose: "fade");
    }

    public static Tween MoveTo(
        this Widget widget, Vector2 offset, float seconds = Look.Calm, Ease ease = Ease.Out, float delay = 0)
    {
        Vector2 from = widget.Offset;
        return Tween.Run(widget, seconds, t => widget.Offset = Vector2.Lerp(from, offset, t), ease, delay, "move");
    }

    public static Tween ScaleTo(
        this Widget widget, float scale, float seconds = Look.Quick, Ease ease = Ease.InOut, float delay = 0)
    {
        float from = widget.Scale;
        return Tween.Run(widget, seconds, t => widget.Scale = float.Lerp(from, scale, t), ease, delay, "scale");
    }

    /// <summary>Slides 40 units into its place and fades in, as every page does.</summary>
    public static void Arrive(this Widget widget, float delay = 0)
    {
        (widget.Opacity, widget.Offset) = (0, new Vector2(40, 0));
        // The frame that has built a page need not paint it too.
        delay += Clock.RealDelta;
        widget.FadeTo(1, Look.Calm, delay);
        widget.MoveTo(Vector2.Zero, Look.Calm, delay: delay);
    }
}
