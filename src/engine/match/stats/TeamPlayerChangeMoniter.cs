namespace ME;

/// <summary>Tells of every player who is seen on the pitch for the first time after the match has begun.</summary>
public class TeamPlayerChangeMoniter
{
    private readonly HashSet<int> homeLastChange = new(), awayLastChange = new();
    private bool init;

    public event Action<TeamID, int>? onTeamChange;

    /// <summary>Once for a check, however many have come on.</summary>
    public event Action? onHomeTeamChange, onAwayTeamChange;

    public void PerformTeamCompositionChangeCheck(cState shown)
    {
        if (MeetsNewPlayers(shown, TeamID.HOME, homeLastChange))
            onHomeTeamChange?.Invoke();
        if (MeetsNewPlayers(shown, TeamID.AWAY, awayLastChange))
            onAwayTeamChange?.Invoke();
        init = true;
    }

    private bool MeetsNewPlayers(cState shown, TeamID side, HashSet<int> seen)
    {
        bool found = false;
        foreach (cPlayerState player in shown.teams[side].players)
        {
            if (!seen.Add(player.playerNum) || !init)
                continue;
            onTeamChange?.Invoke(side, player.playerNum);
            found = true;
        }
        return found;
    }
}
