using Platform;
using Zavo;
using static Zavo.ZavoController;
using Modal = Zavo.UIConstants.Modal;

namespace Desktop;

/// <summary>What no button opens: the scenes of the facilities, the stadium's cosmetics and colours, and its builder.</summary>
public sealed class GrowingScene : ClubScene
{
    public GrowingScene()
    {
        Step("run a drill", static driver =>
        {
            TrainingCutSceneLoader loader = Stage.Add<TrainingCutSceneLoader>();
            loader.PopulateSceneAndCard(CardConstants.TrainingCardID.TrainingDef5);
            loader.Load();
            WaitFor(driver, static () => UIController.Instance.CutScenePlaying);
            driver.Expect(Stage.Find<TrainingCutScene>("TrainingCutScene")!.animationTrack!.Name == "Defending",
                "it is the card's");
        });
        Step("raise the training ground to level 3", static driver =>
        {
            WaitForTheMenus(driver);
            SceneObject scene = Resources.Instantiate(FacilityCutscenes.TrainingUpgrade, Stage)!;
            scene.Get<TrainingUpgradeAnimation>()!.InitAnimation(3);
            driver.Wait(2);
            driver.Expect(scene.Find("Map/TrainingLevels")!.Children.Count(static level => level.ActiveSelf) == 3,
                "three houses stand");
        });
        Step("raise the stadium to level 8", static driver =>
        {
            WaitForTheMenus(driver);
            Resources.Instantiate(FacilityCutscenes.StadiumUpgrade,
                Stage)!.Get<StadiumUpgradeAnimation>()!.InitAnimation(7, 8, 7);
            driver.Wait(3);
        });
        Step("buy blue seats", static driver =>
        {
            WaitForTheMenus(driver);
            long credits = Zavoaccount.ZavoCredits;
            ModalController.Instance.ShowModal(Modal.StadiumCosmetic);
            StadiumCosmeticModal modal = driver.Find("StadiumCosmeticModal").Get<StadiumCosmeticModal>()!;
            modal.StadiumCosmeticType = new StadiumCosmetic(ZavoConstants.CosmeticType.Stadium_Seat, 1);
            modal.InitProducts();
            driver.Wait(0.5);
            driver.Press(driver.Find("Item2").Find<Widget>("x_Button_Coins")!);
            driver.Wait(0.5);
            driver.Press("ConfirmButton");
            WaitFor(driver, () => Zavoaccount.ZavoCredits < credits);
            ModalController.Instance.TutorialCloseAllModalExcluding([Modal.StadiumCosmetic]);
            driver.Wait(0.5);
            driver.Expect(Stored().Seats is [1, 2] && !driver.Find("Item2").Find("Padlock")!.ActiveSelf, "they are the club's");
            driver.Expect(driver.Find("Item2").CanInteract, "they can be picked at once");
        });
        foreach (ZavoConstants.CosmeticType kind in (ReadOnlySpan<ZavoConstants.CosmeticType>)
            [ZavoConstants.CosmeticType.Stadium_CornerFlag, ZavoConstants.CosmeticType.Stadium_PitchStyle])
            Step($"look at the shelf {kind}", driver =>
            {
                StadiumCosmeticModal modal = driver.Find("StadiumCosmeticModal").Get<StadiumCosmeticModal>()!;
                modal.StadiumCosmeticType = new StadiumCosmetic(kind, 1);
                modal.InitProducts();
                driver.Wait(0.5);
                bool[] locked = [.. ((string[])["Item1", "Item2"]).Select(item => driver.Find(item).Find("Padlock")!.ActiveSelf)];
                driver.Expect(locked is [false, true], "the first is the club's");
            });
        Step("look past the dialog, leave it, and choose a colour", static driver =>
        {
            Press(driver, "ToggleUIBtn");
            driver.Expect(!driver.Sees("CosmeticPanel"), "the list is hidden");
            Press(driver, "BackBtn");
            Instance.Events.Emit(
                new ColourSelectModalOpts(ColourSelectModal.SelectionColourType.Secondary, new KitCosmetic(Zavoaccount)));
            driver.Wait(0.5);
            driver.Expect(driver.Sees("Select Secondary Colour"), "the title names it");
        });
        Step("pick the north-west corner in the builder", static driver =>
        {
            Press(driver, "Swatch3");
            SceneController.Instance.ToggleSceneCamera(false);
            ME.StadiumPiece[] pieces =
                [.. ((int[])[5, 1, 8, 1, 3, 1, 2, 0]).Select(
                    static (level, i) => new ME.StadiumPiece((ME.StadiumGenerator.StadiumPos)i, level))];
            SceneObject view = Stage.AddChild(new SceneObject("Builder"));
            SceneObject camera = view.AddChild(new SceneObject { LocalPosition = new(14, 26, -34) });
            camera.Add(new Camera { Ground = CameraGround.Colour, GroundColour = Look.GroundBottom });
            camera.LookAt(default, System.Numerics.Vector3.UnitY);
            StadiumBuilderModel builder = view.Add(new StadiumBuilderModel(pieces)
            {
                pitchModelPrefab = static () => Resources.Load<SceneObject>("Stadium/Stadium_Level3")!,
            });
            driver.Step(2);
            builder.ShowStadiumPartPickerModal(pieces[2]);
            driver.Expect(builder.MAX_UPGRADE_LEVEL == 8, "a stand of level 8 can't grow");
            builder.ShowStadiumPartPickerModal(pieces[7]);
            driver.Wait(0.3);
            driver.Expect((pieces[7].pieceLevel, builder.MAX_UPGRADE_LEVEL) == (2, 2),
                "the lower neighbour is the corner's limit");
        });
    }

    private static SceneObject Stage => UIController.Instance.CameraAnchor;

    private static void WaitForTheMenus(Driver driver)
    {
        WaitForFrame(driver, static () => !UIController.Instance.CutScenePlaying);
        driver.Step();
        driver.Expect(Camera.Main == null && driver.Find("PlayMatchBtn").CanInteract, "the menus are back");
    }
}
