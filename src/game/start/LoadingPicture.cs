namespace Zavo;

/// <summary>
/// What is seen until the first page: the ground in the evening, and a bar that fills. The splash and the loading page
/// look alike, so that one goes over into the other unseen.
/// </summary>
public sealed class LoadingPicture : Widget
{
    private const float BarHeight = 14;

    /// <param name="actions">Stand below the bar; their room is kept when there are none.</param>
    public LoadingPicture(string percentageName, params Widget[] actions)
    {
        AddChild(new StadiumEvening());
        AddChild(new Column
        {
            Name = "Words", Anchor = Anchor.LeftEdge, Width = 640, Margin = (128, 0, 0, 0), Gap = 24, Gather = 0.56f,
            Content =
            [
                new Text("Brisvale", Look.Title with { Size = 168 })
                {
                    Name = "Name", Shrinks = false, Margin = (-8, 0, -200, 0)
                },
                new Text("", Look.Section with { Weight = FontWeight.Regular, Colour = Look.Quiet })
                {
                    Name = "LoadingText", Height = 48,
                }.As(out Text words),
                new Row
                {
                    Name = "LoadingBar", Gap = 24, ContentAnchor = Anchor.MiddleLeft, Height = 40,
                    Content =
                    [
                        new Panel(Look.Hollow)
                        {
                            Name = "Bar", Grow = 1, Height = BarHeight, Corner = BarHeight / 2,
                            Content =
                            [
                                new Image { Name = "FillImage", Colour = Look.Accent, Corner = BarHeight / 2, FillAmount = 0 }
                                    .As(out Image bar)
                            ],
                        },
                        new Text(Writing.Percent(0), Look.SmallStrong) { Name = percentageName, Width = 72, Align = 1 }
                            .As(out Text percentage),
                    ],
                },
                new Row
                {
                    Name = "Actions", Gap = 16, ContentAnchor = Anchor.MiddleLeft, Height = Look.ControlHeight, Content = actions
                },
            ],
        });
        (Words, Bar, Percentage) = (words, bar, percentage);
    }

    public Text Words { get; }
    public Image Bar { get; }
    public Text Percentage { get; }

    public float Fill
    {
        get => Bar.FillAmount;
        set
        {
            Bar.FillAmount = value;
            Percentage.Value = Writing.Percent(MathF.Round(value * 100));
        }
    }
}
