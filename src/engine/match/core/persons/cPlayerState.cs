/*
 * Carries the values saved for one player as plain fields with no logic of their own. Its equals
 * method compares teamPos, freshness and the two timelines with a live player, so a difference in
 * another field is not reported there.
 */
namespace ME;

/// <summary>A player's part of a saved engine state.</summary>
public partial class cPlayerState
{
    public int playerNum;
    public int teamPos;
    /// <summary>
    /// Refers to the timeline objects, so a later change to the same object shows here too. It must
    /// be set before equals runs, which reads it without a null check.
    /// </summary>
    public cPersonState personState = null!;
    public float freshness;
    public float startTime;
    public float workDone;
    public float energy;
    public float dribbleChain;
    public int blockerNum;
    public bool standingOff;
    public bool makeNewDecision;
    public cPlayerDecisions? playerDecisions;
    public cPlayerActions? playerActions;
    public float formationReactionTime;
    public RotationData currRotationData = null!;
    public RotationData prevRotationData = null!;
    public v3d formationPositionTemp;
    public v3d lastFormationFromBallPos;
    public bool independentRun;
    public indyTypes indyType;
    public v2d formationNoise = null!;
    public v2d prevFormationNoise = null!;
    public FormationData.TacticalPos tacticalPos;
    public FormationData.PlayerRoles tacticalRole;
    public float Energy_Qev_Start;
    public float Energy_Qev_End;
    public bool IsSprinting;
    public bool IsRunningDown;
    public float LastTackleTime;
    public float TimeInPossession;
    public float CurrentEnergy;
    public bool SuperTackleTriggered;
    public bool TackleImunity;
}
