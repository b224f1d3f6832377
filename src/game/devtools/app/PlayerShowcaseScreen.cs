/*
 * Shows one player as a large card and a 3D figure, and keeps both in step with public fields that
 * may change at any time. OnUpdate compares those fields with remembered copies each frame and
 * acts only on differences. A new PlayerID leads through RefreshPlayer, with a server request if
 * the player isn't known yet, to Show, which awaits the card and then builds the figure. Rating,
 * card type and the five visibility switches are applied only once a card exists. Because loading
 * takes time, late results are checked against ShownPlayerId before they are used.
 */
using Assets.Character;
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>
/// For pictures of one player: his large card beside his figure. What is shown follows the public values, which are changed
/// while the scene runs; the space key saves the picture.
/// </summary>
public sealed class PlayerShowcaseScreen : Component
{
    public const string CardParent = "PlayerParent", ModelParent = "PlayerModelParent";

    /// <summary>
    /// Nobody is the PlayerID that asks for no change; what is already on show stays.
    /// </summary>
    private const int Nobody = -1, KitNumber = 69;

    /// <summary>
    /// The kit and badge are read while a figure is being dressed, so changing them alone doesn't
    /// alter the one on show.
    /// </summary>
    public int PlayerID, KitID = 5, BadgeID = 5, PlayerRating;
    public PlayerCardType playerCardType;
    public Colour backgroundColour;
    public bool enableFlag = true, enableName = true, enableRating = true, enableImage = true, enablePosition = true;

    /// <summary>
    /// Visibility last applied to the card, in the order of WantedStates.
    /// </summary>
    private readonly bool[] currentStates = new bool[5];

    /// <summary>
    /// The values last acted on. Without them each frame would load the card or set its picture
    /// again.
    /// </summary>
    private int ShownPlayerId, ShowPlayerRating;
    private PlayerCardType ShownPlayerCardType;
    private Colour ShownBackgroundColour;
    private SceneObject playerParent = null!, modelParent = null!;
    private SceneObject? playerModel, playerCardObject;

    /// <summary>Makes a figure stand at ease.</summary>
    public Action<SceneObject>? idleAnimation { get; init; }

    private PlayerCardBase? Card => playerCardObject.Exists() ? playerCardObject.Get<PlayerCardBase>() : null;

    /// <summary>
    /// The order flag, name, rating, image, position must match the toggles in BringInStep, as the
    /// two are paired by index.
    /// </summary>
    private bool[] WantedStates => [enableFlag, enableName, enableRating, enableImage, enablePosition];

    public void ClearCurrentPlayer()
    {
        // Goes through a copy, because destroying a card may change the list of children during
        // the loop.
        foreach (SceneObject card in playerParent.Children.ToArray())
            card.Destroy();
        playerCardObject = null;
    }

    /// <summary>
    /// Sets the wanted and the applied states together, so no toggle is called for the new card
    /// until a switch is changed.
    /// </summary>
    public void ResetPlayerValues()
    {
        enableFlag = enableName = enableRating = enableImage = enablePosition = true;
        Array.Fill(currentStates, true);
    }

    public void ChangePlayerCardBacking() => Card?.SetPlayerCardImage(playerCardType);

    public void ChangeBackgroundColour() => Camera.Main?.GroundColour = backgroundColour;

    public void CaptureScreenshot() => ScreenPicture.Save(
        InterfaceHost.Width, InterfaceHost.Height,
        $"Screenshots/Player{PlayerID}_{playerCardType}_{InterfaceHost.Width}x{InterfaceHost.Height}.png");

    protected override void OnCreated()
    {
        playerParent = Object.Find(CardParent)!;
        modelParent = Scenes.Find(ModelParent)!;
    }

    protected override void OnUpdate()
    {
        if (Input.WasPressed(Key.Space))
            CaptureScreenshot();
        // Players may have to be fetched from the server, so nothing but the screenshot works
        // until its controller exists.
        if (ZavoController.Instance.ServerCallController == null)
            return;
        if (PlayerID != Nobody && PlayerID != ShownPlayerId)
        {
            // Remembered before loading starts, so the next frame doesn't ask again, and so Show
            // can tell whether its card is still wanted.
            ShownPlayerId = PlayerID;
            RefreshPlayer();
        }
        if (backgroundColour != ShownBackgroundColour)
        {
            ShownBackgroundColour = backgroundColour;
            ChangeBackgroundColour();
        }
        // What is wanted of a card that is still being made waits for it.
        if (Card is { } card)
            BringInStep(card);
    }

    private void BringInStep(PlayerCardBase card)
    {
        // The assignment inside the call records the rating as applied in the same step.
        if (PlayerRating != ShowPlayerRating)
            card.UpdateRating(ShowPlayerRating = PlayerRating);
        if (playerCardType != ShownPlayerCardType)
        {
            ShownPlayerCardType = playerCardType;
            ChangePlayerCardBacking();
        }
        Action<bool>[] toggles = [card.ToggleFlag, card.ToggleName, card.ToggleRating, card.ToggleImage, card.TogglePosition];
        bool[] wanted = WantedStates;
        for (int i = 0; i < toggles.Length; i++)
        {
            // Switching enableName off makes entry 1 differ, so ToggleName gets false once; from
            // the next frame both sides agree and nothing is called.
            if (wanted[i] != currentStates[i])
                toggles[i](currentStates[i] = wanted[i]);
        }
    }

    private void RefreshPlayer()
    {
        ClearCurrentPlayer();
        // A player missing from the static data is requested first, and the callback continues
        // from there.
        if (!StaticData.PlayerDataDict.TryGetValue(PlayerID, out PlayerData? known))
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(
                new GetSpecificPlayerData([PlayerID], OnPlayerDataRetrived));
            return;
        }
        ResetPlayerValues();
        Show(known);
    }

    private void OnPlayerDataRetrived(object ob)
    {
        // The reply is only a signal: the player is looked up in the static data by the PlayerID
        // wanted now. Nothing happens if this component is gone or the player is still missing.
        if (!IsAlive || !StaticData.PlayerDataDict.TryGetValue(PlayerID, out PlayerData? fetched))
            return;
        // Takes the fetched player's own card type; if it differs from the last one applied,
        // BringInStep changes the backing once the card exists.
        playerCardType = (PlayerCardType)fetched.CardType;
        Show(fetched);
    }

    private async void Show(PlayerData player)
    {
        SceneObject? made = await AddressablesController.Instance.CreatePlayerCard(player, CardSize.Large, playerParent);
        // The wait may outlast this component, and the card may fail to appear; in either case
        // there is nothing to place.
        if (!IsAlive || made == null)
            return;
        // Another one was asked for meanwhile.
        if (player.PlayerID != ShownPlayerId)
        {
            // If the id goes from 12 to 15 while card 12 loads, that card arrives with 12 against
            // 15 and is removed, and no figure is made for it.
            made.Destroy();
            return;
        }
        playerCardObject = made;
        CreateModel(player);
    }

    private void CreateModel(PlayerData player)
    {
        // Only one figure stands at a time, so the earlier one goes before its successor is made.
        if (playerModel.Exists())
            playerModel.Destroy();
        playerModel = PlayerModelController.Instance.GenerateCutScenePlayer(GetPlayerGenData(player));
        playerModel.SetParent(modelParent);
        (playerModel.LocalPosition, playerModel.LocalScale, playerModel.LocalRotation) =
            (Vector3.Zero, Vector3.One, Quaternion.Identity);
        idleAnimation?.Invoke(playerModel);
    }

    private PlayerGenerationData GetPlayerGenData(PlayerData playerData)
    {
        // Height is divided by 100f to keep the fraction: 180 becomes 1.8.
        var data = new PlayerGenerationData
        {
            PlayerID = PlayerID, PlayerDataID = playerData.PlayerDataID, Position = playerData.Position,
            SkinColour = playerData.SkinColour, HairColour = playerData.HairColour, HairStyle = playerData.HairStyle,
            FacialHair = playerData.FacialHair, Weight = playerData.Weight, Height = playerData.Height / 100f,
            PlayerType = CharacterData.Type.HOME_PLAYER, KitName = playerData.Surname, KitNumber = KitNumber,
            KitMaterialDelegate = AssignKitCosmetics,
        };
        // Comes after the other values because the lookup is given the data it is to complete.
        data.Preset = PlayerModelStaticData.GetPresetConfiguration(data);
        return data;
    }

    /// <summary>
    /// Runs as the material's callback and loads kit and badge one after the other. A picture that
    /// can't be had leaves its slot untouched, and the badge flag is set only together with a
    /// badge.
    /// </summary>
    private async void AssignKitCosmetics(Material kitMaterial)
    {
        AddressablesController pictures = AddressablesController.Instance;
        if (await pictures.LoadKitTexture(KitID) is { } kit)
            kitMaterial.Set(PlayerModelStaticData.KitTexId, kit);
        if (await pictures.GetAddressableSprite(AddressableData.AddressableSpriteType.Badge, BadgeID) is { } badge)
            kitMaterial.Set(PlayerModelStaticData.UseBadgeFlagId, 1).Set(PlayerModelStaticData.BadgeTexId, badge);
    }
}
