using System.Globalization;
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Gives several cards for a better one.</summary>
public sealed class ExchangePlayers : ServerCallDelegate
{
    private readonly string[] exchangedPlayers;
    private readonly float totalPlayersRating;
    private readonly string challengeIdentifier;
    private readonly PlayerCardType playerExchageType;
    private readonly bool shinyRequested;

    public ExchangePlayers(int[] playerIDs, Action<object>? updateFunc, bool shinyRequested, string? challengeID = null)
        : base(AjaxRequest.DataTitles.ExchangePlayers)
    {
        exchangedPlayers = [.. playerIDs.Select(static id => id.ToString(CultureInfo.InvariantCulture))];
        updateDataFunc = updateFunc;
        this.shinyRequested = shinyRequested;
        challengeIdentifier = challengeID ?? "";
        List<Player> players = ZavoController.Zavoaccount.GetPlayers(playerIDs);
        totalPlayersRating = players.Sum(static player => player.PlayerData.AdjustedRating);
        playerExchageType = players.Count == 0 ? PlayerCardType.Silver : players[0].CardType + 1;
    }

    private bool IsChallenge => challengeIdentifier != "";

    public override void SetupServerCall()
    {
        postData["players"] = exchangedPlayers;
        postData["shinyRequested"] = shinyRequested;
        if (IsChallenge)
            postData["challengeId"] = challengeIdentifier;
        long price = IsChallenge ? 0 : ExchangeRules.CostOf(playerExchageType);
        AjaxRequest.ShowPrice(postData, price, ZavoController.PurchaseTypeZavo.FreeCurrency);
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        var response = new PlayerExchangeServerResponse(data);
        ZavoController.Instance.ConfigureServerResponse(response);
        Player received = response.playerDictionary.Values.First();
        LogExchange(received);
        return received;
    }

    /// <summary>What the exchange is called; nothing for those above gold.</summary>
    public string GetExchangeName() =>
        playerExchageType is >= PlayerCardType.Green and <= PlayerCardType.Gold
            ? Translation.GetText($"qev-card-{playerExchageType}")
            : "";

    private void LogExchange(Player received)
    {
        var details = new Dictionary<string, string>
        {
            ["totalTradedRating"] = totalPlayersRating.ToString(CultureInfo.InvariantCulture),
            ["recievedPlayerRating"] = $"{received.PlayerData.AdjustedRating}",
            ["playerID"] = $"{received.PlayerDataID}",
            ["clubLevel"] = $"{ZavoController.Zavoaccount.ClubLevel}",
            ["tradeType"] = playerExchageType + (shinyRequested ? "Shiny" : ""),
        };
        if (IsChallenge)
            details["challengeID"] = challengeIdentifier;
        details["playerName"] = $"{received.PlayerData.Forename} {received.PlayerData.Surname}";
        AnalyticsEventLogger.LogEvent(IsChallenge ? "playerExchangeChallengeComplete" : "playerExchange", details, false);
    }
}
