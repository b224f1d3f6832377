namespace VisualEngine;

internal static class Spans
{
    /// <summary>How far a time has come from one end to the other, in 0 to 1; 0 when the ends are the same.</summary>
    public static float Progress(float from, float to, float time) => from == to ? 0 : Clamp01((time - from) / (to - from));

    public static float Clamp01(float value) => Math.Clamp(value, 0, 1);
}
