/*
 * Shows one text of a list at a time, with buttons for paging and closing. DisplayMessages takes
 * the list, starts at its first text and opens the box. The paging buttons only ask Render for the
 * neighbouring index, and Render alone moves the index and sets text and buttons to match.
 */
namespace Zavo;

/// <summary>A box of several messages through which the user pages.</summary>
public sealed class MatchTutorialMessage : Card
{
    private readonly Text title = new("", Look.Section) { Name = "Title", Grow = 1 };
    private readonly Text message = new("") { Name = "Message", MaxLines = 5 };
    private readonly Button PrevMessage, NextMessage;
    private IReadOnlyList<string> currentMessages = [];
    private int currentMessageIndex;

    public MatchTutorialMessage()
    {
        (Width, Anchor) = (760, Anchor.Centre);
        Content =
        [
            new Row
            {
                ContentAnchor = Anchor.MiddleLeft,
                Content =
                [
                    title,
                    new Button(kind: ButtonKind.Quiet, icon: Icons.Close, clicked: () => SetActive(false)) { Name = "Close" }
                ],
            },
            message,
            new Row
            {
                Gather = 1,
                Content =
                [
                    PrevMessage = new Button(icon: Icons.Left, clicked: DecreaseIndex) { Name = "PrevMessage" },
                    NextMessage = new Button(icon: Icons.Right, clicked: IncreaseIndex) { Name = "NextMessage" },
                ],
            },
        ];
    }

    public static MatchTutorialMessage? Instance => Scenes.Find(nameof(MatchTutorialMessage)) as MatchTutorialMessage;

    /// <summary>
    /// The list is kept by reference, so a later change to it by the caller shows at the next
    /// paging.
    /// </summary>
    public void DisplayMessages(IReadOnlyList<string> texts, string heading)
    {
        (currentMessages, title.Value) = (texts, heading);
        Render(0);
        SetActive(true);
    }

    public void IncreaseIndex() => Render(currentMessageIndex + 1);

    public void DecreaseIndex() => Render(currentMessageIndex - 1);

    private void Render(int index)
    {
        // With 3 texts an index of 3 becomes 2 and one of -1 becomes 0. An empty list makes the
        // upper bound -1, which the outer Max lifts to 0; the text is then blank and both paging
        // buttons are off. Math.Clamp would throw there, as its maximum would lie below its
        // minimum.
        currentMessageIndex = Math.Max(0, Math.Min(index, currentMessages.Count - 1));
        message.Value = currentMessages.ElementAtOrDefault(currentMessageIndex) ?? "";
        PrevMessage.SetActive(currentMessageIndex > 0);
        NextMessage.SetActive(currentMessageIndex < currentMessages.Count - 1);
    }
}
