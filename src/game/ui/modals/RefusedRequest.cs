namespace Zavo;

internal static class RefusedRequest
{
    /// <summary>The reason is for the log; where money is missing, a dialog has already said so.</summary>
    public static void Tell(ServerCallException refusal)
    {
        Debug.LogWarning(refusal.Message);
        if (!ModalController.Instance.CheckModalActive(UIConstants.Modal.InsuficientFunds))
            UIController.Instance.ShowToast(Translation.GetText("request-refused"));
    }
}
