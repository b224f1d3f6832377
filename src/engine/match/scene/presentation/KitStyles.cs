using Assets.Character;

namespace ME;

/// <summary>The club's five patterns are the last five of match day.</summary>
public static class KitStyles
{
    public static MatchdayKitStyle ConvertToMatchdayKitStyle(ClubKitStyle style) =>
        MatchdayKitStyle.Block + (Enum.IsDefined(style) ? (int)style : 0);

    public static ClubKitStyle ConvertFromMatchdayKitStyle(MatchdayKitStyle style) =>
        style is > MatchdayKitStyle.Block and <= MatchdayKitStyle.Hoops
            ? (ClubKitStyle)(style - MatchdayKitStyle.Block)
            : ClubKitStyle.Block;
}
