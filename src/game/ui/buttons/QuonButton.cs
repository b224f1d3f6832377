namespace Zavo;

/// <summary>The menus' own button: a hasty second press does nothing.</summary>
public class QuonButton(string text = "", ButtonKind kind = ButtonKind.Plain, Shape? icon = null, Action? clicked = null)
    : Button(text, kind, icon, clicked)
{
    private const double RestSeconds = 0.5;

    private double lastClick = double.NegativeInfinity;

    /// <summary>Its owner alone decides whether it can be pressed at all; that stays as it is.</summary>
    protected override bool TakesClick
    {
        get
        {
            if (Clock.RealTime - lastClick < RestSeconds)
                return false;
            lastClick = Clock.RealTime;
            return true;
        }
    }
}
