/*
 * Lays out the fixed places of the pitch and answers whether a position lies inside it or one of
 * its boxes. createPlaces fills the shared places from the match setup, so it must run before the
 * box tests. Pitch coordinates have their origin at the centre, with the goals at the two x ends.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

public partial class cSoccerEngine
{
    private const int subEntrances = 5;

    /// <summary>
    /// A positive delta moves each line inwards by that much and a negative one outwards. A point
    /// exactly on the moved line is not on the pitch.
    /// </summary>
    public bool isOnPitch(v3d pos, float delta) =>
        pos.vx > -(HalfLength - delta) && pos.vx < HalfLength - delta
        && pos.vy > -(HalfWidth - delta) && pos.vy < HalfWidth - delta;

    public bool inPenaltyArea(v3d pos, int goalDirection) => Inside(pos, goalDirection, places.penaltyArea[1]);
    public bool InSixYardBox(v3d pos, int goalDirection) => Inside(pos, goalDirection, places.sixYardBox[1]);

    /// <summary>
    /// Only the box at the +x end is stored for the test; for the other goal, meaning a direction
    /// of 0 or less, the point is turned half a circle by negating x and y. The box must hold its
    /// smaller x and y in topLeft. Edges count as outside.
    /// </summary>
    private static bool Inside(v3d pos, int goalDirection, cRect box)
    {
        float x = goalDirection > 0 ? pos.vx : -pos.vx;
        float y = goalDirection > 0 ? pos.vy : -pos.vy;
        return x > box.topLeft.vx && x < box.bottomRight.vx && y > box.topLeft.vy && y < box.bottomRight.vy;
    }

    /// <summary>Pairs hold the place at the -x end first.</summary>
    public void createPlaces()
    {
        // The ends and sides are written as 45 and 32 here, separately from the HalfLength and
        // HalfWidth used by isOnPitch.
        cDimensions sizes = matchSetup.dimensions;
        float post = sizes.goal.vy * 0.5f;
        float areaSide = sizes.penaltyarea.y * 0.5f;

        places.topCorner = [new v3d(-45f, -32f, 0f), new v3d(45f, -32f, 0f)];
        places.bottomCorner = [new v3d(-45f, 32f, 0f), new v3d(45f, 32f, 0f)];
        places.corner = new v3d(45f, 32f, 0f);
        places.goal = [new v3d(-45f, 0f, 0f), new v3d(45f, 0f, 0f)];
        // The spot is measured inwards from each goal line: a distance of 11 gives x = -34 and x =
        // 34.
        places.penaltySpot = [new v3d(sizes.penaltyspot - 45f, 0f, 0f), new v3d(45f - sizes.penaltyspot, 0f, 0f)];
        // The targets lie behind the goal lines by half of goal.vz, so a value of 2 puts them at x
        // = -46 and 46.
        places.penaltyTargetDefault =
            [new v3d(-(45f + sizes.goal.vz * 0.5f), 0f, 0f), new v3d(45f + sizes.goal.vz * 0.5f, 0f, 0f)];
        places.penaltyArea = Boxes(sizes.penaltyarea);
        places.sixYardBox = Boxes(sizes.goalarea);
        places.frontPost = [new v3d(-45f, -post, 0f), new v3d(45f, -post, 0f)];
        places.backPost = [new v3d(-45f, post, 0f), new v3d(45f, post, 0f)];
        places.frontPenaltyArea = [new v3d(-45f, -areaSide, 0f), new v3d(45f, -areaSide, 0f)];
        places.backPenaltyArea = [new v3d(-45f, areaSide, 0f), new v3d(45f, areaSide, 0f)];
        places._tunnel = sizes.tunnel;
        places.tunnelEnd = places.tunnel + new v3d(0f, -15f, 0f);
        places.bench = [new v3d(-6.2f, -43f, 0f), new v3d(6.2f, -43f, 0f)];
        InitSubEntrancePlaces(subEntrances);
    }

    /// <summary>
    /// Each rectangle is given its corner with the larger x and y first. A size of 10 by 20 gives
    /// (-35, 10) to (-45, -10), then (45, 10) to (35, -10).
    /// </summary>
    private static cRect[] Boxes(v2d size) =>
    [
        new cRect(new v3d(size.x - 45f, size.y * 0.5f, 0f), new v3d(-45f, -size.y * 0.5f, 0f)),
        new cRect(new v3d(45f, size.y * 0.5f, 0f), new v3d(45f - size.x, -size.y * 0.5f, 0f)),
    ];

    /// <summary>
    /// Replaces the whole array. Five places stand at x = 0.5, 2, 3.5, 5 and 6.5, half a unit
    /// outside the side line at y = -32.
    /// </summary>
    public void InitSubEntrancePlaces(int numToCreate)
    {
        places.subEntrance = new v3d[numToCreate];
        for (int i = 0; i < numToCreate; i++)
            places.subEntrance[i] = new v3d(0.5f + 1.5f * i, -32.5f, 0f);
    }
}
