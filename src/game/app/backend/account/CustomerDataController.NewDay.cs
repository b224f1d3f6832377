using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

// The server turns day and season by itself, and changes more than one hears of when its answer is lost. The account that was
// downloaded before is out of date then, and the home page fetches it anew.
public sealed partial class CustomerDataController
{
    private const string NewDay = "new-day", LostAnswer = "answer-was-lost";

    private DateTime outOfDateAt = DateTime.MaxValue;
    private double missedAnswerAt, savedAt;
    private bool isCalledHome, beginsAnew;
    private string reason = NewDay;

    /// <summary>Until the new day has been fetched, and the game has begun with it.</summary>
    public bool IsOutOfDate => ServerTime >= outOfDateAt || ZavoController.Instance.BeginsNewDay;

    /// <summary>More than the day is new: an answer was lost, or the server knew better.</summary>
    public bool HasMissedNews => outOfDateAt == DateTime.MinValue;

    /// <summary>The key of the text that says why the account was fetched.</summary>
    public string ReasonOfFetch { get; private set; } = NewDay;

    public bool WasAnswerLost => ReasonOfFetch == LostAnswer;

    /// <summary>Anywhere else the player is in the middle of something.</summary>
    private bool IsAtRest =>
        UIController.CurrentScreen == UIConstants.Screen.Landing && IsInMenus && ModalController.Instance.ModalCount == 0
        && !InterfaceHost.HasModal && !AjaxRequest.IsAnswerDue && IsServerThere && !OfflineMatchLoader.instance.IsReporting
        && ZavoController.Instance.MainSceneLaunchFlow is { IsSaving: false };

    /// <summary>Who goes offline in the middle of something would else wait at the start for the server to come back.</summary>
    private bool IsServerThere => ZavoController.Instance.InternetHandler is { pingSentResult: true, LastAnswer: var last }
        && last >= missedAnswerAt;

    /// <summary>Nobody waits for an answer, and no pack is being opened.</summary>
    private static bool IsInMenus =>
        UIController.CurrentScreen is not (UIConstants.Screen.None or UIConstants.Screen.LaunchLoading)
        && UIController.Instance.Exists() && !ZavoController.Instance.IsMatchScene() && !ModalController.IsWaiting
        && Scenes.Active?.Name != SceneController.Scenes.PackOpening;

    /// <summary>What is shown can't be bought or claimed any more. The way to what can leads over the home page.</summary>
    public void CallHome(string reason = NewDay)
    {
        isCalledHome = true;
        MarkOutOfDate(reason);
    }

    /// <summary>For a page that is over with the day. False while nothing is new, or no server there to tell it.</summary>
    public bool CallHomeForNews(string reason = NewDay)
    {
        if (!IsOutOfDate || !IsServerThere)
            return false;
        CallHome(reason);
        return true;
    }

    /// <summary>The server may have done what it was asked for.</summary>
    public void MissAnswer()
    {
        missedAnswerAt = Clock.RealTime;
        MarkOutOfDate(LostAnswer);
    }

    /// <summary>For a page that leads nowhere else, once what it asks for was done.</summary>
    public void BeginAnew()
    {
        beginsAnew = true;
        MarkOutOfDate(FinishedRequest.OutdatedKey);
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
        if (beginsAnew)
        {
            FetchNewDay();
            return;
        }
        // Until the server is there again, home knows no more than this page.
        if (isCalledHome && IsInMenus && IsServerThere)
        {
            isCalledHome = false;
            ModalController.Instance.TutorialCloseAllModalExcluding([Modal.Reconnection, Modal.ConnectionError]);
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
            // A double-click on the page before would open another from here.
            InterfaceHost.Settle(isUnasked: true);
        }
        if (!IsAtRest)
            return;
        if (savedAt < missedAnswerAt)
            SaveFirst();
        else
            FetchNewDay();
    }

    /// <summary>The line-up may have been changed while the line was cut, and the server's would take its place.</summary>
    private void SaveFirst()
    {
        savedAt = Clock.RealTime;
        ZavoController.Instance.ServerCallController.RequestServerCall(new SaveUserProfile { showLoadingSpinner = false });
    }

    /// <summary>By the way of a start, which also brings the new day's shop and leads through the end of a season.</summary>
    private void FetchNewDay()
    {
        (outOfDateAt, isCalledHome, beginsAnew) = (DateTime.MaxValue, false, false);
        (ReasonOfFetch, reason) = (reason, NewDay);
        ZavoController.Instance.BeginsNewDay = true;
        SignInController.Instance.OnBeginLoadOfOtherUser?.Invoke();
    }
}
