namespace ME;

/// <summary>What the formation, the marking and the running away from the ball note on a player.</summary>
public partial class cPlayer
{
    public const int TOTAL_NOISE_VALUES = 13;

    public FormationData.TacticalPos currentTacticalPos = FormationData.TacticalPos.UNKNOWN;
    public FormationData.PlayerRoles currentTacticalRole;
    /// <summary>The chosen one among the roles of his tactical position.</summary>
    public int roleValue;
    public v3d formationPosition;
    public v3d formationPitchPos;
    public v3d formationPosBaseShape;
    public v3d formationPos;
    public v3d lastFormationFromBallPos;
    public float formationReactionTime;
    public bool formationPosChanged;
    public bool willMakeFormationRun;
    public bool makingIndependentRun;
    public float formationRunSpeed;
    public float formationSpeed;
    public v2d formationNoise = new(0, 0);
    public v2d prevFormationNoise = new(0, 0);
    public List<Vector2> formationZone = [];
    public float[] formationNoiseValues = new float[TOTAL_NOISE_VALUES];
    public float noiseSeedUpdateTime;
    public FormationOffsetData currentFormationData = new();
    public MarkingType markingRequirement;

    public float threat;
    public float startThreat;
    public float endThreat;
    public float wideThreat;
    public v3d threatRelativePos;
    public float wideAttackingInfluence;
    public float threatLevel = -1;
    public float threatStartX = 45;
    public float threatEndX = 16.5f;
    public float threatHighestBeyondX = 16.5f;

    public v3d stateEndPosition = v3d.vNull;
    public v3d centerSpotPos;
    public cTravel? travel;
    public int blockerNum;
    public float distance;
    public cPlayer? closestOpposition;
    public float closestOppDist = 10;
}
