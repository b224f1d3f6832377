/*
 * Builds a fresh VEASample from the match's history, one record for each state in which a man in
 * control did something that RecordOf knows. Each call replaces ActiveSample, which stays empty of
 * records if nothing fits.
 */
using VisualEngine;

namespace ME;

/// <summary>Describes a passage of a match by what the men on the ball did.</summary>
public sealed class MatchScenarioSampler
{
    /// <summary>The passage that was described last.</summary>
    public VEASample? ActiveSample { get; private set; }

    /// <param name="time">When the passage ends.</param>
    public void CreateScenarioSample(cMatch match, float time, float duration)
    {
        ActiveSample = new VEASample();
        float start = MathF.Max(time - duration, 0);
        foreach (cState state in match.stateHistory)
        {
            // A state counts if it overlaps the passage. With time 100 and duration 10, one from
            // 85 to 92 is taken, one ending at 90 or starting at 100 is not. Its record still
            // bears the time 85.
            if (state.time >= time || state.nextStateTime <= start || state.engineStateVal != engineStates.PLAYER_IN_CONTROL
                || RecordOf(state.action) is not { } record)
                continue;
            record.PopulateEssentialData(state.time, state.playerOnBall, state.teamInPlay == TeamID.HOME,
                match.ball.getPositionAbs(state.time).toVector3(true));
            ActiveSample.VEAs.Add(record);
        }
    }

    private static VEA? RecordOf(actions action) => action switch
    {
        actions.PASS or actions.LONG_BALL or actions.SPACE_BALL or actions.CROSS or actions.KEEPER_KICK or actions.GOAL_KICK =>
            new VEAPass(),
        actions.DRIBBLE => new VEADribble(),
        actions.SHOOT or actions.PENALTY => new VEAShot(),
        actions.THROW_IN => new VEAThrowIn(),
        _ => null,
    };
}
