namespace ME;

/// <summary>The touch that a dribbler takes next.</summary>
public class DribbleDirection(cPlayer dribbler)
{
    public cPlayer dribbler = dribbler;
    public v3d position;
    /// <summary>A unit vector on the pitch.</summary>
    public v3d direction;
    public float distance;
    public float score;
    public float kickScore;
    public float objectiveClarity = 1;
    public List<DribbleDirectionOption> options = [];
    public List<DribbleObstacle> obstacles = [];
    /// <summary>False when every touch runs into somebody.</summary>
    public bool valid = true;
}
