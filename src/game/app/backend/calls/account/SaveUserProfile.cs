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

    protected virtual object Choose() =>
        new { Zavo_Club = Account.Club, Zavo_Tactics = Account.Tactics, Zavo_Facility = Account.Stadium };
}
