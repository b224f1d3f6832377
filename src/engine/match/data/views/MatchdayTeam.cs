using ME.Data.ValidationAttributes;

namespace ME.Data;

public sealed class MatchdayTeam(TeamID teamID) : MatchdayBase
{
    [NotNull] public string? Name;
    [NotNull] public string? MediumName;
    [NotNull] public string? ShortName;
    [NotNull] public string? LogoFilename;
    public MatchdayManager manager = new();
    [NotNull] public List<MatchdayPlayer> players = [];
    [NotNull] public MatchdayKit kit = new();
    [NotNull] public MatchdayTactics tactics = new();
    [NotNull] public MatchdayStadium stadium = new();
    public string? primaryColour;
    public string? secondaryColour;
    public string? tertiaryColour;
    [NotNull] public TeamID teamID = teamID;
    public List<MatchdayGoal> goals = [];
    public int score;
    public int pens;
    public int badgeID;
    public int bannerID;

    public void Populate(string name, string mediumName, string shortName, string logoFilename)
    {
        Name = name;
        MediumName = mediumName;
        ShortName = shortName;
        LogoFilename = logoFilename;
    }

    public void AddKit(MatchdayKit kit) => this.kit = kit;

    public void AddManager(MatchdayManager manager) => this.manager = manager;

    public void AddTactics(MatchdayTactics tactics) => this.tactics = tactics;

    public void AddPlayer(MatchdayPlayer player) => players.Add(player);

    public void AddPlayers(MatchdayPlayer[] added) => players.AddRange(added);

    public void RemoveAllPlayers() => players.Clear();

    public void SetTeamColours(string primary, string secondary, string tertiary)
    {
        primaryColour = primary;
        secondaryColour = secondary;
        tertiaryColour = tertiary;
    }

    public int AddGoal(int playerID, int time, int type)
    {
        goals.Add(new MatchdayGoal { playerid = playerID, time = time, type = type });
        return goals.Count - 1;
    }

    public int GetPlayerGoalsCount(int playerID) => goals.Count(goal => goal.playerid == playerID);

    public void SetScore(int score) => this.score = score;

    public void SetPenalties(int pens) => this.pens = pens;
}
