using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>Gives things to a player and remembers them, because the client shows what came.</summary>
public sealed class Haul(Call call)
{
    private readonly Account _account = call.Account;
    private readonly OrderedDictionary<int, int> _copies = [];
    private readonly OrderedDictionary<int, Footballer> _newcomers = [];
    private readonly List<int> _kits = [], _badges = [], _nameplates = [], _bundles = [];
    private long _cash, _credits;

    public IEnumerable<Footballer> Received => _copies.Keys.Select(id => call.World.Footballer(id)!);

    public void Give(Reward reward)
    {
        switch (reward.Kind)
        {
            case RewardKind.Cash: AddCash(reward.Amount); break;
            case RewardKind.Credits: AddCredits(reward.Amount); break;
            case RewardKind.Value: _account.ClubValue += reward.Amount; break;
            case RewardKind.XP: SeasonPass.AddExperience(call, reward.Amount); break;
            case RewardKind.Kit: AddKit(reward.Amount); break;
            case RewardKind.Pack: Open(call.World.Pack(reward.Name)!); break;
            case RewardKind.Card: Add(call.World.Draw(reward.CardType)); break;
            case RewardKind.Player: Add(call.World.Special(reward.CardType, call.Calendar.MinorSeason)); break;
        }
    }

    public void Open(Pack pack)
    {
        foreach (Dictionary<CardType, double> chances in pack.Cards)
            Add(call.World.Draw(call.World.Draw(chances)));
        Objectives.Progress(call, ObjectiveTask.Packs, 1);
    }

    /// <summary>A card that is already owned raises the club's value instead.</summary>
    public void Add(Footballer footballer)
    {
        int id = footballer.PlayerID;
        _copies[id] = _copies.GetValueOrDefault(id) + 1;
        _account.ClubValue += call.Rules.CardValues[footballer.CardType.Colour()];
        if (_account.Cards.TryGetValue(id, out Card? owned))
        {
            owned.Duration += footballer.CardType.Games();
            return;
        }
        Squad.Add(call, footballer);
        _newcomers[id] = footballer;
    }

    public void AddCash(long amount)
    {
        _account.Cash += amount;
        _cash += amount;
    }

    public void AddCredits(long amount)
    {
        _account.Credits += amount;
        _credits += amount;
    }

    public void AddKit(int id) => AddOnce(id, _account.Kits, _kits);

    public void AddBadge(int id) => AddOnce(id, _account.Badges, _badges);

    public void AddNameplate(int id) => AddOnce(id, _account.Nameplates, _nameplates);

    public void AddBundle(KitBundle bundle)
    {
        AddOnce(bundle.ID, _account.Bundles, _bundles);
        AddKit(bundle.Kit);
        AddBadge(bundle.Badge);
        AddNameplate(bundle.Nameplate);
    }

    /// <summary>New totals, what was added, and the records of footballers the client may not know.</summary>
    public JObject Reply()
    {
        OrderedDictionary<int, Card> cards = [];
        foreach (int id in _copies.Keys)
            cards.Add(id, _account.Cards[id]);
        return Json.From(new
        {
            updatedData = new
            {
                _account.Credits,
                Zavo_Cash = _account.Cash,
                Club_Value = _account.ClubValue,
                Zavo_Packs = _account.Packs,
                Zavo_Players = cards,
                Zavo_BattlePass = _account.SeasonPass,
                Cosmetics_Kits = _kits,
                Cosmetics_Badges = _badges,
                Cosmetics_Banners = _nameplates,
                Cosmetics_Bundles = _bundles,
            },
            addedItems = new
            {
                FreeCurrency = _cash,
                PremiumCurrency = _credits,
                playerRecievedAmount = _copies,
                updatedPlayers = cards,
                Cosmetics_Kits = _kits,
                Cosmetics_Badges = _badges,
                Cosmetics_Banners = _nameplates,
                Cosmetics_Bundles = _bundles,
            },
            newPlayerData = _newcomers,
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
