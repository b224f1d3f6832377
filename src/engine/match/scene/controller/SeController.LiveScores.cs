/*
 * Holds the scores of the day's other matches and shows them in a panel as this match goes on.
 * DrawAllCurrentGamesPlayed makes a row for each game, named by its home club's ID, and an update
 * finds the row again by that name. UpdateLiveScore walks through seLiveScores with one cursor,
 * liveScoresCounter, so the list must stay in order of eventTime and the rows must be drawn before
 * a change can be seen.
 */
using static ME.Data.MatchdayConstants;

namespace ME;

/// <summary>The scores of the day's other matches, and the table that they make.</summary>
public partial class SeController
{
    public List<LiveScoresOutput> seAllGames = [];

    /// <summary>Every change of a score, in the order of time.</summary>
    public List<LiveScoresOutput> seLiveScores = [];
    public List<LiveTableOutput> seLiveTable = [];
    public int liveScoresCounter;

    /// <summary>At the kick-off every match stands at a draw.</summary>
    public void AddStartGameDrawPoints()
    {
        if (!LIVE_SCORES_ENABLED || seAllGames.Count == 0)
            return;
        HashSet<string?> playing = [fixtureInfo!.Data.home.name, fixtureInfo.Data.away.name];
        playing.UnionWith(seAllGames.SelectMany(static game => new[] { game.homeClubName, game.awayClubName }));
        // The set counts a club once even if it is named twice, so a row gains one point and one
        // match. A second call would add both again.
        foreach (LiveTableOutput row in seLiveTable.Where(row => playing.Contains(row.clubName)))
            (row.currentPoints, row.played) = (row.currentPoints + 1, row.played + 1);
    }

    public void UpdateLiveScore(int minute, float time)
    {
        // Events of the same minute are all used up in one call. The cursor moves on even if no
        // row was found, so a missing panel cannot hold up later events. Minutes must match
        // exactly: past 3600 seconds, minute 5 also fits an eventTime of 65.
        for (; IsLiveScoreDue(minute, time); liveScoresCounter++)
            UpDateAllCurrentGamesPlayed(minute, time);
    }

    public void UpDateAllCurrentGamesPlayed(int minute, float time)
    {
        if (!IsLiveScoreDue(minute, time))
            return;
        LiveScoresOutput news = seLiveScores[liveScoresCounter];
        if (Pages.LiveScoresPanel?.Find($"{news.homeClubID}") is not { } row)
            return;
        row.SetActive(true);
        WriteScore(row, news.homeScore, news.awayScore);
    }

    public void DrawAllCurrentGamesPlayed()
    {
        if (!LIVE_SCORES_ENABLED || Pages is not { LiveScoresPanel: { } panel, MakeLiveScoreRow: { } makeRow })
            return;
        Pages.AllGamesHeader?.Value = Hub.GetTranslation.Execute("live-scores");
        foreach (LiveScoresOutput game in seAllGames)
        {
            // The row needs its name here, since later scores look it up by the home club's ID.
            Widget row = panel.AddChild(makeRow());
            (row.Name, row.Opacity) = ($"{game.homeClubID}", 1);
            row.SetActive(true);
            WriteClub(row, "Home", game.homeClubID, game.homeClubName);
            WriteClub(row, "Away", game.awayClubID, game.awayClubName);
            WriteScore(row, 0, 0);
        }
    }

    public void DrawLeagueTablesTesting(bool continentalCup) { }

    /// <summary>The caller's minute starts again after an hour.</summary>
    private bool IsLiveScoreDue(int minute, float time) => LIVE_SCORES_ENABLED && liveScoresCounter < seLiveScores.Count
        && seLiveScores[liveScoresCounter].eventTime is var due && (due == minute || time > 3600 && due == minute + 60);

    private static void WriteClub(SceneObject row, string side, short club, string? name)
    {
        if (row.Find($"{side}Image/Image") is { } badge)
            Hub.PopulateClubBadge?.Invoke(club, badge);
        row.Find<Text>($"{side}Name")?.Value = name ?? "";
    }

    private static void WriteScore(SceneObject row, int home, int away)
    {
        row.Find<Text>("Score/HomeScore")?.Value = $"{home}";
        row.Find<Text>("Score/AwayScore")?.Value = $"{away}";
    }
}
