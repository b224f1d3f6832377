using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>The cards a player owns: looking them up, selling and exchanging them.</summary>
public static class Squad
{
    private const int MostRecords = 500;

    public static object Records(Call call)
    {
        int[] ids = call.Body.Numbers("playerIds", MostRecords);
        return new { playerResults = ids.Distinct().Select(call.World.Footballer).OfType<Footballer>() };
    }

    public static object Sell(Call call)
    {
        int[] ids = TakeOwned(call, call.Body.Numbers("playerData", Rules.LargestSquad));
        if (ids.Any(id => call.World.Footballer(id)!.CardType is var type && (type.IsShiny() || type == CardType.CaptainCard)))
            throw new Refusal("Captains and shiny cards can't be sold.");

        call.Account.Cash += ids.Sum(id => (long)call.Rules.CardValues[call.World.Footballer(id)!.CardType.Colour()]);
        Remove(call.Account, ids);
        Objectives.Progress(call, ObjectiveTask.Sell, ids.Length);
        return new { soldPlayers = ids, updatedCash = call.Account.Cash, updatedTraining = call.Account.Training };
    }

    public static object Exchange(Call call)
    {
        int[] ids = TakeOwned(call, call.Body.Numbers("players", 30));
        if (ids.Any(id => call.World.Footballer(id)!.CardType.IsShiny()))
            throw new Refusal("Shiny cards can't be exchanged.");

        Footballer received = call.Body.Has("challengeId")
            ? Challenges.Complete(call, ids)
            : ExchangeForNextColour(call, ids);
        Remove(call.Account, ids);
        Card card = Add(call, received);
        Objectives.Progress(call, ObjectiveTask.Exchange, 1);

        JObject data = Json.From(new
        {
            Zavo_Players = new Dictionary<int, Card> { [received.PlayerID] = card },
            deletedPlayers = ids,
            updatedCurrency = call.Account.Money,
            newPlayerData = new Dictionary<int, Footballer> { [received.PlayerID] = received },
            completedChallenges = call.Account.CompletedChallenges,
        });
        data.Merge(Objectives.News(call));
        return new { data };
    }

    public static Card Add(Call call, Footballer footballer)
    {
        int id = footballer.PlayerID;
        var card = new Card { PlayerID = id, Duration = footballer.CardType.Games() };
        call.Account.Cards.Add(id, card);
        if (!call.Account.StickerBook.Contains(id) && call.World.IsInAlbum(id, call.Calendar.MajorSeason))
            call.Account.StickerBook.Add(id);
        return card;
    }

    /// <summary>Who is in the club when an album opens is in the album.</summary>
    public static void StickOwnedCards(Call call) => call.Account.StickerBook.AddRange(
        [.. call.World.StickerPage(call.Calendar.MajorSeason).Where(call.Account.Cards.ContainsKey)
            .Except(call.Account.StickerBook)]);

    public static void RefuseWhenFull(Call call)
    {
        if (call.Account.Cards.Count >= Rules.LargestSquad)
            throw new Refusal("Your squad is full. Sell some players first.");
    }

    public static void Remove(Account account, IEnumerable<int> ids)
    {
        int[] lineUp = account.LineUp;
        foreach (int id in ids)
        {
            account.Cards.Remove(id);
            account.Training.Release(id);
            int slot = Array.IndexOf(lineUp, id);
            if (slot >= 0)
                lineUp[slot] = Account.EmptySlot;
        }
        account.LineUp = lineUp;
    }

    private static Footballer ExchangeForNextColour(Call call, int[] ids)
    {
        Rules.ExchangeRules rules = call.Rules.Exchange;
        CardType[] types = [.. ids.Select(id => call.World.Footballer(id)!.CardType).Distinct()];
        if (ids.Length != rules.Cards || types.Length != 1 || types[0] >= CardType.Gold)
            throw new Refusal($"An exchange takes {rules.Cards} cards of one colour below gold.");
        CardType better = types[0] + 1;
        if (call.Account.ClubLevel < rules.ClubLevel[(int)types[0]])
            throw new Refusal("Your club's level is too low for this exchange.");

        CardType wanted = call.Body.Flag("shinyRequested") ? CardType.GreyShiny + (int)types[0] : better;
        Footballer received = call.World.DrawNew(wanted, call.Account.Cards.ContainsKey)
            ?? throw new Refusal("You own every player of this colour.");
        call.SpendCash(rules.Cash[(int)types[0]]);
        return received;
    }

    /// <summary>What stays must still make a squad with a keeper, shiny cards not counted because they run out.</summary>
    private static int[] TakeOwned(Call call, int[] ids)
    {
        ids = [.. ids.Distinct()];
        foreach (int id in ids)
            if (!call.Account.Cards.ContainsKey(id))
                throw new Refusal($"Player with ID:{id} is not owned by user");
        IEnumerable<Footballer> others = call.Account.Cards.Keys.Except(ids).Select(id => call.World.Footballer(id)!);
        Footballer[] staying = [.. others.Where(footballer => !footballer.CardType.IsShiny())];
        if (ids.Length == 0 || staying.Length < Rules.SmallestSquad || !staying.Any(footballer => footballer.IsKeeper))
            throw new Refusal($"Your squad needs {Rules.SmallestSquad} players and a goalkeeper.");
        return ids;
    }
}
