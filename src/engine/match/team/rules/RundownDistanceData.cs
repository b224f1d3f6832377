namespace ME;

/// <summary>How far a defender is from the man he might close down, and whether he stands on the right side of him.</summary>
public class RundownDistanceData
{
    public cPlayer player;
    public float DistToMyGoal;
    public float DistToTargetsFuturePos;
    public float DistToTargetsCurrentPos;
    public bool AreWeBetweenTargetAndOurGoal;

    public RundownDistanceData(cPlayer player, cPlayer target, v3d futurePos)
    {
        int direction = player.team.goalDirection;
        v3d place = player.getPosition(0), targetPlace = target.getPosition(0);
        this.player = player;
        DistToMyGoal = v3d.dist(place, player.OwnGoal);
        DistToTargetsFuturePos = v3d.dist(place, futurePos);
        DistToTargetsCurrentPos = v3d.dist(place, targetPlace);
        AreWeBetweenTargetAndOurGoal = (targetPlace.vx - place.vx) * direction > 0;
    }
}
