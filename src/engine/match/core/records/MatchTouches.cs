namespace ME;

/// <summary>One side's touches by player number, each in the order of the match.</summary>
public class MatchTouches(TeamID team)
{
    public readonly TeamID team = team;
    public readonly Dictionary<int, List<BallTouch>> allPlayerTouches = [];

    public void AddTouch(BallTouch touch)
    {
        if (!allPlayerTouches.TryGetValue(touch.teamMember, out List<BallTouch>? own))
            allPlayerTouches[touch.teamMember] = own = [];
        own.Add(touch);
    }

    public List<BallTouch>? GetPlayersTouches(int player) => allPlayerTouches.GetValueOrDefault(player);

    /// <summary>Begins anew with the next match.</summary>
    public void ManyMatchesCleanup() => allPlayerTouches.Clear();
}
