/*
 * Follows one pack through its waiting time by comparing the server's clock with PackOpenTime.
 * CanOpenPack makes that comparison, and both the state and the credit price build on it, with 0
 * treated apart because the clock has not started.
 */
namespace Zavo;

/// <summary>A pack that opens by itself at its time, or earlier for credits.</summary>
public sealed class TimedPack(string packId, long packOpenTime)
{
    public enum PackState { Empty, Opening, Locked, Opened }

    public string PackID = packId;

    /// <summary>0 while the clock has not been started, -1 when not set.</summary>
    public long PackOpenTime = packOpenTime;

    private DateTime OpensAt => CustomerDataController.ToTime(PackOpenTime);

    public bool CanOpenPack() => CustomerDataController.Instance.ServerTime >= OpensAt;

    /// <summary>Negative while the pack is still waiting.</summary>
    public TimeSpan GetTimeLeft() => CustomerDataController.Instance.ServerTime - OpensAt;

    public void GetPackImage(Image imageToChange) => UIController.Instance.LoadPackImage(PackID, imageToChange);

    public int GetCreditOpenCost()
    {
        if (PackOpenTime == -1)
            return MaximumCost();
        // With 0 the comparison does not mean that the pack is ready, so an unstarted pack costs
        // the full price.
        if (PackOpenTime == 0)
            return CanOpenPack() ? MaximumCost() : 0;
        // GetTimeLeft is negative during the wait, so Abs is needed: 90 minutes before opening,
        // -1.5 hours are priced as 1.5.
        return CanOpenPack()
            ? 0
            : Helpers.CalculateHourlyCreditCost(Math.Abs(GetTimeLeft().TotalHours), ZavoConstants.FastTrackType.packCostper30min);
    }

    public PackState GetTimedPackState()
    {
        if (PackOpenTime == 0)
            return CanOpenPack() ? PackState.Locked : PackState.Opened;
        return CanOpenPack() ? PackState.Opened : PackState.Opening;
    }

    /// <summary>
    /// The kind is the text before the first '#', so "Gold#7" costs the gold maximum. Case matters,
    /// and an unknown kind costs 0.
    /// </summary>
    private int MaximumCost() => PackID.Split('#')[0] switch
    {
        "Bronze" => ZavoConstants.MaxBronzePackCreditsCost,
        "Silver" => ZavoConstants.MaxSilverPackCreditsCost,
        "Gold" => ZavoConstants.MaxGoldPackCreditsCost,
        "Diamond" => ZavoConstants.MaxDiamondPackCreditsCost,
        _ => 0,
    };
}
