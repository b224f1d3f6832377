using System.Numerics;

namespace Platform;

/// <summary>Something to press. Keeps the four states and passes gently from one to the next.</summary>
public abstract class Control : Widget
{
    /// <summary>Any of them, by whatever hand; for sounds.</summary>
    public static event Action<Control>? AnyPressed;

    public override bool CanFocus => true;

    /// <summary>0 at rest, 1 under the pointer.</summary>
    protected float Lit { get; private set; }

    /// <summary>1 while pressed.</summary>
    protected float Sunk { get; private set; }

    protected virtual float FocusCorner => Look.Corner;

    protected override bool CatchesByNature => true;

    protected override void OnDown(Vector2 at) => AnyPressed?.Invoke(this);

    protected override void OnStateChanged()
    {
        Repaint();
        (float lit, float sunk) = (Lit, Sunk);
        (float newLit, float newSunk) = (IsOver && CanInteract ? 1 : 0, IsPressed ? 1 : 0);
        if (lit == newLit && sunk == newSunk)
            return;
        Tween.Run(this, Look.Quick, t =>
        {
            (Lit, Sunk) = (float.Lerp(lit, newLit, t), float.Lerp(sunk, newSunk, t));
            Repaint();
        }, purpose: "state");
    }

    /// <summary>0 in close lists, where the next row would lie over the ring.</summary>
    protected virtual float RingGap => 7;

    protected virtual bool ShowsRing => IsFocused && InterfaceHost.ShowsFocus;

    protected override void PaintOver(Painter painter)
    {
        if (ShowsRing)
            PaintFocus(painter, RingGap, FocusCorner);
    }

    protected override float Overflow => 14;
}
