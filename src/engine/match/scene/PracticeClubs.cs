namespace ME;

/// Two made-up clubs for matches that need no account: demonstrations, tests and measurements.
public static class PracticeClubs
{
    const int squadSize = 16;
    const string surnames =
        "Arden Bellamy Corrick Dunmore Eastley Farrow Galvin Hartnoll Ivers Jessop Kerrigan Lorne Marwick Norcott Oakes "
        + "Pellow Quill Rasmond Selwyn Tarrant Umber Vesley Wexham Yarrow Zeller Brant Cassel Dorian Elwood Finch Garrow Holt";

    /// Positions of the starters of a 4-4-2 and of the bench, as masks of the position model.
    static readonly int[] positions = [1, 8, 4, 4, 2, 512, 256, 256, 128, 16384, 16384, 1, 4, 256, 2048, 16384];

    public static FixtureInformation CreateFixture(int seed, int homeRating = 75, int awayRating = 75, bool homeIsAI = true)
    {
        var chance = new DeterministicRandom(seed % 100000 + 1);
        return new FixtureInformation
        {
            Data = new FixtureInformation.FixtureData
            {
                seed = seed,
                home = createTeam("Harbour Town", "HAR", "2E7DD7", 1000, homeRating, homeIsAI, chance),
                away = createTeam("Northfield", "NOR", "D7472E", 2000, awayRating, true, chance),
            },
        };
    }

    static FixtureInformation.TeamData createTeam(
        string name, string shortName, string colour, int firstId, int rating, bool isAI, DeterministicRandom chance)
    {
        var names = surnames.Split(' ');
        var players = new PlayerData[squadSize + 1];
        for (var number = 1; number <= squadSize; number++)
        {
            var player = createPlayer(positions[number - 1], rating, chance);
            player.id = firstId + number;
            player.number = number;
            player.foreName = "";
            player.surName = player.kitName = names[(firstId / 1000 * squadSize + number) % names.Length];
            players[number] = player;
        }
        return new FixtureInformation.TeamData
        {
            clubDataID = (short)firstId, name = name, nameShort = shortName, colour = colour, colourAway = "F2F2F2",
            numberColour = "FFFFFF", isAI = isAI, inst = new cTactics.Instructions(), players = players, direction = 1,
        };
    }

    static PlayerData createPlayer(int position, int rating, DeterministicRandom chance)
    {
        var own = Math.Clamp(rating + (int)chance.minMax(-5f, 6f), 40, 99);
        var isKeeper = position == 1;
        var player = new PlayerData
        {
            pos = position, preferredPosition = position, rating = own,
            foot = chance.Float() < 0.25f ? "l" : chance.Float() < 0.1f ? "b" : "r",
            height = chance.minMax(isKeeper ? 1.84f : 1.68f, isKeeper ? 1.98f : 1.95f),
        };
        foreach (var field in typeof(PlayerData).GetFields())
        {
            if (field.GetValue(player) is not PlayerData.Attribute attribute) continue;
            var strength = isKeeper == isKeeperSkill(field.Name) ? 1f : 0.55f;
            attribute.value = Math.Clamp((own + chance.minMax(-8f, 8f)) * 0.2f * strength, 1f, 20f);
        }
        player.fitness.value = 100f;
        return player;
    }

    static bool isKeeperSkill(string name) =>
        name is "commandOfArea" or "distribution" or "handling" or "oneOnOnes" or "shotStopping" or "savingPenalties";
}
