namespace Zavo;

/// <summary>What it costs not to wait.</summary>
public static class FastTrack
{
    public static int Cost(long end, ZavoConstants.FastTrackType kind)
    {
        TimeSpan left = CustomerDataController.Instance.TimeUntil(end);
        return left <= TimeSpan.Zero ? 0 : Helpers.CalculateHourlyCreditCost(left.TotalHours, kind);
    }

    /// <summary>Refuses what the user's credits don't cover, with a way to more of them.</summary>
    public static void RequireCredits(long end, ZavoConstants.FastTrackType kind)
    {
        if (Validator.ValidateUserCredits(Cost(end, kind), false))
            return;
        UIController.Instance.ShowToast(Translation.GetText("zavo-insufficient-funds"));
        throw new ServerCallException("Insufficient funds");
    }
}
