using Colours = Zavo.StatsColourStore;
using Keys = Zavo.StatsTranslationKeys;
using View = Zavo.OverviewMenuOptions;

namespace Zavo;

/// <summary>The categories of events, and the counts beside them and beside the players.</summary>
public sealed partial class StatsOverviewController
{
    private readonly Category[] categories;

    private delegate ref bool Switch();

    private sealed record Category(View? View, RadialButton Button);

    /// <summary>The categories of a view stand in the order of its figures.</summary>
    private Category[] Categories() =>
    [
        Make(View.Pass,   Keys.launched,        Colours.longPass,        static () => ref PassRenderer.shouldDrawLong),
        Make(View.Pass,   Keys.normal,          Colours.normalPass,      static () => ref PassRenderer.shouldDrawNormal),
        Make(View.Pass,   Keys.shortPass,       Colours.shortPass,       static () => ref PassRenderer.shouldDrawShort),
        Make(View.Pass,   Keys.through,         Colours.throughPass,     static () => ref PassRenderer.shouldDrawThrough),
        Make(View.Pass,   Keys.crosses,         Colours.cross,           static () => ref PassRenderer.shouldDrawCrosses),
        Make(View.Tackle, Keys.tackle,          Colours.normalTackle,    static () => ref TackleRenderer.drawNormal),
        Make(View.Tackle, Keys.failedTackles,   Colours.failedTackle,    static () => ref TackleRenderer.drawFailed),
        Make(View.Tackle, Keys.intercepts,      Colours.intercept,       static () => ref TackleRenderer.drawIntercepts),
        Make(View.Tackle, Keys.incident,        Colours.foul,            static () => ref IncidentRenderer.drawIncidents),
        Make(View.Tackle, Keys.arialChallenges, Colours.aerialChallenge, static () => ref TackleRenderer.drawArialChallenges),
        Make(View.Shot,   Keys.goals,           Colours.goal,            static () => ref ShotRenderer.drawGoals),
        Make(View.Shot,   Keys.onTargetShots,   Colours.onTargetShot,    static () => ref ShotRenderer.drawOnTarget),
        Make(View.Shot,   Keys.offTargetShots,  Colours.offTargetShot,   static () => ref ShotRenderer.drawOffTarget),
        Make(View.Shot,   Keys.blockedShots,    Colours.blocked,         static () => ref ShotRenderer.drawBlocked),
        Make(null,        Keys.penalties,       Colours.penalty,         static () => ref IncidentRenderer.drawPenalties),
    ];

    private Category Make(View? view, string key, Colour colour, Switch isOn) =>
        new(view, InitRadialButton(key, colour, isOn));

    private RadialButton InitRadialButton(string key, Colour onColor, Switch isOn) =>
        new(Translation.GetText(key), onColor, isOn(), value =>
        {
            isOn() = value;
            Refresh();
        })
        {
            Name = key,
        };

    public void SetAdditionalDataForButtons()
    {
        TeamEventData sheet = MatchEventManager.Instance.GetEventData(selectedTeam);
        RadialButton[] buttons = [.. categories.Where(of => of.View == lastSelectedOption).Select(static of => of.Button)];
        filterAllPlayers.Count.Value = "";
        switch (lastSelectedOption)
        {
            case View.Pass:
                StatsForMenuDisplay[] passes = sheet.GetStatsForPasses(IsShown);
                CountFigures(passes[0], passes[1..]);
                foreach ((RadialButton button, StatsForMenuDisplay figure) in buttons.Zip(passes[1..]))
                    button.AppendExtraText($"({figure.total})");
                break;
            case View.Tackle:
                StatsForMenuDisplay[] tackles = sheet.GetStatsForTackles(IsShown);
                CountFigures(tackles[0], tackles);
                break;
            case View.Shot:
                StatsForMenuDisplay shots = sheet.GetStatsForShots(IsShown);
                Write($"({shots.total})", shots, player => Sum(
                [
                    sheet.GetGoalsScored(player), sheet.GetShotsOnTarget(player), sheet.GetShotsOffTarget(player),
                    sheet.GetShotsBlocked(player),
                ]));
                foreach ((RadialButton button, string kind) in buttons.Zip(["Goal", "OnTarget", "OffTarget", "Blocked"]))
                    button.AppendExtraText($"({shots.statsFilterCategory[kind]})");
                break;
            case View.Dribbles when sheet.GetStatsForDribbles(IsShown) is [var count, var metres]:
                Write(Dribbled(count.total, metres.total), count,
                    player => Dribbled(count.GetStat(player), metres.GetStat(player)));
                break;
            case View.Players:
                StatsForMenuDisplay covered = sheet.GetStatsForDistance(IsShown);
                Write("", covered, player => $"({Math.Max(covered.GetStat(player), 0)}m)");
                break;
        }

        void CountFigures(StatsForMenuDisplay players, StatsForMenuDisplay[] figures) => Write(
            Sum(figures.Select(static figure => figure.total)), players,
            player => Sum(figures.Select(figure => figure.GetStat(player))));

        string Sum(IEnumerable<int> counts) => $"({buttons.Zip(counts).Sum(static of => of.First.Value ? of.Second : 0)})";
    }

    private bool IsShown(int player) => ShouldPlayerBeRendererd(player, selectedTeam);

    private static string Dribbled(int count, int metres) =>
        $"({GetRichColouredText($"{count}", Colours.dribble)}/{MetersToString(metres)})";

    private void Write(string total, StatsForMenuDisplay players, Func<int, string> textOf)
    {
        filterAllPlayers.Count.Value = total;
        foreach (int player in players.stats.Keys)
        {
            CreateNewPlayerButton(player, selectedTeam, validityCheck: true);
            playerButtons.GetValueOrDefault((selectedTeam, player))?.SetDisplayText(textOf(player));
        }
    }
}
