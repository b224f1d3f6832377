namespace Zavo;

/// <summary>The last goals, penalties and cards with their minutes, newest first. It shows while a kick-off is awaited.</summary>
public sealed class CommenteryParent : Column
{
    private const int MostChildren = 6;

    private static CommenteryParent? instance;

    private readonly Queue<CommenteryData> allCommenteryData = [];
    private string lastMessage = "";

    public CommenteryParent()
    {
        (Anchor, Margin, Gap, Opacity, IgnoresPointer) = (Anchor.TopCentre, (0, 96, 0, 0), 4, 0, true);
        // The rows go in after the first child.
        Content = [new Widget()];
        Add(new EveryFrame(Follow));
        instance = this;
    }

    public static CommenteryParent? Instance => instance.Exists() ? instance : null;

    /// <summary>On the match's clock, which runs much faster than its time.</summary>
    internal static int Minute => SeController.instance.match is var match
        ? (int)(match.simTimeToMatchTime(match.liveMatchTime) / 60)
        : 0;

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
                new Text(minute, Look.Small with { Weight = FontWeight.Bold, Colour = Look.Accent }) { Outline = Look.GroundTop },
                new Text(message, Look.Small with { Colour = Colour.White }) { Outline = Look.GroundTop },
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
        Opacity = scene.match.engineStateVal == engineStates.KICK_OFF_PREPARE ? CommenteryUI.Instance?.Opacity ?? 1 : 0;
    }
}
