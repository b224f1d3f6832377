namespace Server;

/// <summary>Everything sold at a fixed price but packs, which are opened at once.</summary>
public static class Shop
{
    private const int ForCredits = 0, ForCash = 1;

    // Products of the goods files get their numbers from here, so that no two share one.
    public const int Kits = 10_000, Badges = 20_000, Nameplates = 30_000, StadiumGoods = 50_000, NumbersPerKind = 1_000;

    public static object Buy(Call call)
    {
        World world = call.World;
        Account account = call.Account;
        int id = call.Body.Number("productID");
        if (RewardLadder.Sells(world, id))
            return RewardLadder.Buy(call);

        var haul = new Haul(call);
        if (OnShelf(world.Kits, Kits) is { } kit)
            BuyOnce(call, kit.ID, kit.Credits, kit.Cash, account.Kits, haul.AddKit);
        else if (OnShelf(world.Badges, Badges) is { } badge)
            BuyOnce(call, badge.ID, badge.Credits, badge.Cash, account.Badges, haul.AddBadge);
        else if (OnShelf(world.Nameplates, Nameplates) is { } nameplate)
            BuyOnce(call, nameplate.ID, nameplate.Credits, nameplate.Cash, account.Nameplates, haul.AddNameplate);
        else if (OfStadium(world).FirstOrDefault(entry => entry.ProductID == id) is { Good: { } good, Kind: var kind })
            BuyOnce(call, good.ID, good.Credits, cash: null, account.StadiumGoods(kind), got => haul.AddToStadium(kind, got));
        else if (world.Bundles.FirstOrDefault(bundle => bundle.ID == id) is { } bundle)
            BuyOnce(call, id, bundle.Credits, cash: null, account.Bundles, _ => haul.AddBundle(bundle));
        else if (world.Products.FirstOrDefault(product => product.ID == id) is { } product)
            BuyProduct(call, product, haul);
        else
            throw new Refusal("This product is not sold.");
        return haul.Reply();

        Cosmetic? OnShelf(IEnumerable<Cosmetic> goods, int numbers) =>
            Catalogue.OnShelves(goods, call.Calendar).FirstOrDefault(good => numbers + good.ID == id);
    }

    /// <summary>What a stadium can be dressed in.</summary>
    public static IEnumerable<(int ProductID, string Kind, Cosmetic Good)> OfStadium(World world) =>
        world.StadiumGoods.Index().SelectMany(static kind =>
            kind.Item.Value.Select(good => (StadiumGoods + NumbersPerKind * kind.Index + good.ID, kind.Item.Key, good)));

    /// <summary>Takes the price in the currency of the request, if there is one.</summary>
    public static void Pay(Call call, int? credits, int? cash)
    {
        switch (call.Body.Number("purchaseType"))
        {
            case ForCredits when credits is { } price: call.SpendCredits(price); break;
            case ForCash when cash is { } price: call.SpendCash(price); break;
            default: throw new Refusal("This is not sold in that currency.");
        }
    }

    private static void BuyOnce(Call call, int id, int? credits, int? cash, List<int> owned, Action<int> add)
    {
        if (owned.Contains(id))
            throw new Refusal("You own this already.");
        Pay(call, credits, cash);
        add(id);
    }

    private static void BuyProduct(Call call, Product product, Haul haul)
    {
        Pay(call, product.Credits, cash: null);
        switch (product.Category)
        {
            case "Cash":
                haul.AddCash(product.Quantity);
                break;
            case "ClubValue":
                call.Account.ClubValue += product.Quantity;
                break;
            case "Player":
                Footballer footballer = call.World.Special(product.Card!.Value, call.Calendar.MinorSeason);
                call.RefuseUnlessShown("shownPlayer", footballer.PlayerID);
                if (call.Account.Cards.ContainsKey(footballer.PlayerID))
                    throw new Refusal("You own this player.");
                Squad.RefuseWhenFull(call);
                haul.Add(footballer);
                break;
            case "SeasonPass" when product.Key == Product.PremiumPass:
                if (call.Account.SeasonPass.IsPremium)
                    throw new Refusal("You own this season pass.");
                call.Account.SeasonPass.IsPremium = true;
                break;
            case "SeasonPass":
                call.RefuseUnlessShown("shownLevel", call.Account.SeasonPass.Level);
                SeasonPass.AddLevel(call);
                break;
        }
    }
}
