/*
 * Lets the user send a picture to the other player from a strip of buttons that opens beside a
 * chat button. A click on a picture emits a send event, closes the strip and locks the pictures
 * for a pause. The static switches look the panel up in the scenes at each call, and do nothing
 * where there is none or in the tutorial. Opening and closing go through the animator, whose clips
 * turn the strip on and off.
 */
namespace Zavo;

/// <summary>Six small pictures for the other player. One is sent at a time, and the next only after a while.</summary>
public sealed class MatchDayEmotePanel : Component
{
    public const int emoteCount = 6;

    private const float PauseSeconds = 4, PictureSize = 72;

    private readonly Button[] emoteButtons = new Button[emoteCount];
    private readonly Button showPanelBtn;
    private readonly Widget emoteTransform;
    private readonly StateAnimator anim;

    private MatchDayEmotePanel(out Widget page)
    {
        // Ids begin at 1, so index 0 holds emote 1 and index 5 holds emote 6. The id goes into the
        // picture's key and the send event.
        for (int i = 0; i < emoteCount; i++)
            emoteButtons[i] = MakeEmote(i + 1);
        page = new Row
        {
            Name = nameof(MatchDayEmotePanel), Anchor = Anchor.BottomRight, Gap = 12, ContentAnchor = Anchor.MiddleRight,
            Margin = (0, 0, MatchOverlayLayout.Inset, MatchOverlayLayout.Inset),
            Content =
            [
                new Panel(MatchOverlayLayout.Glass)
                {
                    Name = "EmotePanel", Padding = 8,
                    Content = [new Row { Gap = 8, Content = emoteButtons }],
                }.Hidden().As(out emoteTransform),
                MatchOverlayLayout.Sign("ShowPanel", Icons.Chat, DisplayPanel).As(out showPanelBtn),
            ],
        };
        // Open turns the strip on at its start, as a fade on an inactive widget would not be seen.
        // Closed turns it off at its start, with no fade.
        anim = page.Add(new StateAnimator()
            .With("Closed", new ObjectClip("Closed", Look.Quick).Call(0, () => emoteTransform.SetActive(false)))
            .With("Open", new ObjectClip("Open", Look.Quick).Call(0, () => emoteTransform.SetActive(true))
                .Change(0, 1, shown => emoteTransform.Opacity = shown))
            .On("OpenBox", "Open").On("CloseBox", "Closed"));
        showPanelBtn.SetActive(!ZavoController.launchTutorial);
    }

    private static MatchDayEmotePanel? Current =>
        ZavoController.launchTutorial ? null : Scenes.FindAll<MatchDayEmotePanel>().FirstOrDefault();

    private static MatchDayUIScoreBoard? ScoreBoard => MatchdayUIBase.matchOverlayObject?.ScoreBoard;

    /// <summary>
    /// The constructor hands out the page it has built, so that the component can then be put on
    /// that same page.
    /// </summary>
    public static Widget Create() => new MatchDayEmotePanel(out Widget page).On(page);

    /// <summary>The menus, which else bring the pictures, have gone. None for a number that another version may send.</summary>
    public static Picture? PictureOf(int id)
    {
        string name = AddressableData.GetAddressableKey(AddressableData.AddressableSpriteType.Emotes, id);
        return Resources.Has(name) ? Resources.Load<Picture>(name) : null;
    }

    public static void EnableEmoji()
    {
        if (Current is not { } panel)
            return;
        ScoreBoard?.CanDisplayEmoji = true;
        panel.ResetEmojiState();
    }

    public static void DisableEmoji()
    {
        if (Current != null)
            ScoreBoard?.CanDisplayEmoji = false;
    }

    public static void ShowButton() => Current?.showPanelBtn.SetActive(true);

    public static void HideButton() => Current?.showPanelBtn.SetActive(false);

    public void ResetEmojiState()
    {
        SetInteractable(true);
        // Id 0 belongs to none of the buttons and the side is undefined, so the event names
        // neither a picture nor a sender.
        MatchdayData.instance.uiEvents.Emit(new MatchDayEmoteRecievedEvent(0, TeamID.UNDEFINED));
    }

    private Button MakeEmote(int id)
    {
        var picture = new Image(PictureOf(id))
        {
            Name = "Emote", Width = PictureSize, Height = PictureSize, IgnoresPointer = true
        };
        // The picture is read at the click and not when the button is made, so one that is set
        // later is the one sent.
        var button = new Button(kind: ButtonKind.Quiet, clicked: () => SetIcon(picture.Picture, id))
        {
            Name = $"EmoteContainer{id}", MinWidth = 0, Padding = 6,
        };
        button.AddChild(picture);
        return button;
    }

    private void DisplayPanel() => anim.SetTrigger(emoteTransform.ActiveSelf ? "CloseBox" : "OpenBox");

    private void SetIcon(Picture? picture, int id)
    {
        MatchdayData.instance.uiEvents.Emit(new MatchDayEmoteSendEvent(picture, id));
        StartRoutine(Pause());
    }

    private IEnumerable<Wait> Pause()
    {
        SetInteractable(false);
        // This is the chat button's own toggle. It closes the strip here, because a picture is
        // clicked while the strip is open. The user may open it again during the pause, but the
        // pictures stay locked until the wait is over.
        DisplayPanel();
        yield return Wait.Seconds(PauseSeconds);
        SetInteractable(true);
    }

    private void SetInteractable(bool isOn)
    {
        foreach (Button button in emoteButtons)
            button.Interactable = isOn;
    }
}
