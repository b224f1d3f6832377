using System.Numerics;

namespace Platform;

/// <summary>
/// The game's look in one place: an evening match under floodlights. Units are those of the 1920 x 1080 canvas.
/// </summary>
public static class Look
{
    public static readonly Colour GroundTop = Colour.Hex("#0A101C");
    public static readonly Colour GroundBottom = Colour.Hex("#121C30");
    public static readonly Colour Surface = Colour.Hex("#18243B");
    public static readonly Colour Raised = Colour.Hex("#21304D");
    public static readonly Colour Line = Colour.Hex("#32446A");
    public static readonly Colour Ink = Colour.Hex("#F3F6FB");
    public static readonly Colour Quiet = Colour.Hex("#9DB0CE");

    /// <summary>For the one thing to do next.</summary>
    public static readonly Colour Accent = Colour.Hex("#B9F24A");
    public static readonly Colour OnAccent = Colour.Hex("#0F1A08");
    public static readonly Colour Premium = Colour.Hex("#FFC857");
    public static readonly Colour Good = Colour.Hex("#3DDC97");
    public static readonly Colour Bad = Colour.Hex("#FF5D5D");
    public static readonly Colour Information = Colour.Hex("#5AB0FF");

    /// <summary>The hollow of bars and switches.</summary>
    public static readonly Colour Hollow = Colour.Hex("#0B1220");
    public static readonly Colour Veil = Colour.Hex("#060A13C8");
    public static readonly Colour ShadowColour = Colour.Hex("#02050B73");

    public static readonly TextStyle Body = new(28, FontWeight.Regular, Ink);
    public static readonly TextStyle BodyStrong = new(28, FontWeight.SemiBold, Ink);
    public static readonly TextStyle Small = new(22, FontWeight.Regular, Quiet);
    public static readonly TextStyle SmallStrong = new(22, FontWeight.SemiBold, Ink);
    public static readonly TextStyle Section = new(36, FontWeight.SemiBold, Ink);
    public static readonly TextStyle Title = new(56, FontWeight.Bold, Ink);
    public static readonly TextStyle PageTitle = Title with { Capitals = true };
    public static readonly TextStyle Figure = new(52, FontWeight.Bold, Ink);
    public static readonly TextStyle BigNumber = new(96, FontWeight.Bold, Ink);

    public const float Step = 8, PageMargin = 64, Gap = 24, Padding = 24;
    public const float Corner = 20, SmallCorner = 12;
    public const float ControlHeight = 72;
    public const float Hairline = 2;

    public const float ShadowBlur = 32;
    public static readonly Vector2 ShadowOffset = new(0, 12);
    public static readonly float ShadowReach = ShadowBlur * 2 + ShadowOffset.Y;

    /// <summary>Seconds of a small change, such as a button's colour, and of a larger one, such as a page.</summary>
    public const float Quick = 0.15f, Calm = 0.25f;

    /// <summary>
    /// White words need a dark edge on a club's colours, which may be nearly as light. Round others it only smudges them.
    /// </summary>
    public static Colour EdgeOf(Colour words) => words == Colour.White ? Veil : Colour.Clear;
}
