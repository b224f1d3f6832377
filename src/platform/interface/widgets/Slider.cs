using System.Numerics;

namespace Platform;

/// <summary>A value on a line, set by pointer, wheel or arrow keys.</summary>
public class Slider : Control
{
    private const float Knob = 36, Track = 10;

    public Slider(float min = 0, float max = 1, float value = 0, Action<float>? changed = null)
    {
        (Min, Max) = (min, max);
        SetQuietly(value);
        Changed = changed;
        Height = Look.ControlHeight;
    }

    public float Min { get; set => Change(ref field, value); }
    public float Max { get; set => Change(ref field, value); }

    /// <summary>Keeps to whole numbers.</summary>
    public bool IsWhole { get; set; }

    /// <summary>Told only of a real change.</summary>
    public Action<float>? Changed { get; set; }

    public float Value
    {
        get;
        set
        {
            float held = Math.Clamp(IsWhole ? MathF.Round(value) : value, MathF.Min(Min, Max), MathF.Max(Min, Max));
            if (field == held || float.IsNaN(held))
                return;
            field = held;
            Repaint();
            Tell(Changed, held);
        }
    }

    public void SetQuietly(float value)
    {
        (Action<float>? told, Changed) = (Changed, null);
        Value = value;
        Changed = told;
    }

    protected internal override float DragThreshold => 0;
    protected override float FocusCorner => Look.SmallCorner;

    private float Share => Max == Min ? 0 : (Value - Min) / (Max - Min);

    protected internal override bool AcceptsDrag(Vector2 moved) => true;

    protected override void OnDown(Vector2 at)
    {
        // Keys press it too, which must not move it.
        if (!InterfaceHost.ShowsFocus)
            SetFrom(at.X);
    }

    protected override void OnDrag(Vector2 onCanvas, Vector2 moved) =>
        SetFrom(Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse) ? Vector2.Transform(onCanvas, inverse).X : 0);

    protected internal override bool OnKey(Key key)
    {
        if (key is not (Key.Left or Key.Right))
            return false;
        float step = IsWhole ? MathF.Max(1, MathF.Round((Max - Min) / 20)) : (Max - Min) / 20;
        Value += key == Key.Right ? step : -step;
        return true;
    }

    protected override void Paint(Painter painter)
    {
        float alpha = CanInteract ? 1 : 0.4f;
        float x = Knob / 2 + Share * (Size.X - Knob), y = Size.Y / 2;
        painter.Box(new Rect(0, y - Track / 2, Size.X, Track), Look.Hollow.WithAlpha(alpha), Track / 2);
        painter.Box(new Rect(0, y - Track / 2, x, Track), Look.Accent.WithAlpha(alpha), Track / 2);
        float knob = Knob + Lit * 4 - Sunk * 4;
        var area = new Rect(x - knob / 2, y - knob / 2, knob, knob);
        if (CanInteract)
            painter.Shadow(area, Look.ShadowColour, 12, new Vector2(0, 4), knob / 2);
        painter.Oval(area, CanInteract ? Look.Ink : Look.Quiet);
    }

    private void SetFrom(float x) => Value = Min + Math.Clamp((x - Knob / 2) / MathF.Max(1, Size.X - Knob), 0, 1) * (Max - Min);
}
