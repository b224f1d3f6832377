namespace ME;

public partial class cMatch
{
    private const int gatheredDataLimit = 20;

    [NotCarried] private readonly List<cMatchGatheredData> gatheredData = new(gatheredDataLimit);
    [NotCarried] public cMatchGatheredData? currentGatheredData;

    public cMatchGatheredData? CurrentGatheredData => currentGatheredData;

    public cMatchGatheredData GatherMatchData(float time)
    {
        cMatchGatheredData data = GetGatheredDataAtTime(time);
        if (data.time != DATA_GATHER_IS_EMPTY)
            return data;
        data.PopulateMatchData(this, time);
        data.madeAfterState = stateCount;
        return data;
    }

    /// <summary>The newest picture that is not yet half a second old, or an empty one to fill.</summary>
    public cMatchGatheredData GetGatheredDataAtTime(float time)
    {
        CheckGatheredDataIsPopulated();
        cMatchGatheredData? found = null;
        cMatchGatheredData oldest = gatheredData[0];
        foreach (cMatchGatheredData data in gatheredData)
        {
            if (data.time != DATA_GATHER_IS_EMPTY && data.time < this.time - DATA_TRIM_TIME)
                data.time = DATA_GATHER_IS_EMPTY;
            if (data.time < oldest.time)
                oldest = data;
            bool fresh = data.time != DATA_GATHER_IS_EMPTY && data.time <= time && time - data.time < DATA_MINIMUM_INTERVAL;
            if (fresh && (found == null || data.time >= found.time))
                found = data;
        }
        if (found != null)
            return found;
        oldest.time = DATA_GATHER_IS_EMPTY;
        return oldest;
    }

    private void CheckGatheredDataIsPopulated()
    {
        while (gatheredData.Count < gatheredDataLimit)
            gatheredData.Add(new cMatchGatheredData());
    }

    /// <summary>Pictures of a future that was rolled back would show people where they never went.</summary>
    private void ForgetGatheredDataAfter(cState state)
    {
        foreach (cMatchGatheredData data in gatheredData)
            if (data.madeAfterState >= state.stateCount)
                data.time = DATA_GATHER_IS_EMPTY;
        currentGatheredData = state.gatheredData;
    }

    public GoalBuildup GetGoalBuildupType(float start, float end)
    {
        foreach (cState state in stateHistory)
        {
            if (state.time < start || state.nextStateTime > end)
                continue;
            if (state.engineStateVal is engineStates.CORNER or engineStates.CORNER_PREPARE)
                return new GoalBuildup { buildupType = eGoalBuildup.CORNER, positiveY = state.prevBallPos.vy > 0f };
            if (state.engineStateVal is engineStates.PENALTY or engineStates.PENALTY_PREPARE)
                return new GoalBuildup { buildupType = eGoalBuildup.PENALTY };
        }
        return new GoalBuildup();
    }
}
