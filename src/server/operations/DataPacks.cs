namespace Server;

/// <summary>The catalogue of data packs: this server's own, and the addresses that players have entered.</summary>
public static class DataPacks
{
    public sealed record Entry(int BrenmarlID, string DataPackName, string DataPackURL, int Rating);

    /// <summary>Entered packs are numbered on from here, clear of the server's own.</summary>
    public const int Entered = 1_000;

    private const int LongestPage = 20, ShortestName = 4, LongestName = 40, LongestAddress = 500, MostPerPlayer = 20;

    private static readonly DataPack[] own = WorldFiles.Read<DataPack[]>("data-packs.json");

    public static object List(Call call) => Page(call, "");

    public static object Search(Call call) => Page(call, call.Body.Text("search"));

    /// <summary>The server never opens the address itself.</summary>
    public static object Enter(Call call)
    {
        string name = call.Body.Text("name", LongestName).Trim(), url = call.Body.Text("url", LongestAddress);
        if (name.Length < ShortestName || name.Any(static letter => char.IsControl(letter) || letter is '<' or '>'))
            throw new Refusal("This name can't be used.");
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || address.Scheme != Uri.UriSchemeHttps)
            throw new Refusal("The address must begin with https.");
        if (call.Store.CountDataPacks(call.User) >= MostPerPlayer)
            throw new Refusal("You can't enter more data packs.");

        call.Store.AddDataPack(call.User, name, url);
        return new { };
    }

    /// <summary>The file of one of the server's own packs; none for any other path.</summary>
    public static object? File(World world, string path)
    {
        if (own.FirstOrDefault(pack => PathOf(pack) == path) is not { } wanted)
            return null;

        var known = WorldFiles.Read<Dictionary<string, People>>("names.json");
        People[] peoples = [.. wanted.Peoples.Select(name => known[name])];
        List<(string Forename, string Surname)>[] left = [.. peoples.Select(static _ => new List<(string, string)>())];
        HashSet<(int Club, string Surname)> taken = [];
        var chance = new Random(wanted.ID);
        return new { PlayerData = Enum.GetValues<CardType>().SelectMany(world.Footballers).Select(Named).ToArray() };

        object Named(Footballer footballer)
        {
            if (peoples.Length == 0)
                return new { ID = footballer.PlayerDataID, footballer.Forename, footballer.Surname };

            (string forename, string surname) = Draw(chance.Next(peoples.Length), footballer.ClubID);
            return new { ID = footballer.PlayerDataID, Forename = forename, Surname = surname };
        }

        // Nobody could tell namesakes in one team apart, so a club has each surname once, as in the world's own names. In a
        // player's team men of all clubs meet: no whole name comes again before the others of its people have come.
        (string Forename, string Surname) Draw(int people, int club)
        {
            List<(string Forename, string Surname)> names = left[people];
            if (!names.Exists(IsFree))
                names.AddRange(Shuffled(peoples[people]));
            (string Forename, string Surname) drawn = names.First(IsFree);
            names.Remove(drawn);
            if (club != 0)
                taken.Add((club, drawn.Surname));
            return drawn;

            bool IsFree((string Forename, string Surname) name) => !taken.Contains((club, name.Surname));
        }

        (string, string)[] Shuffled(People people)
        {
            (string, string)[] names =
                [.. from forename in people.Forenames from surname in people.Surnames select (forename, surname)];
            chance.Shuffle(names);
            return names;
        }
    }

    private static string PathOf(DataPack pack) => $"DataPacks/{pack.ID}.json";

    private static object Page(Call call, string search)
    {
        IEnumerable<Entry> all = own.Select(static pack => new Entry(pack.ID, pack.Name, PathOf(pack), pack.Rating))
            .Concat(call.Store.DataPackEntries())
            .Where(entry => entry.DataPackName.Contains(search, StringComparison.OrdinalIgnoreCase));
        Entry[] found =
            [.. call.Body.Text("orderby") == "desc"
                ? all.OrderByDescending(static entry => entry.Rating)
                : all.OrderBy(static entry => entry.Rating)];
        return new
        {
            datapacks = found.Skip(call.Body.Number("start")).Take(Math.Min(call.Body.Number("limit"), LongestPage)),
            total = found.Length,
        };
    }
}
