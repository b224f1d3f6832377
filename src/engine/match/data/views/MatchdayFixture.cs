namespace ME.Data;

/// <summary>The game's picture of a match. Most setters also write to the engine's record behind it.</summary>
public sealed class MatchdayFixture
{
    public int seed;
    public string competitionName = "";
    public int competitionID = -1;
    public int competitionType = -1;
    public int matchType;
    public string competitionLogo = "";
    public int competitionStatus = -1;
    public int competitionGroupClubCount = -1;
    public MatchdayTeam homeTeam = new(TeamID.HOME);
    public MatchdayTeam awayTeam = new(TeamID.AWAY);
    public string? stadiumName;
    public int stadiumCapacity;
    public int stadiumAttendance;
    public bool hasExtraTime;
    public bool hasPenalaties;
    public bool hasSecondLeg;
    public int[] firstLegScore = [0, 0];
    public DateTime time;
    public FixtureInformation? CurrentFixture = new();
    public bool finalCompetitionFixture;

    public void SetCompetition(int id, string name, int type, string logo, int groupClubCount,
        bool finalCompetitionFixture, int competitionStatus)
    {
        competitionID = id;
        competitionName = name;
        competitionType = type;
        competitionLogo = logo;
        competitionGroupClubCount = groupClubCount;
        this.finalCompetitionFixture = finalCompetitionFixture;
        this.competitionStatus = competitionStatus;
    }

    public void SetStadium(string name, int capacity, int attendance)
    {
        stadiumName = name;
        stadiumCapacity = capacity;
        stadiumAttendance = attendance;
        if (Engine("SetStadium") is not { } data)
            return;
        data.stadium = name;
        data.capacity = capacity;
        data.attendance = attendance;
    }

    public void SetFirstLegScore(int homeScore, int awayScore)
    {
        firstLegScore = [homeScore, awayScore];
        if (Engine("SetFirstLegScore") is not { } data)
            return;
        data.leg1HomeScore = homeScore;
        data.leg1AwayScore = awayScore;
    }

    public void SetTime(DateTime kickOff)
    {
        time = kickOff;
        if (Engine("SetTime") is { } data)
            data.date = kickOff.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    public void SetExtraTime(bool value)
    {
        hasExtraTime = value;
        if (Engine("SetExtraTime") is { } data)
            data.extraTime = value;
    }

    public void SetPenalties(bool value)
    {
        hasPenalaties = value;
        if (Engine("SetPenalties") is { } data)
            data.penalties = value;
    }

    public void SetSecondLeg(bool value)
    {
        hasSecondLeg = value;
        if (Engine("SetSecondLeg") is { } data)
            data.isLeg2 = value;
    }

    /// <summary>For display only: the engine plays with the seed of its own record.</summary>
    public void SetRandomSeed(int seed) => this.seed = seed;

    public void SetFixtureInfo(FixtureInformation fixture) => CurrentFixture = fixture;

    public void SetHomeTeam(MatchdayTeam team) => homeTeam = team;

    public void SetAwayTeam(MatchdayTeam team) => awayTeam = team;

    private FixtureInformation.FixtureData? Engine(string setter)
    {
        if (CurrentFixture != null)
            return CurrentFixture.Data;
        Log.Error($"MatchdayFixture::{setter}() - No SeFixture set yet.");
        return null;
    }
}
