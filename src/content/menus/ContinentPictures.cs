using Platform;

namespace Content;

/// <summary>Rough outlines of the continents. Each name begins with the number that the countries' table has for it.</summary>
public static class ContinentPictures
{
    private static readonly (string Name, string Outline)[] continents =
    [
        ("01Africa",
            "M8 3 L13 3.5 L16 5 L17.5 9 L20.5 10 L17.5 14 L16.5 18 L13.5 21.5 L11.5 21 L10.5 13 L8 11.5 L5 11.5 L3.5 9 L5 5 Z"),
        ("02Asia",
            "M2 8 L6 5 L11 3 L18 4 L22 6 L20 9 L18.5 13 L16.5 14.5 L16.5 18 L12.5 14 L11 19 L9 14.5 L6 14.5 L4.5 16.5 L3 12.5 Z"),
        ("03Europe",
            "M3 19 L3.5 15.5 L7.5 15 L6 12 L11 9 L11.5 5.5 L15 2.5 L19 4 L21 8 L20 13 L15.5 19 L13.5 16.5 L12.5 19.5 L10 16 L7 19 Z"),
        ("04NorthAmerica",
            "M2 5 L6 3.5 L12 3 L16 4.5 L17 7 L21 9 L15.5 14.5 L12 15.5 L14.5 19 L17 21.5 L11 18 L8.5 14 L6.5 10.5 L5.5 7.5 Z"),
        ("05Oceania",
            "M4 11 L9.5 7 L12 8.5 L13.5 6.5 L18 14.5 L16 18 L9.5 15.5 L5.5 17 L4 14 Z M20 17.5 L21.5 19 L19.5 22 L18.5 21 Z"),
        ("06SouthAmerica",
            "M9 2.5 L12.5 3.5 L15 6 L19 8.5 L17.5 13 L14.5 15.5 L11 22 L9.5 21 L9.5 15 L6 8.5 L7 5 Z"),
    ];

    public static void Register()
    {
        foreach ((string name, string outline) in continents)
        {
            var shape = new Shape(outline);
            MenuPictures.Add("Continents/" + name, 24, 24, painter => painter.Draw(shape, Look.Quiet));
        }
    }
}
