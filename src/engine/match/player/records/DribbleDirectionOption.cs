namespace ME;

/// <summary>One direction that a dribble could take, with its touches.</summary>
public class DribbleDirectionOption(cPlayer.eDribbleDirections directionID, v3d direction)
{
    public cPlayer.eDribbleDirections directionID = directionID;
    /// <summary>A unit vector in the attacking frame.</summary>
    public v3d direction = direction;
    public float score;
    public float objectiveScore = 1;
    public float objectiveWeight;
    public float horizontalScore = 1;
    public float horizontalWeight;
    public float distance = 1;
    public bool chosen;
    public List<DribbleKickOption> kickOptions = [];
    public DribbleKickOption bestKickOption = null!;
}
