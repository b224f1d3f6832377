namespace ME;

public partial class cMatch
{
    private static readonly Foot[] oneFoot = [Foot.RIGHT, Foot.LEFT];

    public bool shootoutComing;
    public int penaltyGoalDirection;

    public void processShootout()
    {
        shootoutComing = true;
        new Shootout(this).Play();
    }

    /// <summary>Both sides go round the same number of kickers.</summary>
    public int getShootoutTakerNum(TeamID side, int kickCount)
    {
        int kickers = Math.Min(squads[TeamID.HOME].getPlayersOnPitch().Count, squads[TeamID.AWAY].getPlayersOnPitch().Count);
        return teams[side].getBestPenaltyTaker(kickers == 0 ? kickCount : kickCount % kickers);
    }

    public SerializableDictionary<int, v3d> getShootoutPositions(int goalDirection, TeamID side) =>
        Shootout.PlacesOf(teams[side], goalDirection);

    /// <summary>Where a kicker starts his run-up: away from the goal, turned to the side of his foot.</summary>
    public v3d getKickerPos(int goalDirection, cPlayer kicker, v3d ballPos, float maxRunLength)
    {
        DeterministicRandom rand = soccerEngine.rand;
        float distance = rand.minMax(maxRunLength / 2f, maxRunLength);
        float angle = rand.minMax(MathF.PI / 8f, MathF.PI / 4f);
        kicker.spotKickFoot = kicker.preferredFoot == Foot.BOTH ? rand.list(oneFoot) : kicker.preferredFoot;
        v3d goal = soccerEngine.places.goal[goalDirection >= 1 ? 1 : 0];
        v3d away = v3d.normScale(ballPos - goal, distance);
        return ballPos + v3d.rotateXY(away, kicker.spotKickFoot == Foot.LEFT ? -angle : angle);
    }
}
