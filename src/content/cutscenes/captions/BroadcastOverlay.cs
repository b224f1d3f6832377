/*
 * Lays the bars, the replay mark, the skip hint and the club wipe over the match. The constructor
 * builds the widgets and takes the animator from the wipe; after that Follow reads SeController in
 * each frame, shows or hides the bars and pills, and sets the wipe's speed. That speed leans on
 * hidesDeadBall, which is remembered from one frame to the next.
 */
using ME;
using Platform;

namespace Content;

/// <summary>What the broadcast lays over the picture: the mark of a replay, the offer to skip, and the wipe.</summary>
internal sealed class BroadcastOverlay : Widget
{
    private const float BarHeight = 32;

    private readonly Widget bars, mark, hint;
    private readonly Text markText, hintText;
    private readonly StateAnimator animator;
    private bool hidesDeadBall;

    public BroadcastOverlay()
    {
        var wipe = new ClubWipe { Name = "Wipe" };
        (Order, IgnoresPointer) = (2, true);
        Content =
        [
            bars = new Widget
            {
                Name = "Bars", Content = [Bar(Platform.Anchor.TopEdge), Bar(Platform.Anchor.BottomEdge)]
            }.Hidden(),
            mark = Pill("ReplayMark", Platform.Anchor.TopRight, BarHeight + 16,
                new Panel(Look.Bad) { Width = 22, Height = 22, Corner = 11, Anchor = Platform.Anchor.Centre },
                markText = new Text("", Look.Section)),
            hint = Pill("SkipHint", Platform.Anchor.BottomRight, BarHeight + 16,
                hintText = new Text("", Look.SmallStrong with { Capitals = true })),
            wipe,
            new Text("", Look.Title) { Name = "MessageText", Anchor = Platform.Anchor.Centre }.Hidden(),
        ];
        // Its clips move the very wipe that they came from, so this must be the instance that
        // stands in Content.
        animator = Add(wipe.Movements());
        // Or a pause would stop the wipe over its own page.
        animator.UsesRealTime = true;
        Add(new EveryFrame(Follow));
    }

    private static Panel Bar(Anchor edge) => new(Look.GroundTop) { Anchor = edge, Height = BarHeight, Corner = 0 };

    private static Panel Pill(string name, Anchor corner, float inset, params Widget[] content) => new Panel(Look.Veil)
    {
        Name = name, Anchor = corner, Margin = (Look.PageMargin, inset), Padding = (Look.Padding, 12),
        Corner = Look.SmallCorner,
        Content = [new Row { Gap = 16, Content = content }],
    }.Hidden();

    private void Follow()
    {
        // Until a match has started, everything stays as it was last set, the wipe's speed too.
        if (SeController.instance is not { started: true } scene)
            return;
        bars.SetActive(scene.IsInReplay);
        Show(mark, markText, "broadcast-replay", scene.IsInReplay);
        Show(hint, hintText, "broadcast-skip", scene.skipButtonShown);
        // The cut to the half-time scene comes later after its wipe than any other.
        bool awaitsHalfTime = scene.match.engineStateVal == engineStates.FIRST_HALF_END
            && CutScenesController.instance is { IsCutscenePlaying: false };
        // While half-time is awaited, HidesDeadBall is not asked and its memory stays as it is.
        // The short wipe is closed from 0.4 to 1.1 s of its clip: about 0.57 to 1.57 s at speed
        // 0.7, but 0.27 to 0.73 s at 1.5.
        animator.Speed = awaitsHalfTime ? 0.7f : HidesDeadBall(scene) ? 1.5f : 1;
    }

    /// <summary>The time that is passed over is gone sooner than a scene has come.</summary>
    private bool HidesDeadBall(SeController scene)
    {
        // A finished wipe, a replay or a cutscene clears the memory, so the next wipe starts at
        // normal speed.
        if (animator.State == ClubWipe.Rest || scene.IsInReplay || CutScenesController.instance?.IsCutscenePlaying == true)
            return hidesDeadBall = false;
        // Once true it holds for the rest of the wipe, or the speed would change halfway when play
        // moves on to another state.
        return hidesDeadBall |= scene.inDeadballSpeedup && scene.match.engineStateVal
            is engineStates.OUT_OF_PLAY or >= engineStates.THROW_IN_PREPARE and <= engineStates.CORNER_PREPARE;
    }

    private static void Show(Widget pill, Text text, string key, bool show)
    {
        // The words are looked up only as the pill appears, not in each frame that it stays.
        if (show && !pill.ActiveSelf)
            text.Value = Broadcast.Words(key);
        pill.SetActive(show);
    }
}
