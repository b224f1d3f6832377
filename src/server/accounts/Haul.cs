using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>Gives things to a player and remembers them, because the client shows what came.</summary>
public sealed class Haul(Call call)
{
    private const int CardsForEachSticker = 5;

    private readonly Account account = call.Account;
    private readonly OrderedDictionary<int, int> copies = [];
    private readonly OrderedDictionary<int, Footballer> newcomers = [];
    private readonly List<int> kits = [], badges = [], nameplates = [], bundles = [];
    private readonly Dictionary<string, List<int>> ofStadium = [];
    private long cash, credits, clubValue;

    /// <summary>Whom the club didn't have.</summary>
    public IEnumerable<int> Newcomers => newcomers.Keys;

    public IEnumerable<Footballer> Received => copies.Keys.Select(id => call.World.Footballer(id)!);

    /// <summary>In place of a kit that the club has already comes what it costs in the shop.</summary>
    public Reward InPlaceOf(Reward reward)
    {
        if (reward.Kind != RewardKind.Kit || !account.Kits.Contains(reward.Amount))
            return reward;
        Kit kit = call.World.Kits.First(kit => kit.ID == reward.Amount);
        return kit.Credits is { } credits ? new Reward(RewardKind.Credits, credits, "")
            : new Reward(RewardKind.Cash, kit.Cash ?? 0, "");
    }

    public void Give(Reward reward)
    {
        reward = InPlaceOf(reward);
        switch (reward.Kind)
        {
            case RewardKind.Cash: AddCash(reward.Amount); break;
            case RewardKind.Credits: AddCredits(reward.Amount); break;
            case RewardKind.Value: AddClubValue(reward.Amount); break;
            case RewardKind.XP: SeasonPass.AddExperience(call, reward.Amount); break;
            case RewardKind.Kit: AddKit(reward.Amount); break;
            case RewardKind.Pack: Open(call.World.Pack(reward.Name)!); break;
            case RewardKind.Card: Add(call.World.Draw(reward.CardType, account.Cards.ContainsKey)); break;
            case RewardKind.Player: Add(call.World.Special(reward.CardType, call.Calendar.MinorSeason)); break;
        }
    }

    public void Open(Pack pack)
    {
        foreach (Dictionary<CardType, double> chances in pack.Cards)
            Add(DrawFromPack(call.World.Draw(chances)));
        if (pack.Kit is { } kit)
            AddKit(kit);
        if (pack.Badge is { } badge)
            AddBadge(badge);
        if (pack.Nameplate is { } nameplate)
            AddNameplate(nameplate);
        Objectives.Progress(call, ObjectiveTask.Packs, 1);
    }

    /// <summary>
    /// Nobody comes twice. Now and then it is one that the season's album lacks: left to chance, most albums would stay empty.
    /// </summary>
    private Footballer DrawFromPack(CardType colour)
    {
        Footballer[] missing =
        [
            .. call.World.StickerPage(call.Calendar.MajorSeason).Except(account.StickerBook).Except(copies.Keys)
                .Select(id => call.World.Footballer(id)!).Where(footballer => footballer.CardType == colour),
        ];
        return missing.Length > 0 && call.World.Chance.Next(CardsForEachSticker) == 0
            ? missing[call.World.Chance.Next(missing.Length)] : call.World.Draw(colour, copies.ContainsKey);
    }

    /// <summary>A card that is already owned raises the club's value instead; a shiny one lasts longer.</summary>
    public void Add(Footballer footballer)
    {
        int id = footballer.PlayerID;
        copies[id] = copies.GetValueOrDefault(id) + 1;
        if (account.Cards.TryGetValue(id, out Card? owned))
        {
            if (footballer.CardType.IsShiny())
                owned.Duration += footballer.CardType.Games();
            else
                account.ClubValue += call.Rules.CardValues[footballer.CardType.Colour()];
            return;
        }
        Squad.Add(call, footballer);
        newcomers[id] = footballer;
    }

    public void AddCash(long amount)
    {
        account.Cash += amount;
        cash += amount;
    }

    public void AddCredits(long amount)
    {
        account.Credits += amount;
        credits += amount;
    }

    private void AddClubValue(long amount)
    {
        account.ClubValue += amount;
        clubValue += amount;
    }

    public void AddKit(int id) => AddOnce(id, account.Kits, kits);

    public void AddBadge(int id) => AddOnce(id, account.Badges, badges);

    public void AddNameplate(int id) => AddOnce(id, account.Nameplates, nameplates);

    public void AddToStadium(string kind, int id)
    {
        ofStadium.TryAdd(kind, []);
        AddOnce(id, account.StadiumGoods(kind), ofStadium[kind]);
    }

    public void AddBundle(KitBundle bundle)
    {
        AddOnce(bundle.ID, account.Bundles, bundles);
        AddKit(bundle.Kit);
        AddBadge(bundle.Badge);
        AddNameplate(bundle.Nameplate);
    }

    /// <summary>New totals, what was added, and the records of footballers the client may not know.</summary>
    public JObject Reply()
    {
        OrderedDictionary<int, Card> cards = [];
        foreach (int id in copies.Keys)
            cards.Add(id, account.Cards[id]);
        return Json.From(new
        {
            updatedData = new
            {
                account.Credits,
                Zavo_Cash = account.Cash,
                Club_Value = account.ClubValue,
                Zavo_Packs = account.Packs,
                Zavo_Players = cards,
                Zavo_BattlePass = account.SeasonPass,
                Cosmetics_Kits = kits,
                Cosmetics_Badges = badges,
                Cosmetics_Banners = nameplates,
                Cosmetics_Bundles = bundles,
                Cosmetics_StadiumSeats = ofStadium.GetValueOrDefault("Stadium_Seat", []),
                Cosmetics_StadiumCornerFlags = ofStadium.GetValueOrDefault("Stadium_CornerFlag", []),
                Cosmetics_StadiumPitchStyles = ofStadium.GetValueOrDefault("Stadium_PitchStyle", []),
            },
            addedItems = new
            {
                FreeCurrency = cash,
                PremiumCurrency = credits,
                ClubValue = clubValue,
                playerRecievedAmount = copies,
                updatedPlayers = cards,
                Cosmetics_Kits = kits,
                Cosmetics_Badges = badges,
                Cosmetics_Banners = nameplates,
                Cosmetics_Bundles = bundles,
            },
            newPlayerData = newcomers,
        });
    }

    private static void AddOnce(int id, List<int> owned, List<int> added)
    {
        if (owned.Contains(id))
            return;
        owned.Add(id);
        added.Add(id);
    }
}
