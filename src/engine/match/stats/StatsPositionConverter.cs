namespace ME;

/// <summary>Packs a place on the pitch into one number: centimetres along, then across. Heights are not kept.</summary>
public static class StatsPositionConverter
{
    public const uint PitchWidth = 6800, PitchLength = 9400, MaxValue = 63920000;
    public const float PitchLengthFloat = 94f, PitchWidthFloat = 68f;

    public static uint ConvertPosition(Vector3 position)
    {
        float along = (position.X + PitchLengthFloat * 0.5f) * 100f;
        // Close to either end a point moves a metre towards the centre, so that its mark stays on the drawing.
        if (along < 500f)
            along += 100f;
        else if (PitchLength - along < 500f)
            along -= 100f;
        int across = (int)MathF.Floor((position.Z + PitchWidthFloat * 0.5f) * 100f);
        return unchecked((uint)(int)along + PitchLength * (uint)across);
    }

    /// <summary>Whole metres along, centimetres across; the across coordinate also stands where the height would.</summary>
    public static Vector3 UnconvertPosition(uint packed)
    {
        uint rows = packed == 0 ? 0 : (packed - 1) / PitchLength;
        uint along = packed - PitchLength * rows;
        float across = rows / 100f - PitchWidthFloat * 0.5f;
        return new Vector3(along / 100 - PitchLengthFloat * 0.5f, across, across);
    }
}
