namespace ME;

/// Tilts the decisions of the computer's side by a profile, and follows how long it has had the ball.
public partial class MatchBotAI
{
    public static MEBotProfileData? overrideProfile;
    public static bool UseOverrideProfile;

    public MatchBotProfile CurrentProfile = new();
    public float POBTime, durationOnBall;
    public int lastPlayer = -1;
    public TeamID lastTeam = TeamID.NONE;

    public MatchBotAI() => throw new NotImplementedException();

    public static void SetOverrideProfile(MEBotProfileData toOverride)
    {
        overrideProfile = toOverride;
        UseOverrideProfile = true;
    }

    public void OnStateLoaded(cState state) => throw new NotImplementedException();
    public bool ShouldBotSprint(TeamID teamInPlay) => throw new NotImplementedException();
    public bool ShouldBotUseAbility(Qev_SpecialAbilitiesData.InputType inputType) => throw new NotImplementedException();
    public void OnRollback(float time) => POBTime = -1f;
}
