/*
 * Lays the pack-opening scene over what is open and hands it what it shows. The public methods
 * differ just in the callback they pass; LoadPackStage starts the load, covers the wait with a
 * spinner, then switches the menus off and runs the callback. RestoreMenus in the other half of
 * this class turns the same things on again.
 */
using Known = Zavo.SceneController.Scenes;

namespace Zavo;

// The stage on which packs are opened lies on top of the menus, and takes itself away again.
public static partial class ResourceController
{
    public static void LoadPackOpeningScene(RewardData openPackData, string packType, string packPlacement) =>
        LoadPackStage(stage => stage.PopulatePackData(openPackData, packType, packPlacement));

    public static void LoadPackOpeningSceneWithPlayers(OrderedDictionary<int, Player> playersDict,
        string packType, string packCategory) =>
        LoadPackStage(stage => stage.PopulatePackData(playersDict, packType, packCategory));

    public static void LoadPackOpeningForSpotlight(Player spotlightPlayer) =>
        LoadPackStage(stage => stage.PopulateShowcaselayer(spotlightPlayer));

    private static void LoadPackStage(Action<PackOpeningSceneController> fill)
    {
        Util.ForceGarbageCollection();
        // Without a scene it returns before the spinner is shown, as no Completed would come to
        // end its task.
        if (Scenes.Load(Known.PackOpening, onTop: true) is not { } load)
            return;

        var loading = new TaskCompletionSource();
        ModalController.Instance.ShowSpinnerModalForTask(loading.Task);
        load.Completed += scene =>
        {
            loading.SetResult();
            PackOpeningSceneController stage = scene.Root.Find("PackOpening")!.Get<PackOpeningSceneController>()!;
            ModalController.Instance.CloseAllModal();
            UIController.Instance.MainScreenEnabled(false, false);
            SceneController.Instance.ToggleSceneCamera(false);
            SceneController.Instance.SetEventsEnabled(false);
            Scenes.Active = scene;
            // Last, so that the stage is filled when its scene is already the active one and the
            // menus no longer answer.
            fill(stage);
        };
    }
}
