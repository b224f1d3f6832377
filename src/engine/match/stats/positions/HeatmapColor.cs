/*
 * Groups two colours and a minimum value into one immutable value.
 */
namespace ME;

public readonly record struct HeatmapColor(Colour highColor, Colour lowColor, float minValue);
