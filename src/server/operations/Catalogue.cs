using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>What is sold, in the shapes the client keeps. Anybody may ask for it.</summary>
public sealed class Catalogue(World world, Calendar calendar)
{
    private const int CreditsCurrency = 0, CashCurrency = 1;
    private const int CosmeticsPerShelf = 8;
    private const int PreviewPlayers = 6;
    private const int CreditBundles = 901;
    private const int CosmeticItem = 7;

    public object Packs() => new { data = PackTypes().ToDictionary(type => type, PacksOf) };

    public object Cosmetics() => new
    {
        data = new
        {
            Kit = world.Kits.Select(kit => Cosmetic("Kit", kit.ID, kit.Name, MetaData: new
            {
                style = kit.Style,
                spriteName = $"kit{kit.ID}",
                shirtColour = kit.Shirt,
                stripeColour = kit.Stripe,
                shortsColour = kit.Shorts,
                socksColour = kit.Socks,
                trimColour = kit.Trim,
                trimPrimary = kit.Trim,
                trimSecondary = kit.Shirt,
            })),
            Badge = world.Badges.Select(badge => Cosmetic("Badge", badge.ID, badge.Name, MetaData: null)),
            Nameplate = world.Nameplates.Select(nameplate => Cosmetic("Nameplate", nameplate.ID, nameplate.Name, MetaData: null)),
            CosmeticBundle = world.Bundles.Select(bundle => new
            {
                PK = "CosmeticBundle",
                SK = $"Cosmetic#{bundle.ID}",
                bundle.Name,
                Description = "",
                ImageReference = bundle.ID,
                Type = "CosmeticBundle",
                Available = true,
                BundledItems = new[]
                {
                    new { PK = "Kit", SK = $"{bundle.Kit}" },
                    new { PK = "Badge", SK = $"{bundle.Badge}" },
                    new { PK = "Nameplate", SK = $"{bundle.Nameplate}" },
                },
            }),
        },
    };

    /// <summary>Real money buys nothing here, so credits are earned only and their bundles have no price.</summary>
    public object Products()
    {
        var data = new Dictionary<string, IEnumerable<object>>
        {
            ["Credits"] = WorldFiles.Read<int[]>("credits.json").Select((amount, i) => Product(
                CreditBundles + i, $"vorn_credits_{i + 1}", "Credits", "zavo-credits", amount, null, null, $"{i + 1}",
                new { PK = "Credits", SK = $"{CreditBundles + i}", SubType = "Credits" })),
            ["Pack"] = world.Packs.Select(pack => Product(
                pack.ID, $"pack_{pack.Type}", "Pack", pack.Name, 1, pack.Credits, pack.Cash, pack.Type,
                new { PK = pack.Type, SK = $"Pack#Shop#{pack.ID}", SubType = pack.Type }, singleUse: pack.Cosmetics.Any())),
            ["RewardLadder"] = world.Rewards.Ladder.Index().Where(step => step.Item.Credits != null).Select(LadderProduct),
            ["Kit"] = Today("Kit", Shop.Kits, world.Kits),
            ["Badge"] = Today("Badge", Shop.Badges, world.Badges),
            ["Nameplate"] = Today("Nameplate", Shop.Nameplates, world.Nameplates),
            ["CosmeticBundle"] = world.Bundles.Select(bundle => Product(
                bundle.ID, $"bundle_{bundle.ID}", "CosmeticBundle", bundle.Name, 1, bundle.Credits, null, $"{bundle.ID}",
                new { PK = "CosmeticBundle", SK = $"{bundle.ID}", SubType = "CosmeticBundle" }, singleUse: true)),
        };
        foreach (var kind in Shop.OfStadium(world).GroupBy(static entry => entry.Kind))
            data[kind.Key] = kind.Select(entry => Product(
                entry.ProductID, $"{kind.Key}_{entry.Good.ID}", kind.Key, entry.Good.Name, 1, entry.Good.Credits, null,
                $"{entry.Good.ID}", new { PK = kind.Key, SK = $"{entry.Good.ID}", SubType = "Premium" }, singleUse: true));
        foreach (IGrouping<string, Product> category in world.Products.GroupBy(product => product.Category))
            data[category.Key] = category.Select(ListedProduct);
        return new { data };
    }

    /// <summary>Those of remote.json, with what is announced just now.</summary>
    public object Switches()
    {
        JObject switches = WorldFiles.Read<JObject>("remote.json");
        if (!world.Announcements.OffersPlayers)
            switches["ProductPromoConfig"] = JsonConvert.SerializeObject(new { ShowOnLaunch = false, MatchFrequency = 0 });
        if (world.Announcements.SaleAt(calendar.Now) is not { } sale)
            return switches;

        switches["Pack_Sale"] = true;
        if (!sale.IsNews(calendar.Now))
            return switches;

        switches["Sale_Object"] = JsonConvert.SerializeObject(new
        {
            sale.Header, sale.Description, Sale_Start_Timestamp = Calendar.ToMilliseconds(sale.Start),
            Sale_End_Timestamp = Calendar.ToMilliseconds(sale.End),
        });
        return switches;
    }

    public object Times() => new { data = ShopTimes() };

    public object ShopTimes()
    {
        DateTime next = DateTime.UnixEpoch.AddDays(calendar.Day + 1);
        return new { shopRegenTimestamp = next, shopRegenTimestampAdjusted = next, regenFrequencyHours = world.Rules.ShopHours };
    }

    private static IEnumerable<string> PackTypes() => ["Tutorial", "Bronze", "Silver", "Gold", "Diamond", "Seasonal", "Custom"];

    private IEnumerable<object> PacksOf(string type) =>
        from pack in world.Packs
        where pack.Type == type
        from source in Pack.Sources
        select new
        {
            PK = pack.Type,
            SK = $"Pack#{source}#{pack.ID}",
            Tier = source,
            pack.Type,
            pack.Name,
            Description = "",
            ImageReference = pack.Type == "Custom" ? "Diamond" : pack.Type,
            AssetReference = "",
            PossiblePlayers = BestOf(pack),
            MetaData = new
            {
                contents = pack.Cards.Select(object (chances) => new[]
                {
                    new
                    {
                        itemID = (int)RewardKind.Card,
                        chance = 1,
                        packData = new[] { chances.ToDictionary(entry => (int)entry.Key, entry => entry.Value) },
                    },
                }).Concat(pack.Cosmetics.Select(sure => new[]
                {
                    new { itemID = CosmeticItem, chance = 1, CosmeticType = sure.Type, CosmeticID = sure.ID },
                })),
            },
        };

    private IEnumerable<int> BestOf(Pack pack) =>
        world.Footballers(pack.Cards[^1].Keys.Max()).OrderByDescending(footballer => footballer.Rating)
            .Take(PreviewPlayers).Select(footballer => footballer.PlayerID);

    /// <summary>Two shelves, filled anew every day: the classic one for cash, the premium one for credits.</summary>
    public static IEnumerable<Cosmetic> OnShelves(IEnumerable<Cosmetic> goods, Calendar calendar)
    {
        Cosmetic[] sold = [.. goods.Where(good => (good.Credits ?? good.Cash) != null)];
        new Random(calendar.Day).Shuffle(sold);
        return sold.GroupBy(ShelfOf).SelectMany(shelf => shelf.Take(CosmeticsPerShelf));
    }

    private static string ShelfOf(Cosmetic good) => good.Credits == null ? "Classic" : "Premium";

    private IEnumerable<object> Today(string type, int numbers, IEnumerable<Cosmetic> goods) =>
        OnShelves(goods, calendar).Select(good => Product(
            numbers + good.ID, $"{type}_{good.ID}", type, good.Name, 1, good.Credits, good.Cash, $"{good.ID}",
            new { PK = type, SK = $"{good.ID}", SubType = ShelfOf(good) }, singleUse: true));

    /// <summary>A featured footballer is on sale until the season ends, and another one after him.</summary>
    private object ListedProduct(Product product)
    {
        Footballer? star = product.Card is { } card ? world.Special(card, calendar.MinorSeason) : null;
        return Product(
            product.ID, product.Key, product.Category, star == null ? product.Name : $"{star.Forename} {star.Surname}",
            product.Quantity,
            product.Credits, null, $"{product.ID}",
            new { PK = product.Category, SK = $"{product.ID}", SubType = product.Category, playerID = star?.PlayerID ?? 0 },
            singleUse: star != null, isOfSeason: star != null);
    }

    private object LadderProduct((int Index, Rewards.LadderStep Step) entry)
    {
        Reward reward = entry.Step.Reward;
        (string type, string name) = reward.Kind switch
        {
            RewardKind.Pack => ("Pack", world.Pack(reward.Name)!.Name),
            RewardKind.Card => ("RandomPlayer", "zavo-elite-player"),
            RewardKind.Cash => ("Cash", "zavo-cash"),
            RewardKind.XP => ("SeasonPass", "zavo-battlepass-xp"),
            _ => throw new InvalidDataException("rewards.json: a ladder step with a price gives a pack, a card, cash or xp."),
        };
        object[]? packData = reward.Kind == RewardKind.Card ? [new Dictionary<int, float> { [(int)reward.CardType] = 1 }] : null;
        return Product(
            RewardLadder.ProductID(entry.Index), RewardLadder.ProductKey(entry.Index), type, name, reward.Amount,
            entry.Step.Credits, null, reward.Name, new { PK = reward.Name, packData });
    }

    private static object Cosmetic(string type, int id, string Name, object? MetaData) =>
        new { PK = type, SK = $"{id}", Name, Description = "", ImageReference = id, Type = type, Available = true, MetaData };

    private object Product(
        int ID, string ExternalIdentifier, string Type, string Name, int Quantity, int? credits, int? cash, string ImageReference,
        object metaData, bool singleUse = false, bool isOfSeason = false) => new
        {
            ID,
            SK = $"{ID}",
            PK = Type,
            ExternalIdentifier,
            ExternalIdentifierSale = "",
            Name,
            Description = "",
            Prices = Prices(Type, credits, cash),
            Quantity,
            Type,
            SingleUse = singleUse,
            ImageReference,
            Available = true,
            AvailableFrom = isOfSeason ? calendar.MinorSeasonStart : (DateTime?)null,
            AvailableUntil = isOfSeason ? calendar.MinorSeasonEnd : (DateTime?)null,
            metaData,
        };

    private IEnumerable<object> Prices(string type, int? credits, int? cash)
    {
        if (credits != null)
            yield return Price(type, CreditsCurrency, "premium", credits.Value);
        if (cash != null)
            yield return Price(type, CashCurrency, "free", cash.Value);
    }

    private object Price(string type, int ID, string Name, int Cost) => new
    {
        ID, Name, Cost, SaleCost = type == "Pack" ? world.Announcements.PackPrice(Cost, calendar.Now) : Cost,
        Symbol = "", CostLabel = "", SaleCostLabel = "",
    };
}
