/*
 * Builds the figures of the statistics screen from two sources. Counts for each player mostly come
 * from the sheet through OfEveryone, while most totals and categories are counted from the event
 * log through Seen, which holds back events the viewer has not reached. The isShown filter narrows
 * the totals, but OfEveryone lists the whole sheet. Callers read the returned arrays by position,
 * so their order must stay.
 */
namespace ME;

/// <summary>The figures of the statistics screen. Totals count only what was seen, and only the players that are shown.</summary>
public partial class TeamEventData
{
    /// <summary>All passes and crosses; long, normal, short and through passes; crosses.</summary>
    public StatsForMenuDisplay[] GetStatsForPasses(Func<int, bool> isShown)
    {
        PassType[] kinds = [PassType.Long, PassType.Normal, PassType.Short, PassType.Through];
        // The category keys are the PassType values themselves and the text "Cross"; Count must
        // use the same keys to raise them.
        var all = new StatsForMenuDisplay([.. kinds, "Cross"]) { stats = OfEveryone(static player => player.passesMade) };
        StatsForMenuDisplay[] figures = [all, new(), new(), new(), new(), new()];
        foreach (MatchEvent happened in Seen().Where(happened => happened.Team == team))
        {
            // The figure's place follows from kinds: Short has index 2 there, so it lands in
            // figures[3].
            if (happened is PassEvent { EventType: MatchEventType.Pass } pass && isShown(pass.PassedBall))
                Count(pass.PassType, figures[1 + Array.IndexOf(kinds, pass.PassType)], pass.PassedBall);
            else if (happened is CrossEvent cross && isShown(cross.Passed))
                Count("Cross", figures[5], cross.Passed);
        }
        return figures;

        void Count(object category, StatsForMenuDisplay figure, int passer)
        {
            all.AddCategory(category);
            // Only the total rises here, since the passer's own count already came from the sheet
            // and Add would count the pass twice.
            all.total++;
            figure.Add(passer);
        }
    }

    /// <summary>Tackles made, tackles failed, interceptions, warnings, aerial challenges.</summary>
    public StatsForMenuDisplay[] GetStatsForTackles(Func<int, bool> isShown)
    {
        StatsForMenuDisplay made = new() { stats = OfEveryone(static player => player.tacklesMade) },
            intercepts = new() { stats = OfEveryone(static player => player.intercepts) },
            warnings = new() { stats = OfEveryone(static player => player.warnings) },
            failed = new(), aerial = new();
        // The loop below meets no warnings, so their total is summed from the sheet.
        warnings.total = warnings.stats.Where(of => isShown(of.Key)).Sum(static of => of.Value);
        foreach (MatchEvent happened in Seen())
        {
            // This stands before the team check because a failed tackle is logged for the side
            // that kept the ball.
            if (happened is FailedTackle miss && miss.GetFailedTeam == team && isShown(miss.GetPlayerWhoFailed))
                failed.Add(miss.GetPlayerWhoFailed);
            if (happened.Team != team || !isShown(happened.PlayerOnBall))
                continue;
            if (happened is TackleEvent)
                made.total++;
            else if (happened is InterceptedPassEvent)
                intercepts.total++;
            else if (happened is ArialChallengeEvent)
                aerial.Add(happened.PlayerOnBall);
        }
        return [made, failed, intercepts, warnings, aerial];
    }

    public StatsForMenuDisplay GetStatsForShots(Func<int, bool> isShown)
    {
        var shots = new StatsForMenuDisplay("OffTarget", "OnTarget", "Goal", "Blocked")
        {
            stats = OfEveryone(static player => player.shotsOnGoal),
        };
        foreach (MatchEvent happened in Seen().Where(happened => happened.Team == team && isShown(happened.PlayerOnBall)))
        {
            // Own goals are left out; other goals count as shots in the total.
            if (happened is not (ShotEvent or ScoreEvent { OwnGoal: false }))
                continue;
            shots.total++;
            if (happened is ShotEvent shot)
            {
                shots.AddCategory(shot.ShotOnTarget ? "OnTarget" : shot.ShotBlocked ? "Blocked" : "OffTarget");
                continue;
            }
            // The scorer's number is a category too: a goal by player 9 raises both 9 and "Goal"
            // by one.
            shots.AddCategory(happened.PlayerOnBall);
            shots.AddCategory("Goal");
        }
        return shots;
    }

    /// <summary>Dribbles, and their metres.</summary>
    public StatsForMenuDisplay[] GetStatsForDribbles(Func<int, bool> isShown)
    {
        StatsForMenuDisplay count = new() { stats = OfEveryone(static player => player.dribbleCount) }, metres = new();
        foreach (int player in GetTeamPlayers.Where(isShown))
        {
            // Both dribble figures take their totals from the sheet, not from Seen.
            count.total += sheet[player].dribbleCount;
            // Each player is rounded before the sum, so 10.4 and 10.4 metres total 20, not 21.
            metres.Add(player, (int)MathF.Round(sheet[player].distanceDribbled));
        }
        return [count, metres];
    }

    /// <summary>
    /// Only shown players get an entry, and GetStat answers 0 for the others.
    /// </summary>
    public StatsForMenuDisplay GetStatsForDistance(Func<int, bool> isShown) => new()
    {
        stats = GetTeamPlayers.Where(isShown).ToDictionary(static player => player,
            player => (int)MathF.Round(PlayerPositionRecorder.Instance.GetPlayerDistanceMoved(team, player))),
    };

    /// <summary>
    /// The query is lazy: each loop over it reads the log and the clock afresh.
    /// </summary>
    private static IEnumerable<MatchEvent> Seen() =>
        MatchEventManager.Instance.AllEvents.Where(static happened => ShownClock.HasShown(happened.Time));

    /// <summary>
    /// Each call makes a new dictionary, so adding to a figure leaves the sheet alone.
    /// </summary>
    private Dictionary<int, int> OfEveryone(Func<StatsFromMatch, int> count) =>
        GetTeamPlayers.ToDictionary(static player => player, player => count(sheet[player]));
}
