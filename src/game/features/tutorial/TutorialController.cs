using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Owns all tutorials, opens them, and remembers which were shown on this machine.</summary>
public sealed class TutorialController : MenuPart
{
    public const string PrefScreenPrependKey = "TutorialShownForScreen";
    public const string PrefScreenGroupPrependKey = "TutorialShownForScreenGroup";
    public const string PrefModalPrependKey = "TutorialShownForModal";

    /// <summary>Missing in the folders of a version that noted tutorials as shown without having any.</summary>
    public const string HistorySetting = "TutorialHistoryKept";

    private readonly List<ScreenTutorial> screenTutorials = [];
    private readonly List<ScreenGroupTutorial> screenGroupTutorials = [];
    private readonly List<ModalTutorial> modalTutorials = [];
    private readonly Widget tutorialPanel = new() { Name = "TutorialPanel" };

    public TutorialController() => InitTutorials();

    public static TutorialController? Instance { get; private set; }

    /// <summary><c>None</c> while no page is being explained.</summary>
    public Screen activeTutorialScreenID { get; set; }

    public int currentTutorialActiveStep { get; set; }
    public SceneObject? ActiveTutorial { get; private set; }
    public MockClubUpgrade MockUpgrade { get; } = new();
    public IEnumerable<Tutorial> Catalogue => [.. screenTutorials, .. modalTutorials];

    public static bool HasShownFirstTimeTutoForScreen(Screen screenID) =>
        Instance?.Find(screenID) is not { } tutorial || Settings.Has(tutorial.ShownKey);

    public void ShowTutorialForScreen(Screen screenID, bool force)
    {
        if (Find(screenID) is not { } tutorial || !force && !ShowForAutomaticExecute(tutorial))
            return;
        CloseTutorial();
        activeTutorialScreenID = screenID;
        tutorial.ShowTutorialModal();
        AnalyticsEventLogger.LogEvent("faq/tutorial", "screen", $"{screenID}", false);
    }

    /// <summary>True when the group has one, shown or not.</summary>
    public bool ShowTutorialForScreenGroup(UIConstants.ScreenGroups screenGroup, bool force)
    {
        if (screenGroupTutorials.Find(known => known.ScreenGroup == screenGroup) is not { } tutorial)
            return false;
        currentTutorialActiveStep = 0;
        if (!force && !ShowForAutomaticExecute(tutorial))
            return true;
        CloseTutorial();
        tutorial.ShowTutorialModal();
        return true;
    }

    public void ShowTutorialForModal(Modal modalID, bool autoExecute)
    {
        ModalTutorial? tutorial = modalTutorials.Find(known => known.modalID == modalID);
        if (tutorial == null || autoExecute && !ShowForAutomaticExecute(tutorial))
            return;
        EndTutorial();
        tutorial.ShowTutorialModal();
        AnalyticsEventLogger.LogEvent("faq/tutorial", "screen", $"{modalID}", false);
    }

    /// <summary>True the first time that it is asked of a tutorial.</summary>
    public bool ShowForAutomaticExecute(Tutorial tutorial)
    {
        if (!Catalogue.Concat(screenGroupTutorials).Contains(tutorial) || Settings.Has(tutorial.ShownKey))
            return false;
        Settings.Set(tutorial.ShownKey, 1);
        return true;
    }

    public bool HasValidTutorial(UIConstants.ScreenGroups screenGroup) =>
        screenGroupTutorials.Exists(known => known.ScreenGroup == screenGroup);

    public void CloseTutorial()
    {
        ActiveTutorial?.SetActive(false);
        ActiveTutorial?.Destroy();
        ActiveTutorial = null;
    }

    public void EndTutorial()
    {
        CloseTutorial();
        activeTutorialScreenID = Screen.None;
    }

    public void ClearTutorialHistory()
    {
        foreach (Tutorial tutorial in Catalogue)
            Settings.Delete(tutorial.ShownKey);
    }

    protected override void OnCreated()
    {
        if (Instance.Exists() && Instance != this)
        {
            Remove();
            return;
        }
        Instance = this;
        Object.AddChild(tutorialPanel);
        Hear<TutorialModalOpts>(InitTutorialModal);
        Hear<FirstTimeTutorialModalOpts>(InitTutorialModal);
        if (Settings.Has(HistorySetting))
            return;
        ClearTutorialHistory();
        Settings.Set(HistorySetting, 1);
    }

    protected override void OnUpdate()
    {
        if (Input.Control && Input.WasPressed(Key.B) && InterfaceHost.Focused is not TextField && SettingsModal.IsDeveloper)
            ClearTutorialHistory();
    }

    protected override void OnDestroyed()
    {
        if (Instance != this)
            return;
        Instance = null;
    }

    private void InitTutorials()
    {
        screenTutorials.AddRange(
            new OnboardingTutorialLanding(Screen.OnboardingLanding),
            new OnboardingStartClubLevelTutorial(Screen.OnboardingStartClubLevel),
            new OnboardingTacticsTutorial(Screen.OnboardingTactics),
            new OnboardingMatchPackTutorial(Screen.OnboardingMatchPack),
            new OnboardingComplete(Screen.OnboardingCompleteLanding),
            new PlayerExchangeTutorial(Screen.PlayerExchangeOptions),
            new GeneralPlayerExchangeTutorial(Screen.PlayerExchange),
            new ChallengePlayerExchangeTutorial(Screen.PlayerExchangeChallenge),
            new TrainingTutorial(Screen.Facilities));
        modalTutorials.Add(new DrillSelectionModalTutorial(Modal.TrainingDrillsSelection));
    }

    private ScreenTutorial? Find(Screen screenID) => screenTutorials.Find(known => known.ScreenID == screenID);

    private void InitTutorialModal(TutorialModalOpts request) => OpenHolder(request);

    private void InitTutorialModal(FirstTimeTutorialModalOpts request) => OpenHolder(request);

    private void OpenHolder(BaseModalEvent request)
    {
        ActiveTutorial = Resources.Load<SceneObject>($"{UIConstants.ModalResourcePath}{request.ModalID}Modal")!;
        ActiveTutorial.Name = $"{request.ModalID}Modal";
        tutorialPanel.AddChild(ActiveTutorial).Get<TutorialHolder>()!.InitModal(request);
    }
}
