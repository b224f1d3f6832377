namespace Zavo;

public static partial class ResourceController
{
    public static SceneObject LoadSpinner(SceneObject parent)
    {
        SceneObject spinner = Resources.Instantiate(LoadSpinnerPath, parent)!;
        spinner.Name = "Spinner";
        return spinner;
    }

    public static async Task ShowSpinnerForTask(Task task, SceneObject parent)
    {
        SceneObject spinner = LoadSpinner(parent);
        try
        {
            await task;
        }
        finally
        {
            spinner.Destroy();
        }
    }

    /// <summary>In place of the picture, which is there again when the task has ended.</summary>
    public static async Task ShowSpinnerDuringSpriteLoad(Task task, Image image)
    {
        image.Colour = image.Colour.WithAlpha(0);
        try
        {
            await ShowSpinnerForTask(task, image);
        }
        finally
        {
            if (image.IsAlive)
                image.Colour = image.Colour.WithAlpha(1);
        }
    }

    /// <summary>The ring under a player's feet. Cards without one of their own share that of the launch event.</summary>
    public static void LoadMatchPlayerRing(CardConstants.PlayerCardType cardType, SceneObject parent)
    {
        var ring = (CardConstants.PlayerRingType)cardType;
        if (!Enum.IsDefined(ring))
            ring = CardConstants.PlayerRingType.LaunchEventCard;
        Resources.Instantiate("MatchPlayerRings/" + ring, parent);
    }

    /// <summary>A building of the club's ground. The shop looks alike at every level.</summary>
    public static void LoadFacilityBuilding(
        MapController.FacilityArea facilityType, SceneObject parent, int level, Action<SceneObject>? postFacilityLoad = null)
    {
        string name = facilityType == MapController.FacilityArea.Shop
            ? "Shop/Shop"
            : $"{facilityType}/{facilityType}_Level{level}";
        if (Resources.Instantiate(name, parent) is not { } building)
            return;
        building.Name = $"{facilityType}{level}";
        postFacilityLoad?.Invoke(building);
    }

    /// <summary>A movement's object, which goes again when the movement has ended.</summary>
    public static async void LoadAnimationTemplate(
        string resourceRef, SceneObject parent, Action<AnimationBase> animationDelegate)
    {
        if (await Resources.LoadAsync<SceneObject>(resourceRef) is not { } made || !parent.IsAlive)
            return;
        parent.AddChild(made);
        AnimationBase animation = made.Get<AnimationHolder>()!.Animation;
        animation.animationEnded += made.Destroy;
        animationDelegate(animation);
    }

    public static IReadOnlyList<Picture?> GetMatchTransitionSprites() =>
    [
        Resources.Load<Picture>("MatchTransitionSprites/TransitionBackground"),
        Resources.Load<Picture>("MatchTransitionSprites/BlackBg"),
        Resources.Load<Picture>("MatchTransitionSprites/qev_logo_gold_in_parts 1"),
    ];

    public static void DestroyLoadedObject(SceneObject obj) => obj.Destroy();
}
