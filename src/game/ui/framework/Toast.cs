namespace Zavo;

/// <summary>The short message above everything. One is shown at a time.</summary>
public partial class Toast : Component
{
    /// <summary>Seconds of a whole fade, and of reading.</summary>
    private const float speed = 0.3f, HoldSeconds = 2;

    private const float toastImageAlpha = 0.85f;

    public bool toastShowing { get; private set; }

    /// <summary>While one is showing another is dropped, unless it is to take its place.</summary>
    public void ShowToast(string message, bool overrideShowing = false)
    {
        if (toastShowing && !overrideShowing)
            return;
        if (toastShowing)
            HideToast();
        Object.SetActive(true);
        messageText.Value = message;
        if (!Object.IsActive || Object.Scene == null)
        {
            HideToast();
            return;
        }
        toastImage.Anchor = FreePlace();
        toastShowing = true;
        StartRoutine(ToastFade());
    }

    public void HideToast()
    {
        toastShowing = false;
        Object.SetActive(false);
    }

    protected virtual IEnumerable<Wait> ToastFade()
    {
        (float text, float image) = (0, toastImageAlpha);
        Fade(text, image);
        while (text < 1)
        {
            text = Math.Min(1, text + Clock.Delta / speed);
            Fade(text, image);
            yield return Wait.NextFrame;
        }
        yield return Wait.Seconds(HoldSeconds - Clock.Delta);
        while (text > 0 && image > 0)
        {
            text -= Clock.Delta / speed;
            image -= Clock.Delta / speed;
            Fade(text, image);
            yield return Wait.NextFrame;
        }
        HideToast();
    }

    protected override void OnDisabled() => toastShowing = false;

    /// <summary>The result may open under a message that is being read.</summary>
    protected override void OnUpdate() => toastImage.Anchor = GapInResult ?? toastImage.Anchor;

    /// <summary>The result begins at the very top, and leaves a gap above its figures and rewards.</summary>
    internal static Anchor? GapInResult =>
        UIController.CurrentScreen == UIConstants.Screen.PostMatch && ModalController.Instance is not { ModalCount: > 0 }
            ? Anchor.At(0.5f, 0.3f) : null;

    /// <summary>
    /// Above all titles, and between the name of a page and its money. It stays when the dialog that asked for it closes.
    /// </summary>
    private static Anchor FreePlace()
    {
        bool isBesideMoney = ModalController.Instance is { ModalCount: > 0 }
            || UIController.Instance is { PageHasTopBar: true, TopBar.ActiveSelf: true };
        return Anchor.At(isBesideMoney ? 0.42f : 0.5f, 0);
    }

    private void Fade(float text, float image)
    {
        messageText.Opacity = Math.Max(0, text);
        // Light, or it can't be told from the page's own words below it; on a ground of its own, or they would shine through.
        toastImage.Fill = Colour.Lerp(Look.GroundTop, Look.Ink, image).WithAlpha(Math.Max(0, image / toastImageAlpha));
    }
}
