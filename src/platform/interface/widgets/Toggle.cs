using System.Numerics;

namespace Platform;

/// <summary>A switch with words beside it.</summary>
public class Toggle : Control
{
    private static readonly Vector2 trackSize = new(76, 44);

    private float slid;

    public Toggle(string text = "", bool value = false, Action<bool>? changed = null)
    {
        Label = new Text(text) { Name = "Text", Margin = (0, 0, trackSize.X + 24, 0) };
        AddChild(Label);
        MinHeight = Look.ControlHeight;
        SetQuietly(value);
        Changed = changed;
    }

    public Text Label { get; }

    public Action<bool>? Changed { get; set; }

    public bool Value
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Slide();
            Tell(Changed, value);
        }
    }

    /// <summary>Sets it without telling anyone.</summary>
    public void SetQuietly(bool value)
    {
        (Action<bool>? told, Changed) = (Changed, null);
        Value = value;
        Changed = told;
    }

    protected override float FocusCorner => Look.SmallCorner;

    /// <summary>Its words begin at its very edge.</summary>
    protected override float RingGap => 13;

    protected override Vector2 MeasureContent(Vector2 room) => Vector2.Max(base.MeasureContent(room), trackSize);

    protected override void OnClick() => Value = !Value;

    protected override void OnInteractableChanged() => Label.Colour = CanInteract ? Look.Ink : Look.Quiet.WithAlpha(0.5f);

    protected override void Paint(Painter painter)
    {
        var track = new Rect(new Vector2(Size.X - trackSize.X, (Size.Y - trackSize.Y) / 2), trackSize);
        float alpha = CanInteract ? 1 : 0.4f;
        Colour off = Colour.Lerp(Look.Hollow, Look.Raised, Lit * 0.7f);
        painter.Box(track, Colour.Lerp(off, Look.Accent, slid).WithAlpha(alpha), trackSize.Y / 2);
        if (slid < 1)
            painter.Frame(track, Look.Line.WithAlpha(alpha * (1 - slid)), Look.Hairline, trackSize.Y / 2);
        float knob = trackSize.Y - 14 + Lit * 2;
        float x = float.Lerp(track.X + 7 - Lit, track.Right - 7 - knob + Lit, slid);
        painter.Oval(
            new Rect(x, track.Centre.Y - knob / 2, knob, knob), Colour.Lerp(Look.Quiet, Look.OnAccent, slid).WithAlpha(alpha));
    }

    private void Slide()
    {
        float from = slid, to = Value ? 1 : 0;
        if (Scene == null)
        {
            slid = to;
            return;
        }
        Tween.Run(this, Look.Quick, t =>
        {
            slid = float.Lerp(from, to, t);
            Repaint();
        }, purpose: "slide");
    }
}
