/*
 * Describes turning as a list of sections on a clock of its own, with one stop time for the whole.
 * A person holds one such object and asks it for the angle at an interval. A saved person state
 * holds the same object, so whoever changes it in place changes both.
 */
namespace ME;

/// <summary>
/// Where a person faces. Angle 0 faces -y and a quarter turn faces +x. Times count from the moment the rotation was
/// built; a stop time of 0 means that it goes on.
/// </summary>
public partial class cRot
{
    /// <summary>
    /// Both limits are constants, which the compiler copies into the code that uses them; other
    /// assemblies must be rebuilt after a change.
    /// </summary>
    public const float maxSpeed = 3f;
    public const float maxAcc = 30f;

    /// <summary>
    /// Only the reference is fixed. The list can still grow or shrink, and everyone who shares this
    /// rotation sees it.
    /// </summary>
    public readonly List<cRotSection> sections = [];
    /// <summary>
    /// Starts at 0, so a rotation has no end until a stop time is set.
    /// </summary>
    public float m_Stop;

    /// <summary>1 once a turn was planned: the per-state update of the player's rotation then leaves it alone.</summary>
    public int flag;

    /// <summary>
    /// Leaves the list empty and the stop time at 0. Each person starts with such a rotation.
    /// </summary>
    public cRot() { }

    /// <summary>
    /// Asks for a single section that starts at time 0. Negative infinity as the angle means that
    /// there is no section: velocity, acceleration and stop time are then ignored and the result
    /// equals that of the empty constructor. Just that value is caught; NaN or positive infinity
    /// goes on to addSection.
    /// </summary>
    public cRot(float ang, float vel, float acc, float stopTime)
    {
        if (!float.IsNegativeInfinity(ang))
            addSection(ang, vel, acc, 0f, stopTime);
    }

    /// <summary>
    /// Reads and writes m_Stop directly. Setting it leaves the sections as they are.
    /// </summary>
    public float stop { get => m_Stop; set => m_Stop = value; }
    /// <summary>
    /// Counted on each read, so it follows changes to the list at once.
    /// </summary>
    public int numSections => sections.Count;

    public void addSection(float ang, float vel, float acc, float t, float stop) => throw new NotImplementedException();
    public float angle(float t) => throw new NotImplementedException();
    public float angvel(float t) => throw new NotImplementedException();
    public void chopEnd(float t) => throw new NotImplementedException();
    public void combine(cRot rot) => throw new NotImplementedException();
    public float averageAngvel() => throw new NotImplementedException();

    public static cRot append(cRot rot, float destAng, float speed, float acc, int transition, float time, float maxAccel) => throw new NotImplementedException();
    public static cRot slowToStop(float ang, float vel, float acc) => throw new NotImplementedException();
    public static cRot constRot(float ang, float vel, float stop) => throw new NotImplementedException();
    public static cRot rotFromRun(cNewRun run, float ang, float timeLimit) => throw new NotImplementedException();
    public static cRot moveTo(float ang, float ang1, float v0, float v1, int dir, float vMax, float acc) => throw new NotImplementedException();
    public static cRot moveToTime(float ang, float ang1, float v0, float t, int dir, float acc, float maxAccel, cRot? outRot = null) => throw new NotImplementedException();

    public static float clamp(float angle) => throw new NotImplementedException();
    /// <summary>
    /// Another name for clamp, so a change there changes this result too.
    /// </summary>
    public static float WrapAngleRadians(float angle) => clamp(angle);
    public static float vectorToAngle(v3d start, v3d end) => throw new NotImplementedException();
    public static float GetAngleFromDirection(v3d direction) => throw new NotImplementedException();
    public static v3d angleToVector(float angle) => throw new NotImplementedException();
    public static float pitchAngle(float angle, int goalDirection) => throw new NotImplementedException();
    public static float[] getKickArc(float halfArc, int goalDirection) => throw new NotImplementedException();
    public static bool insideArc(float ang, float ang0, float ang1) => throw new NotImplementedException();
    public static float clampToArc(float ang, float ang0, float ang1) => throw new NotImplementedException();
    public static bool arcOverlap(float a0, float a1, float b0, float b1) => throw new NotImplementedException();
    public static bool arcIntersection(float[] a, float[] b) => throw new NotImplementedException();
    public static float fastest(float ang, float v0, float acc) => throw new NotImplementedException();
    public static float turnTime(float ang, float ang1, float v0, float vMax, float acc, int dir) => throw new NotImplementedException();
    public static float turnTimeArc(float ang, float ang0, float ang1, float v0, out float target, float vMax, float acc) => throw new NotImplementedException();
    public static float turnDist(float ang, float v0, float t, int dir, float vMax, float acc) => throw new NotImplementedException();
    public static float[] turnDistArc(float ang, float v0, float t, float vMax, float acc) => throw new NotImplementedException();
}
