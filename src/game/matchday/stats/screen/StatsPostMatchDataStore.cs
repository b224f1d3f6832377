namespace Zavo;

/// <summary>The shirts' colours of the running match, or of the last one.</summary>
public static class StatsPostMatchDataStore
{
    public static Colour HomeColor, AwayColor;

    public static void InitData()
    {
        if (SeController.instance?.fixtureKitHelper is { } kits)
            (HomeColor, AwayColor) = (kits.homeColour1, kits.awayColour1);
    }

    public static Colour ColourOf(TeamID side)
    {
        InitData();
        return side == TeamID.HOME ? HomeColor : AwayColor;
    }
}
