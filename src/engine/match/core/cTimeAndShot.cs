namespace ME;

/// One kick of a shoot-out.
public class cTimeAndShot(float time, bool goal, TeamID teamID)
{
    public float time = time;
    public bool goal = goal;
    public TeamID teamID = teamID;
}
