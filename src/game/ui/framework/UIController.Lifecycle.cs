namespace Zavo;

public sealed partial class UIController
{
    /// <summary>Half the height that the camera of the menus sees.</summary>
    private const float CameraSize = 5.6f;

    private SceneObject? playerPosetionOverlay;

    public Image WifiIcon => wifiIcon;

    public Text PingText => pingText;

    protected override void OnCreated()
    {
        if (Instance.Exists() && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Hear<PlayerPossessionEvent>(ShowControledPlayerCard);
        Hear<WifiConnectionStatusChanged>(ToggleWifiIcon);
        SetupScaling(InterfaceHost.Width, InterfaceHost.Height, CameraSize);
    }

    /// <summary>Shows whom the user steers; 0 for nobody.</summary>
    internal void ShowControledPlayerCard(PlayerPossessionEvent raised)
    {
        playerPosetionOverlay ??= Resources.Instantiate("UI/PlayerInControlContainer", OverlayCanvas);
        playerPosetionOverlay?.SetActive(raised.playerID != 0);
        if (raised.playerID != 0 && playerPosetionOverlay?.GetInChildren<TacticsPlayer>() is { } card
            && card.PlayerID != raised.playerID)
            card.InitPlayer(raised.playerID, 0, TacticsConstants.TacticsUsage.SQUAD);
    }
}
