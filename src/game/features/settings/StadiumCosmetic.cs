namespace Zavo;

/// <summary>The colours of seats, pitch lines and nets, by the cosmetic's id.</summary>
public static class StadiumCosmetic
{
    private static readonly Colour magenta = new(1, 0, 1);

    private static readonly Colour[] colours =
    [
        new(0.5f, 0.5f, 0.5f), new(0, 0, 1), new(0, 1, 0), new(0, 1, 1), new(1, 119 / 255f, 0),
        magenta, new(1, 0, 0), new(1, 1, 1), new(1, 235 / 255f, 4 / 255f), new(0, 0, 0),
    ];

    public static Colour GetCosmeticColour(int id) => id >= 1 && id <= colours.Length ? colours[id - 1] : magenta;
}
