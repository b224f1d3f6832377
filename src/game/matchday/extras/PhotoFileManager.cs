namespace Zavo;

/// <summary>Addresses of pictures, each kept once and known by its place.</summary>
public sealed class PhotoFileManager
{
    public List<string> PhotoURLDictionary { get; } = [];

    public int Find(string address) => PhotoURLDictionary.IndexOf(address);

    public int Add(string address)
    {
        int known = Find(address);
        if (known >= 0)
            return known;
        PhotoURLDictionary.Add(address);
        return PhotoURLDictionary.Count - 1;
    }

    public string Url(int id) => PhotoURLDictionary[id];
}
