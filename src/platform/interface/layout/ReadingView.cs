namespace Platform;

/// <summary>
/// Scrolls something that has few controls or none: it takes the focus itself, and the arrows move it until it ends.
/// </summary>
public class ReadingView : ScrollView
{
    public override bool CanFocus => MaxPosition > 1;

    protected internal override bool OnKey(Key key)
    {
        (Key back, Key on) = IsLevel ? (Key.Left, Key.Right) : (Key.Up, Key.Down);
        if (IsFocused && key == on && ScrollPosition < MaxPosition - 1)
            return base.OnKey(Key.PageDown);
        if (IsFocused && key == back && ScrollPosition > 1)
            return base.OnKey(Key.PageUp);
        return base.OnKey(key);
    }

    protected override void PaintOver(Painter painter)
    {
        base.PaintOver(painter);
        if (IsFocused && InterfaceHost.ShowsFocus)
            painter.Frame(new Rect(default, Size), Look.Accent, 4, Look.SmallCorner);
    }
}
