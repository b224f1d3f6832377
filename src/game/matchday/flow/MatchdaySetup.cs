/*
 * Converts the two sides' server records into the fixture data the engine reads. PopulateFixture
 * builds a side from each team, then sets the ground and the seed. Each side's players come from
 * SePlayerInfoFactory, which makes one for every record and then adds abilities and boosts for
 * those found in the line-up. Skills are brought from a scale of 100 to one of 20 on the way.
 */
namespace Zavo;

/// <summary>Turns two clubs, as the server sends them, into what the engine plays.</summary>
public static class MatchdaySetup
{
    /// <summary>
    /// The clock's ticks are cut to a remainder of 0 to 65,535, which fits an int.
    /// </summary>
    private const int Seeds = 65_536;
    private const float TopSkill = 20;

    /// <summary>
    /// Worn by a side that comes without kit colours.
    /// </summary>
    private const string PlainShirt = "F4F6FA", PlainShorts = "14161A";

    /// <summary>
    /// In place of the clock, for scenes that play the same matches each time. The next one has a seed more, or the server would
    /// take an equal result for the same report.
    /// </summary>
    public static int? SceneSeed { get; set; }

    /// <summary>
    /// homeAway picks only whose stadium is used; homeTeam is the home side whatever it says.
    /// isBotMatch touches only the away side.
    /// </summary>
    public static void PopulateFixture(FixtureInformation fixture, TeamData homeTeam, TeamData awayTeam,
        TeamID homeAway, bool isBotMatch)
    {
        FixtureInformation.TeamData home = SeFixtureInfoTeamDataFactory(homeTeam), away = SeFixtureInfoTeamDataFactory(awayTeam);
        away.isAI = isBotMatch;
        fixture.Data.stadium = (homeAway == TeamID.HOME ? homeTeam : awayTeam).Stadium?.Name ?? "";
        fixture.SetTeam(home, TeamID.HOME);
        fixture.SetTeam(away, TeamID.AWAY);
        // With SceneSeed at 7 this match gets 7 and the next 8. When it is null the increment
        // leaves it null, and the clock decides.
        fixture.Data.seed = SceneSeed++ ?? (int)(DateTime.Now.Ticks % Seeds);
    }

    /// <summary>
    /// Tactics is required, since the formation comes from it. A missing kit, badge, name, line-up
    /// or player list is replaced by a default.
    /// </summary>
    public static FixtureInformation.TeamData SeFixtureInfoTeamDataFactory(TeamData team)
    {
        int formation = team.Tactics!.FormationID;
        string shirt = team.Kit?.PrimaryColour ?? PlainShirt, second = team.Kit?.SecondaryColour ?? PlainShorts;
        // A side without a kit asks for id 0; when no style can be parsed, Block is worn.
        var worn = StaticData.GetCosmeticKitDataByID(team.Kit?.id ?? 0);
        return new FixtureInformation.TeamData
        {
            uid = team.uid ?? "",
            name = team.Name ?? "",
            nameShort = team.Name ?? "",
            kitID = "0",
            kitIDAway = "0",
            kitStyle = Enum.TryParse(worn?.MetaData?.style, out MatchdayKitStyle style) ? style : MatchdayKitStyle.Block,
            colour = shirt,
            colourAway = second,
            numberColour = second,
            numberColourAway = shirt,
            logoFilename = AddressableData.GetAddressableKey(ZavoConstants.CosmeticType.Badge, team.Badge?.ID ?? 0),
            inst = new cTactics.Instructions { formationid = (byte)formation },
            formations = "442",
            formationID = formation,
            direction = 1,
            players = SePlayerInfoFactory(team.Tactics.Lineup ?? [], team.PlayerData ?? []),
        };
    }

    /// <summary>By shirt number, so the first place stays empty.</summary>
    public static ME.Data.PlayerData[] SePlayerInfoFactory(Player?[] lineup, PlayerData?[] records)
    {
        // Eighteen records give an array of 19, with record 0 at number 1 and record 17 at number
        // 18.
        var players = new ME.Data.PlayerData[records.Length + 1];
        for (int number = 1; number < players.Length; number++)
        {
            PlayerData record = records[number - 1]!;
            players[number] = Make(record, number);
            // A record with no card in the line-up keeps its plain values, without abilities or
            // boost. Empty places in the line-up never match.
            if (Array.Find(lineup, card => card?.PlayerID == record.PlayerID) is not { } card)
                continue;
            GiveAbilities(players[number].SpecialAbilities, card);
            if (card.PreMatchBoost)
                Boost(players[number], record.AdjustedRating);
        }
        return players;
    }

    /// <summary>The style of play and the roles of the tactics page, which the server's record of a side lacks.</summary>
    internal static void TakeOverChoices(cTactics.Instructions chosen, cTactics.Instructions side)
    {
        (side.mentality, side.captain, side.penaltytaker) = (chosen.mentality, chosen.captain, chosen.penaltytaker);
        (side.deadballtakerleft, side.deadballtakerright) = (chosen.deadballtakerleft, chosen.deadballtakerright);
        (side.cornertakerleft, side.cornertakerright) = (chosen.cornertakerleft, chosen.cornertakerright);
    }

    /// <summary>
    /// Copies one record into a fresh engine player. A height of 183 becomes 1.83, and a foot other
    /// than 0 or 1 gives "b". Fitness starts at 100 for everyone and isn't scaled as the skills
    /// are.
    /// </summary>
    private static ME.Data.PlayerData Make(PlayerData record, int number)
    {
        PlayerAttributes skills = record.PlayerAttributes;
        return new ME.Data.PlayerData
        {
            number = number,
            id = record.PlayerID,
            foreName = record.Forename,
            surName = record.Surname,
            shortName = record.Surname,
            kitName = record.Surname,
            pos = record.Position,
            preferredPosition = record.Position,
            rating = record.Rating,
            foot = record.Foot switch { 0 => "r", 1 => "l", _ => "b" },
            height = record.Height / 100f,
            weight = record.Weight * 0.01f,
            aerialAbility = Skill(skills.AerialAbility),
            pace = Skill(skills.Pace),
            strength = Skill(skills.Strength),
            aggression = Skill(skills.Aggression),
            composure = Skill(skills.Composure),
            concentration = Skill(skills.Concentration),
            creativity = Skill(skills.Creativity),
            leadership = Skill(skills.Leadership),
            movement = Skill(skills.Movement),
            positioning = Skill(skills.Positioning),
            workRate = Skill(skills.WorkRate),
            commandOfArea = Skill(skills.GkCommandOfArea),
            distribution = Skill(skills.GkDistribution),
            handling = Skill(skills.GkHandling),
            oneOnOnes = Skill(skills.GkOneOnOnes),
            shotStopping = Skill(skills.GkShotStopping),
            flair = Skill(skills.Flair),
            marking = Skill(skills.Marking),
            tackling = Skill(skills.Tackling),
            finishing = Skill(skills.Finishing),
            dribbling = Skill(skills.Dribbling),
            longshots = Skill(skills.Longshots),
            crossing = Skill(skills.Crossing),
            control = Skill(skills.Control),
            longPassing = Skill(skills.LongPassing),
            passing = Skill(skills.Passing),
            corners = Skill(skills.Corners),
            freekicks = Skill(skills.Freekicks),
            penalties = Skill(skills.Penalties),
            stamina = Skill(skills.Stamina),
            volleying = Skill(skills.Volleying),
            workrate = Skill(skills.WorkRate),
            savingPenalties = Skill(skills.GkSavingPenalities),
            fitness = new ME.Data.PlayerData.Attribute(100),
            skinColour = record.SkinColour,
            hairStyle = record.HairStyle,
            hairColour = record.HairColour,
            facialHair = record.FacialHair,
        };
    }

    /// <summary>One point more than his card shows, and all his skills with it.</summary>
    private static void Boost(ME.Data.PlayerData player, int shownRating)
    {
        player.rating++;
        // A shown rating of 80 gives a factor of 81 / 80 = 1.0125. The 1f keeps this from being a
        // whole-number division.
        player.MultiplyAllAttributes((shownRating + 1f) / shownRating, TopSkill);
    }

    /// <summary>Records count skills to 100.</summary>
    private static ME.Data.PlayerData.Attribute Skill(float value) => new(value * 0.01f * TopSkill);

    /// <summary>
    /// The level follows from the card's type and is the same for all abilities set here; those
    /// outside ZavoConstants.ActiveAbilities are left out.
    /// </summary>
    internal static void GiveAbilities(ME.Data.SpecialAbilityContainer abilities, Player card)
    {
        int level = CardData.GetAbilityLevelForCardType(card.CardType);
        foreach (int ability in card.GetActiveAbilitiesIDs().Where(ZavoConstants.ActiveAbilities.Contains))
            abilities.SetPlayerAbility(ability, level);
        // Comes after the loop, since it is given the abilities set there.
        abilities.InitFixedPlayerAbilities(abilities.PlayerAbilities);
        abilities.InitAttackingAbilities();
        abilities.InitDefensiveAbilities();
    }
}
