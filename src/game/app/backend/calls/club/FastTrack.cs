namespace Zavo;

/// <summary>What it costs not to wait.</summary>
public static class FastTrack
{
    public static int Cost(long end, ZavoConstants.FastTrackType kind)
    {
        TimeSpan left = Constants.UnixEpochTime.AddMilliseconds(end) - CustomerDataController.Instance.ServerTime;
        return left <= TimeSpan.Zero ? 0 : Helpers.CalculateHourlyCreditCost(left.TotalHours, kind);
    }
}
