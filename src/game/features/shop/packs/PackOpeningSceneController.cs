using Assets.Character;
using static Zavo.CardConstants;
using static Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>Opens a pack on a stage, where its best player walks out. Then it gives way to the list of all that came.</summary>
public sealed partial class PackOpeningSceneController : Component
{
    private const float HorizontalFieldOfView = 60.02448f, SkipAfterSeconds = 4;

    private static readonly string[] metals = ["Bronze", "Silver", "Gold"];

    private RewardData packData = new();
    private string packType = "", packPlacement = "";
    private bool spotlightOpening, hasEnded;

    public Player? showcasePlayer { get; private set; }

    public Material? stageMaterial { get; private set; }

    public static string PackNameOf(string packType) => $"{metals.FirstOrDefault(packType.Contains) ?? "Diamond"}Pack";

    /// <summary>A shiny card lights the stage like its plain kind; all beyond purple is gold.</summary>
    public static PlayerCardType StageColourOf(PlayerCardType type) => type switch
    {
        >= PlayerCardType.Silver and <= PlayerCardType.Purple => type,
        >= PlayerCardType.GreyShiny and <= PlayerCardType.PurpleShiny => type - (int)PlayerCardType.GreyShiny,
        _ => PlayerCardType.Gold,
    };

    public void PopulatePackData(RewardData contents, string packType, string placement)
    {
        (packData, this.packType, packPlacement) = (contents, packType, placement);
        bool isFirstPack = ZavoController.Instance.GetCurrentGamestate() is GameStatePending.NewUser
            or GameStatePending.NewSeasonDraft;
        showcasePlayer = (isFirstPack ? null : contents.BestPurchasedPackPlayer()) ?? contents.BestPlayerFirstPack();
        Tween.Delay(this, SkipAfterSeconds, () => PackWidgets.Offer(skipButton));
        Begin();
    }

    /// <summary>The reward of a major season, whose recap tells what else came and who is new.</summary>
    public void PopulatePackData(OrderedDictionary<int, Player> players, string packType, string placement)
    {
        EndSeasondata? season = CustomerDataController.Instance.seasonEndData?.SeasonalEndData;
        var contents = new RewardData
        {
            UpdatedData = new PackUpdatedData { UpdatedOrNewPlayers = players },
            AddedItems = new PackAddedData { FreeCurrency = season?.RewardedCash ?? 0 },
        };
        if (season?.Newcomers is { } newcomers)
            contents.NewPlayerData = new(players.Where(card => newcomers.Contains(card.Key))
                .Select(static card => KeyValuePair.Create(card.Key, card.Value.PlayerData)));
        PopulatePackData(contents, packType, placement);
    }

    /// <summary>One player alone; no list follows.</summary>
    public void PopulateShowcaselayer(Player player)
    {
        (showcasePlayer, packPlacement, spotlightOpening) = (player, "Spotlight", true);
        Begin();
    }

    public void SkipAnimation() => EndOpening();

    protected override void OnCreated()
    {
        cameraRig.SetActive(false);
        bool isBest = UIController.Instance.GraphicsQualitySettings.currentQuality == GraphicsQualitySetting.High;
        foreach (string costly in (string[])["SpecialEffects", "StageProps/Tunnel_Reflection Probe",
            "StageProps/Stage_Reflection Probe"])
            Object.Find(costly)!.SetActive(isBest);
    }

    private async void Begin()
    {
        // Without a card nobody could walk out.
        if (showcasePlayer is not { } player)
        {
            EndOpening();
            return;
        }

        MapController.SetFieldOfView(cameraRig.Get<Camera>()!, HorizontalFieldOfView);
        stageMaterial = await AddressablesController.Instance.GetMaterial(
            $"PackOpeningStageMaterials/PackStage_{StageColourOf(player.CardType)}.mat");
        if (!IsAlive)
            return;

        foreach (SceneObject prop in Object.Find("StageProps")!.Children)
            prop.Get<Model>()?.Material = stageMaterial;
        ShowTexts(player.PlayerData);
        _ = AddressablesController.Instance.CreatePlayerOwnedCard(player, CardSize.Large, cardContainer);
        playerModel.AddChild(MakeModel(player.PlayerData));
        foreach (SceneObject pack in packContainer.Children)
            pack.SetActive(pack.Name == PackNameOf(packType));
        Object.Add(new StateAnimator().With("Opening", OpeningSequence(packContainer.Find(PackNameOf(packType))!))).Evaluate();
        Object.Add(new StandsWhileAway());
        cameraRig.SetActive(true);
    }

    private void ShowTexts(PlayerData player)
    {
        ratingText.Value = $"{player.AdjustedRating}";
        UIController.Instance.LoadRatingHexagon(ratingImage, (PlayerCardType)player.CardType);
        positionText.Value = Helpers.GetPlayerPosString((ME.Data.PlayerPosition)player.Position);
        CardData.SetFlag(player.CountryDataID, flag);
        countryText.Value = StaticData.Countries.GetValueOrDefault(player.CountryDataID)?.CountryID.ToUpperInvariant() ?? "";

        // A keeper's seventh value has no short name, so it doesn't compete.
        (IEnumerable<float> values, IReadOnlyList<string> names) = player.PlayerIsGoalKeeper()
            ? (player.GetGoalKeepingAttributes(), UIConstants.AbbrieviatedAttributesGK)
            : (player.GetPlayerCardAttributes(), UIConstants.AbbrieviatedAttributes);
        (float best, string name) = values.Zip(names).MaxBy(static attribute => attribute.First);
        (attributeValue.Value, attributeName.Value) = ($"{MathF.Round(best)}", Translation.GetText(name));
    }

    private static SceneObject MakeModel(PlayerData player)
    {
        var data = new PlayerGenerationData
        {
            PlayerID = player.PlayerID, PlayerDataID = player.PlayerDataID, Position = player.Position,
            Weight = player.Weight, Height = player.Height / 100f, SkinColour = player.SkinColour,
            HairColour = player.HairColour, HairStyle = player.HairStyle, FacialHair = player.FacialHair,
            PlayerType = CharacterData.Type.HOME_PLAYER, ApplyText = false, KitMaterialDelegate = Dress,
        };
        data.Preset = PlayerModelStaticData.GetPresetConfiguration(data);
        return Resources.Load<Func<PlayerGenerationData, SceneObject>>("PackOpening/Player")!(data);
    }

    /// <summary>In the club's own kit and badge.</summary>
    private static async void Dress(Material shirt)
    {
        AddressablesController pictures = AddressablesController.Instance;
        Club club = ZavoController.Zavoaccount.Club;
        if (await pictures.LoadKitTexture(club.Kit.HomeID) is { } kit)
            shirt.Set(PlayerModelStaticData.KitTexId, kit);
        if (await pictures.GetAddressableSprite(AddressableData.AddressableSpriteType.Badge, club.BadgeID) is { } badge)
            shirt.Set(PlayerModelStaticData.UseBadgeFlagId, 1).Set(PlayerModelStaticData.BadgeTexId, badge);
    }

    private void EndOpening()
    {
        if (hasEnded)
            return;

        hasEnded = true;
        Scenes.Unload(Object.Scene!, Util.ForceGarbageCollection);
        Object.SetActive(false);
        SceneController.Instance.ToggleSceneCamera(true);
        Scenes.Active = UIController.Instance.Object.Scene;
        SceneController.Instance.SetEventsEnabled(true);
        if (spotlightOpening)
            UIController.Instance.MainScreenEnabled(true, true);
        else
            ZavoController.Instance.Events.Emit(new RewardPackContentsModalOpts(packData, packType, packPlacement)
            {
                IsTorn = true
            });
    }
}
