using Newtonsoft.Json;

namespace Server;

/// <summary>What the server tells and offers besides the game itself: announcements.json.</summary>
/// <param name="AdvertsPerDay">By the kind of reward; one that is missing is not offered.</param>
/// <param name="OffersPlayers">At a start and between matches, as often as remote.json says.</param>
public sealed record Announcements(
    Announcements.Item[] News, Announcements.Sale[] Sales, Announcements.Gift? PreOrder, Dictionary<string, int> AdvertsPerDay,
    bool OffersPlayers)
{
    public static Announcements None { get; } = new([], [], null, [], OffersPlayers: false);

    public static Announcements Read() => WorldFiles.Read<Announcements>("announcements.json");

    public Sale? SaleAt(DateTime now) =>
        Sales.Select(sale => sale.LastBefore(now)).FirstOrDefault(sale => sale.Start <= now && now < sale.End);

    /// <summary>What a pack costs now.</summary>
    public int? PackPrice(int? usual, DateTime now) => usual * (100 - (SaleAt(now)?.PercentOff ?? 0)) / 100;

    public IEnumerable<object> NewsAt(DateTime now) =>
        News.Where(item => item.Start <= now).OrderByDescending(item => item.Start).Select(item => new
        {
            ItemID = item.ID,
            DisplaySetting = (int)item.Kind,
            Heading = item.Heading["en"],
            Body = item.Body["en"],
            HeadingTranslations = JsonConvert.SerializeObject(item.Heading),
            BodyTranslations = JsonConvert.SerializeObject(item.Body),
            StartTime = Calendar.ToMilliseconds(item.Start),
            EndTime = Calendar.ToMilliseconds(item.End),
            CallToAction = item.Screens.Select(screen => new { ScreenID = screen }),
            ImageAddress = item.Picture,
            ImageLargeAddress = item.Picture,
        });

    public enum NewsKind { Notify = 1, Popup, Promo }

    /// <param name="Heading">By language.</param>
    /// <param name="Screens">The client's numbers of the pages that it leads to.</param>
    public sealed record Item(
        string ID, NewsKind Kind, DateTime Start, DateTime End, Dictionary<string, string> Heading,
        Dictionary<string, string> Body, string Picture, int[] Screens);

    /// <summary>
    /// All packs cost less for a time, each year again. Header and description are keys of the client's texts.
    /// </summary>
    public sealed record Sale(string Header, string Description, DateTime Start, DateTime End, int PercentOff)
    {
        /// <summary>As it was held last, or the first one if that is still to come.</summary>
        public Sale LastBefore(DateTime now)
        {
            int years = Math.Max(0, now.Year - Start.Year - (Start.AddYears(now.Year - Start.Year) > now ? 1 : 0));
            return this with { Start = Start.AddYears(years), End = End.AddYears(years) };
        }

        /// <summary>At its beginning and its end, since the client tells a sale that it hears of at every start.</summary>
        public bool IsNews(DateTime now) => now < Start.AddDays(1) || now >= End.AddDays(-1);
    }

    public sealed record Gift(int Cash, Reward Pack);
}
