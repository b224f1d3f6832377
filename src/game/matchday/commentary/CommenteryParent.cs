namespace Zavo;

/// <summary>The last goals, penalties and cards with their minutes, newest first. It shows while a kick-off is awaited.</summary>
public sealed class CommenteryParent : Column
{
    private const int MostChildren = 6;
    private const float BelowTheCards = 168, Beside = 16;

    private static CommenteryParent? instance;

    private readonly Queue<CommenteryData> allCommenteryData = [];
    private string lastMessage = "";

    public CommenteryParent()
    {
        (Anchor, Margin, Padding, Gap) = (Anchor.TopLeft, (MatchOverlayLayout.Inset, BelowTheCards, 0, 0), (Beside, 8), 4);
        (Opacity, IgnoresPointer) = (0, true);
        // The rows go in after the first child.
        Content =
        [
            new Panel(MatchOverlayLayout.Glass)
            {
                Name = "Plate", Anchor = Anchor.Fill, Margin = (-Beside, -8), Corner = Look.SmallCorner, IgnoresLayout = true,
            },
        ];
        Add(new EveryFrame(Follow));
        instance = this;
    }

    public static CommenteryParent? Instance => instance.Exists() ? instance : null;

    /// <summary>Of a whole match, as the list of its events tells it.</summary>
    internal static int Minute => Math.Max(1, (int)(ShownClock.toClockTime(SeController.instance.time, true) / 60));

    public static void NullifyInstance() => instance = null;

    /// <summary>It is shown once the match has reached that minute.</summary>
    public void AddCommentery(int minute, string message)
    {
        if (message == "" || message == lastMessage)
            return;
        allCommenteryData.Enqueue(new CommenteryData(minute, lastMessage = message));
    }

    public void AddCommentery(string minute, string message)
    {
        AddChild(new Row
        {
            Gap = 12,
            Content =
            [
                new Text(minute, Look.Small with { Weight = FontWeight.Bold, Colour = Look.Accent }),
                new Text(message, Look.Small with { Colour = Look.Ink }),
            ],
        }).SiblingIndex = 1;
        if (Children.Count > MostChildren)
            Children[MostChildren].Destroy();
    }

    private void Follow()
    {
        if (SeController.instance is not { completedFirstUpdate: true, matchQuitting: false } scene)
            return;
        if (allCommenteryData.TryPeek(out CommenteryData? next) && Minute >= next.time)
            AddCommentery($"{next.time}", allCommenteryData.Dequeue().message);
        bool hasNews = Children.Count > 1 && scene.match.engineStateVal == engineStates.KICK_OFF_PREPARE;
        Opacity = hasNews ? CommenteryUI.Instance?.Opacity ?? 1 : 0;
    }
}
