using System.Reflection;
using Newtonsoft.Json.Linq;

namespace ME;

/// <summary>Tilts the decisions of the computer's side by a profile, and follows how long its player has had the ball.</summary>
public partial class MatchBotAI
{
    private const int balancedDivision = 5;

    public static MEBotProfileData? overrideProfile;
    public static bool UseOverrideProfile;

    public readonly MatchBotProfile CurrentProfile = new();
    [NotCarried] public float POBTime;
    public float durationOnBall;
    public int lastPlayer = -1;
    public TeamID lastTeam = TeamID.UNDEFINED;

    public MatchBotAI()
    {
        SeController.instance.OnRollback += OnRollback;
        MEBotProfileData? chosen = UseOverrideProfile ? overrideProfile : null;
        UseOverrideProfile = false;
        overrideProfile = null;
        // Two computer sides play each other at their best football, not at the strength a person needs.
        int division = cMatch.instance.UserTeam.isBot ? balancedDivision : cMatch.CurrentQevDivision;
        CurrentProfile.PassInBotData(chosen ?? MatchBotProfile.ForDivision(division));
    }

    /// <summary>Serves the next match only.</summary>
    public static void SetOverrideProfile(MEBotProfileData toOverride)
    {
        overrideProfile = toOverride;
        UseOverrideProfile = true;
    }

    /// <summary>What the server leaves out, or sends as nonsense, keeps its default and not the division's value.</summary>
    public static void SetOverrideProfile(JObject profileToUse)
    {
        var profile = new MEBotProfileData();
        foreach (FieldInfo field in typeof(MEBotProfileData).GetFields())
        {
            if (!profileToUse.TryGetValue(field.Name, StringComparison.OrdinalIgnoreCase, out JToken? value))
                continue;
            if (value.Type is not (JTokenType.Float or JTokenType.Integer))
                continue;
            float number = (float)(double)value;
            if (float.IsFinite(number))
                field.SetValue(profile, Math.Clamp(number, -10000f, 10000f));
        }
        SetOverrideProfile(profile);
    }

    public void UpdateBotProfile(MEBotProfileData profileToUse) => CurrentProfile.PassInBotData(profileToUse);

    public void OnStateLoaded(cState state)
    {
        if (state.playerOnBall == lastPlayer && state.teamInPlay == lastTeam)
        {
            durationOnBall += state.nextStateTime - state.time;
            return;
        }
        lastPlayer = state.playerOnBall;
        lastTeam = state.teamInPlay;
        durationOnBall = 0f;
        POBTime = state.time;
    }

    public bool ShouldBotSprint(TeamID teamInPlay) =>
        cMatch.instance.teams[teamInPlay].isBot && durationOnBall > CurrentProfile.TimeToSprint;

    public bool ShouldBotUseAbility(Qev_SpecialAbilitiesData.InputType inputType) =>
        DeterministicRandoms.Noise.Int(Qev_SpecialAbilitiesData.GetBotAbilityUseChance(inputType)) == 0;

    public void OnRollback(float time) => POBTime = -1f;
}
