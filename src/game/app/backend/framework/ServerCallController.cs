namespace Zavo;

/// <summary>Starts every call to the server, if it may be made.</summary>
public sealed class ServerCallController
{
    /// <summary>Returns at once. A call that is refused throws a <see cref="ServerCallException"/>.</summary>
    public void RequestServerCall(ServerCallBase call)
    {
        if (!ZavoController.Instance.InternetHandler.pingSentResult)
        {
            string message = Translation.GetText("qev-no-internet");
            UIController.Instance.ShowToast(message, false);
            AnalyticsEventLogger.LogEvent("internetModalShown", false);
            call.EmitServerErrorDel(message);
            return;
        }
        call.Validate();
        call.SetupServerCall();
        Watch(call);
    }

    /// <summary>Ends when the call has dealt with its result; see <see cref="ServerCallTask.failed"/>.</summary>
    public async Task RequestServerCallAsync(ServerCallTask call)
    {
        call.Validate();
        call.SetupServerCall();
        await call.InitialiseTask();
    }

    private static async void Watch(ServerCallBase call) => await call.Running;
}
