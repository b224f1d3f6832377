namespace Zavo;

/// <summary>Runs the broadcast's wipe for the pages, and tells when the picture behind it may change.</summary>
public sealed class Overlay3D : Component
{
    private const float HalfSeconds = 2.05f, FlagSeconds = 1, RestSeconds = 10;

    private static readonly string[] imagePaths = ["Background", "Stripes", "Stripes/logo"];

    private bool waitingForSwipe, halfWayThroughSwipe;

    public bool NextSwipeShort;

    public static Overlay3D? Instance { get; private set; }

    public bool swipeAvailable { get; private set; } = true;
    public bool isInSwipe { get; private set; }

    private static MatchdayData Hub => MatchdayData.instance;

    private StateAnimator Animator => Object.GetInParents<StateAnimator>()!;

    public void DisplaySwipe()
    {
        if (!Hub.ShouldDisplayTransitionSwipe())
            return;
        (isInSwipe, halfWayThroughSwipe) = (true, false);
        SetChildren(true);
        Enable3DOverlayCamera();
        Animator.SetBool(NextSwipeShort ? "Wipe0" : "Wipe1", true);
        NextSwipeShort = false;
        StartRoutine(EndSwipe());
        StartRoutine(ResetFlags());
        Hub.ShowMatchOverShield.Execute(false);
    }

    public IEnumerable<Wait> StartWipeAfterDelay(float delay)
    {
        if (!Hub.ShouldDisplayTransitionSwipe())
            yield break;
        waitingForSwipe = true;
        if (delay > 0)
            yield return Wait.Seconds(delay);
        DisplaySwipe();
        (swipeAvailable, waitingForSwipe) = (false, false);
    }

    public IEnumerable<Wait> WaitUntilNextSwipe()
    {
        yield return Wait.Seconds(RestSeconds);
        swipeAvailable = true;
    }

    public void ResetWipeState()
    {
        (isInSwipe, swipeAvailable, waitingForSwipe) = (false, true, false);
        StopAllRoutines();
        // Nobody else would lower them now, and the wipe would come again and again.
        LowerFlags();
    }

    public void OverrideSwipeAvailablity() =>
        (isInSwipe, halfWayThroughSwipe, swipeAvailable, waitingForSwipe) = (false, false, true, false);

    public bool IsSwipeVisible() => isInSwipe;

    public bool CanMoveCamera() => !isInSwipe || halfWayThroughSwipe;

    public bool WaitingForSwipeToStart() => waitingForSwipe;

    public void SetMessageText(string st) => Object.Parent!.Find<Text>("MessageText")!.Value = st;

    public void SetChildren(bool val)
    {
        if (!val)
            return;
        foreach (SceneObject child in Object.Children)
            child.SetActive(true);
    }

    public void InitImages()
    {
        foreach ((string path, object picture) in imagePaths.Zip(Hub.GetTransitionSpriteElements?.Invoke() ?? []))
            Object.Find<Image>(path)!.Picture = (Picture)picture;
    }

    public static void Enable3DOverlayCamera() => MatchCameraController.instance?.UI3DCamera?.Enabled = true;

    public static void Disable3DOverlayCamera() => MatchCameraController.instance?.UI3DCamera?.Enabled = false;

    protected override void OnCreated()
    {
        Instance = this;
        foreach (SceneObject child in Object.Children)
            child.SetActive(false);
        (PageSlots.Instance.DisplaySwipe, PageSlots.Instance.IsSwipeVisible) = (DisplaySwipe, IsSwipeVisible);
    }

    protected override void OnStart()
    {
        if (Hub.ShouldDisplayTransitionSwipe())
            InitImages();
    }

    protected override void OnDestroyed() => Instance = Instance == this ? null : Instance;

    private IEnumerable<Wait> EndSwipe()
    {
        yield return Wait.Seconds(HalfSeconds);
        halfWayThroughSwipe = true;
        yield return Wait.Seconds(HalfSeconds);
        Animator.Play("New State");
        (isInSwipe, halfWayThroughSwipe) = (false, false);
        Disable3DOverlayCamera();
    }

    private IEnumerable<Wait> ResetFlags()
    {
        yield return Wait.Seconds(FlagSeconds);
        LowerFlags();
    }

    private void LowerFlags()
    {
        Animator.SetBool("Wipe0", false);
        Animator.SetBool("Wipe1", false);
    }
}
