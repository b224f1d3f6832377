namespace Zavo;

internal static class PitchUIScaler
{
    /// <summary>How large something of so many metres is on a drawing of the whole pitch.</summary>
    public static Vector2 SizeOf(Vector2 IRLDimensions, Vector2 drawing) => IRLDimensions * drawing / PitchDrawing.Metres;
}
