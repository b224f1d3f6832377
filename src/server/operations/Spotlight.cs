namespace Server;

/// <summary>Nine cards on offer, renewed each day or, a few times, on request.</summary>
public static class Spotlight
{
    private const int Offers = 9;
    private const int CashOffers = 3;
    private const int ShinyOffers = 2;

    public static object Get(Call call)
    {
        Account account = call.Account;
        Renew(call);
        if (call.Body.Has("type"))
            RenewOnRequest(call, call.Body.Text("type"));
        return new
        {
            data = new
            {
                SpotlightPlayer = account.Spotlight,
                account.SpotlightRefreshTimer,
                account.SpotlightRefreshCount,
                updatedCurrency = account.Money,
            },
        };
    }

    public static object Buy(Call call)
    {
        Account account = call.Account;
        int id = call.Body.Number("playerID");
        Offer offer = account.Spotlight.FirstOrDefault(offer => offer.PlayerID == id)
            ?? throw new Refusal("This player is not on offer.");
        if (offer.Purchased)
            throw new Refusal("You have bought this player.");
        Squad.RefuseWhenFull(call);

        if (offer.CashCost > 0)
            call.SpendCash(offer.CashCost);
        else
            call.SpendCredits(offer.Cost);
        offer.Purchased = true;
        Footballer footballer = call.World.Footballer(id)!;
        new Haul(call).Add(footballer);
        return new
        {
            data = new
            {
                updatedCurrency = account.Money,
                updatedClubValue = account.ClubValue,
                account.Spotlight,
                PlayerObject = new Dictionary<int, Card> { [id] = account.Cards[id] },
            },
        };
    }

    public static void Renew(Call call)
    {
        if (call.Account.SpotlightRefreshTimer > call.Now)
            return;
        call.Account.SpotlightRefreshTimer = call.After(TimeSpan.FromHours(call.Rules.Spotlight.Hours));
        call.Account.SpotlightRefreshCount = 0;
        Fill(call);
    }

    /// <summary>The first renewal of a day is free, the others have rising prices.</summary>
    private static void RenewOnRequest(Call call, string type)
    {
        int[] prices = call.Rules.Spotlight.RefreshCredits;
        int count = call.Account.SpotlightRefreshCount;
        if (count >= prices.Length)
            throw new Refusal("There are no more new players today.");
        if (type is not ("Ads" or "Credits" or "Free"))
            throw new Refusal("This way to renew the offer is unknown.", Refusal.Unreadable);
        if (type != "Credits" && prices[count] > 0)
            throw new Refusal("The next new players cost credits.");
        call.SpendCredits(prices[count]);
        call.Account.SpotlightRefreshCount++;
        Fill(call);
    }

    /// <summary>A little above what the club has, so that most of it is worth a look.</summary>
    private static void Fill(Call call)
    {
        Account account = call.Account;
        int level = account.Division.DivisionID;
        CardType common = level < 6 ? CardType.Green : level < Division.Top ? CardType.Blue : CardType.Purple;
        HashSet<int> taken = [.. account.Cards.Keys];
        account.Spotlight.Clear();
        for (int i = 0; i < Offers; i++)
        {
            CardType type = i < ShinyOffers ? CardType.GreyShiny + (int)common - 1 + i : i % 3 == 2 ? common + 1 : common;
            Footballer footballer = call.World.Draw(type, taken.Contains);
            taken.Add(footballer.PlayerID);
            account.Spotlight.Add(MakeOffer(footballer, forCash: i >= Offers - CashOffers));
        }
        // The client looks for the gift at the end of its list, which has the best first.
        Offer gift = account.Spotlight.OrderByDescending(offer => offer.PlayerData!.ShownRating).Last();
        (gift.Cost, gift.CashCost) = (0, 0);
    }

    private static Offer MakeOffer(Footballer footballer, bool forCash)
    {
        int price = (int)Math.Pow(1.075, footballer.ShownRating) / (footballer.CardType.IsShiny() ? 4 : 1);
        return new Offer
        {
            PlayerID = footballer.PlayerID,
            Cost = forCash ? 0 : Math.Max(5, price / 5 * 5),
            CashCost = forCash ? Math.Max(1000, price * 200 / 500 * 500) : 0,
            PlayerData = footballer,
        };
    }
}
