/*
 * Snapshots a dribbler's position and velocity at one interval, in the frame that goalDirection
 * selects. DribbleObstacle subtracts this position from its own, so both need the same
 * goalDirection and interval.
 */
namespace ME;

/// <summary>The dribbler as he stands in his side's attacking frame.</summary>
public class DribblerInfo
{
    public cPlayer.eDribbleIntent intent;
    public v3d pos;
    public v3d vel;
    public float speed;

    public DribblerInfo(cPlayer dribbler, cPlayer.eDribbleIntent intent, int goalDirection, float interval)
    {
        this.intent = intent;
        pos = v3d.pitchPos(goalDirection, dribbler.getPosition(interval));
        vel = v3d.pitchPos(goalDirection, dribbler.getVelocity(interval));
        speed = v3d.length(vel);
    }
}
