namespace Zavo;

/// <summary>Shows what came out of a pack.</summary>
public static class PackOpeningController
{
    /// <summary>The page that turns the cards over; it gets the contents, the pack's key and where the pack came from.</summary>
    public static Action<RewardData, string, string>? ShowOpening { get; set; }

    /// <summary>The dialog that lists the contents.</summary>
    public static Action<RewardData, string, string>? ShowContents { get; set; }

    public static void OpenPackWithAnimation(RewardData reward, string packID, string placement)
    {
        RaisePackEvents();
        ShowOpening?.Invoke(reward, packID, placement);
    }

    /// <summary>Applies the contents too.</summary>
    public static void OpenPackNoAnimation(JObject reply, string packID, string placement)
    {
        var reward = reply.Read<RewardData>();
        ZavoController.Instance.UpdateUserAccountWithRewards(reward, "packOpen");
        RaisePackEvents();
        ShowContents?.Invoke(reward, packID, placement);
    }

    private static void RaisePackEvents()
    {
        ZavoController.Instance.Events.Emit(new PackValueChanged());
        ZavoController.Instance.Events.Emit(new UpdateMatchPacks());
    }
}
