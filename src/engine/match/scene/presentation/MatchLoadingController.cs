namespace ME;

/// <summary>The screen that covers the loading of the match scene. It outlives the scenes.</summary>
public sealed class MatchLoadingController : Component
{
    private const string BarPath = "Container/LoadPanel/LoadSpinnerModal/LoadingPanel/Bar&Spinner/LoadingBar";

    private Image? loadingBar;
    private Text? loadingText;

    [field: OutlivesMatch]
    public static MatchLoadingController? Instance { get => field.Exists() ? field : null; private set; }

    public static bool IsShown => Instance is { Object.IsActive: true };

    /// <summary>The interface is drawn over every camera, so this only tells whose picture is covered.</summary>
    public Camera? TargetCamera { get; private set; }

    public void ShowLoadingScreen() => Object.SetActive(true);

    public void SetLoadingBar(float value) => loadingBar?.FillAmount = value;

    public void SetLoadingText(string text) => loadingText?.Value = text;

    public void HideLoadingScreen()
    {
        SetLoadingBar(0);
        SetLoadingText("");
        Object.SetActive(false);
    }

    public void SetTargetCamera(Camera? camera) => TargetCamera = camera;

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Object.SetActive(false);
        Object.SetParent(Scenes.Persistent.Root);
        loadingBar = Object.Find<Image>(BarPath + "/FillImage");
        loadingText = Object.Find<Text>(BarPath + "/Text");
        SetTargetCamera(Camera.Main);
    }
}
