namespace Server;

/// <summary>Everything that is the same for all players: the rules, the goods, the clubs and their footballers.</summary>
public sealed class World
{
    private const int ReservesPerClub = 4;
    private const int GoldStickers = 40, PlainStickers = 5;

    private readonly Dictionary<int, Footballer> footballersById;
    private readonly ILookup<CardType, Footballer> byCardType;

    public World(Func<IReadOnlyList<Footballer>> kept, Action<IReadOnlyList<Footballer>> keep)
    {
        for (int i = 0; i < Clubs.Length; i++)
            Clubs[i].ID = i + 1;
        int total = 0;
        foreach (PassLevel level in SeasonPass)
            level.Total = total += level.Xp;

        IReadOnlyList<Footballer> footballers = kept();
        if (footballers.Count == 0)
            keep(footballers = MakeFootballers());
        footballersById = footballers.ToDictionary(footballer => footballer.PlayerID);
        byCardType = footballers.ToLookup(footballer => footballer.CardType);
        foreach (Footballer footballer in footballers.Where(footballer => footballer.ClubID > 0))
        {
            List<Footballer> squad = Clubs[footballer.ClubID - 1].Squad;
            if (squad.Count < Rules.SmallestSquad)
                squad.Add(footballer);
        }
    }

    public Announcements Announcements { get; init; } = Announcements.None;

    /// <summary>Whoever plays in the server's own folder may use the developers' tools.</summary>
    public bool HasDeveloper { get; init; }

    /// <summary>Its players are ranked together, and none of them owns it.</summary>
    public bool IsShared { get; init; }

    /// <summary>For all that is drawn. Only a running change may draw, so no two do at once.</summary>
    public Random Chance { get; init; } = Random.Shared;

    public Rules Rules { get; } = WorldFiles.Read<Rules>("rules.json");
    public Club[] Clubs { get; } = WorldFiles.Read<Club[]>("clubs.json");
    public Division[] Divisions { get; } = WorldFiles.Read<Division[]>("divisions.json");
    public Pack[] Packs { get; } = WorldFiles.Read<Pack[]>("packs.json");
    public Product[] Products { get; } = WorldFiles.Read<Product[]>("products.json");
    public Kit[] Kits { get; } = WorldFiles.Read<Kit[]>("kits.json");
    public Cosmetic[] Badges { get; } = WorldFiles.Read<Cosmetic[]>("badges.json");
    public Cosmetic[] Nameplates { get; } = WorldFiles.Read<Cosmetic[]>("nameplates.json");

    /// <summary>By the client's name of their kind.</summary>
    public Dictionary<string, Cosmetic[]> StadiumGoods { get; } = WorldFiles.Read<Dictionary<string, Cosmetic[]>>("stadium.json");
    public KitBundle[] Bundles { get; } = WorldFiles.Read<KitBundle[]>("bundles.json");
    public PassLevel[] SeasonPass { get; } = WorldFiles.Read<PassLevel[]>("season-pass.json");
    public ObjectiveRow[] Objectives { get; } = WorldFiles.Read<ObjectiveRow[]>("objectives.json");
    public OpenGroup[] OpenGroups { get; } = WorldFiles.Read<OpenGroup[]>("groups.json");
    public Rewards Rewards { get; } = WorldFiles.Read<Rewards>("rewards.json");

    public Footballer? Footballer(int id) => footballersById.GetValueOrDefault(id);

    public int Count(CardType type) => byCardType[type].Count();

    public IEnumerable<Footballer> Footballers(CardType type) => byCardType[type];

    /// <summary>A named footballer of a special kind: the same for everybody and another one each season.</summary>
    public Footballer Special(CardType type, int season) => byCardType[type].ElementAt(season % Count(type));

    /// <summary>
    /// The players whose cards a major season's album collects: a few of each plain colour, then the gold ones.
    /// </summary>
    public int[] StickerPage(int season) =>
    [
        .. from colour in (CardType[])[CardType.Silver, CardType.Green, CardType.Blue, CardType.Purple, CardType.Gold]
        let stickers = colour == CardType.Gold ? GoldStickers : PlainStickers
        from place in Enumerable.Range(season * stickers, stickers)
        select Special(colour, place).PlayerID,
    ];

    /// <summary>On the page of this season or of one before.</summary>
    public bool IsInAlbum(int id, int majorSeason) =>
        Enumerable.Range(1, majorSeason).Any(season => StickerPage(season).Contains(id));

    public CardType Draw(Dictionary<CardType, double> chances)
    {
        double place = Chance.NextDouble() * chances.Values.Sum();
        return chances.First(entry => (place -= entry.Value) < 0).Key;
    }

    public Footballer Draw(CardType type) => byCardType[type].ElementAt(Chance.Next(Count(type)));

    /// <summary>Somebody new, for as long as there is anybody.</summary>
    public Footballer Draw(CardType type, Func<int, bool> isKnown) => DrawNew(type, isKnown) ?? Draw(type);

    /// <summary>None when all of this kind are known.</summary>
    public Footballer? DrawNew(CardType type, Func<int, bool> isKnown)
    {
        Footballer[] others = [.. byCardType[type].Where(footballer => !isKnown(footballer.PlayerID))];
        return others.Length == 0 ? null : others[Chance.Next(others.Length)];
    }

    public Pack? Pack(string type) => Packs.FirstOrDefault(pack => pack.Type == type);

    /// <summary>The pack behind the key of an unopened one.</summary>
    public Pack? PackOf(string key) => Packs.FirstOrDefault(pack => Server.Pack.Sources.Any(source => pack.Key(source) == key));

    private List<Footballer> MakeFootballers()
    {
        var chance = new Random(Rules.Seed);
        var maker = new FootballerMaker(
            chance, WorldFiles.Read<Country[]>("countries.json"), WorldFiles.Read<Dictionary<string, People>>("names.json"));
        List<Footballer> footballers = [];
        foreach (Club club in Clubs)
        {
            int strength = Divisions[club.Division].Strength + chance.Next(-2, 3);
            int[] lineUp = Positions.LineUp(club.Formation);
            List<Footballer> squad = [];
            for (int slot = 0; slot < lineUp.Length + ReservesPerClub; slot++)
            {
                bool starts = slot < 11;
                int position = slot < lineUp.Length ? lineUp[slot] : lineUp[chance.Next(1, 11)];
                int level = strength + chance.Next(-5, 6) + (starts ? 1 : -3);
                Footballer footballer = maker.Make(position, Math.Clamp(level, 30, 98), squad);
                footballer.ClubID = club.ID;
                footballer.LeagueID = club.Division + 1;
                squad.Add(footballer);
            }
            footballers.AddRange(squad);
        }
        foreach (Rules.SpecialCards special in Rules.SpecialCardTypes)
            for (int i = 0; i < special.Number; i++)
            {
                int position = Positions.LineUp(0)[i % 11];
                footballers.Add(maker.Make(position, chance.Next(special.Lowest, special.Highest + 1), special.Type, mates: []));
            }
        return footballers;
    }
}
