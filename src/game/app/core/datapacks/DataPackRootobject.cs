namespace Zavo;

/// <summary>A data pack as its makers write it.</summary>
public sealed class DataPackRootobject
{
    public List<DataPackPlayerdata> PlayerData = [];

    /// <summary>By the footballer's number.</summary>
    public Dictionary<int, PlayerImageData>? PlayerImages;

    public sealed class PlayerImageData
    {
        public string ImageActionURL = "";
    }
}
