namespace ME;

/// <summary>One side's touches by player number, each in the order of the match.</summary>
public class MatchTouches(TeamID team, IEnumerable<BallTouch> touches)
{
    public readonly TeamID team = team;

    public readonly Dictionary<int, List<BallTouch>> allPlayerTouches =
        touches.Where(touch => touch.teamTouch == team).GroupBy(touch => touch.teamMember)
            .ToDictionary(own => own.Key, own => own.ToList());

    public List<BallTouch>? GetPlayersTouches(int player) => allPlayerTouches.GetValueOrDefault(player);
}
