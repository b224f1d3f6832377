namespace Zavo;

/// <summary>An entry of the catalogue of data packs.</summary>
public sealed class DataPackMetaData
{
    public const int BestRating = 5;

    public int BrenmarlID;
    public string DataPackURL = "", DataPackName = "";
    public int Rating;
}
