namespace VisualEngine;

public sealed class VEAThrowIn() : VEA(VEAType.ThrowIn)
{
    public VESubject passTarget, fakeTarget;
}
