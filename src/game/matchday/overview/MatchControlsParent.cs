/*
 * Offers the choice of names above the players and of their fitness, and applies it to the match
 * scene. Fill lays out a row of buttons for each, loads the stored choices into the SeController
 * and binds the buttons through SetupToggles. A click marks its button as the chosen one of its
 * row, then changes both the scene and the settings. The SeController must exist before Fill runs.
 * When the match quits, the buttons lose their click handlers.
 */
using static ME.Data.MatchdayConstants;

namespace Zavo;

/// <summary>Whose names stand above the players, and whether their fitness shows. Both are kept for the next match.</summary>
public sealed class MatchControlsParent : Component
{
    /// <summary>
    /// These numbers are written to the settings, so changing one would change what a stored choice
    /// means.
    /// </summary>
    private const int NoNames = 0, NearTheBall = 1, AllNames = 2;
    private const float SwitchSeconds = 0.2f;
    private const string FitnessKey = "ShowPlayerFitness";

    /// <summary>The developers' options open under <see cref="debugParent"/> the next time.</summary>
    public static bool DebugOnControls;

    public readonly Widget debugParent = new() { Name = "DebugParent" };

    private readonly Button HidePlayersToggle = Choice("HidePlayersToggle"), ShowPlayersToggle = Choice("ShowPlayersToggle"),
        ShowAllPlayersToggle = Choice("ShowAllPlayersToggle"), HideFitnessToggle = Choice("HideFitnessToggle"),
        ShowFitnessToggle = Choice("ShowFitnessToggle");
    private Routine? switching;

    public static MatchControlsParent? Instance => Scenes.FindFirst<MatchControlsParent>();

    private static SeController Scene => SeController.instance;

    public void Fill(Widget card)
    {
        AddGroup(OverviewTranslationKeys.playerNames, HidePlayersToggle, ShowPlayersToggle, ShowAllPlayersToggle);
        AddGroup(OverviewTranslationKeys.showFitness, HideFitnessToggle, ShowFitnessToggle);
        card.AddChild(debugParent);
        InitDebug();
        card.Add(this);
        // Without a stored choice the scene's own value stands. The clamp keeps an odd number
        // within the modes, so that a stored 5 becomes 2.
        Scene.showPlayerNames = Math.Clamp(Settings.GetInt(PREFS_SHOW_PLAYER_NAMES, Scene.showPlayerNames), NoNames, AllNames);
        Scene.ShouldShowPlayerFitness = Settings.GetInt(FitnessKey) == 1;
        // This has to follow the loading above, because the marks are set from the scene's values.
        SetupToggles();
        PageSlots.Instance.MatchQuitting += NullifyInstance;

        void AddGroup(string key, params Widget[] choices)
        {
            card.AddChild(new Text(Translation.GetText(key), Look.BodyStrong));
            card.AddChild(new Row { Gap = 16, Content = choices });
        }
    }

    /// <summary>Only developers open it.</summary>
    public void InitDebug() => debugParent.SetActive(false);

    public void SetupToggles()
    {
        Bind(ShowPlayersToggle, OverviewTranslationKeys.nearbyPlayers, Scene.ShouldShowPlayerNames,
            () => ChooseNames(NearTheBall));
        Bind(ShowAllPlayersToggle, OverviewTranslationKeys.allPlayers, Scene.ShouldShowAllPlayerNames,
            () => ChooseNames(AllNames));
        Bind(HidePlayersToggle, "off", Scene.ShouldHidePlayerNames, () => ChooseNames(NoNames));
        Bind(HideFitnessToggle, "off", !Scene.ShouldShowPlayerFitness,
            static () => Settings.Set(FitnessKey, Scene.showPlayerFitness = 0));
        Bind(ShowFitnessToggle, "on", Scene.ShouldShowPlayerFitness,
            static () => Settings.Set(FitnessKey, Scene.showPlayerFitness = 1));
    }

    /// <summary>Real seconds: the choice is made in a pause.</summary>
    public static IEnumerable<Wait> SwitchNameMode(int val)
    {
        // A change to names goes through mode 1 first and reaches val 0.2 seconds later, so that
        // none to all runs 0, 1, 2.
        Scene.showPlayerNames = NearTheBall;
        yield return Wait.RealSeconds(SwitchSeconds);
        Scene.showPlayerNames = val;
    }

    public void NullifyInstance()
    {
        foreach (Button toggle in (Button[])[HidePlayersToggle, ShowPlayersToggle, ShowAllPlayersToggle,
            HideFitnessToggle, ShowFitnessToggle])
            toggle.Clicked = null;
    }

    private static Button Choice(string name) => new(" ") { Name = name, Grow = 1 };

    private static void Bind(Button toggle, string key, bool isOn, Action choose)
    {
        (toggle.Text, toggle.IsChosen) = (MatchdayData.instance.GetTranslation.Execute(key), isOn);
        toggle.Clicked = () =>
        {
            // The other choices are found as siblings, so each group needs a row of its own. In a
            // shared row, choosing a fitness would clear the mark for the names.
            foreach (Button other in toggle.Parent!.Children.OfType<Button>())
                other.IsChosen = other == toggle;
            choose();
        };
    }

    private void ChooseNames(int mode)
    {
        // A switch that still waits would otherwise overwrite the new choice. After all names and
        // then quickly none, the names would come back.
        switching?.Stop();
        if (mode == NoNames)
            Scene.showPlayerNames = NoNames;
        else
            switching = Scene.StartRoutine(SwitchNameMode(mode));
        // Stored without waiting for the switch, so that the choice is kept even if the match ends
        // before it is through.
        Settings.Set(PREFS_SHOW_PLAYER_NAMES, mode);
    }
}
