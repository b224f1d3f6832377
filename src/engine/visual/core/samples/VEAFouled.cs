/*
 * Records a foul suffered, with its severity, fouler and intent.
 */
namespace VisualEngine;

public sealed class VEAFouled() : VEA(VEAType.Fouled)
{
    public float severity;
    public VESubject fouler;
    public bool intentional;
}
