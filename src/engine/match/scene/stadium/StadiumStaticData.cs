namespace ME;

/// <summary>Sizes and building times by level. This game keeps its own with the account, so nothing fills these.</summary>
[OutlivesMatch]
public static class StadiumStaticData
{
    public sealed record StadiumBuilding(byte[] stands, byte[] roof);

    public sealed record StadiumCapacities(int cornerAmount, int goalAmount, int standAmount)
    {
        public StadiumCapacities(StadiumPieceCapacitiesRec row) : this(row.cornerAmount, row.goalAmount, row.standAmount) { }
    }

    public sealed record StadiumBuildTimes(int cornerDays, int goalDays, int standDays)
    {
        public StadiumBuildTimes(StadiumBuildTimesRec row) : this(row.cornerDays, row.goalDays, row.standDays) { }
    }

    public sealed class StadiumPieceCapacitiesRec
    {
        public int Id, cornerAmount, goalAmount, standAmount;
        public short pieceId;

        public void Add(short PieceId, StadiumCapacities stadiumCapacities) =>
            (pieceId, (cornerAmount, goalAmount, standAmount)) = (PieceId, stadiumCapacities);
    }

    public sealed class StadiumBuildTimesRec
    {
        public int Id, cornerDays, goalDays, standDays;
        public short level;

        public void Add(short Level, StadiumBuildTimes stadiumBuildTimes) =>
            (level, (cornerDays, goalDays, standDays)) = (Level, stadiumBuildTimes);
    }

    public static readonly Dictionary<short, StadiumBuilding> StadiumList = [];
    public static readonly Dictionary<int, StadiumCapacities> StadiumPieceCapacitiesList = [];
    public static readonly Dictionary<int, StadiumBuildTimes> StadiumPieceConstructDaysList = [];
    public static bool isLoaded;

    public static void Load()
    {
        if (isLoaded)
            return;
        LoadStadiumList();
        LoadStadiumCapacitiesList();
        LoadStadiumConstructDaysList();
        isLoaded = true;
    }

    public static void LoadStadiumList() { }

    public static void LoadStadiumCapacitiesList() { }

    public static void LoadStadiumConstructDaysList() { }

    public static int GetStadiumPieceCapacity(int level, StadiumGenerator.StadiumPos pos)
    {
        Load();
        StadiumCapacities seats = StadiumPieceCapacitiesList[level];
        return (int)pos % 4 == 0 ? seats.standAmount : (int)pos % 2 == 1 ? seats.cornerAmount : seats.goalAmount;
    }
}
