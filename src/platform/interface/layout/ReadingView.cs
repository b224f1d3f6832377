namespace Platform;

/// <summary>Scrolls something that has no controls: it takes the focus itself, and the arrows move it until it ends.</summary>
public class ReadingView : ScrollView
{
    public override bool CanFocus => MaxPosition > 1;

    protected internal override bool OnKey(Key key) => base.OnKey(key switch
    {
        Key.Down when ScrollPosition < MaxPosition - 1 => Key.PageDown,
        Key.Up when ScrollPosition > 1 => Key.PageUp,
        _ => key,
    });

    protected override void PaintOver(Painter painter)
    {
        base.PaintOver(painter);
        if (IsFocused && InterfaceHost.ShowsFocus)
            painter.Frame(new Rect(default, Size), Look.Ink, Look.Hairline, Look.SmallCorner);
    }
}
