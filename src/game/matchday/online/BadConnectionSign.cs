/*
 * Builds a small warning, an icon beside a translated line of text, for the bottom left corner of
 * the match overlay, where it lets the pointer through.
 */
namespace Zavo;

/// <summary>A small sign for as long as the match host is hardly heard.</summary>
public static class BadConnectionSign
{
    /// <summary>
    /// It is not returned hidden, so the caller has to hide it until it is needed.
    /// </summary>
    public static Widget Create() => new Panel(MatchOverlayLayout.Glass)
    {
        Name = nameof(BadConnectionSign), Corner = Look.SmallCorner, Padding = (16, 10), Anchor = Anchor.BottomLeft,
        Margin = (MatchOverlayLayout.Inset, 0, 0, MatchOverlayLayout.Inset), IgnoresPointer = true,
        Content =
        [
            new Row
            {
                Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                Content =
                [
                    new Icon(Icons.Warning, Look.Premium),
                    new Text(Translation.GetText("online-bad-line"), Look.SmallStrong),
                ],
            },
        ],
    };
}
