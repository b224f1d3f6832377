/*
 * Listens to the application's focus and quit events and turns them into analytics entries. Losing
 * or regaining the focus logs the screen, while quitting during a match logs how the match stood
 * instead.
 */
namespace Zavo;

/// <summary>Notes where the user was when the game lost the focus, got it back, or ended.</summary>
public sealed class ApplicationPauseQuitHandler : Component
{
    private static string Place => ZavoController.Instance.IsMatchScene() ? "match" : UIController.CurrentScreen.ToString();

    protected override void OnCreated()
    {
        Application.FocusChanged += OnFocusChanged;
        Application.Quitting += OnQuit;
    }

    protected override void OnDestroyed()
    {
        Application.FocusChanged -= OnFocusChanged;
        Application.Quitting -= OnQuit;
    }

    private static void OnFocusChanged(bool hasFocus)
    {
        string place = Place;
        // The last modal in the list is the one named, and only when the focus goes.
        if (!hasFocus && ModalController.Instance.Exists() && ModalController.Instance.ActiveModals is [.., var open])
            place += "  modal: " + open;
        AnalyticsEventLogger.LogEvent(hasFocus ? "appResume" : "appMinimise", "screen", place, false);
    }

    private static void OnQuit()
    {
        // Being in the match scene isn't enough: without a match object there is no score to
        // report, and a plain quit is logged.
        if (!ZavoController.Instance.IsMatchScene() || SeController.instance?.match is not { } match)
        {
            AnalyticsEventLogger.LogEvent("AppQuit", "screen", Place, false);
            return;
        }
        ZavoAccount account = ZavoController.Zavoaccount;
        int own = account.GetPlayerDataSortedFromLineup().Sum(static player => player.AdjustedRating);
        TeamData other = VelderSpace.ClientPlug.instance?.opponentTeamData ?? OfflineMatchLoader.instance.teamData[1];
        // A missing line-up counts as 0, and so does an empty place in it.
        int opponent = other.PlayerData?.Sum(static player => player?.AdjustedRating ?? 0) ?? 0;
        var situation = new Dictionary<string, string>
        {
            ["ratingDifference"] = $"{Math.Abs(opponent - own)}",
            ["currentScoreLine"] = MatchdayData.instance.isHomeTeam
                ? $"{match.homeScore}:{match.awayScore}"
                : $"{match.awayScore}:{match.homeScore}",
            ["divisionPoints"] = $"{account.Division.TotalPoints}",
        };
        // The user's goals come first: 1:3 seen from the away side is logged as 3:1. The rating
        // difference has no sign.
        AnalyticsEventLogger.LogEvent("matchQuit", situation, false);
    }
}
