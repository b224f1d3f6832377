/*
 * Drives the hoardings' material from OnUpdate: it scrolls the picture, times each advert and
 * slides the next one in. SetupBillboards gives the hoardings their own copy of the material,
 * which the later steps write to. When an advert's time is up, DisplayNextAdvert leads to
 * StartTransition, StepTransition moves the new picture in, and FinishTransition makes it the
 * resting picture and restarts the clock. A quick match takes a shorter path with no slide.
 */
namespace ME;

/// <summary>Scrolls the hoardings, and changes their picture when the host has adverts.</summary>
public sealed partial class MatchBillboardController : Component
{
    /// <summary>The picture shown, the one coming in, how far it has come, and the scroll.</summary>
    public const string TEXTURE_1_ID = "Texture2D_D6A3D20F", TEXTURE_2_ID = "Texture2D_5F565E95",
        TRANSITION_X_ID = "Vector1_AECB0D4A", OFFSET_X_ID = "Vector1_BA1D7BE4";

    public static MatchBillboardController? instance;

    /// <summary>Each leads from 0 to a whole number in one unit of time, so that the next joins it without a leap.</summary>
    public Curve[] scrollingAnimCurves = [Curve.Line];
    public float timeToScrollOnce = 20, timeToAnimate = 1;
    public Material billboardMat = null!;
    public bool matchQuitting;

    private readonly Random rng = new();
    private Picture? fallbackImage, currentAdDisplayed;
    private float currentOffset, offsetProgress, progress;
    private int randomCurveIndex;
    private bool transitioning;

    public bool Scrolling { get; set; } = true;

    public void SetupBillboards()
    {
        MeshModel hoardings = Scenes.Find("PitchExtras/Hoardings")!.Get<MeshModel>()!;
        hoardings.Material = billboardMat = hoardings.Material!.Copy();
        currentAdDisplayed = fallbackImage = billboardMat.GetPicture(TEXTURE_1_ID);
    }

    protected override void OnCreated()
    {
        // The first controller stays in charge, and a later one removes itself while the first
        // exists.
        if (instance.Exists())
            Remove();
        else
            instance = this;
    }

    protected override void OnUpdate()
    {
        if (matchQuitting || SeController.instance is not { MatchLoadersComplete: true } scene)
            return;
        if (!matchAdRequestFiredOff && scene.currentMatchView == SeController.MatchViewType.View_3D)
            RequestAdverts();
        if (scene.matchFinished)
            return;
        CameraTypes? camera = MatchCameraController.instance?.currentCamType;
        float timeScale = scene.TimeScale;
        if (camera == CameraTypes.QUICK_MATCH)
        {
            // Any running speed counts as real time here; only a stopped match holds the clock.
            StepQuickMatch(timeScale == 0 ? 0 : Clock.Delta);
            return;
        }
        // An advert's time counts only at normal speed on the TV camera, and not while it slides
        // in.
        if (transitioning)
            StepTransition(Clock.Delta * timeScale);
        else if (timeScale == 1 && camera == CameraTypes.TV_CAM && !defaultImageShown)
            secondsAdvertShownFor += Clock.Delta;
        if (Scrolling && timeScale == 1)
            Scroll(Clock.Delta);
        if (secondsAdvertShownFor > timeBetweenAds && !nextAdRequested)
            DisplayNextAdvert();
    }

    private void StepQuickMatch(float seconds)
    {
        if (!defaultImageShown)
            secondsAdvertShownFor += seconds;
        // Adverts change four times as fast in a quick match: 30 seconds become 7.5.
        if (secondsAdvertShownFor > timeBetweenAds / 4 && !nextAdRequested)
            DisplayNextAdvert();
        if (transitioning)
            FinishTransition();
    }

    private void StepTransition(float seconds)
    {
        // The check comes before the step, so a full slide is drawn before the pictures are
        // swapped. With timeToAnimate at 1 and steps of 0.25, the fifth call finishes.
        if (progress >= 1)
            FinishTransition();
        else
            billboardMat.Set(TRANSITION_X_ID, progress += seconds / timeToAnimate);
    }

    private void Scroll(float seconds)
    {
        billboardMat.Set(OFFSET_X_ID, currentOffset);
        offsetProgress += seconds / timeToScrollOnce;
        currentOffset = scrollingAnimCurves[randomCurveIndex].Evaluate(offsetProgress);
        // The remainder is kept, so 1.02 goes on as 0.02 on a newly drawn curve and no time is
        // lost.
        if (offsetProgress > 1)
            (offsetProgress, randomCurveIndex) = (offsetProgress - 1, rng.Next(scrollingAnimCurves.Length));
    }

    private void StartTransition()
    {
        billboardMat.Set(TRANSITION_X_ID, progress = 0);
        // Adverts join the queue in address order, so nextAdIndex points at the picture that was
        // just fetched or is being reused.
        if (advertQueue.Count == 0)
            return;
        (transitioning, currentAdDisplayed) = (true, advertQueue[nextAdIndex].advertTexture);
        billboardMat.Set(TEXTURE_2_ID, currentAdDisplayed);
    }

    private void FinishTransition()
    {
        (progress, transitioning) = (0, false);
        // The new picture moves to the first slot as the transition returns to 0, so what is seen
        // does not change.
        billboardMat.Set(TRANSITION_X_ID, 0).Set(TEXTURE_1_ID, currentAdDisplayed).Set(OFFSET_X_ID, 0);
        (defaultImageShown, nextAdRequested, secondsAdvertShownFor) = (false, false, 0);
        currentAdIndex = nextAdIndex++;
    }
}
