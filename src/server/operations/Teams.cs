namespace Server;

/// <summary>The two sides of a match as the client reads them: cards and records in the order of the line-up.</summary>
public static class Teams
{
    public static object Of(string uid, Account account, World world, WornKit? against = null)
    {
        ClubRecord club = account.Club;
        WornKit worn = against == null ? club.Kit : ChooseKit(club.Kit, against, world, choice: 0);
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
        WornKit kit = OwnKit(club, world), worn = KitOf(club, world, against);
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

    public static WornKit KitOf(Club club, World world, WornKit against) =>
        ChooseKit(OwnKit(club, world), against, world, choice: club.ID);

    private static WornKit OwnKit(Club club, World world) => WornKit.Of(world.Kits.First(row => row.ID == club.Kit));

    /// <summary>
    /// The club's own kit where that will do; else one whose shirt is like one of its colours. There clubs choose
    /// differently, or all that are alike would come in the same.
    /// </summary>
    private static WornKit ChooseKit(WornKit own, WornKit against, World world, int choice)
    {
        const int Choices = 3;
        if (own.IsApartFrom(against))
            return own;
        WornKit[] near = [.. world.Kits.Select(WornKit.Of).Where(kit => kit.IsApartFrom(against))
            .OrderBy(own.DistanceToShirtOf).Take(Choices)];
        return near.Length == 0 ? own : near[choice % near.Length];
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
