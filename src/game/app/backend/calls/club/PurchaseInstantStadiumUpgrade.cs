/*
 * Buys stadium pieces of one level with credits. Validate checks the price, SetupServerCall sends
 * it with the pieces and the level, and ServerCallBack brings the account up to date.
 */
namespace Zavo;

/// <summary>
/// Stands bought at once, for credits. The server has no address for it, so the call is refused unless one is set.
/// </summary>
public sealed class PurchaseInstantStadiumUpgrade : ServerCall
{
    private readonly int creditCost, upgradeLevel;
    private readonly int[] upgradePieces;

    public PurchaseInstantStadiumUpgrade(int creditCost, int[] upgradePieces, int upgradeLevel, Action? postCallAction)
    {
        (this.creditCost, this.upgradePieces, this.upgradeLevel) = (creditCost, upgradePieces, upgradeLevel);
        PostSerCallDel = postCallAction;
    }

    public override void Validate()
    {
        base.Validate();
        // Checks the cost given to the constructor; it is not worked out from the pieces.
        if (!Validator.ValidateUserCredits(creditCost, false))
            throw new ServerCallException("Insufficient funds");
    }

    public override void SetupServerCall()
    {
        // The price travels as JSON text inside the request: a cost of 50 becomes an object whose
        // Credits is 50.
        postData["itemprice"] = JsonConvert.SerializeObject(new { Credits = creditCost }, Formatting.Indented);
        postData["upgradespieces"] = upgradePieces;
        postData["upgradelevel"] = upgradeLevel;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // Credits and pieces are tested apart, so a reply with just one of them leaves the other
        // unchanged.
        if (data.TryRead("updatedCredits", out long credits))
            account.UpdatePremiumCurrency(credits, nameof(PurchaseInstantStadiumUpgrade));
        // Replaces the whole list, so a piece absent from the reply is gone from the account.
        if (data.TryRead("upgradedStadiumPieces", out List<StadiumPiece> pieces))
            account.Stadium.StadiumPieces = pieces;
    }
}
