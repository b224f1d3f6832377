/*
 * Loads a fixture into the shared hub and lets the hub's Validate judge it, handing back the
 * exception's message as the problem. The hub isn't cleared again afterwards.
 */
using ME;
using ME.Data;

namespace VelderSpace;

public static class MatchStart
{
    /// <summary>Why this match can't be played, or null when nothing is missing.</summary>
    public static string? ProblemOf(FixtureInformation? fixture)
    {
        MatchdayData hub = MatchdayData.Instance;
        // Old teams could otherwise stand in for parts this fixture lacks.
        hub.Reset();
        try
        {
            // With no fixture Validate still runs, on the reset hub.
            if (fixture != null)
            {
                var view = new MatchdayFixture();
                view.SetFixtureInfo(fixture);
                hub.SetFixture(view);
                if (fixture.Data is { home: not null, away: not null })
                {
                    hub.SetHomeTeam(fixture.Data.home);
                    hub.SetAwayTeam(fixture.Data.away);
                }
            }
            hub.Validate();
            return null;
        }
        catch (MatchdayNotValidException invalid)
        {
            return invalid.Message;
        }
    }
}
