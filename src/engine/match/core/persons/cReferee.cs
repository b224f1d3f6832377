/*
 * Holds what the referee carries from state to state: his signal, the restart spots and the engine
 * he belongs to. The run planning in the same class reads the spots and writes refState.
 */
namespace ME;

public partial class cReferee : cPerson
{
    /// <summary>
    /// Static, so the value is shared by all referees and outlasts each one until it is assigned
    /// again.
    /// </summary>
    public static bool InUpdate;

    /// <summary>Developer switches.</summary>
    public static bool ForceFouls;
    public static bool ForcePens;
    public static bool OnlyUserFouled;

    /// <summary>
    /// Kept because LeavePitch looks up the tunnel places through it.
    /// </summary>
    public readonly cSoccerEngine soccerEngine;
    public List<cStoppage>[] stoppages = [[], [], [], []];
    public float acceleration = 8f;

    /// <summary>What the referee signals; 0 is nothing.</summary>
    public int refState;

    /// <summary>
    /// The three spots are read both when the restart is the current state and, through
    /// RestartSpot, when it is the next one, so a change moves him in both.
    /// </summary>
    public v3d spotGoalKick = new(0f, 9f, 0f);
    public v3d spotCornerKick = new(27f, 0f, 0f);
    public v3d spotPenalty = new(31f, 10f, 0f);

    public cReferee(cSoccerEngine soccerEngine)
    {
        m_Pointer = new Referee(match.m_Pointer!, Id);
        this.soccerEngine = soccerEngine;
    }

    public void initState() => throw new NotImplementedException();
    public cRefState saveState(cRefState? oldState = null) => throw new NotImplementedException();
    public void loadState(cRefState? state) => throw new NotImplementedException();
    /// <summary>
    /// Takes the number unchecked. It lasts until refRunState next assigns a signal or resets it to
    /// 0.
    /// </summary>
    public void setRefState(int state) => refState = state;
    public void recordStoppage(float t, float len, int period) => throw new NotImplementedException();
    public float getStoppageTime(float t, int period) => throw new NotImplementedException();
    public int getStoppageMinutes(float t, int period) => throw new NotImplementedException();
    public v3d getPlayerApproachPos(v3d playerPos) => throw new NotImplementedException();
    public static cFoulResult checkForFoul(cSoccerEngine soccerEngine, tackleTypes tackleType, cPlayer tackledPlayer, cPlayer interceptPlayer, float time, List<float>? tacklerYCs = null) => throw new NotImplementedException();
}
