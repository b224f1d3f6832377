using Assets.Character;
using static Assets.Character.PlayerModelStaticData;

namespace VisualEngine.StandalonePlayer;

/// <summary>The place in which recorded clips are replayed: a ground without a match, and the four panels over it.</summary>
public static class ClipPlayerStage
{
    public const string SceneName = "ClipPlayer";

    public static void Build(Scene scene)
    {
        MatchStatics.Reset();
        PlayerVisualStore.Cleanup();
        foreach (string piece in (string[])["Stadium", "PitchExtras", "CharacterTools"])
            Resources.Instantiate(piece, scene.Root)!.Name = piece;
        AnimationLibraryService.Create(scene.Root, MovementAssets.Load()!);
        SceneObject ball = Resources.Instantiate("MatchBall", scene.Root)!;
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new ClipCamera { Ball = ball });
        eye.Add(new Camera { FieldOfViewDegrees = 32 });
        scene.Add(new SceneObject("ClipPlayer")).Add(new VisualEngineStandalonePlayer
        {
            Ball = ball, HomeKit = Kit("#B3202C", "#F4F6FA"), AwayKit = Kit("#1D4ED8", "#FFC857"),
            HomeKeeper = Kit("#2E9E5B", "#2E9E5B"), AwayKeeper = Kit("#F2C230", "#F2C230"),
        });
        scene.Add(new Widget
        {
            Name = "ClipPanels",
            Content =
            [
                new StandaloneVisualEngine_SideMenu(),
                new StandaloneVEUIEditr(),
                new StandaloneVEEditor_loading().Hidden(),
                new VEMetadataEditor().Hidden(),
            ],
        });
    }

    /// <summary>Tells the developer why a clip could not be kept or read.</summary>
    internal static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (ClipException refused)
        {
            Scenes.Active!.Add(new Toast(refused.Message, ToastKind.Bad));
        }
    }

    private static Material Kit(string shirt, string shorts) =>
        new Material("Kit").Set(KitTexId, Resources.Load<Makers.MakeKit>(Makers.Kit)!(new KitLook
        {
            Shirt = Colour.Hex(shirt), SecondShirt = Colour.Hex(shorts), Socks = Colour.Hex(shirt), Shorts = Colour.Hex(shorts),
        }));
}
