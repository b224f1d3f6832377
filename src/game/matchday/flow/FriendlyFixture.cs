/*
 * Makes a random fixture and turns its home side into the user's club. Make draws fixtures until
 * the away shirt differs enough from the club's, then Dress copies name and kit, and LineUp puts
 * the chosen cards in the places of the made players through Become. The away side stays as it was
 * made, and so does whatever a card doesn't supply.
 */
using ME.Data;
using Card = Zavo.PlayerData;
using Footballer = ME.Data.PlayerData;

namespace Zavo;

/// <summary>A match of the user's own eleven, in their own shirts, against a side made for the day. Nothing is won in it.</summary>
public static class FriendlyFixture
{
    /// <summary>
    /// ClearlyAnother is compared with the summed gaps of red, green and blue: gaps of 0.3 each
    /// give 0.9 and pass, gaps of 0.2 give 0.6 and don't. The other two turn a card's skill into
    /// the engine's scale.
    /// </summary>
    private const float ClearlyAnother = 0.8f, MostSkill = 20, CardSkill = 100;

    public static FixtureInformation Make()
    {
        Club club = ZavoController.Zavoaccount.Club;
        Colour shirt = Helpers.HexToColour(club.Kit.HomePrimaryColour);
        FixtureInformation fixture;
        // Each round draws a new seed, and the away side's colour is all that is tested.
        do
            fixture = FixtureMaker.Make(Chance.Range(1, 100_000), isHomePlayed: true);
        while (Difference(Helpers.HexToColour(fixture.Data.away.colour), shirt) < ClearlyAnother);
        Dress(fixture.Data.home, club);
        LineUp(fixture.Data.home);
        fixture.Data.stadium = ZavoController.Zavoaccount.Stadium.Name;
        return fixture;
    }

    private static void Dress(FixtureInformation.TeamData team, Club club)
    {
        team.name = club.Name;
        // Spaces go before the cut, so "FC Astra" gives FCA.
        team.nameShort = club.Name.Replace(" ", "")[..3].ToUpperInvariant();
        team.colour = club.Kit.HomePrimaryColour;
        team.colourAway = team.numberColour = club.Kit.HomeSecondaryColour;
        team.numberColourAway = club.Kit.HomePrimaryColour;
        team.kitStyle = Enum.TryParse(club.Kit.HomeKitStyle, ignoreCase: true, out MatchdayKitStyle style) ? style : MatchdayKitStyle.Block;
    }

    /// <summary>The cards take the places, and the numbers, of the players made for them.</summary>
    private static void LineUp(FixtureInformation.TeamData team)
    {
        cTactics tactics = ZavoController.Zavoaccount.Tactics;
        // The side carries its formation twice, so both fields are set together.
        team.formationID = team.inst.formationid = tactics.inst.formationid;
        // Place 0 of the made players is skipped: card 0 goes to player 1, card 10 to player 11.
        // The shorter of the two lists ends the loop.
        for (int i = 0; i < tactics.lineUp.Length && i + 1 < team.players.Length; i++)
        {
            // An id without a record leaves the made player in place.
            if (StaticData.PlayerDataDict.TryGetValue(tactics.lineUp[i], out Card? card))
                Become(team.players[i + 1], card);
        }
    }

    private static void Become(Footballer player, Card card)
    {
        (player.foreName, player.surName, player.kitName) = (card.Forename, card.Surname, card.Surname);
        (player.pos, player.preferredPosition, player.rating) = (card.Position, card.Position, card.AdjustedRating);
        (player.skinColour, player.hairColour, player.hairStyle, player.facialHair) =
            (card.SkinColour, card.HairColour, card.HairStyle, card.FacialHair);
        player.foot = card.Foot switch { 0 => "r", 1 => "l", _ => "b" };
        (player.height, player.weight) = (card.Height / 100f, card.Weight);
        // A card skill of 75 becomes 75 * 20 / 100 = 15.
        foreach ((Footballer.Attribute attribute, float skill) in Skills(player, card.PlayerAttributes))
            attribute.value = skill * MostSkill / CardSkill;
    }

    /// <summary>
    /// Pairs each attribute object of the player with the card's skill, so that writing to the
    /// pair's object changes the player himself. workRate and workrate are separate fields and both
    /// take WorkRate.
    /// </summary>
    private static (Footballer.Attribute, float)[] Skills(Footballer player, PlayerAttributes skills) =>
    [
        (player.aerialAbility, skills.AerialAbility), (player.pace, skills.Pace), (player.strength, skills.Strength),
        (player.aggression, skills.Aggression), (player.composure, skills.Composure),
        (player.concentration, skills.Concentration), (player.creativity, skills.Creativity),
        (player.leadership, skills.Leadership), (player.movement, skills.Movement),
        (player.positioning, skills.Positioning), (player.workRate, skills.WorkRate), (player.workrate, skills.WorkRate),
        (player.stamina, skills.Stamina), (player.flair, skills.Flair), (player.marking, skills.Marking),
        (player.tackling, skills.Tackling), (player.finishing, skills.Finishing), (player.dribbling, skills.Dribbling),
        (player.longshots, skills.Longshots), (player.crossing, skills.Crossing), (player.control, skills.Control),
        (player.longPassing, skills.LongPassing), (player.passing, skills.Passing), (player.volleying, skills.Volleying),
        (player.corners, skills.Corners), (player.freekicks, skills.Freekicks), (player.penalties, skills.Penalties),
        (player.commandOfArea, skills.GkCommandOfArea), (player.distribution, skills.GkDistribution),
        (player.handling, skills.GkHandling), (player.oneOnOnes, skills.GkOneOnOnes),
        (player.shotStopping, skills.GkShotStopping), (player.savingPenalties, skills.GkSavingPenalities),
    ];

    private static float Difference(Colour a, Colour b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B);
}
