namespace Zavo;

/// <summary>How many people a stand holds, by its kind and the stadium's level.</summary>
public static class StadiumCapacityData
{
    public const int MaxStandLevel = 8;

    public static readonly IReadOnlyDictionary<StadiumPartID, int[]> StadiumPieceCapacities = new Dictionary<StadiumPartID, int[]>
    {
        [StadiumPartID.Corner] = [0, 0, 500, 1000, 2000, 4000, 5000, 7000, 8000],
        [StadiumPartID.Goal] = [0, 500, 1000, 2000, 4000, 8000, 10000, 14000, 16000],
        [StadiumPartID.Pitch] = [0, 1000, 2000, 4000, 8000, 16000, 20000, 28000, 32000],
    };

    public static int GetStandCapacity(StadiumPartID part, int currentLevel) =>
        StadiumPieceCapacities[part][Math.Clamp(currentLevel, 0, MaxStandLevel)];
}
