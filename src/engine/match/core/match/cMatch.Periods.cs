/*
 * Keeps the table of periods and turns simulation time into the displayed clock. initTiming fills
 * it and must run first; endCurrentPeriod then closes one row and opens the next at the real
 * moment, so later rows depart from their planned times. simTimeToMatchTime reads the rows up to
 * currentPeriod, and IsBallActive tells from the engine states whether the clock should run.
 */
namespace ME;

public partial class cMatch
{
    private const int shootoutPeriod = 4;

    /// <summary>
    /// One row a period; its columns are those of periodVar. Without halves the whole regular time is period 1.
    /// </summary>
    public void initTiming()
    {
        cPeriods ends = seSetup.periods;
        bool halves = MatchFeaturePlaceholder.UseHalfTime;
        // Without extra time both extra halves begin and end at full time, so rows 2 and 3 have no
        // length and the shoot-out row starts there.
        float extraHalf = fixtureInfo.extraTime ? ends.etHalfTime : ends.fullTime;
        float extraFull = fixtureInfo.extraTime ? ends.etFullTime : ends.fullTime;
        float half = halves ? ends.halfTime : 0f;
        periods[0] = [0f, half, 0f, half, 0f];
        periods[1] = [half, ends.fullTime, half, ends.fullTime, 0f];
        periods[2] = [ends.fullTime, extraHalf, ends.fullTime, extraHalf, 0f];
        periods[3] = [extraHalf, extraFull, extraHalf, extraFull, 0f];
        periods[4] = [extraFull, extraFull + 3600f, extraFull, extraFull + 3600f, 0f];
        initialPeriod = halves ? 0 : 1;
        currentPeriod = initialPeriod;
        speedUpFactor = 1f;
    }

    /// <summary>In seconds of the displayed clock.</summary>
    private float PeriodClock(int period, float clock) =>
        periods[period][periodVar.CLOCK_START] + (clock - periods[period][periodVar.SIM_START]);

    public void endCurrentPeriod(float time, bool shootout)
    {
        // The same time ends this row and starts the next, which leaves no gap between them. A
        // shoot-out jumps straight to the last row and, unlike the other changes, does not swap
        // ends.
        periods[currentPeriod][periodVar.SIM_END] = time;
        if (shootout)
            currentPeriod = shootoutPeriod;
        else
        {
            currentPeriod = Math.Min(currentPeriod + 1, shootoutPeriod);
            foreach (cTeam team in teams)
                team.changeEnds();
        }
        periods[currentPeriod][periodVar.SIM_START] = time;
    }

    public void AlterPeriodLength(float seconds)
    {
        // Clock and simulation are moved together, or the two would drift apart. A negative value
        // shortens the period.
        periods[currentPeriod][periodVar.CLOCK_END] += seconds;
        periods[currentPeriod][periodVar.SIM_END] += seconds;
        periodExtension += seconds;
    }

    /// <summary>A period so marked is neither whistled off nor stopped for changes.</summary>
    public void markCurrentPeriodAsEnded(float clock) => periods[currentPeriod][periodVar.END_MARK] = clock;

    public float simTimeToMatchTime(float time)
    {
        for (int period = 0; period <= currentPeriod; period++)
        {
            float[] row = periods[period];
            // A time that falls before a row starts is lifted to its start. With CLOCK_START 2700,
            // SIM_START 2820 and a factor of 1, time 2880 gives 2700 + 60 = 2760, so stoppage in
            // the first half does not push the second one on.
            time = MathF.Max(time, row[periodVar.SIM_START]);
            if (period == currentPeriod || row[periodVar.SIM_END] > time)
                return (row[periodVar.CLOCK_START] + time - row[periodVar.SIM_START]) * speedUpFactor;
        }
        return 0f;
    }

    /// <summary>
    /// The clock runs in open play and in the restarts themselves, and stands while anything is being prepared.
    /// </summary>
    public bool IsBallActive()
    {
        // The coming state is asked first: once a card, a free kick or a celebration is next, the
        // clock stands whatever the present state is.
        if (nextEngineStateVal is engineStates.FREE_KICK or engineStates.GOAL_CELEBRATION or engineStates.END_GOAL_CELEBRATION
            or engineStates.YELLOW_CARD or engineStates.RED_CARD
            or engineStates.CARD_DECISION or engineStates.NO_CARD or engineStates.SECOND_YELLOW_CARD)
            return false;
        // The arms are tried from the top, so the exceptions must stand before the wide ranges:
        // 301 to 406 counts as active only because it comes before the arm for up to 600.
        return engineStateVal switch
        {
            engineStates.FOUL or engineStates.FREE_KICK or engineStates.KEEPER_KICK_PREPARE => false,
            < 100 => true,
            engineStates.YELLOW_CARD or engineStates.RED_CARD or >= engineStates.CARD_DECISION
                and <= engineStates.SECOND_YELLOW_CARD => false,
            >= 301 and <= 406 or engineStates.SUB_START or engineStates.SUB_END => true,
            <= 600 => false,
            _ => true,
        };
    }
}
