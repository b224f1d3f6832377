/*
 * Records a free kick; the wall is null until set.
 */
namespace VisualEngine;

public sealed class VEAFreeKick() : VEA(VEAType.FreeKick)
{
    public List<VESubject>? wall;
}
