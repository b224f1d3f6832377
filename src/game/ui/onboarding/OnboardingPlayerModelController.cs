namespace Zavo;

/// <summary>Holds the figures that stand beside the first pages: one in the new kit, or two to choose a captain from.</summary>
public sealed class OnboardingPlayerModelController : MenuPart
{
    public enum ScreenModeModelType { ClubCreation, CaptainSelection }

    private const int StandInBadge = 3;

    public ScreenModeModelType currentScreenMode { get; private set; }

    public void CreateModelsBasedOnScreenType(PlayerModelSceneLoaded loaded)
    {
        currentScreenMode = loaded.screenModeModelType;
        bool isCreation = currentScreenMode == ScreenModeModelType.ClubCreation;
        Object.Find("CutscenePlayerModular")!.SetActive(isCreation);
        foreach (string name in (string[])["CaptainSelectionPlayerModelLeft", "CaptainSelectionPlayerModelRight"])
        {
            SceneObject captain = Object.Find(name)!;
            captain.SetActive(!isCreation);
            if (!isCreation)
                SetupPlayerModel(captain, null);
        }
    }

    /// <summary>A figure shows once there is a badge for its shirt.</summary>
    public async void SetupPlayerModel(SceneObject playerParent, Picture? badgeTexture)
    {
        badgeTexture ??= await AddressablesController.Instance.LoadSprite(
            AddressableData.GetAddressableKey(ZavoConstants.CosmeticType.Badge, StandInBadge));
        if (badgeTexture != null)
            playerParent.Find("PlayerPivot/PlayerCenter/PlayerModel")?.SetActive(true);
    }

    protected override void OnCreated() => Hear<PlayerModelSceneLoaded>(CreateModelsBasedOnScreenType);
}
