/*
 * Records one ball flight as its curve pieces and height offsets, and rebuilds it by adding them
 * to an empty live flight.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>One flight of the ball.</summary>
public sealed class VESP_TravelSection
{
    public VESP_HeightOffset[] HeightOffsets = [];
    public VESP_CurveSection[] CurveSections = [];

    /// <summary>
    /// The first curve gives the start, so order matters; without curves it is 0.
    /// VESP_Event.TrimStart cuts the ball path by this value.
    /// </summary>
    [JsonIgnore] public float StartTime => CurveSections.Length == 0 ? 0 : CurveSections[0].StartTime;

    public static VESP_TravelSection Of(TravelSection flight) => new()
    {
        HeightOffsets = [.. flight.HeightOffsets.Select(VESP_HeightOffset.Of)],
        CurveSections = [.. flight.Curves.Select(VESP_CurveSection.Of)],
    };

    public TravelSection ConvertToOriginal()
    {
        var flight = new TravelSection();
        foreach (VESP_CurveSection curve in CurveSections)
            flight.AddCurve(curve.ConvertToOriginal());
        foreach (VESP_HeightOffset offset in HeightOffsets)
            flight.AddOffset(offset.ConvertToOriginal());
        return flight;
    }
}
