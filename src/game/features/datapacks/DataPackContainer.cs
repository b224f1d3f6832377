namespace Zavo;

public sealed class DataPackContainer
{
    public string DataPackUrl = "", DataPackName = "";
    public long DataPackId = DataPackDownloader.NoPack;
}
