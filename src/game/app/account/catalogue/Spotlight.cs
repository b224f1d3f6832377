namespace Zavo;

public sealed class Spotlight
{
    public int SpotlightRefreshCount;
    public long SpotlightRefreshTimer;
    public List<SpotlightPlayer> SpotlightPlayer = [];
}
