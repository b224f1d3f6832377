/*
 * Switches the recording of clips on and off for the running match by connecting
 * StandaloneVEEventRecorder to the events of its VisualEngineManager. A press starts or stops it,
 * and the manager's own cleanup stops it too.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>Lets the shown match leave a clip of each shot, save, foul and restart.</summary>
public sealed class ClipRecordingButton : Button
{
    /// <summary>
    /// Null while nothing is recorded; kept so that Stop detaches from the same manager that Toggle
    /// attached to.
    /// </summary>
    private VisualEngineManager? recorded;

    public ClipRecordingButton()
    {
        Name = "Record clips";
        Text = "Record";
        (Width, MinHeight, Padding, Style) = (110, 44, (8, 4), Look.SmallStrong with { Size = 20 });
        Clicked = Toggle;
    }

    private void Toggle()
    {
        if (recorded != null)
        {
            Stop();
            return;
        }
        if (VisualEngineManager.instance is not { } playing)
            return;
        // Comes before the subscriptions because it empties the recorder's lists.
        StandaloneVEEventRecorder.OnStartRippingEvents();
        playing.OnActionShownToUser += StandaloneVEEventRecorder.OnActionEventShown;
        playing.OnVEUpdate += StandaloneVEEventRecorder.OnVEUpdate;
        playing.OnRollback += StandaloneVEEventRecorder.OnRollback;
        playing.OnCleanup += Stop;
        (recorded, IsChosen) = (playing, true);
    }

    private void Stop()
    {
        if (recorded is not { } playing)
            return;
        playing.OnActionShownToUser -= StandaloneVEEventRecorder.OnActionEventShown;
        playing.OnVEUpdate -= StandaloneVEEventRecorder.OnVEUpdate;
        playing.OnRollback -= StandaloneVEEventRecorder.OnRollback;
        playing.OnCleanup -= Stop;
        StandaloneVEEventRecorder.Forget();
        (recorded, IsChosen) = (null, false);
    }
}
