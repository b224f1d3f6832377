namespace Zavo;

/// <summary>Times and prices of raising the club's level.</summary>
public static class MapController
{
    public enum FacilityArea { Overview, Training, Stadium, Clans, Tactics, Exchange, Shop, None }

    private static ClubStadium Stadium => ZavoController.Zavoaccount.Stadium;

    public static bool FacilitiesUpgradeCompleted() => Stadium.BuildStarted() && RemainingFacilityTimeSpan() <= TimeSpan.Zero;

    public static bool FacilitiesUpgardeInProgress() => Stadium.BuildStarted() && RemainingFacilityTimeSpan() > TimeSpan.Zero;

    public static TimeSpan RemainingFacilityTimeSpan() =>
        Constants.UnixEpochTime.AddMilliseconds(Stadium.BuildTime) - CustomerDataController.Instance.ServerTime;

    /// <summary>Credits for finishing the work now, at least one.</summary>
    public static int CalculateFacilityCreditsCost() => Math.Max(1, Helpers.CalculateHourlyCreditCost(
        RemainingFacilityTimeSpan().TotalHours, ZavoConstants.FastTrackType.facilityCostPer30min));

    /// <summary>Cash for the next club level; 0 at the top.</summary>
    public static long GetStartFacilityUpgradeCost()
    {
        int level = ZavoController.Zavoaccount.ClubLevel;
        return level >= ZavoConstants.MaxClubLevel ? 0 : ZavoMetaData.MetaData.ClubLevelCosts[level + 1];
    }

    /// <summary>A window narrower than 16:9 sees more above and below, so that nothing is lost at the sides.</summary>
    public static void SetFieldOfView(Camera camera, float horizontalDegrees)
    {
        float ratio = (float)InterfaceHost.Width / InterfaceHost.Height;
        if (ratio < 16f / 9)
            camera.FieldOfViewDegrees =
                float.RadiansToDegrees(2 * MathF.Atan(MathF.Tan(float.DegreesToRadians(horizontalDegrees) / 2) / ratio));
    }

    public static string TimeToCompleteFacilityUpgrade(int level)
    {
        var time = TimeSpan.FromMinutes(ZavoMetaData.MetaData.ClubLevelUpgradeTimes[level]);
        return Translation.GetText("zavo-time-required").Replace("{Time}", Helpers.FormatTimeWithIdentifiers(time));
    }
}
