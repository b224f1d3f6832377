namespace Zavo;

/// <summary>Plays the long wipe when the tactics screen opens, and once more when that match is over.</summary>
public sealed class MatchHalfTimeController : Component
{
    private bool displayedEndSwipe;

    public static MatchHalfTimeController Instance => Scenes.FindFirst<MatchHalfTimeController>()
        ?? SeController.instance.Object.Root.AddChild(new SceneObject("Half time controller")).Add<MatchHalfTimeController>();

    public bool waitingForKickOff { get; private set; }

    public void StartHalfTime()
    {
        Overlay3D.Instance?.DisplaySwipe();
        waitingForKickOff = true;
    }

    public void EndHalfTime()
    {
        Overlay3D.Instance?.ResetWipeState();
        StartWipe();
        waitingForKickOff = false;
    }

    public void CloseTactics() => Overlay3D.Instance?.DisplaySwipe();

    protected override void OnUpdate()
    {
        if (displayedEndSwipe || cMatch.instance?.finished != 1)
            return;
        displayedEndSwipe = true;
        StartWipe();
    }

    private static void StartWipe()
    {
        if (Overlay3D.Instance is { } wipe)
            wipe.StartRoutine(wipe.StartWipeAfterDelay(0));
    }
}
