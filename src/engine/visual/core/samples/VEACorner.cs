/*
 * Records a corner and the subject it is meant for.
 */
namespace VisualEngine;

public sealed class VEACorner() : VEA(VEAType.Corner)
{
    public VESubject passTarget;
}
