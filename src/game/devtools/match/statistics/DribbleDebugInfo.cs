/*
 * Holds one dribble's time, angle and four places, each place stored with its Z negated: (1, 2, 3)
 * becomes (1, 2, -3).
 */
namespace Zavo;

public sealed class DribbleDebugInfo(float t, Vector3 pt, Vector3 bt, Vector3 pe, Vector3 be, float angle)
{
    public readonly float time = t, angle = angle;
    public readonly Vector3 playerTarget = FixVector(pt), ballTarget = FixVector(bt),
        playerEnd = FixVector(pe), ballEnd = FixVector(be);

    public static Vector3 FixVector(Vector3 toFix) => toFix with { Z = -toFix.Z };
}
