namespace Zavo;

/// <summary>The frame of what is said about the line of an online match: at the top, clear of the score.</summary>
internal static class OnlineNotice
{
    private const float BelowTopRow = MatchOverlayLayout.Inset + MatchOverlayLayout.BarHeight + 16;

    public static Widget Around(Text text, string name) => new Panel(MatchOverlayLayout.Glass)
    {
        Name = name, Corner = Look.SmallCorner, Padding = (28, 16), Anchor = Anchor.TopCentre, Margin = (0, BelowTopRow, 0, 0),
        IgnoresPointer = true,
        Content = [new Row { Gap = 16, ContentAnchor = Anchor.MiddleLeft, Content = [new Spinner(32), text] }],
    };
}
