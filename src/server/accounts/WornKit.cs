namespace Server;

public sealed class WornKit
{
    public int HomeID { get; set; } = 1;
    public string HomePrimaryColour { get; set; } = "FF0000";
    public string HomeSecondaryColour { get; set; } = "FFFFFF";
    public string HomeTertiaryColour { get; set; } = "000000";
    public string HomeKitStyle { get; set; } = "Block";

    public static WornKit Of(Kit kit)
    {
        var worn = new WornKit();
        worn.Wear(kit);
        return worn;
    }

    /// <summary>The shirts differ clearly, and neither has a colour of the other in its pattern. Sleeves may be alike.</summary>
    public bool IsApartFrom(WornKit other)
    {
        const float Clearly = 0.295f, AtAGlance = 0.22f;
        return Distance(HomePrimaryColour, other.HomePrimaryColour) > Clearly
            && Distance(HomePrimaryColour, other.PatternColour) > AtAGlance
            && Distance(PatternColour, other.HomePrimaryColour) > AtAGlance
            && Distance(PatternColour, other.PatternColour) > AtAGlance;
    }

    /// <summary>Both colours together are so close that one shirt could be taken for the other.</summary>
    public bool LooksLike(WornKit other)
    {
        const float Close = 0.4f;
        return Distance(HomePrimaryColour, other.HomePrimaryColour) + Distance(SecondOnShirt, other.SecondOnShirt) < Close
            || Distance(HomePrimaryColour, other.SecondOnShirt) + Distance(SecondOnShirt, other.HomePrimaryColour) < Close;
    }

    public float DistanceToShirtOf(WornKit other) =>
        MathF.Min(Distance(HomePrimaryColour, other.HomePrimaryColour), Distance(HomeSecondaryColour, other.HomePrimaryColour));

    public void Wear(Kit kit)
    {
        HomeID = kit.ID;
        HomePrimaryColour = kit.Shirt;
        HomeSecondaryColour = kit.Stripe != "" ? kit.Stripe : kit.Socks;
        HomeTertiaryColour = kit.Socks;
        HomeKitStyle = kit.Style;
    }

    private string PatternColour => HomeKitStyle == "Sleeves" ? HomePrimaryColour : SecondOnShirt;

    private string SecondOnShirt => HomeKitStyle == "Block" ? HomePrimaryColour : HomeSecondaryColour;

    /// <summary>From 0 to 1 between black and white, each channel weighed about as the eye does.</summary>
    private static float Distance(string first, string second)
    {
        (byte[] a, byte[] b) = (Convert.FromHexString(first), Convert.FromHexString(second));
        (int red, int green, int blue) = (a[0] - b[0], a[1] - b[1], a[2] - b[2]);
        return MathF.Sqrt(0.35f * red * red + 0.45f * green * green + 0.2f * blue * blue) / 255;
    }
}
