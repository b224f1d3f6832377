namespace Server;

/// <summary>The two sides of a match as the client reads them: cards and records in the order of the line-up.</summary>
public static class Teams
{
    public static object Of(string uid, Account account, World world)
    {
        ClubRecord club = account.Club;
        return new
        {
            uid,
            club.Name,
            isBot = false,
            Badge = Colours(club.BadgeID, club.Kit),
            Kit = Colours(club.Kit.HomeID, club.Kit),
            Banner = new { ID = club.BannerID },
            Stadium = Ground(account.Stadium.Name, club.Kit),
            Tactics = new
            {
                FormationID = account.Formation,
                Lineup = account.LineUp.Where(account.Cards.ContainsKey).Select(id => account.Cards[id]),
            },
            PlayerData = account.LineUp.Where(account.Cards.ContainsKey).Select(world.Footballer),
        };
    }

    public static object Of(Club club, World world)
    {
        var kit = new WornKit();
        kit.Wear(world.Kits.First(row => row.ID == club.Kit));
        return new
        {
            uid = "",
            club.Name,
            isBot = true,
            Badge = Colours(club.Badge, kit),
            Kit = Colours(club.Kit, kit),
            Banner = new { ID = club.Nameplate },
            Stadium = Ground(club.Ground, kit),
            Tactics = new
            {
                FormationID = club.Formation,
                Lineup = club.Squad.Select(footballer => new Card { PlayerID = footballer.PlayerID }),
            },
            PlayerData = club.Squad,
        };
    }

    private static object Colours(int id, WornKit kit) => new
    {
        id,
        PrimaryColour = kit.HomePrimaryColour,
        SecondaryColour = kit.HomeSecondaryColour,
        TertiaryColour = kit.HomeTertiaryColour,
    };

    private static object Ground(string Name, WornKit kit) =>
        new { Name, Color = kit.HomePrimaryColour, Pitch = 0, StadiumPieces = Array.Empty<object>() };
}
