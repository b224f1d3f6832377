using Assets.Character;
using Content;

namespace Zavo.Tests;

public sealed class KitLoaderTests : Fresh
{
    public KitLoaderTests() => GameData.Register();

    [Theory]
    [InlineData("Meridian Kit Data - Meridian 1. Placeholder kits", 251, true, 3)]
    [InlineData("Meridian Kit Data - Meridian 1. Placeholder kits", 258, false, 39)]
    [InlineData("Meridian2DefaultKits", 788, true, 20)]
    [InlineData("Meridian2DefaultKits", 271, false, 22)]
    public void A_club_wears_its_own_line_of_the_table(string table, int club, bool isHome, int line)
    {
        string[] cell = Platform.Resources.Load<string>(table)!.Split('\n')[line].Split(',');
        LicencedKitData.KitData kit = KitLoader.GetPlaceholderData(club, isHome)!;
        Assert.Equal(
            string.Join(" ", cell[..6]),
            $"{club} #{kit.shirtPrimaryHex} #{kit.shirtSecondaryHex} {kit.shirtPattern} #{kit.shortsColourHex} #{kit.socksColourHex}");
        Assert.Equal(cell[10] == "TRUE", kit.numberTextData.useOutline);
        Assert.Empty(logged);
    }

    [Theory]
    [InlineData("PreRegReward", -1, "0F7F86")]
    [InlineData("Quon_WorldCup_Kit_Qatar_Away", -2, "6E1B33")]
    [InlineData("Quon_WorldCup_Kit_SouthKorea_Home", -33, null)]
    [InlineData("x", 0, null)]
    public void A_country_is_found_by_either_name_of_its_kit(string name, int index, string? homeShirt)
    {
        Assert.Equal(index, KitLoader.GetWorldCupIndex(name));
        Assert.Equal(homeShirt, KitLoader.GetPlaceholderWorldCup22Kit(name, homeKit: true)?.shirtPrimaryHex);
    }

    [Fact]
    public void An_unknown_club_has_no_kit() => Assert.Null(KitLoader.GetPlaceholderData(1, homeKit: true));
}
