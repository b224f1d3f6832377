/*
 * Keeps the gathered pictures of the pitch in an array, with a separate reference to the current
 * one that callers can read through a property.
 */
namespace ME;

public partial class cMatch
{
    /// <summary>
    /// The twenty slots start as null, so a reader must expect empty ones.
    /// </summary>
    public cMatchGatheredData[] gatheredData = new cMatchGatheredData[20];
    public cMatchGatheredData? currentGatheredData;

    public cMatchGatheredData? CurrentGatheredData => currentGatheredData;

    public cMatchGatheredData GatherMatchData(float time) => throw new NotImplementedException();
    public cMatchGatheredData GetGatheredDataAtTime(float time) => throw new NotImplementedException();
    public GoalBuildup GetGoalBuildupType(float start, float end) => throw new NotImplementedException();
}
