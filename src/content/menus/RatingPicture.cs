using Platform;

namespace Content;

/// <summary>The hexagons behind a team's rating, from the weakest class to the strongest.</summary>
public static class RatingPicture
{
    private const float Width = 112, Height = 128;

    private static readonly Shape hexagon = new("M56 3 L108 33 L108 95 L56 125 L4 95 L4 33 Z");

    private static readonly Colour[] classes =
        [Colour.Hex("#8996AD"), Colour.Hex("#3FBF7F"), Colour.Hex("#4FA3F7"), Colour.Hex("#A678FF"), Colour.Hex("#FFC857")];

    /// <summary>Behind one player's rating the hexagon has his card's colour.</summary>
    private static readonly (string Name, Colour Colour)[] cardColours =
    [
        ("LightBlue", Colour.Hex("#B9CBE6")), ("Green", classes[1]), ("Blue", classes[2]), ("Purple", classes[3]),
        ("Orange", classes[4]), ("Red", Look.Bad),
    ];

    public static void Register()
    {
        for (int i = 0; i < classes.Length; i++)
        {
            Colour colour = classes[i];
            MenuPictures.Add($"RatingHex/ratingHex_{i + 1}", Width, Height, painter => Paint(painter, colour));
        }

        foreach ((string name, Colour colour) in cardColours)
        {
            var picture = new DrawnPicture(Width, Height, painter => Paint(painter, colour));
            Resources.Register($"PlayerCardMaterials/Card_Rating_{name}.mat",
                () => new Material("Plain").Set("_BaseMap", picture));
        }
    }

    private static void Paint(Painter painter, Colour colour)
    {
        painter.Draw(hexagon, Fill.Down(Colour.Lerp(colour, Look.GroundTop, 0.55f), Colour.Lerp(colour, Look.GroundTop, 0.82f)));
        painter.Stroke(hexagon, Fill.Down(Colour.Lerp(colour, Colour.White, 0.25f), colour), 5);
    }
}
