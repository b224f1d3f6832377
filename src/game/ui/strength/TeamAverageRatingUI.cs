namespace Zavo;

/// <summary>A team's rating on the hexagon of its class.</summary>
public sealed class TeamAverageRatingUI : Widget
{
    private readonly Image hexagon;
    private readonly Text text;

    public int teamRating { get; private set; }

    public TeamAverageRatingUI()
    {
        (Width, Height) = (112, 128);
        AddChild(new Image
        {
            WaitsForPicture = true, Name = "Rating",
            Content = [new Text("", Look.Figure with { Size = 44 }) { Name = "Amount", Align = 0.5f }.As(out text)],
        }.As(out hexagon));
    }

    public void InitPanel(int rating)
    {
        teamRating = rating;
        // A line-up without players comes to less than nothing.
        text.Value = $"{Math.Max(0, rating)}";
        hexagon.Picture = ClubHelpers.LoadRatingHexImage(rating);
    }
}
