/*
 * Keeps who is dribbling, where to, how fast and since when. StartDribble copies this from the
 * player and the input; EndDribble only lowers InDribble, so the other fields still describe the
 * last dribble and have to be read together with that flag.
 */
namespace ME;

/// <summary>The dribble in progress.</summary>
public class DribbleInfo
{
    public TeamID TeamInPlay;
    public int PlayerNum;
    public float StartTime;
    public bool InDribble;
    public int Count;
    public v3d Destination;
    public float Speed;
    public bool StartedDribble = true;
    public float SuperSprintValue;
    public bool SuperSprintEnabled;

    /// <summary>
    /// Count is not touched here and keeps its value from one dribble to the next.
    /// </summary>
    public void StartDribble(cPlayer player, MatchInputDribble input, float time)
    {
        StartedDribble = false;
        InDribble = true;
        TeamInPlay = player.team.homeAway;
        PlayerNum = player.playerNum;
        StartTime = time;
        Destination = input.target;
        Speed = input.power;
        SuperSprintValue = input.SuperSprintValue;
        SuperSprintEnabled = input.SuperSprintApplied;
    }

    public void EndDribble() => InDribble = false;
}
