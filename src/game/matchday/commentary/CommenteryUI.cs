using ME.Data;

namespace Zavo;

/// <summary>The commentator's line, on the colour of the club that it is about.</summary>
public sealed class CommenteryUI : Panel
{
    private const float FlashSeconds = 0.25f;

    /// <summary>How long a line stands before one that matters no more may replace it, and before silence clears it.</summary>
    private const float ReadSeconds = 1.5f, LingerSeconds = 3;

    /// <summary>How long nothing was said before a mere name is.</summary>
    private const float SilenceSeconds = 1;

    private const int MostWaiting = 2;

    private static CommenteryUI? instance;

    public readonly Text CommenteryText = new("", Look.Small with { Weight = FontWeight.Bold }) { Align = 0.5f };

    /// <summary>-1 takes the background's own.</summary>
    public float commentaryBoxBackgroundAlpha = -1;
    public bool firstCommentaryShown;

    private readonly Queue<cCommentaryRes> waiting = [];
    private cCommentaryRes? lastComRes;
    private string lastSaid = "";
    private float shownStateTime, flashTimer, shownSeconds;
    private bool commBarFlashing, flashDimmed;

    public CommenteryUI() : base(Look.GroundTop.WithAlpha(0.88f))
    {
        (Name, Anchor, Margin, Padding) = ("CommentryBox", Anchor.TopCentre, 44, (20, 6));
        (MinWidth, MaxWidth, Corner, IgnoresPointer, Opacity) = (560, 800, Look.SmallCorner, true, 0);
        Content = [CommenteryText];
        Add(new EveryFrame(Follow));
        instance = this;
    }

    public static CommenteryUI? Instance => instance.Exists() ? instance : null;

    public static void NullifyInstance() => instance = null;

    public void PerformCommenteryUpdate(float time)
    {
        if (!MatchdayFeatures.Instance.ShouldUseFeature(MatchdayFeature.Commentery))
            return;
        // The controller has mostly asked first, and left the line in the shared result.
        cCommentary commentary = SeController.instance.match.commentary;
        if (commentary.updateCommentary(time) == null && commentary.lastMatchTime == shownStateTime)
            return;
        shownStateTime = commentary.lastMatchTime;
        cCommentaryRes line = commentary.comRes.Copy();
        if (line.text != "")
            Say(line);
        if (line.weight == cCommentaryRes.Weight.News)
            CommenteryParent.Instance?.AddCommentery(CommenteryParent.Minute, line.text + ScoreAfterGoal());
    }

    /// <summary>Two goals of one man would read the same, and the second would be taken for a repeat.</summary>
    private static string ScoreAfterGoal() =>
        SeController.instance.match is { engineStateVal: engineStates.GOAL, currentState.goalsSoFar: [var home, var away] }
            ? $" {home}–{away}"
            : "";

    private void Say(cCommentaryRes line)
    {
        if (line.weight == cCommentaryRes.Weight.Name && !IsNameMissing(line.text))
            return;
        if (lastComRes is not { text: not "" } shown || shownSeconds >= ReadSeconds && waiting.Count == 0
            || line.weight > shown.weight)
        {
            waiting.Clear();
            SetCommentery(line);
        }
        else if (line.weight > cCommentaryRes.Weight.Play)
        {
            if (waiting.Count == MostWaiting)
                waiting.Dequeue();
            waiting.Enqueue(line);
        }
    }

    /// <summary>A name alone only fills a silence, and not with him of whom the last line spoke.</summary>
    private bool IsNameMissing(string line) =>
        lastComRes is not { text: not "" } && shownSeconds >= SilenceSeconds && !lastSaid.Contains(line.TrimEnd('.'));

    private void FollowLines()
    {
        shownSeconds += Clock.Delta;
        if (shownSeconds >= ReadSeconds && waiting.TryDequeue(out cCommentaryRes? next))
            SetCommentery(next);
        else if (lastComRes is { text: not "" } shown && !IsStillBeingSaid()
            && shownSeconds >= (shown.weight == cCommentaryRes.Weight.Name ? ReadSeconds : LingerSeconds))
            SetCommentery(new cCommentaryRes { colours = shown.colours });
    }

    private static bool IsStillBeingSaid() => SeController.instance.match.commentary is
        { showingCommentary: true, comRes.weight: > cCommentaryRes.Weight.Name };

    public void SetCommentery(cCommentaryRes result)
    {
        if (commentaryBoxBackgroundAlpha == -1)
            commentaryBoxBackgroundAlpha = Fill.From.A;
        Fill = result.colours[0].ToColour().WithAlpha(result.text == "" ? 0 : commentaryBoxBackgroundAlpha);
        (CommenteryText.Colour, CommenteryText.Value) = (result.colours[1].ToColour(), result.text);
        (lastComRes, firstCommentaryShown, commBarFlashing) = (result, true, result.flashing);
        if (result.text != "")
            lastSaid = result.text;
        shownSeconds = 0;
    }

    public void SetCommenteryAlpha(float value) => Opacity = value;

    private void Follow()
    {
        if (SeController.instance is not { completedFirstUpdate: true, matchQuitting: false } scene)
            return;
        // A replay and a staged scene have captions of their own.
        bool isStaged = scene.IsInReplay || CutScenesController.instance?.IsCutscenePlaying == true;
        if (!scene.IsInReplay)
            PerformCommenteryUpdate(scene.time);
        FollowLines();
        bool shows = firstCommentaryShown && !isStaged && !scene.matchPaused && !scene.matchOutroStarted;
        if (shows != Opacity > 0)
            MatchdayData.instance.uiEvents.Emit(new ME.MatchdayEvent.ShowCommentaryBar(shows));
        Flashing();
    }

    private void Flashing()
    {
        flashTimer = commBarFlashing ? flashTimer + Clock.Delta : 0;
        if (flashTimer <= FlashSeconds)
            return;
        (flashTimer, flashDimmed) = (0, !flashDimmed);
        Fill = lastComRes!.colours[flashDimmed ? 0 : 1].ToColour();
        CommenteryText.Colour = lastComRes.colours[flashDimmed ? 1 : 0].ToColour();
    }
}
