/*
 * Records a substitution; joining is held beside the shared subject.
 */
namespace VisualEngine;

public sealed class VEASub() : VEA(VEAType.Sub)
{
    public VESubject joining;
}
