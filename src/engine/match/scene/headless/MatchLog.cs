/*
 * Writes one line of text for each match state once that state has gone live. Follow walks the
 * match's history, Tell formats a state, and Name and Place shape its players and ball positions.
 * Numbers use the invariant culture, so the output is the same on every machine.
 */
using System.Globalization;

namespace ME;

/// <summary>Tells a match state by state, for whoever wants to know why somebody did something.</summary>
public sealed class MatchLog(cMatch match, TextWriter output)
{
    private int lastState;

    /// <summary>Call it once a frame.</summary>
    public void Follow()
    {
        foreach (cState state in match.stateHistory)
        {
            // A state that is not live yet stays untold and is looked at again on the next call,
            // unless a later state was told meanwhile and moved lastState past it.
            if (state.stateCount <= lastState || !state.liveUpdated)
                continue;
            lastState = state.stateCount;
            output.WriteLine(Tell(state));
        }
    }

    private string Tell(cState state)
    {
        v3d from = match.ball.getPositionAbs(state.time), to = match.ball.getPositionAbs(state.nextStateTime);
        string step = state.planPrev is { } plan ? $"{plan.intent}" : "";
        return string.Create(CultureInfo.InvariantCulture,
            $"{state.time,7:0.00} +{state.nextStateTime - state.time,5:0.00} {engineStates.GetConstantName(state.engineStateVal),-22} {Name(state.teamInPlay, state.playerOnBall),-20} {step,-12} {state.type,-12} {state.action,-14} ball {Place(from)} to {Place(to)} then {Name(state.nextTeamVal, state.nextPlayerOnBall)} {engineStates.GetConstantName(state.nextEngineStateVal)}");
    }

    /// <summary>
    /// Without a player of that number, the side and number alone are written.
    /// </summary>
    private string Name(TeamID side, int number) =>
        match.GetPlayer(number, side) is { } player ? $"{side} {number} {player.playerSetup.surName}" : $"{side} {number}";

    private static string Place(v3d point) =>
        string.Create(CultureInfo.InvariantCulture, $"({point.vx,5:0.0} {point.vy,5:0.0} {point.vz,3:0.0})");
}
