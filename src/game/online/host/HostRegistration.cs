using VelderSpace;

namespace Zavo;

/// <summary>Tells the game server every few seconds that this host is there, and hears whom it has sent here.</summary>
public sealed class HostRegistration : Component
{
    private const float PauseSeconds = 2;
    private const string Taken = "The game server takes this host.";

    /// <summary>New for each match.</summary>
    private readonly string session = Guid.NewGuid().ToString("N");

    private Dictionary<string, string> players = [];
    private string? matchKey;
    private string told = Taken;

    /// <summary>A host that is taken gets no further players.</summary>
    public bool IsTaken { get; set; }

    /// <summary>Who was sent here: the player's id, and the name of his place.</summary>
    public IReadOnlyDictionary<string, string> Players => players;

    private static QuonNetworkManager Manager => QuonNetworkManager.GetOrCreate();

    public async Task Refresh()
    {
        HostSettings settings = HostSettings.Current;
        matchKey ??= await MatchKey.ReadPublicHalf();
        FinishedRequest answer = await AjaxRequest.Ask("RegisterMatchHost", new OrderedDictionary<string, object?>
        {
            ["secret"] = settings.Secret,
            ["session"] = session,
            ["address"] = settings.Address,
            ["port"] = (int)Manager.networkPort,
            ["matchKey"] = matchKey,
            ["isPlaying"] = IsTaken,
            ["isLocal"] = FleetServerConnect.instance?.isLocal == true,
            ["missed"] = ME.ServerSide.instance?.MissedPlayers ?? [],
        });
        if (answer.HasFailed)
        {
            TellOnce(answer.WasAnswered || answer.IsStranger
                ? "The game server does not take this host, perhaps because its "
                    + $"{HostSettings.ServersFile} is an old one: {answer.Refusal ?? answer.Error}"
                : $"No game server answers at {AjaxRequest.ServerAddress}, so this host goes on asking: {answer.Error}");
            return;
        }
        TellOnce(Taken);
        // By its clock the host's word is signed.
        CustomerDataController.Instance.UpdateTimerData(answer.Reply!);
        if (answer.Reply!["players"] is JArray sent)
            players = sent.ToDictionary(
                static player => (string)player["PlayerId"]!, static player => (string)player["PlayerSessionId"]!);
    }

    protected override void OnStart() => StartRoutine(GoOn());

    /// <summary>A host on its own has its log on the terminal, and asks every few seconds.</summary>
    private void TellOnce(string words)
    {
        if (words == told)
            return;
        told = words;
        FleetServer.Logger(words);
        HostLog.Terminal?.WriteLine(words);
    }

    /// <summary>Players may be sent here at once, and to the port that is told first.</summary>
    private IEnumerable<Wait> GoOn()
    {
        yield return Wait.Until(static () => Manager.IsServerActive);
        while (true)
        {
            yield return Wait.Completed(Refresh());
            yield return Wait.RealSeconds(PauseSeconds);
        }
    }
}
