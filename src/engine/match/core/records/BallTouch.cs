namespace ME;

/// <param name="actionData">What was known of the play, as "key | value".</param>
/// <param name="stateData">The same of the state.</param>
public record BallTouch(v3d posOfTouch, TeamID teamTouch, int teamMember, float timeOfTouch,
    IReadOnlyList<string> actionData, IReadOnlyList<string> stateData);
