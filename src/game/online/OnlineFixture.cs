namespace Zavo;

/// <summary>
/// What the host and its clients add to a fixture on their own, since it isn't sent: the names and abilities of the players,
/// from their cards. Each side must come to the same, or the machines would play different matches.
/// </summary>
public static class OnlineFixture
{
    public static void Complete(FixtureInformation.TeamData side, IEnumerable<Player?> cards)
    {
        Dictionary<int, Player> byID = cards.OfType<Player>().ToDictionary(static card => card.PlayerID);
        foreach (ME.Data.PlayerData player in side.players.OfType<ME.Data.PlayerData>())
        {
            // Each user knows him by the name that he chose; play doesn't depend on it.
            if (StaticData.PlayerDataDict.TryGetValue(player.id, out PlayerData? known))
                (player.foreName, player.surName, player.kitName) = (known.Forename, known.Surname, known.Surname);
            player.shortName = player.surName;
            player.SpecialAbilities = new ME.Data.SpecialAbilityContainer();
            if (byID.TryGetValue(player.id, out Player? card))
                MatchdaySetup.GiveAbilities(player.SpecialAbilities, card);
        }
        // Both sides are played by the engine; the other player only watches too.
        side.isAI = true;
    }
}
