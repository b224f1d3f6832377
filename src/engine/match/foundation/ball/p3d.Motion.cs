/*
 * Answers where the ball is and how fast it moves during a flight made of sections, each with its
 * own start values and force. The position and velocity queries turn an offset from the engine
 * clock into time since the kick, pick a section, and give PositionIn or VelocityIn the time since
 * that section began. While a flight has no sections, the kick's own values serve instead. The
 * sections must stay in order of time, since the searches and both chop methods rely on it.
 */
namespace ME;

public partial class p3d
{
    // The two bases of the exponentials differ in their last digits, and so do the flights.
    private const double EulerRounded = 2.7182817f;
    private const double Euler = 2.718281828459045;

    /// <summary>The position at a time after the engine clock.</summary>
    public v3d position(cCurveSection? section, float time)
    {
        // With the engine clock at 50, a flight begun at 48 and an offset of 1, the flight is 3
        // seconds old.
        float flightTime = Match.SimTime - t + time;
        if (sections.Count == 0)
            return PlannedPosition(kickPosition, kickVelocity, kickForce, flightTime);
        // A section given by the caller is used as it is, so its formula is carried on even beyond
        // its own stretch.
        section ??= useSectionAtTime(flightTime);
        return PositionIn(section.pos, section.vel, section.force, flightTime - section.t, out _);
    }

    public v3d position(float time) => position(null, time);

    public v3d velocity(float time)
    {
        float flightTime = Match.SimTime - t + time;
        if (sections.Count == 0)
            return VelocityIn(kickPosition, kickVelocity, kickForce, flightTime);
        cCurveSection section = useSectionAtTime(flightTime);
        return VelocityIn(section.pos, section.vel, section.force, flightTime - section.t);
    }

    public float maxHeight(float time) =>
        sections.Count == 0 ? 0 : useSectionAtTime(Match.SimTime - t + time).maxHeight();

    /// <summary>The section in force at a time on the flight's own clock.</summary>
    public cCurveSection useSectionAtTime(float t)
    {
        // Needs at least one section, which the callers here check first.
        int count = sections.Count;
        if (t - sections[0].t < sections[count - 1].t - t)
        {
            int i = 0;
            while (i + 1 < count && sections[i + 1].t <= t)
                i++;
            return sections[i];
        }
        int last = count - 1;
        // At the exact start of a section this search steps back to the one before, while the
        // search from the front and GetSectionIndexAtTime choose the one that starts.
        while (last > 0 && sections[last].t >= t)
            last--;
        return sections[last];
    }

    public int GetSectionIndexAtTime(float t)
    {
        int i = sections.Count - 1;
        while (i > 0 && sections[i].t > t)
            i--;
        return Math.Max(i, 0);
    }

    /// <summary>Drops every section that starts at or after a time on the flight's own clock.</summary>
    public void chopEnd(float time)
    {
        int keep = sections.Count;
        while (keep > 0 && sections[keep - 1].t >= time)
            keep--;
        sections.RemoveRange(keep, sections.Count - keep);
    }

    public bool chopStart(float time)
    {
        // Keeps the section that covers the time: with starts at 0, 1 and 3, a time of 2 drops
        // only the first, and a time of exactly 1 drops none.
        int past = 0;
        while (past + 1 < sections.Count && time > sections[past + 1].t)
            past++;
        sections.RemoveRange(0, past);
        return past > 0;
    }

    /// <summary>
    /// Judged on a section's start values, so a whole section is either rolling or flying; a ball
    /// leaving the grass at 3 upwards counts as flying.
    /// </summary>
    internal static bool IsOnGround(v3d pos, v3d vel, v3d force) => pos.vz <= 0.1f && vel.vz <= 0.1f && force.vz <= 0;

    private v3d PositionIn(v3d pos, v3d vel, v3d force, float s, out bool grounded)
    {
        grounded = IsOnGround(pos, vel, force);
        float drag = grounded ? friction : airFriction;
        float k = drag / mass;
        float decay = Maths.Pow(EulerRounded, -k * s);
        // The seconds that count after drag, so drag must not be zero. With drag and mass both 1,
        // one second gives about 0.632, and a speed of 10 carries the ball 6.32. Height uses plain
        // time, since drag acts only sideways.
        float reach = mass / drag * (1 - decay);
        float reachSquared = reach * reach;
        return new v3d(
            pos.vx + vel.vx * reach + force.vx * 0.5f * reachSquared,
            pos.vy + vel.vy * reach + force.vy * 0.5f * reachSquared,
            grounded ? 0 : pos.vz + vel.vz * s + s * s * (force.vz * 0.5f));
    }

    /// <summary>As the flight is worked out, the ball's centre never sinks into the grass.</summary>
    private v3d PlannedPosition(v3d pos, v3d vel, v3d force, float s)
    {
        v3d place = PositionIn(pos, vel, force, s, out bool grounded);
        if (grounded || place.vz < k_MinimumHeight)
            place.vz = k_MinimumHeight;
        return place;
    }

    private v3d VelocityIn(v3d pos, v3d vel, v3d force, float s)
    {
        if (IsOnGround(pos, vel, force))
        {
            // Without friction or mass the factor is 1 and the ball keeps its speed.
            float left = friction > 0 && mass > 0 ? Maths.Pow(EulerRounded, -(friction / mass) * s) : 1;
            return new v3d(vel.vx * left, vel.vy * left, 0);
        }
        float k = airFriction / mass;
        float decay = Maths.Pow(Euler, -k * s);
        // This is decay squared. The force term below is the slope of half the squared reach in
        // PositionIn, so the two formulas must be changed together.
        float decayTwice = Maths.Pow(Euler, -k * s * 2);
        return new v3d(
            vel.vx * decay + force.vx * mass / airFriction * (decay - decayTwice),
            vel.vy * decay + force.vy * mass / airFriction * (decay - decayTwice),
            vel.vz + force.vz * s);
    }
}
