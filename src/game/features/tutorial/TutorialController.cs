namespace Zavo;

/// <summary>
/// Remembers which explanations were shown. There are none to show yet, so a page that asks for one gets nothing.
/// </summary>
public sealed class TutorialController : Component
{
    public const string PrefScreenPrependKey = "TutorialShownForScreen";
    public const string PrefScreenGroupPrependKey = "TutorialShownForScreenGroup";
    public const string PrefModalPrependKey = "TutorialShownForModal";

    public static TutorialController? Instance { get; private set; }

    /// <summary><c>None</c> while nothing is being explained.</summary>
    public UIConstants.Screen activeTutorialScreenID { get; set; }

    public int currentTutorialActiveStep { get; set; }

    public static bool HasShownFirstTimeTutoForScreen(UIConstants.Screen screenID) =>
        Settings.Has(PrefScreenPrependKey + (int)screenID);

    public void ShowTutorialForScreen(UIConstants.Screen screenID, bool force) { }

    public bool ShowTutorialForScreenGroup(UIConstants.ScreenGroups screenGroup, bool force) => false;

    public void ShowTutorialForModal(UIConstants.Modal modalID, bool autoExecute) { }

    public bool HasValidTutorial(UIConstants.ScreenGroups screenGroup) => false;

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed() => Instance = null;
}
