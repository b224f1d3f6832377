/*
 * Pushes overlapping persons apart sideways. Persons are added after prepareNextState; each update
 * then copies their shown positions, sorts them by x and compares near neighbours. The result is
 * left in collisionInfo.offset, not applied to the position. Pairs in contact are remembered
 * between updates so that they keep their sides.
 */
namespace ME;

/// <summary>Finds persons that stand on top of each other at the shown time and how far each would step aside.</summary>
public class cPlayerCollision
{
    private const float Reach = 0.5f;
    private const float ReachSquared = 0.25f;

    private readonly PlayerCollisionDictionary collisionPairs = new();
    private readonly List<int> partedPairs = [];
    [NotCarried] private List<cPerson> xPersons = [];

    /// <summary>
    /// Only the persons are dropped; remembered pairs survive into the next state.
    /// </summary>
    public void prepareNextState() => xPersons = [];

    /// <summary>
    /// Add each person once: a second entry would be compared with the first at distance 0.
    /// </summary>
    public void addPerson(cPerson person) => xPersons.Add(person);

    /// <param name="t">The shown time as an offset from the start of the match's state.</param>
    public void update(float t)
    {
        updateXPlayers();
        updateCollision(t);
    }

    private void updateXPlayers()
    {
        for (int i = 0; i < xPersons.Count; i++)
        {
            cPerson person = xPersons[i];
            person.collisionInfo.pos = person.m_livePosition;
            person.collisionInfo.offset = v3d.zero;

            // Insertion sort by x. Persons before this one already have their new position, so the
            // comparison never mixes updates, and the order left by the last update makes most
            // moves short.
            int place = i;
            for (; place > 0 && xPersons[place - 1].collisionInfo.pos.vx > person.collisionInfo.pos.vx; place--)
                xPersons[place] = xPersons[place - 1];
            xPersons[place] = person;
        }
    }

    private void updateCollision(float t)
    {
        for (int i = 1; i < xPersons.Count; i++)
        {
            cPerson a = xPersons[i];
            // The sort allows the early end: with a at x = 10 and the neighbour at 9.4 the gap
            // exceeds 0.5, and those further down are at least as far.
            for (int j = i - 1; j >= 0 && a.collisionInfo.pos.vx < xPersons[j].collisionInfo.pos.vx + Reach; j--)
            {
                float distanceSquared = v3d.distSquaredXY(a.collisionInfo.pos, xPersons[j].collisionInfo.pos);
                if (distanceSquared < ReachSquared)
                    Separate(a, xPersons[j], distanceSquared, t);
            }
        }
        ForgetPartedPairs();
    }

    private void Separate(cPerson a, cPerson b, float distanceSquared, float t)
    {
        v3d heading = v3d.normalize(a.getVelocity(t) - b.getVelocity(t));
        v3d between = a.collisionInfo.pos - b.collisionInfo.pos;
        // Splits the gap into a part along the relative motion and a part across it, and widens
        // only the latter until the distance is 0.5. With heading (1, 0) and a gap of (0.3, 0.2),
        // reachAside is 0.4 and nowAside 0.2, so the offset is (0, 0.2) and the gap becomes (0.3,
        // 0.4).
        float along = v3d.dot(heading, between);
        float reachAside = cGameutil.safeSqrt(ReachSquared - along * along);
        float nowAside = cGameutil.safeSqrt(distanceSquared - along * along);
        float side = heading.vy * between.vx - heading.vx * between.vy;
        float step = (side >= 0f ? reachAside : -reachAside) + (side > 0f ? -nowAside : nowAside);
        var offset = new v3d(heading.vy * step, -heading.vx * step, 0f);

        int first = (int)a.collisionInfo.index;
        int second = (int)b.collisionInfo.index;
        // The smaller index goes first, so 3 and 12 give 3012 in either order. Keys stay distinct
        // only while indices are below 1000.
        int key = Math.Min(first, second) * 1000 + Math.Max(first, second);
        // For a known pair the offset is reversed when that lies closer to the last one, which
        // stops the two from jumping to opposite sides between updates.
        if (!collisionPairs.ContainsKey(key))
            collisionPairs.Add(key, new cCollisionPair());
        else if (v3d.distSquaredXY(-offset, collisionPairs[key].lastOffset) < v3d.distSquaredXY(offset,
            collisionPairs[key].lastOffset))
            offset = -offset;

        cCollisionPair pair = collisionPairs[key];
        pair.active = true;
        pair.lastOffset = offset;
        // Each takes half the step, in opposite directions. The halves add up when someone touches
        // several others.
        a.collisionInfo.offset += offset / 2f;
        b.collisionInfo.offset -= offset / 2f;
    }

    private void ForgetPartedPairs()
    {
        partedPairs.Clear();
        foreach ((int key, cCollisionPair pair) in collisionPairs)
        {
            // A pair not touched in this update is dropped, so its next contact chooses a side
            // afresh. Removal waits for the second loop, so the dictionary is not changed while it
            // is being read.
            if (!pair.active)
                partedPairs.Add(key);
            pair.active = false;
        }
        foreach (int key in partedPairs)
            collisionPairs.Remove(key);
    }
}
