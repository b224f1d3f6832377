/*
 * Bundles a hit flag with references to the ball points and indices.
 */
namespace ME;

public class cInterceptPointGenSingleResult(bool hit, v3d[] ballPoints, List<int> idxList)
{
    public readonly bool hit = hit;
    public readonly v3d[] ballPoints = ballPoints;
    public readonly List<int> idxList = idxList;
}
