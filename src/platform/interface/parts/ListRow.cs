namespace Platform;

/// <summary>One line of a list: a sign or picture, a name with a quiet line below, and anything at its right.</summary>
public class ListRow : Control
{
    public ListRow(string title, string detail = "", Widget? lead = null, Widget? trail = null, Action? clicked = null)
    {
        Clicked = clicked;
        MinHeight = 88;
        Padding = (24, 12);
        AddChild(new Row
        {
            Name = "Row", ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                lead,
                new Column
                {
                    Name = "Words", Gap = 2, Grow = 1,
                    Content =
                    [
                        new Text(title, Look.BodyStrong) { Name = "Title" }.As(out Text titleText),
                        new Text(detail, Look.Small) { Name = "Detail" }.As(out Text detailText).Hidden(detail.Length == 0),
                    ],
                },
                trail,
            ],
        });
        (Title, Detail) = (titleText, detailText);
    }

    public Text Title { get; }
    public Text Detail { get; }

    public bool IsChosen { get; set => Change(ref field, value); }

    public override bool CanFocus => Clicked != null;

    protected override float FocusCorner => Look.SmallCorner;

    protected override float RingGap => 0;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        painter.Box(
            area, Colour.Lerp(Look.Raised.WithAlpha(0.55f), Look.Line, Clicked == null ? 0 : Lit * 0.6f + Sunk * 0.2f),
            Look.SmallCorner);
        if (!IsChosen)
            return;
        // The frame alone can't be seen below the ring of the keys.
        painter.Box(area, Look.Accent.WithAlpha(0.16f), Look.SmallCorner);
        painter.Frame(area, Look.Accent, Look.Hairline, Look.SmallCorner);
    }
}
