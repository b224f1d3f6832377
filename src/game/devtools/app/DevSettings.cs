/*
 * Builds a settings page with one row of buttons per developer tool and connects each button group
 * to its action. The base constructor receives the finished rows, and InitButtonOnclicks later
 * finds them again by the number of their DevRows value, so the row list and the enum must keep
 * the same order. Most actions are methods of the other half of this partial class; short lambdas
 * supply the argument where one row has several buttons. After the wiring, ShowSwitches sets the
 * on/off rows to the states in force.
 */
using MatchResult = Zavo.ZavoConstants.MatchResult;
using PromotionType = Zavo.DivisionUpdate.PromotionType;

namespace Zavo;

/// <summary>The developers' tab of the settings: short ways to what else takes a season to see.</summary>
public sealed partial class DevSettings() : TabbedModalPanel(
    Row(DevRows.SimMatch, "W", "D", "L"),
    Row(DevRows.NewSeason, "Select"),
    Row(DevRows.ClearPlayerPrefs, "Clear"),
    Row(DevRows.NewUser + " (Fresh User With Tutorial) ", "Select"),
    Row(DevRows.LocalNetworkMatch, "Select"),
    Row(DevRows.GamestateDebugger, "Toggle"),
    Row(DevRows.PushNotification + " in 20 secs", "Select"),
    Row(DevRows.PushNotificationsPrintOut, "Select"),
    Row(DevRows.Cutscenes, "Rele", "Promo", "Champ"),
    new SettingsRow(Helpers.FormatName($"{DevRows.ClubLevel}"), "Select") { hasInputfield = true },
    Row(DevRows.StressTest, "OFF"),
    Row(DevRows.ScreenshotForAllResolutions, "Select"),
    Row(DevRows.ScreenshotForCurrentResolution, "Select"),
    Row(DevRows.EndOfSeasonModal, "rel", "prom", "champ", "noChange"),
    Row(DevRows.ClearAddressablesCache, "Select"),
    Row(DevRows.PlayerBoostAd, "Select"),
    Row(DevRows.ToggleLogging, "Toggle"),
    Row(DevRows.ShopAdPopup, "Open"),
    Row(DevRows.CopyResponse, "Copy"),
    Row(DevRows.ShowDebugger, "ShowDebugger"),
    Row(DevRows.NewSeasonResetTest, "NewMinorSeasonReset"),
    Row(DevRows.ForceMatchTutorial, "Off"))
{
    // Keys of two switches kept in Settings as whole numbers, where 1 means on.
    private const string StressTestSetting = "StressTest", LoggingSetting = "enableLogging";

    // Each value is also an index into rows: Cutscenes is 8 and belongs to the ninth row passed to
    // the base constructor. A new tool needs its value and its row at the same position, or the
    // listeners after it land on the wrong rows.
    public enum DevRows
    {
        SimMatch, NewSeason, ClearPlayerPrefs, NewUser, LocalNetworkMatch, GamestateDebugger, PushNotification,
        PushNotificationsPrintOut, Cutscenes, ClubLevel, StressTest, ScreenshotForAllResolutions, ScreenshotForCurrentResolution,
        EndOfSeasonModal, ClearAddressablesCache, PlayerBoostAd, ToggleLogging, ShopAdPopup, CopyResponse, ShowDebugger,
        NewSeasonResetTest, ForceMatchTutorial,
    }

    /// <summary>Until the game ends.</summary>
    public static bool ForceMatchTutorial { get; set; }

    // Reading this attaches a debugger to the controller's object when there is none yet, so
    // merely showing the switches is enough to create it.
    private static GamestageDebugger StateDebugger => ZavoController.Instance.Object.GetOrAdd<GamestageDebugger>();

    /// <summary>Whoever needs these words reads English.</summary>
    public override void UpdateTranslations() { }

    protected override void InitButtonOnclicks()
    {
        // The actions stand in the order of the row's labels W, D, L, and pass 1, 0 and -1 with
        // the matching result.
        On(DevRows.SimMatch, static () => RunSimMatch(1, MatchResult.Win), static () => RunSimMatch(0, MatchResult.Draw),
            static () => RunSimMatch(-1, MatchResult.Lose));
        On(DevRows.NewSeason, OnSeasonReset);
        On(DevRows.ClearPlayerPrefs, ClearPlayerPrefs);
        On(DevRows.NewUser, ReplayTutorial);
        On(DevRows.LocalNetworkMatch, LocalNetworkMatch);
        On(DevRows.GamestateDebugger, ToggleStateDebugger);
        On(DevRows.Cutscenes, static () => StartCutscene(PromotionType.Relegation),
            static () => StartCutscene(PromotionType.Promotion), static () => StartCutscene(PromotionType.Champions));
        On(DevRows.ClubLevel, SetNewClubLevel);
        On(DevRows.StressTest, ToggleStresstest);
        On(DevRows.ScreenshotForAllResolutions, ScreenshotAllResolutions);
        On(DevRows.ScreenshotForCurrentResolution, ScreenshotCurrentResolution);
        On(DevRows.EndOfSeasonModal, static () => OnTestEndOfSeasonModal(PromotionType.Relegation),
            static () => OnTestEndOfSeasonModal(PromotionType.Promotion),
            static () => OnTestEndOfSeasonModal(PromotionType.Champions),
            static () => OnTestEndOfSeasonModal(PromotionType.NoChange));
        On(DevRows.ClearAddressablesCache, ClearAddressablesCache);
        On(DevRows.PlayerBoostAd, PlayerBoostAdPlay);
        On(DevRows.ToggleLogging, ToggleLogging);
        On(DevRows.ShopAdPopup, static () => ZavoController.Instance.Events.Emit(new ShopProductAdModalOpts()));
        On(DevRows.CopyResponse, CopyResponse);
        On(DevRows.ShowDebugger, ToggleReporter);
        On(DevRows.NewSeasonResetTest, MinorSeasonResetTest);
        On(DevRows.ForceMatchTutorial, OnForceMatchTutorial);
        // Comes last so that the switches show their present state as soon as the page is wired.
        ShowSwitches();
    }

    // Static, because it runs while the base constructor's arguments are built, before there is an
    // instance to call on.
    private static SettingsRow Row(DevRows row, params string[] buttons) => Row($"{row}", buttons);

    private static SettingsRow Row(string label, params string[] buttons) => new(Helpers.FormatName(label), buttons);

    // Takes one action per button, in the order in which the row's labels were given.
    private void On(DevRows row, params Action[] actions) => rows[(int)row].AddMultipleButtonListeners(actions);

    private void ShowSwitches()
    {
        rows[(int)DevRows.GamestateDebugger].ToggleOnOffButton(StateDebugger.debugEnable);
        // Only 1 counts as on; a stored 0 or 2 shows the switch as off.
        rows[(int)DevRows.StressTest].ToggleOnOffButton(Settings.GetInt(StressTestSetting) == 1);
        rows[(int)DevRows.ToggleLogging].ToggleOnOffButton(Settings.GetInt(LoggingSetting) == 1);
        rows[(int)DevRows.ForceMatchTutorial].ToggleOnOffButton(ForceMatchTutorial);
    }
}
