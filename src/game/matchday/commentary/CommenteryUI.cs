namespace Zavo;

/// <summary>The commentator's line, on the colour of the club that it is about.</summary>
public sealed class CommenteryUI : Panel
{
    private const float FlashSeconds = 0.25f;

    /// <summary>How long a line stands before one that matters no more may replace it.</summary>
    private const float ReadSeconds = 1.25f;

    /// <summary>How long after its moment a line may still come up, and how long it may stay when nothing follows.</summary>
    private const float LateSeconds = 0.7f, LingerSeconds = 1.9f;

    /// <summary>How long nothing was said before a mere name is.</summary>
    private const float SilenceSeconds = 1;

    /// <summary>It stands as near the middle as the signs beside the clock allow, and grows up to the buttons.</summary>
    private const float UsualLeft = 700, MostRight = 1532, Down = 44;

    private static CommenteryUI? instance;

    public readonly Text CommenteryText = new("", Look.Small with { Weight = FontWeight.Bold }) { Align = 0.5f, MaxLines = 2 };

    /// <summary>-1 takes the background's own.</summary>
    public float commentaryBoxBackgroundAlpha = -1;
    public bool firstCommentaryShown;

    private readonly List<(cCommentaryRes Line, float PastSeconds)> waiting = [];
    private cCommentaryRes? lastComRes;
    private string lastSaid = "";
    private float shownStateTime, flashTimer, shownSeconds, pastSeconds;
    private bool commBarFlashing, flashDimmed;

    public CommenteryUI() : base(Look.GroundTop.WithAlpha(0.88f))
    {
        (Name, Anchor, Margin, Padding) = ("CommentryBox", Anchor.TopLeft, (UsualLeft, Down, 0, 0), (20, 6));
        (MinWidth, MaxWidth, Corner, IgnoresPointer, Opacity) = (560, MostRight - UsualLeft, Look.SmallCorner, true, 0);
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
            ? " " + (MatchDayUIScoreBoard.IsOnTheLeft(TeamID.HOME) ? Writing.Score(home, away) : Writing.Score(away, home))
            : "";

    private void Say(cCommentaryRes line)
    {
        // A wait is several states, and each says the same.
        cCommentaryRes? latest = waiting is [.., var last] ? last.Line : lastComRes;
        if (line.text == latest?.text || line.weight == cCommentaryRes.Weight.Name && !IsNameMissing(line.text))
            return;
        if (lastComRes is not { text: not "" } shown || shownSeconds >= ReadSeconds && waiting.Count == 0
            || line.weight > shown.weight)
        {
            waiting.Clear();
            SetCommentery(line);
        }
        else if (line.weight > cCommentaryRes.Weight.Play)
        {
            waiting.Add((line, 0));
        }
    }

    /// <summary>A name alone only fills a silence, and not with him of whom the last line spoke.</summary>
    private bool IsNameMissing(string line) =>
        lastComRes is not { text: not "" } && shownSeconds >= SilenceSeconds && !lastSaid.Contains(line.TrimEnd('.'));

    private void FollowLines()
    {
        shownSeconds += Clock.Delta;
        pastSeconds = SinceItsMoment(lastComRes, pastSeconds);
        for (int i = 0; i < waiting.Count; i++)
            waiting[i] = (waiting[i].Line, SinceItsMoment(waiting[i].Line, waiting[i].PastSeconds));
        waiting.RemoveAll(static line => line.PastSeconds > LateSeconds);
        if (shownSeconds < ReadSeconds)
            return;
        if (waiting is [var (next, past), ..])
        {
            waiting.RemoveAt(0);
            SetCommentery(next);
            pastSeconds = past;
        }
        else if (lastComRes is { text: not "" } shown
            && (pastSeconds >= LingerSeconds || shown.weight == cCommentaryRes.Weight.Name))
        {
            SetCommentery(new cCommentaryRes { colours = shown.colours });
        }
    }

    private static float SinceItsMoment(cCommentaryRes? line, float seconds) =>
        SeController.instance.match.commentary.comRes.text == line?.text ? 0 : seconds + Clock.Delta;

    public void SetCommentery(cCommentaryRes result)
    {
        if (commentaryBoxBackgroundAlpha == -1)
            commentaryBoxBackgroundAlpha = Fill.From.A;
        Fill = result.colours[0].ToColour().WithAlpha(result.text == "" ? 0 : commentaryBoxBackgroundAlpha);
        CommenteryText.Value = result.text;
        SetWordsColour(result.colours[1]);
        (lastComRes, firstCommentaryShown, commBarFlashing) = (result, true, result.flashing);
        if (result.text != "")
            lastSaid = result.text;
        shownSeconds = pastSeconds = 0;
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
        float left = MathF.Max(UsualLeft, MatchdayUIBase.matchOverlayObject!.ScoreEnd + 8);
        (Margin, MaxWidth) = ((left, Down, 0, 0), MostRight - left);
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
        SetWordsColour(lastComRes.colours[flashDimmed ? 1 : 0]);
    }

    private void SetWordsColour(Colour32 colour)
    {
        CommenteryText.Colour = colour.ToColour();
        CommenteryText.Outline = Look.EdgeOf(CommenteryText.Colour);
    }
}
