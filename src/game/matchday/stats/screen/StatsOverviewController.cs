using Keys = Zavo.StatsTranslationKeys;

namespace Zavo;

/// <summary>The statistics of the match so far, one side and one view at a time, as a drawing and as counts.</summary>
public sealed partial class StatsOverviewController : Row
{
    private static readonly string[] viewKeys =
        [Keys.possession, Keys.passes, Keys.tackle, Keys.shots, Keys.dribble, Keys.ballPosition, Keys.playerPosition];

    private TeamID selectedTeam = TeamID.HOME;
    private OverviewMenuOptions? lastSelectedOption;
    private bool init;

    public static StatsOverviewController? Instance => Scenes.Find(nameof(StatsOverviewController)) as StatsOverviewController;

    public PitchDrawing Pitch { get; }

    /// <summary>Sets the screen up the first time, and brings it up to date every time.</summary>
    public void Init(bool international)
    {
        if (!init)
        {
            InitTeamButtons();
            InitPlayerToggleButtons();
            MatchEventManager log = MatchEventManager.Instance;
            log.PlayersAdded += RefreshPlayerFilterButtons;
            log.Emptied += Pitch.Heatmaps.Cleanup;
            log.Dropped += Destroy;
        }
        init = true;
        RefreshPlayerFilterButtons();
        SetSelectedTeam(selectedTeam);
    }

    public bool AreStatsOpen() => init && lastSelectedOption == OverviewMenuOptions.Players;

    public TeamID GetSelectedTeam() => selectedTeam;

    public void SetSelectedTeam(TeamID team)
    {
        selectedTeam = team;
        (leftTeamSelectButton.IsChosen, rightTeamSelectButton.IsChosen) = (team == TeamID.HOME, team == TeamID.AWAY);
        foreach (PlayerToggleButton button in playerButtons.Values)
            button.SetActive(button.myTeam == team);
        filterAllPlayers.SetQuietly(ButtonsOfSelectedTeam.All(static button => button.GetValue()));
        Refresh();
    }

    public void OnLeftTeamToggle() => SetSelectedTeam(TeamID.HOME);

    public void OnRightTeamToggle() => SetSelectedTeam(TeamID.AWAY);

    public void Refresh() => OnDropdownValueChange(optionsSelectDropdown.Chosen);

    public void OnDropdownValueChange(int newValue)
    {
        var view = (OverviewMenuOptions)newValue;
        lastSelectedOption = view;
        ClearDrawings();
        foreach (Category category in categories)
            category.Button.SetActive(category.View == view);
        // The thirds begin with the one that is attacked; in the drawings the sides keep their ends.
        ShowDirection(isLeftwards: view == OverviewMenuOptions.Possession || selectedTeam == TeamID.HOME);
        Draw(view);
        SetAdditionalDataForButtons();
    }

    public static List<string> GetDropdownOptions() => [.. Enumerable.Range(0, viewKeys.Length).Select(GetDropdownText)];

    public static string GetDropdownText(int view) => Translation.GetText(viewKeys.ElementAtOrDefault(view) ?? $"{view}");

    public static string GetRichColouredText(string text, Colour colour) => $"<color={colour.ToHex()}>{text}</color>";

    public static string MetersToString(int metres) =>
        metres > 1000 ? (metres / 1000f).ToString(Writing.Culture) + "km" : $"{metres}m";

    private void ClearDrawings()
    {
        Pitch.Events.Cleanup();
        Pitch.Arrows.CleanupArrows();
        Pitch.Crosses.CleanupCrosses();
        Pitch.Heatmaps.CloseHeatmaps();
        Pitch.Players.ClearPlayers();
        thirds.HideThirdsData();
        ClearExtraButtonInfo();
    }

    private void Draw(OverviewMenuOptions view)
    {
        switch (view)
        {
            case OverviewMenuOptions.Possession:
                thirds.SetPossessionThirdData(selectedTeam);
                break;
            case OverviewMenuOptions.Pass:
                PassRenderer.DrawPasses(this);
                break;
            case OverviewMenuOptions.Tackle:
                IncidentRenderer.DrawIncidents(this);
                TackleRenderer.DrawTackles(this);
                break;
            case OverviewMenuOptions.Shot:
                ShotRenderer.DrawShots(this);
                break;
            case OverviewMenuOptions.Dribbles:
                DribbleRenderer.DrawDribbles(this);
                break;
            case OverviewMenuOptions.Ball:
                Pitch.Heatmaps.DisplayBallHeatmapVisual();
                break;
            case OverviewMenuOptions.Players:
                Pitch.Heatmaps.DoWeNeedToRenderHeatmapsCheck();
                break;
        }
    }
}
