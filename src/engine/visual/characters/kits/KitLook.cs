namespace Assets.Character;

public enum KitPattern { Plain, Stripes, Hoops, Halves, Sash, Sleeves, Band }

/// <summary>The clothes of one player: the club's colours and pattern, and his own name and number.</summary>
public sealed record KitLook
{
    public Colour Shirt { get; init; } = Colour.Hex("#B3202C");
    public Colour SecondShirt { get; init; } = Colour.White;
    public Colour Shorts { get; init; } = Colour.White;
    public Colour Socks { get; init; } = Colour.Hex("#B3202C");
    public Colour Trim { get; init; } = Colour.White;
    public KitPattern Pattern { get; init; }
    public string Name { get; init; } = "";
    public int Number { get; init; }
    public bool HasGloves { get; init; }

    /// <summary>The colours that the shirt shows from afar.</summary>
    public Colour[] ShirtColours =>
        Pattern is KitPattern.Stripes or KitPattern.Hoops or KitPattern.Halves ? [Shirt, SecondShirt] : [Shirt];

    public static KitLook Of(FixtureInformation.TeamData team)
    {
        Colour shirt = ColorExtensions.HexToColour(team.colour), second = ColorExtensions.HexToColour(team.colourAway);
        return new KitLook
        {
            Shirt = shirt, SecondShirt = second, Shorts = second, Socks = shirt, Trim = second,
            Pattern = PatternOf(team.kitStyle),
        };
    }

    public static KitPattern PatternOf(MatchdayKitStyle style) => style switch
    {
        MatchdayKitStyle.Stripes or MatchdayKitStyle.verticalStripes => KitPattern.Stripes,
        MatchdayKitStyle.Hoops or MatchdayKitStyle.horizontalStripes => KitPattern.Hoops,
        MatchdayKitStyle.HalfHalf or MatchdayKitStyle.halfHalf => KitPattern.Halves,
        MatchdayKitStyle.Sleeves or MatchdayKitStyle.differentColouredSleeves => KitPattern.Sleeves,
        MatchdayKitStyle.diagonalStripe => KitPattern.Sash,
        MatchdayKitStyle.centreStripeHorizontal => KitPattern.Band,
        _ => KitPattern.Plain,
    };
}
