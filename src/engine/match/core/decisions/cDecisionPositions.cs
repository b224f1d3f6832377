/*
 * Holds a run's target and whether it is already in pitch space; if not, cMatchGatheredPlayerData
 * converts it.
 */
namespace ME;

public class cDecisionPositions
{
    public v2d runTarget = new(0f, 0f);
    public bool pitchSpace = true;
}
