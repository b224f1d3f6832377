/*
 * Sends the offender, the message and the clan as a report of the type profanity, and gives a
 * failed report its own error text.
 */
namespace Zavo;

/// <summary>Tells the server what somebody has written.</summary>
public sealed class ReportUserServerCall(string offenderUID, string messageContent, int clanID)
    : ServerCall(AjaxRequest.DataTitles.ReportUser)
{
    public override void SetupServerCall()
    {
        postData["offenderUid"] = offenderUID;
        postData["messageContent"] = messageContent;
        postData["clanId"] = clanID;
        postData["reportType"] = "profanity";
        base.SetupServerCall();
    }

    /// <summary>
    /// The analytics event gets only the clan's ID, not the message or the offender.
    /// </summary>
    public override void ServerCallBack(JObject data, string placement) =>
        AnalyticsEventLogger.LogEvent("clanReportMember", "clanID", clanID, false);

    public override void OnServerFailureCallback()
    {
        // Set before the base method runs, so that it finds the translated text there.
        errorMessage = Translation.GetText("reporting-failed");
        base.OnServerFailureCallback();
    }
}
