namespace Zavo;

public static partial class ResourceController
{
    public static SceneObject? LoadSpinner(SceneObject parent) => throw new NotImplementedException();

    public static Task ShowSpinnerForTask(Task task, SceneObject parent) => throw new NotImplementedException();

    public static Task ShowSpinnerDuringSpriteLoad(Task task, Image image) => throw new NotImplementedException();

    public static void LoadMatchPlayerRing(CardConstants.PlayerCardType cardType, SceneObject parent) => throw new NotImplementedException();

    public static void LoadFacilityBuilding(
        MapController.FacilityArea facilityType, SceneObject parent, int level, Action<SceneObject>? postFacilityLoad = null) =>
        throw new NotImplementedException();

    public static void LoadAnimationTemplate(string resourceRef, SceneObject parent, Action<AnimationBase> animationDelegate) =>
        throw new NotImplementedException();

    public static IReadOnlyList<Picture?> GetMatchTransitionSprites() => throw new NotImplementedException();

    public static void DestroyLoadedObject(SceneObject obj) => obj.Destroy();
}
