namespace Zavo;

/// <summary>Turns over the card of a player whom the user just got.</summary>
public sealed class RewardedPlayerModalEvent : BaseModalEvent
{
    public PlayerRewardInfo RewardInfo { get; }
    public UIConstants.Screen ScreenToReturnTo { get; }

    public RewardedPlayerModalEvent(PlayerRewardInfo rewardInfo, UIConstants.Screen screenToReturnTo)
    {
        ModalID = UIConstants.Modal.PlayerReveal;
        RewardInfo = rewardInfo;
        ScreenToReturnTo = screenToReturnTo;
    }
}
