namespace Zavo;

/// <summary>Chooses one of the footballers that a pick of the season's reward offers.</summary>
public sealed class AddPlayerPick : ServerCall
{
    private readonly int pickIndex, playerID;

    public AddPlayerPick(int pickIndex, int playerID, Action? postCall) : base(AjaxRequest.DataTitles.AddPlayerPick)
    {
        (this.pickIndex, this.playerID) = (pickIndex, playerID);
        PostSerCallDel = postCall;
    }

    public override void SetupServerCall()
    {
        postData["pickIndex"] = pickIndex;
        postData["playerID"] = playerID;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        if (data["data"]?.TryRead("updatedEndOfSeason", out EndOfSeasonData reward) == true)
            ZavoController.Zavoaccount.endOfSeasonData = reward;
    }
}
