namespace VisualEngine.StandalonePlayer;

/// <summary>The place in which recorded clips are replayed: a ground without a match, and the four panels over it.</summary>
public static class ClipPlayerStage
{
    public const string SceneName = "ClipPlayer";

    public static void Build(Scene scene)
    {
        SceneObject ball = PlaybackStage.PutUp(scene);
        scene.Add(new SceneObject("ClipPlayer")).Add(new VisualEngineStandalonePlayer
        {
            Ball = ball,
            HomeKit = PlaybackStage.Kit("#B3202C", "#F4F6FA"), HomeKeeper = PlaybackStage.Kit("#2E9E5B", "#2E9E5B"),
            AwayKit = PlaybackStage.Kit("#1D4ED8", "#FFC857"), AwayKeeper = PlaybackStage.Kit("#F2C230", "#F2C230"),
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
}
