/*
 * Records an interception, which counts as successful unless failedIntercept is set.
 */
namespace VisualEngine;

public sealed class VEAIntercept() : VEA(VEAType.Intercept)
{
    public bool failedIntercept;
}
