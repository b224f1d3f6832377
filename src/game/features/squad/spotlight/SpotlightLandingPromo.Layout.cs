namespace Zavo;

public sealed partial class SpotlightLandingPromo
{
    private readonly Widget playerContainer;
    private readonly Text signText;
    private readonly Image badgeImage, currentRating, newRating;
    private readonly CostButton purchasePlayerButton;

    private SpotlightLandingPromo(out Widget panel) => panel = new Panel
    {
        Name = "SpotlightPromo", Height = 216, Padding = 16, Edge = Look.Line.WithAlpha(0.6f),
        Content =
        [
            new Widget
            {
                Name = "HighlightCard", Anchor = Anchor.TopLeft, Pivot = Vector2.Zero, Scale = 0.6f, Interactable = false
            }
                .As(out playerContainer),
            new Column
            {
                Margin = (146, 0, 0, 0), Gap = 8,
                Content =
                [
                    new Text("", Look.BodyStrong) { Name = "Title" }.As(out signText),
                    new Row
                    {
                        Name = "TeamBadge", Grow = 1, Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Image { Name = "Badge", Width = 48, Height = 52, WaitsForPicture = true }.As(out badgeImage),
                            currentRating = Hexagon("CurrentTeamRating"),
                            new Icon(Icons.Right, Look.Good) { Width = 28, Height = 28 },
                            newRating = Hexagon("TeamRatingIncrease"),
                        ],
                    },
                    new CostButton(clicked: Buy) { Name = "BuyNowButton" }.As(out purchasePlayerButton),
                ],
            },
        ],
    };

    public static Widget Create() => new SpotlightLandingPromo(out Widget panel).On(panel);

    private static Image Hexagon(string name) => new()
    {
        Name = name, Width = 56, Height = 56, WaitsForPicture = true,
        Content = [new Text("", Look.SmallStrong) { Name = "Value", Anchor = Anchor.Centre }],
    };
}
