/*
 * Plain record of one live-score entry: clubs, scores and an event with its player. Nothing is
 * checked, and the names and leg1Score may be null.
 */
namespace ME.Data;

public sealed class LiveScoresOutput
{
    public short homeClubID;
    public short awayClubID;
    public int competitionID;
    public string? homeClubName;
    public string? awayClubName;
    public int homeScore;
    public int awayScore;
    public int eventTime;
    public int playerID;
    public string? playerName;
    public bool HomeEvent;
    public bool goalEvent;
    public int[]? leg1Score;
    public int type;
    public bool redCard;
    public int cardTime;
}
