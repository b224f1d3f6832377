/*
 * Offers a vote to pass over a skip period, on a button with two marks that turn from red to
 * green, one for each player. EnableSkipUI opens it for a period, and a click casts the local vote
 * through VornSkip. The opponent's mark changes only when UpdateSkipUI is called. OnUpdate closes
 * the button once the period can no longer be skipped or the match scene has gone.
 */
using Zavo;

namespace VelderSpace;

/// <summary>Asks both players whether they have seen enough of a replay, and shows who has.</summary>
public sealed class VornSkipUI : Component
{
    private const float SignSize = 22;

    private static readonly Colour unwilling = new(1, 0, 0), willing = new(0, 1, 0);

    private readonly Text messageText = new("", Look.SmallStrong) { Name = "MessageText" };
    private readonly Panel localUserIcon = Sign("LocalUser"), opponentIcon = Sign("Opponent");
    private SkipPeriod? currentSkip;

    /// <summary>Of the match that is shown; none outside of online matches.</summary>
    public static VornSkipUI? Instance => Scenes.FindAll<VornSkipUI>().FirstOrDefault();

    public static Widget Create()
    {
        var overlay = new VornSkipUI();
        var panel = new Button(kind: ButtonKind.Quiet, clicked: overlay.Vote)
        {
            Name = "VornSkipUI", Anchor = Anchor.BottomRight, Padding = 0, MinHeight = 0,
            // Over the button of the emotes, where it hides no play.
            Margin = (0, 0, MatchOverlayLayout.Inset, MatchOverlayLayout.Inset + MatchOverlayLayout.BarHeight + 16),
        };
        // What lies inside ignores the pointer, so that a click on the text or the marks reaches
        // the button around them.
        panel.AddChild(new Panel(MatchOverlayLayout.Glass)
        {
            Corner = Look.SmallCorner, Padding = (16, 8), ContentAnchor = Anchor.Centre, IgnoresPointer = true,
            Content =
            [
                new Row
                {
                    Gap = 12, ContentAnchor = Anchor.MiddleLeft, IgnoresPointer = true,
                    Content = [overlay.messageText, overlay.localUserIcon, overlay.opponentIcon],
                },
            ],
        });
        panel.Add(overlay);
        return panel.Hidden();
    }

    public void EnableSkipUI(SkipPeriod toSkip)
    {
        // A repeated call for the same period must stop here, or it would turn marks that are
        // already green back to red.
        if (toSkip == currentSkip)
            return;
        currentSkip = toSkip;
        localUserIcon.Fill = opponentIcon.Fill = unwilling;
        messageText.Value = Translation.GetText("online-skip-replay");
        Object.SetActive(true);
        // The opponent may have voted before the button opened here.
        UpdateSkipUI();
    }

    public void UpdateSkipUI()
    {
        if (HasOppositionPlayerSkipped())
            opponentIcon.Fill = willing;
    }

    /// <summary>
    /// Votes carry only user ids, so one that is not the local user's counts as the opponent's.
    /// </summary>
    public bool HasOppositionPlayerSkipped() =>
        currentSkip?.idsThatWantToSkip.Any(static id => id != MatchdayData.instance.userUID) == true;

    public bool HasLocalPlayerSkipped() =>
        currentSkip?.HasPlayerAlreadySkipped(MatchdayData.instance.userUID) == true;

    public bool IsVisible() => Object.IsActive;

    /// <summary>The match may end while it is open.</summary>
    public bool ShouldClose() =>
        SeController.instance is not { } scene || currentSkip?.CanWeSkip(scene.time, checkFwds: false) != true;

    protected override void OnUpdate()
    {
        // In a replay a period still counts when it begins in less than 15 seconds. At time 100,
        // one that starts at 110 keeps the button open then, but closes it outside a replay.
        if (!ShouldClose())
            return;
        currentSkip = null;
        Object.SetActive(false);
    }

    private void Vote()
    {
        if (currentSkip is not { } skip)
            return;
        // A second click does no harm, as the period drops a vote from an id it already holds.
        VornSkip.Instance.OnSkipInput(MatchdayData.instance.userUID, skip.ID, isLocalUser: true);
        localUserIcon.Fill = willing;
    }

    private static Panel Sign(string name) => new(unwilling)
    {
        Name = name, Width = SignSize, Height = SignSize, Corner = SignSize / 2,
    };
}
