using Newtonsoft.Json.Linq;

namespace Engine.Tests.Core;

public class MatchBotTests
{
    [Theory]
    [InlineData(0, 0.25f)]
    [InlineData(1, 0.25f)]
    [InlineData(5, 1f)]
    [InlineData(10, 10f)]
    [InlineData(11, 0.25f)]
    public void An_unknown_division_plays_like_the_strongest(int division, float secondsBetweenTackles) =>
        Assert.Equal(secondsBetweenTackles, MatchBotProfile.ForDivision(division).TimeBetweenTackles);

    [Fact]
    public void A_partial_profile_from_the_server_keeps_the_defaults_for_the_rest()
    {
        cMatch.CurrentQevDivision = 10;
        MatchBotAI.SetOverrideProfile(
            JObject.Parse("""{ "timeToSprint": 3, "MODDED_PASS_WEIGHT": "many", "ShotAccuracyBoost": 1e300 }"""));
        MEBotProfileData profile = MatchBotAI.overrideProfile!;
        (MatchBotAI.overrideProfile, MatchBotAI.UseOverrideProfile) = (null, false);
        Assert.Equal((3f, 0f, 0f), (profile.TimeToSprint, profile.MODDED_PASS_WEIGHT, profile.ShotAccuracyBoost));
        Assert.Equal((1f, 10f), (profile.TimeBetweenTackles, profile.MaxRadiusError));
    }
}
