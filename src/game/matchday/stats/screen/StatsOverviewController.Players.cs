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

    public void InitPlayerToggleButtons()
    {
        foreach (TeamID side in MatchSides.Both)
        {
            foreach (int number in PlayerPositionRecorder.Instance.GetAllPlayersOnTeam(side).Order())
                CreateNewPlayerButton(number, side, validityCheck: true);
        }
    }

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
        foreach (cTeam team in cMatch.instance.teams)
        {
            foreach (int number in team.players.Keys)
                CreateNewPlayerButton(number, team.homeAway, validityCheck: true);
        }
    }

    public void CreateNewPlayerButton(int id, TeamID team, bool validityCheck)
    {
        if (!playerButtons.ContainsKey((team, id)) && GeneratePlayerToggleButton(id, team, validityCheck) is { } button)
            playerButtons[(team, id)] = button;
    }

    /// <summary>None for somebody without a name, or who has not played.</summary>
    private PlayerToggleButton? GeneratePlayerToggleButton(int playerNum, TeamID team, bool validityCheck)
    {
        MatchEventManager log = MatchEventManager.Instance;
        if (validityCheck && (log.IndexToPlayerName(team, playerNum) == "NOT FOUND"
            || log.GetSurname(team, playerNum) == "NO NAME" || !log.DidPlayerTakePartInMatch(team, playerNum)))
            return null;
        PlayerToggleButton button = playerToggleParent.AddChild(new PlayerToggleButton(playerNum, team)
        {
            Name = $"{team} {playerNum}", Changed = _ => SetSelectedTeam(selectedTeam),
        });
        button.SetActive(team == selectedTeam);
        return button;
    }

    public void OnFilterAllPlayers(bool val)
    {
        SetFilterAllPlayersState(val);
        Refresh();
    }

    private void SetFilterAllPlayersState(bool val)
    {
        foreach (PlayerToggleButton button in ButtonsOfSelectedTeam)
            button.ForceValue(val);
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
