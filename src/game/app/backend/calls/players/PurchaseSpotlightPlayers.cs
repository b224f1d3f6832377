using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Buys a player on offer.</summary>
public sealed class PurchaseSpotlightPlayers : ServerCallEvent
{
    private readonly int cost, playerID;
    private readonly bool isCashPlayer;

    public PurchaseSpotlightPlayers(int cost, int playerID, bool isCashPlayer, EventBase? postCallEvent)
        : base(AjaxRequest.DataTitles.zavo_PurchasePlayer)
    {
        this.cost = cost;
        this.playerID = playerID;
        this.isCashPlayer = isCashPlayer;
        PostCallbackEvent = postCallEvent;
    }

    public override void Validate()
    {
        base.Validate();
        if (!(isCashPlayer ? Validator.ValidateUserCash(cost, false) : Validator.ValidateUserCredits(cost, false)))
            throw new ServerCallException("Insufficient funds to make purchase");
    }

    public override void SetupServerCall()
    {
        postData["playerID"] = playerID;
        AjaxRequest.ShowPrice(postData, cost, isCashPlayer ? PurchaseTypeZavo.FreeCurrency : PurchaseTypeZavo.premiumCurrency);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoController.Instance.ConfigureServerResponse(new PurchaseSpotlightPlayersResponse(data, playerID));
        if (ZavoController.Zavoaccount.GetPlayerData(playerID) is not { } player)
            return;
        AnalyticsEventLogger.LogEvent(
            "playerSpotlightPurchase",
            new Dictionary<string, string>
            {
                ["creditsValue"] = $"{cost}",
                ["playerName"] = player.ShortName,
                ["rating"] = $"{player.AdjustedRating}",
                ["rarityType"] = $"{(CardConstants.PlayerCardType)player.CardType}",
            },
            false);
    }
}
