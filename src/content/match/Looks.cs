/*
 * Turns the numbers and hex colours of the match records into the looks that figures are drawn
 * from. One Of gives the person, by looking up tables and forcing numbers outside them into range,
 * and the other gives his kit. A goalkeeper's kit leaves the club's colours aside and takes the
 * shirt that is hardest to confuse with either side; match officials share one fixed kit.
 */
using Assets.Character;
using ME.Data;
using Platform;

namespace Content;

/// <summary>From what the records say about a person and his club to what is drawn.</summary>
public static class Looks
{
    // In the order of the records' numbers, which begin at 1.
    private static readonly Colour[] skins =
        [.. new[] { "#E8B795", "#A06A45", "#553324", "#C98F68", "#7A4B32", "#F2CFB6" }.Select(Colour.Hex)];

    private static readonly Colour[] hairs =
        [.. new[] { "#14100E", "#5A3A22", "#D9A648", "#9A5A2A", "#2E1E14", "#9A3A1E", "#B98A4A", "#8E8A86" }.Select(Colour.Hex)];

    private static readonly Colour[] keeperShirts = [.. new[] { "#F2C230", "#2FA864", "#E8608A", "#E2662B" }.Select(Colour.Hex)];

    /// <summary>
    /// Numbers out of range never fail here, but they end differently. Skin, hair colour and beard
    /// stop at the nearest end, while a hair style beyond the last wraps round, so one past the
    /// last gives the first again. Zero or less gives the first style.
    /// </summary>
    public static PersonLook Of(PlayerData player) => new()
    {
        HeightMetres = player.height,
        Skin = Nth(skins, player.skinColour),
        Hair = Nth(hairs, player.hairColour),
        HairStyle = (HairStyle)(1 + Math.Max(player.hairStyle - 1, 0) % Enum.GetValues<HairStyle>().Length),
        Beard = (BeardStyle)Math.Clamp(player.facialHair, 1, Enum.GetValues<BeardStyle>().Length),
        Face = player.id,
    };

    public static KitLook Of(FixtureInformation.TeamData team, FixtureInformation.TeamData opponents, PlayerData player)
    {
        Colour shirt = Colour.Hex("#" + team.colour), second = Colour.Hex("#" + team.colourAway);
        if (player.PlayerIsGoalKeeper())
        {
            // Each candidate is scored by its smaller distance to the two sides' first colours,
            // and the highest score wins. A shirt 0.4 from one side and 1.9 from the other scores
            // 0.4 and loses to one at 0.8 and 0.9. On a tie the earlier in the list is taken.
            Colour keeper = KeeperShirt(shirt, Colour.Hex("#" + opponents.colour));
            return new KitLook
            {
                Shirt = keeper, Shorts = keeper, Socks = keeper, Trim = Colour.Hex("#1B2230"),
                Name = player.kitName, Number = player.number
            };
        }
        return new KitLook
        {
            Shirt = shirt, SecondShirt = second, Shorts = second, Socks = shirt, Trim = second,
            Print = Colour.Hex("#" + team.numberColour),
            Pattern = team.kitStyle switch
            {
                MatchdayKitStyle.Stripes or MatchdayKitStyle.verticalStripes => KitPattern.Stripes,
                MatchdayKitStyle.Hoops or MatchdayKitStyle.horizontalStripes => KitPattern.Hoops,
                MatchdayKitStyle.HalfHalf or MatchdayKitStyle.halfHalf => KitPattern.Halves,
                MatchdayKitStyle.Sleeves or MatchdayKitStyle.differentColouredSleeves => KitPattern.Sleeves,
                MatchdayKitStyle.diagonalStripe => KitPattern.Sash,
                MatchdayKitStyle.centreStripeHorizontal => KitPattern.Band,
                _ => KitPattern.Plain,
            },
            Name = player.kitName, Number = player.number,
        };
    }

    public static KitLook Official { get; } = new()
    {
        Shirt = Colour.Hex("#15181F"), Shorts = Colour.Hex("#15181F"), Socks = Colour.Hex("#15181F"),
        Trim = Colour.Hex("#F2E34B"), Print = Colour.Hex("#15181F"),
    };

    /// <summary>Whatever stands out most from both sides.</summary>
    private static Colour KeeperShirt(Colour team, Colour opponents) =>
        keeperShirts.MaxBy(shirt => MathF.Min(Distance(shirt, team), Distance(shirt, opponents)));

    /// <summary>
    /// Sums the differences of the three channels and leaves alpha out: pure red against pure blue
    /// gives 2.
    /// </summary>
    private static float Distance(Colour a, Colour b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B);

    /// <summary>
    /// Records count from 1 and the array from 0. With six colours, 0 gives the first and 9 the
    /// sixth.
    /// </summary>
    private static Colour Nth(Colour[] colours, int number) => colours[Math.Clamp(number, 1, colours.Length) - 1];
}
