using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using static Zavo.CardConstants;

/// <summary>Each test begins with a new club that owns nothing, and hears what is raised on the bus.</summary>
public abstract class OwnedClub : Fresh
{
    protected readonly List<EventBase> raised = [];

    protected OwnedClub()
    {
        GameStatics.Reset();
        Scenes.Persistent.Add(new SceneObject("Controllers")).Add<ZavoController>();
        ZavoController.Instance.InternetHandler.Echo = static () => Task.FromResult(10);
        Scenes.Persistent.Add(new SceneObject("Store")).Add<CustomerDataController>();
        CustomerDataController.Instance.UpdateCustomerData(JObject.Parse("""{"userdata": {}, "metadata": {}}"""));
    }

    protected static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>The server says that so many milliseconds have passed since 1970.</summary>
    protected static void SetClock(long time) =>
        CustomerDataController.Instance.UpdateMetaData(new JObject { ["ServerTime"] = time });

    protected void Hear<T>() where T : EventBase => ZavoController.Instance.Events.AddListener<T>(raised.Add);

    protected static PlayerData Know(int id, int rating = 80, PlayerCardType type = PlayerCardType.Gold,
        string surname = "Okafor",
        string forename = "Ada", int position = 4)
    {
        var player = new PlayerData
        {
            PlayerID = id, PlayerDataID = id, Rating = rating, CardType = (int)type, Surname = surname, Forename = forename,
            Position = position, MainAbility = PlayerData.NoAbility,
        };
        StaticData.PlayerDataDict[id] = player;
        return player;
    }

    protected static Player Own(int id, int rating = 80, PlayerCardType type = PlayerCardType.Gold, string surname = "Okafor") =>
        Account.Players[id] = new Player(Know(id, rating, type, surname));

    /// <summary>A season pass of levels that need 100 points each.</summary>
    protected static void OfferSeasonPass(int levels = 51) => StaticData.BattlePassData =
    [
        .. Enumerable.Range(0, levels).Select(static level => new BattlePassLevel
        {
            Level = level, XPRequired = 100, XPAccumlated = level * 100, FreeReward = new FreeCurrencyReward(),
            PremiumReward = level % 2 == 0 ? new PremiumCurrencyReward() : null,
        }),
    ];
}
