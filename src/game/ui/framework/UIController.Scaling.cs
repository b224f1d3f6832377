namespace Zavo;

/// <summary>
/// The shape of the window. The canvas follows it by itself, also when it changes; pages on a very wide one are held by
/// a frame of their own.
/// </summary>
public sealed partial class UIController
{
    private const float UsualRatio = 1.7777778f, WidestUsualRatio = 1.8277777f;

    public float CurrentScreenRatio { get; private set; }

    /// <summary>World units for one unit of the canvas.</summary>
    public float worldToPixelRatio { get; private set; } = 0.01037037f;

    public Vector2 screenReferenceResolution { get; private set; } = new(1920, 1080);

    public bool UltraThinDevice { get; private set; }

    public void SetupScaling(int width, int height, float cameraSize)
    {
        CurrentScreenRatio = (float)width / height;
        worldToPixelRatio = CurrentScreenRatio / UsualRatio * (2 * cameraSize / 1080);
        AnalyticsEventLogger.LogEvent("aspectRatio", "aspectRatio", AspectRatioCalculator.GetAspectRatio(width, height), false);
        if (CurrentScreenRatio <= WidestUsualRatio)
            return;

        screenReferenceResolution = new Vector2(1080f / height * width, 1080);
        worldToPixelRatio = 2 * cameraSize / 1080;
        UltraThinDevice = true;
        HoldInScaler(GameCanvas, ScreenContainer);
        HoldInScaler(ModalContainer, ModalPanel);
    }

    private static void HoldInScaler(Widget canvas, Widget held)
    {
        var scaler = new Widget { Name = "ScreenScaler" };
        int place = held.SiblingIndex;
        canvas.AddChild(scaler).SiblingIndex = place;
        held.SetParent(scaler);
    }
}
