namespace Zavo;

/// <summary>Which players are in the drawings and counts.</summary>
public sealed partial class StatsOverviewController
{
    private readonly SortedDictionary<(TeamID Side, int Number), PlayerToggleButton> playerButtons = [];

    private IEnumerable<PlayerToggleButton> ButtonsOfSelectedTeam =>
        playerButtons.Values.Where(button => button.myTeam == selectedTeam);

    public bool ShouldPlayerBeRendererd(int playerNum, TeamID team) =>
        team == selectedTeam && IsPlayerFilteredOut(team, playerNum);

    /// <summary>True for one who is drawn, of either side.</summary>
    public bool IsPlayerFilteredOut(TeamID team, int playerNum) =>
        playerButtons.GetValueOrDefault((team, playerNum))?.GetValue() == true;

    /// <summary>Gives everybody who has taken part his button, in the order of their numbers.</summary>
    public void RefreshPlayerFilterButtons()
    {
        foreach (cTeam team in cMatch.instance.teams)
        {
            foreach (int number in team.playerCache.Keys)
                CreateNewPlayerButton(number, team.homeAway, validityCheck: true);
        }
        foreach ((int place, PlayerToggleButton button) in playerButtons.Values.Index())
            button.SiblingIndex = place;
    }

    public void CheckForMissingPlayers()
    {
        foreach (TeamID side in MatchSides.Both)
            PlayerPositionRecorder.Instance.GetAllPlayersOnTeam(side)
                .ForEach(number => CreateNewPlayerButton(number, side, true));
    }

    public void CreateNewPlayerButton(int id, TeamID team, bool validityCheck)
    {
        MatchEventManager log = MatchEventManager.Instance;
        bool isKnown = log.IndexToPlayerName(team, id) != "NOT FOUND" && log.DidPlayerTakePartInMatch(team, id);
        if (playerButtons.ContainsKey((team, id)) || validityCheck && !isKnown)
            return;
        var button = new PlayerToggleButton(id, team) { Name = $"{team} {id}", Changed = _ => SetSelectedTeam(selectedTeam) };
        playerButtons[(team, id)] = playerToggleParent.AddChild(button);
        button.SetActive(team == selectedTeam);
    }

    public void OnFilterAllPlayers(bool val)
    {
        foreach (PlayerToggleButton button in ButtonsOfSelectedTeam)
            button.ForceValue(val);
        Refresh();
    }

    public void ForceAllFilteredPlayerValues(bool val)
    {
        foreach (PlayerToggleButton button in playerButtons.Values)
            button.ForceValue(val);
    }

    public void ClearExtraButtonInfo()
    {
        foreach (PlayerToggleButton button in playerButtons.Values)
            button.SetDisplayText("");
    }

    public void SetButtonExtraInfo(MatchEventType toGet)
    {
        foreach (PlayerToggleButton button in playerButtons.Values)
            button.SetDisplayText(MatchEventManager.Instance.GetStatsDataForButton(toGet, button.myTeam, button.playerNum));
    }
}
