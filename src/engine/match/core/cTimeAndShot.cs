namespace ME;

/// <summary>One kick of a shoot-out.</summary>
public class cTimeAndShot(float time, bool goal, TeamID teamID)
{
    public float time = time;
    public bool goal = goal;
    public TeamID teamID = teamID;
}
