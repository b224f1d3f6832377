namespace Zavo;

/// <summary>A picture's file and its address in the <see cref="PhotoFileManager"/>.</summary>
public sealed class PhotoFileURL
{
    public string FileName = "";
    public int UrlId;

    public string PhotoFileName => "";
}
