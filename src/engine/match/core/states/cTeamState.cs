/*
 * Plain data for one side. StateHash walks the players in list order, so reordering them changes
 * the hash.
 */
namespace ME;

/// <summary>A side's part of a saved state.</summary>
public partial class cTeamState
{
    public List<cPlayerState> players = new();
    public int goalDirection, charge;
    public float lastFreshnessUpdate, prevFromX, prevToX, fromX, toX, ballX, prevBallX, patience, structure, energy;
    public bool hasRunMaker;
    public cPlayer? runMaker;
    public float runEndTime;
    public cPlayer? previousPlayer;
}
