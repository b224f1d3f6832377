namespace ME;

/// <summary>What the controls may ask before they hand in a dribble, which would else wipe out a kick just pressed.</summary>
public partial class MatchInputs
{
    private const float dribbleAfterKickSeconds = 1f;

    public static bool CanInputOverride(MatchInput newInput, MatchInput? oldInput) =>
        oldInput == null || newInput.type != MatchInput.Type.Dribble || oldInput.type == MatchInput.Type.Dribble
        || newInput.time - oldInput.time > TimeDribbleCanOverrideAt;

    public bool EnoughTimePassedSinceLastInputForDribble(float timeOfDribbleWanted, TeamID team) =>
        (team == TeamID.HOME ? HomeInput : AwayInput) is not { } last
            || timeOfDribbleWanted - last.time > dribbleAfterKickSeconds;
}
