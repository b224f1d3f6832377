namespace Zavo;

/// <summary>Saves what the user has chosen for club, tactics and stadium.</summary>
public class SaveUserProfile : ServerCallEvent
{
    public SaveUserProfile(EventBase? postCallEvent = null) : base(AjaxRequest.DataTitles.zavo_SaveUser) =>
        PostCallbackEvent = postCallEvent;

    protected static ZavoAccount Account => ZavoController.Zavoaccount;

    public override void SetupServerCall()
    {
        postData["userprofile"] = JsonConvert.SerializeObject(Choose(), Formatting.Indented);
        base.SetupServerCall();
    }

    /// <summary>The next opponent's shirts may have changed with the user's.</summary>
    public override void ServerCallBack(JObject data, string placement)
    {
        if (data.TryRead("nextOpponent", out NextOpponentData next))
            Account.nextOpponent = next;
    }

    protected virtual object Choose() =>
        new { Zavo_Club = Account.Club, Zavo_Tactics = Account.Tactics, Zavo_Facility = Account.Stadium };
}
