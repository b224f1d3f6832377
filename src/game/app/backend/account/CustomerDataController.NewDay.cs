namespace Zavo;

// The server turns day and season by itself, so an account that was downloaded before is out of date.
public sealed partial class CustomerDataController
{
    private DateTime outOfDateAt = DateTime.MaxValue;

    /// <summary>Until the new day has been fetched, and the game has begun with it.</summary>
    public bool IsOutOfDate => ServerTime >= outOfDateAt || ZavoController.Instance.BeginsNewDay;

    /// <summary>Anywhere else the player is in the middle of something.</summary>
    private static bool IsAtRest =>
        UIController.CurrentScreen == UIConstants.Screen.Landing && UIController.Instance.Exists()
        && ModalController.Instance.ModalCount == 0 && ZavoController.Instance.InternetHandler.pingSentResult
        && !ZavoController.Instance.IsMatchScene() && !OfflineMatchLoader.instance.IsReporting
        && ZavoController.Instance.MainSceneLaunchFlow is { IsSaving: false };

    private void NoteNextTurn()
    {
        DateTime midnight = ToTime(CustomerDataHolder.Metadata.ServerTime).Date.AddDays(1);
        outOfDateAt = Season?.MinorSeasonEndDate is { } end && end > ServerTime && end < midnight ? end : midnight;
    }

    /// <summary>By the way of a start, which also brings the new day's shop and leads through the end of a season.</summary>
    private void FetchNewDay()
    {
        outOfDateAt = DateTime.MaxValue;
        ZavoController.Instance.BeginsNewDay = true;
        SignInController.Instance.OnBeginLoadOfOtherUser?.Invoke();
    }
}
