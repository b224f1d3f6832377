namespace ME;

public class cMatchGatheredPlayerData
{
    public v3d stateStartPos, stateIntervalPos, stateEndPos;
    /// By quick team position; 0 means not yet computed.
    public readonly float[] distancesToOpposition = new float[11], distancesToTeammates = new float[11];
    public float interval;
    public bool usedOnce;
}
