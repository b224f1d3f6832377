using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

// The server turns day and season by itself, and changes more than one hears of when its answer is lost. The account that was
// downloaded before is out of date then, and the home page fetches it anew.
public sealed partial class CustomerDataController
{
    private const string NewDay = "new-day";

    private DateTime outOfDateAt = DateTime.MaxValue;
    private double missedAnswerAt;
    private bool isCalledHome;
    private string reason = NewDay;

    /// <summary>Until the new day has been fetched, and the game has begun with it.</summary>
    public bool IsOutOfDate => ServerTime >= outOfDateAt || ZavoController.Instance.BeginsNewDay;

    /// <summary>The key of the text that says why the account was fetched.</summary>
    public string ReasonOfFetch { get; private set; } = NewDay;

    /// <summary>Anywhere else the player is in the middle of something.</summary>
    private bool IsAtRest =>
        UIController.CurrentScreen == UIConstants.Screen.Landing && UIController.Instance.Exists()
        && ModalController.Instance.ModalCount == 0 && IsServerThere
        && !ZavoController.Instance.IsMatchScene() && !OfflineMatchLoader.instance.IsReporting
        && ZavoController.Instance.MainSceneLaunchFlow is { IsSaving: false };

    /// <summary>Who goes offline in the middle of something would else wait at the start for the server to come back.</summary>
    private bool IsServerThere => ZavoController.Instance.InternetHandler is { pingSentResult: true, LastAnswer: var last }
        && last >= missedAnswerAt;

    /// <summary>In a match and on the way there are no menus to leave.</summary>
    private static bool CanGoHome =>
        UIController.CurrentScreen is not (UIConstants.Screen.None or UIConstants.Screen.LaunchLoading)
        && UIController.Instance.Exists() && !ZavoController.Instance.IsMatchScene() && !ModalController.IsWaiting;

    /// <summary>What is shown can't be bought or claimed any more. The way to what can leads over the home page.</summary>
    public void CallHome(string reason = NewDay)
    {
        isCalledHome = true;
        MarkOutOfDate(reason);
    }

    /// <summary>The server may have done what it was asked for.</summary>
    public void MissAnswer()
    {
        missedAnswerAt = Clock.RealTime;
        MarkOutOfDate("answer-was-lost");
    }

    private void MarkOutOfDate(string why)
    {
        outOfDateAt = DateTime.MinValue;
        if (reason == NewDay)
            reason = why;
    }

    private void NoteNextTurn()
    {
        DateTime midnight = ToTime(CustomerDataHolder.Metadata.ServerTime).Date.AddDays(1);
        outOfDateAt = Season?.MinorSeasonEndDate is { } end && end > ServerTime && end < midnight ? end : midnight;
    }

    private void BringUpToDate()
    {
        if (isCalledHome && CanGoHome)
        {
            isCalledHome = false;
            ModalController.Instance.TutorialCloseAllModalExcluding([Modal.Reconnection, Modal.ConnectionError]);
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        }
        if (IsAtRest)
            FetchNewDay();
    }

    /// <summary>By the way of a start, which also brings the new day's shop and leads through the end of a season.</summary>
    private void FetchNewDay()
    {
        (outOfDateAt, isCalledHome) = (DateTime.MaxValue, false);
        (ReasonOfFetch, reason) = (reason, NewDay);
        ZavoController.Instance.BeginsNewDay = true;
        SignInController.Instance.OnBeginLoadOfOtherUser?.Invoke();
    }
}
