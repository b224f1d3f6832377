using Platform;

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
    public Colour Print { get; init; } = Colour.White;
    public KitPattern Pattern { get; init; }
    public string Name { get; init; } = "";
    public int Number { get; init; }
}
