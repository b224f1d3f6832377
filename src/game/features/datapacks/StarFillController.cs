namespace Zavo;

/// <summary>Shows a share as a row of five stars, of which one may be filled in part.</summary>
public sealed class StarFillController : Component
{
    private const int Stars = 5;
    private const float StarShare = 0.2f, StarSize = 36;

    private static readonly Picture emptyStar = Star(Look.Line), fullStar = Star(Look.Premium);

    private readonly List<Image> fillStars = [];

    public static Widget Create(float percentage)
    {
        var row = new Row { Name = "Stars", Gap = 2, ContentAnchor = Anchor.Centre };
        for (int i = 0; i < Stars; i++)
        {
            row.AddChild(new Image(emptyStar)
            {
                Name = $"Star{i}", Width = StarSize, Height = StarSize, Content = [new Image(fullStar) { Name = "Fill" }],
            });
        }

        StarFillController stars = row.Add<StarFillController>();
        stars.InitReferences();
        stars.FillStars(percentage);
        return row;
    }

    public void InitReferences() => fillStars.AddRange(Object.Children.Select(static child => child.Find<Image>("Fill")!));

    public void FillStars(float percentage)
    {
        foreach ((int i, Image fill) in fillStars.Index())
            fill.FillAmount = percentage >= StarShare * (i + 1) ? 1 : Math.Clamp((percentage - StarShare * i) / StarShare, 0, 1);
    }

    private static DrawnPicture Star(Colour colour) => new(Icon.Field, Icon.Field, painter => painter.Draw(Icons.Star, colour));
}
