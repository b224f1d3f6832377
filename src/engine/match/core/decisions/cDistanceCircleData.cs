/*
 * Records a labelled circle that AddDistanceCircle collects while explanations are on.
 */
namespace ME;

public sealed record cDistanceCircleData(float radius, v3d position, string description);
