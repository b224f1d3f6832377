namespace Server;

/// <summary>What is sold, in the shapes the client keeps. Anybody may ask for it.</summary>
public sealed class Catalogue(World world, Calendar calendar)
{
    private const int CreditsCurrency = 0, CashCurrency = 1;
    private const int KitsPerDay = 8, BadgesPerDay = 6, NameplatesPerDay = 6;
    private const int PreviewPlayers = 6;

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

    /// <summary>Real money buys nothing here, so credits are earned only and their shelf is empty.</summary>
    public object Products()
    {
        var data = new Dictionary<string, IEnumerable<object>>
        {
            ["Credits"] = [],
            ["Pack"] = world.Packs.Select(pack => Product(
                pack.ID, $"pack_{pack.Type}", "Pack", pack.Name, 1, pack.Credits, pack.Cash, pack.Type,
                new { PK = pack.Type, SK = $"Pack#Shop#{pack.ID}", SubType = pack.Type })),
            ["Kit"] = Today(world.Kits, kit => kit.Credits, KitsPerDay)
                .Select(kit => CosmeticProduct("Kit", Shop.Kits, kit.ID, kit.Name, kit.Credits)),
            ["Badge"] = Today(world.Badges, badge => badge.Credits, BadgesPerDay)
                .Select(badge => CosmeticProduct("Badge", Shop.Badges, badge.ID, badge.Name, badge.Credits)),
            ["Nameplate"] = Today(world.Nameplates, plate => plate.Credits, NameplatesPerDay)
                .Select(plate => CosmeticProduct("Nameplate", Shop.Nameplates, plate.ID, plate.Name, plate.Credits)),
            ["CosmeticBundle"] = world.Bundles.Select(bundle => Product(
                bundle.ID, $"bundle_{bundle.ID}", "CosmeticBundle", bundle.Name, 1, bundle.Credits, null, $"{bundle.ID}",
                new { PK = "CosmeticBundle", SK = $"{bundle.ID}", SubType = "CosmeticBundle" }, singleUse: true)),
        };
        foreach (IGrouping<string, Product> category in world.Products.GroupBy(product => product.Category))
            data[category.Key] = category.Select(product => Product(
                product.ID, product.Key, product.Category, product.Name, product.Quantity, product.Credits, null, $"{product.ID}",
                new
                {
                    PK = product.Category,
                    SK = $"{product.ID}",
                    SubType = product.Category,
                    playerID = product.Card is { } card ? world.Special(card, calendar.MinorSeason).PlayerID : 0,
                },
                singleUse: product.Card != null));
        return new { data };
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
                contents = pack.Cards.Select(chances => new[]
                {
                    new
                    {
                        itemID = (int)RewardKind.Card,
                        chance = 1,
                        packData = new[] { chances.ToDictionary(entry => (int)entry.Key, entry => entry.Value) },
                    },
                }),
            },
        };

    private IEnumerable<int> BestOf(Pack pack) =>
        world.Footballers(pack.Cards[^1].Keys.Max()).OrderByDescending(footballer => footballer.Rating)
            .Take(PreviewPlayers).Select(footballer => footballer.PlayerID);

    private IEnumerable<T> Today<T>(IEnumerable<T> goods, Func<T, int?> price, int count)
    {
        T[] sold = [.. goods.Where(good => price(good) != null)];
        new Random(calendar.Day).Shuffle(sold);
        return sold.Take(count);
    }

    private static object Cosmetic(string type, int id, string Name, object? MetaData) =>
        new { PK = type, SK = $"{id}", Name, Description = "", ImageReference = id, Type = type, Available = true, MetaData };

    private static object CosmeticProduct(string type, int numbers, int id, string name, int? credits) => Product(
        numbers + id, $"{type}_{id}", type, name, 1, credits, null, $"{id}",
        new { PK = type, SK = $"{id}", SubType = type }, singleUse: true);

    private static object Product(
        int ID, string ExternalIdentifier, string Type, string Name, int Quantity, int? credits, int? cash, string ImageReference,
        object metaData, bool singleUse = false) => new
    {
        ID,
        SK = $"{ID}",
        PK = Type,
        ExternalIdentifier,
        ExternalIdentifierSale = "",
        Name,
        Description = "",
        Prices = Prices(credits, cash),
        Quantity,
        Type,
        SingleUse = singleUse,
        ImageReference,
        Available = true,
        metaData,
    };

    private static IEnumerable<object> Prices(int? credits, int? cash)
    {
        if (credits != null)
            yield return Price(CreditsCurrency, "Credits", credits.Value);
        if (cash != null)
            yield return Price(CashCurrency, "Cash", cash.Value);
    }

    private static object Price(int ID, string Name, int Cost) =>
        new { ID, Name, Cost, SaleCost = Cost, Symbol = "", CostLabel = "", SaleCostLabel = "" };
}
