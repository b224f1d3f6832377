namespace ME;

public partial class cSoccerEngine
{
    public bool isOnPitch(v3d pos, float delta) =>
        pos.vx > -(45f - delta) && pos.vx < 45f - delta && pos.vy > -(32f - delta) && pos.vy < 32f - delta;

    public bool inPenaltyArea(v3d pos, int goalDirection) => inside(pos, goalDirection, places.penaltyArea[1]);
    public bool InSixYardBox(v3d pos, int goalDirection) => inside(pos, goalDirection, places.sixYardBox[1]);

    static bool inside(v3d pos, int goalDirection, cRect box)
    {
        var x = goalDirection > 0 ? pos.vx : -pos.vx;
        var y = goalDirection > 0 ? pos.vy : -pos.vy;
        return x > box.topLeft.vx && x < box.bottomRight.vx && y > box.topLeft.vy && y < box.bottomRight.vy;
    }

    public void createPlaces() => throw new NotImplementedException();

    public void InitSubEntrancePlaces(int numToCreate) => throw new NotImplementedException();
}
