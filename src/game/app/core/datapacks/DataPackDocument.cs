namespace Zavo;

/// <summary>A data pack as its makers write it.</summary>
public sealed class DataPackDocument
{
    public List<DataPackPlayerdata> PlayerData = [];

    /// <summary>By the footballer's number.</summary>
    public Dictionary<int, ActionImage>? PlayerImages;

    public sealed class ActionImage
    {
        public string ImageActionURL = "";
    }
}
