namespace Server;

/// <summary>The two sides of a match as the client reads them: cards and records in the order of the line-up.</summary>
public static class Teams
{
    public static object Of(string user, Account account, World world)
    {
        ClubRecord club = account.Club;
        Card[] lineUp = [.. account.LineUp.Where(account.Cards.ContainsKey).Select(id => account.Cards[id])];
        return Shape(user, club.Name, isBot: false, club.BadgeID, club.Kit, club.BannerID, account.Stadium.Name, account.Formation, lineUp, world);
    }

    public static object Of(Club club, World world)
    {
        var kit = new WornKit();
        kit.Wear(world.Kits.First(kit => kit.ID == club.Kit));
        Card[] lineUp = [.. club.Squad.Select(footballer => new Card { PlayerID = footballer.PlayerID })];
        return Shape("", club.Name, isBot: true, club.Badge, kit, club.Nameplate, club.Ground, club.Formation, lineUp, world);
    }

    private static object Shape(
        string uid, string Name, bool isBot, int badge, WornKit kit, int nameplate, string ground, int formation, Card[] lineUp, World world) => new
    {
        uid,
        Name,
        isBot,
        Badge = new { id = badge, PrimaryColour = kit.HomePrimaryColour, SecondaryColour = kit.HomeSecondaryColour, TertiaryColour = kit.HomeTertiaryColour },
        Kit = new { id = kit.HomeID, PrimaryColour = kit.HomePrimaryColour, SecondaryColour = kit.HomeSecondaryColour, TertiaryColour = kit.HomeTertiaryColour },
        Banner = new { ID = nameplate },
        Stadium = new { Name = ground, Color = kit.HomePrimaryColour, Pitch = 0, StadiumPieces = Array.Empty<object>() },
        Tactics = new { FormationID = formation, Lineup = lineUp },
        PlayerData = lineUp.Select(card => world.Footballer(card.PlayerID)),
    };
}
