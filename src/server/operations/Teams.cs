namespace Server;

/// <summary>The two sides of a match as the client reads them: cards and records in the order of the line-up.</summary>
public static class Teams
{
    public static object Of(string uid, Account account, World world, WornKit? against = null)
    {
        ClubRecord club = account.Club;
        WornKit worn = against == null || club.Kit.IsApartFrom(against) ? club.Kit : ChangeKit(club.Kit, against, world);
        return new
        {
            uid,
            club.Name,
            isBot = false,
            Badge = Colours(club.BadgeID, club.Kit),
            Kit = Colours(worn.HomeID, worn),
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

    /// <summary>
    /// A match takes the colours as they are sent, so the guests come in a kit that is apart from their host's.
    /// </summary>
    public static object Of(Club club, World world, WornKit against)
    {
        WornKit kit = WornKit.Of(world.Kits.First(row => row.ID == club.Kit));
        WornKit worn = kit.IsApartFrom(against) ? kit : ChangeKit(kit, against, world);
        return new
        {
            uid = "",
            club.Name,
            isBot = true,
            Badge = Colours(club.Badge, kit),
            Kit = Colours(worn.HomeID, worn),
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

    /// <summary>Of the kits that will do, the one whose shirt is most like one of the club's own colours.</summary>
    private static WornKit ChangeKit(WornKit own, WornKit against, World world) =>
        world.Kits.Select(WornKit.Of).Where(kit => kit.IsApartFrom(against)).MinBy(own.DistanceToShirtOf) ?? own;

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
