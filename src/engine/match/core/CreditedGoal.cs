namespace ME;

/// <summary>Who is named for a goal. The man who touched the ball last need not be the one who scored.</summary>
public record CreditedGoal(TeamID side, cPlayerID scorer, cPlayerID assister, int goalType);
