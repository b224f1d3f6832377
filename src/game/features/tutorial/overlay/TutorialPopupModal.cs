using static Zavo.TutorialStep;
using Position = Zavo.UIConstants.TutorialPosition;

namespace Zavo;

/// <summary>The words of one step of a tutorial, and the way to the next.</summary>
public sealed class TutorialPopupModal : BaseModalUI
{
    private const int PopupOrder = 410, Places = 9;

    /// <summary>Kept free round what is marked, for its frame, and round what is to be pressed, for arrow and hand.</summary>
    private const float FrameRoom = 24, ArrowRoom = 96;

    private const float WordRoom = 12;

    private readonly Text contentText, pageNumberText;
    private readonly Button next;
    private Position wanted;
    private float clearance;
    private int stepIndex;

    public TutorialPopupModal(bool isSlim)
    {
        ModalID = UIConstants.Modal.TutorialHolder;
        Card = new Card
        {
            Name = isSlim ? "TutorialModalPopUpSlim" : "TutorialModalPopUp", Order = PopupOrder, Anchor = Anchor.TopLeft,
            Width = isSlim ? 360 : 720, Padding = isSlim ? 24 : 32,
            Fill = Look.Raised, Edge = Look.Quiet.WithAlpha(0.5f),
            Content =
            [
                new Row
                {
                    Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Disc(Icons.Ball, Look.Accent, 48).Hidden(isSlim),
                        new Text(Translation.GetText("zavo-tutorial"), Look.BodyStrong) { Name = "Title", Grow = 1 },
                        new Text("", Look.Small with { Figures = true }) { Name = "PageNumber" }.As(out pageNumberText),
                    ],
                },
                new Text { Name = "ContentText", MaxLines = 9 }.As(out contentText),
                new Button(" ", ButtonKind.Main, clicked: GetNext)
                {
                    Name = "NextButton", Anchor = Anchor.TopRight, MinWidth = 200, IsFirstFocus = true,
                }.As(out next),
            ],
        }.Hidden();
        Card.Add(this);
    }

    public Card Card { get; }
    public Button nextButton => next;

    /// <summary>From the place's corner or edge of the window inwards; up is positive.</summary>
    public static Vector2 GetCoordinates(Position position) =>
        Enum.IsDefined(position) ? new Vector2(660 * (1 - (int)position % 3), 300 * ((int)position / 3 - 1)) : Vector2.Zero;

    public void InitPopup(TutorialStep step, int index, int stepCount)
    {
        (wanted, stepIndex) = (step.Position, index);
        clearance = step.InteractionType == TutorialInteractionType.ForcedPress ? ArrowRoom : FrameRoom;
        if (step.OnStepEvent != null)
            Events.Emit(step.OnStepEvent);
        ToggleButtons(step.InteractionType, index, stepCount);
        pageNumberText.Value = $"{index + 1}/{stepCount}";
        contentText.Value = (step.replacePlaceHoldersText ?? []).Aggregate(
            Translation.GetText(step.Text), static (text, mark) => text.Replace(mark.Key, mark.Value));
        Card.SetActive(true);
        // Its size, and with that its place, is known a frame later.
        Card.Opacity = 0;
        Card.FadeTo(1, delay: 2 * Clock.RealDelta);
        InterfaceHost.Settle();
        InterfaceHost.SetFocus(null);
        TutorialController.Instance!.currentTutorialActiveStep = index;
    }

    /// <summary>Where something must be pressed on the page, that is the only way on.</summary>
    private void ToggleButtons(TutorialInteractionType interactionType, int index, int stepCount)
    {
        next.Text = Translation.GetText(index + 1 == stepCount ? "close" : "next");
        next.Interactable = true;
        next.SetActive(interactionType == TutorialInteractionType.NoInteraction);
    }

    public void GetNext() => Events.Emit(new NextTutorialStep(stepIndex + 1));

    /// <summary>
    /// Beside what the step marks, rather towards the step's own place, and higher or lower where it would lie over words
    /// that can still be read.
    /// </summary>
    public void SetAnchorPosition(List<Widget> targets, IReadOnlyList<Rect> words)
    {
        Rect home = AreaAt(wanted);
        Rect[] marked = [.. targets.Select(static target => target.AreaOnCanvas)];
        Rect best = marked.SelectMany(one => AreasBeside(one, home.Position)).DefaultIfEmpty(home).MinBy(Cost);
        // A large part of the page may leave no room beside it.
        bool isCrowded = marked.Any(best.Meets);
        if (isCrowded)
            best = Enumerable.Range(0, Places).Select(static place => (Position)place).Select(AreaAt).Append(best)
                .MinBy(area => words.Count > 0 ? FromHome(area) + HiddenWords(area) : Cost(area));
        Card.Offset = words.SelectMany(one => new[] { one.Y - WordRoom - best.Height, one.Bottom + WordRoom })
            .Select(y => best with { Y = Math.Clamp(y, Look.Gap, InterfaceHost.CanvasSize.Y - Look.Gap - best.Height) })
            .Where(area => isCrowded || !marked.Any(one => one.Grow(FrameRoom - 1).Meets(area)))
            .Prepend(best).MinBy(area => MathF.Abs(area.Y - best.Y) + HiddenWords(area) / 5).Position;

        float Cost(Rect area) =>
            FromHome(area) + marked.Sum(one => area.Away(one) + Hidden(area, one.Grow(FrameRoom - 1)));

        float FromHome(Rect area) => Vector2.Distance(area.Position, home.Position) / 8;
        float HiddenWords(Rect area) => words.Sum(one => Hidden(area, one));
    }

    protected override void OnEnabled() => HearWhileShown<OnForceNextTutorialStep>(ForceNextTutorialStep);

    private static float Hidden(Rect under, Rect one)
    {
        Rect common = Rect.Common(under, one);
        return common.Width * common.Height;
    }

    private void ForceNextTutorialStep(OnForceNextTutorialStep _) => GetNext();

    /// <summary>At the sides it hangs outwards from its point, nearly to the window's edge.</summary>
    private Rect AreaAt(Position position)
    {
        var side = new Vector2((int)position % 3, (int)position / 3) / 2;
        Vector2 point = InterfaceHost.CanvasSize * side + GetCoordinates(position) * new Vector2(1, -1);
        float x = side.X == 0.5f ? point.X - Card.Size.X / 2
            : float.Lerp(Look.Gap, InterfaceHost.CanvasSize.X - Look.Gap - Card.Size.X, side.X);
        return new Rect(new Vector2(x, point.Y - Card.Size.Y / 2), Card.Size);
    }

    /// <summary>Left, right, above and below, as far as the window reaches.</summary>
    private Rect[] AreasBeside(Rect marked, Vector2 home)
    {
        Vector2 size = Card.Size, most = InterfaceHost.CanvasSize - size - new Vector2(Look.Gap);
        // Along its side, and not past its end.
        Vector2 near = Vector2.Clamp(home, Vector2.Min(marked.Position, marked.Position + marked.Size - size),
            Vector2.Max(marked.Position, marked.Position + marked.Size - size));
        return [.. new[]
        {
            near with { X = marked.X - clearance - size.X }, near with { X = marked.Right + clearance },
            near with { Y = marked.Y - clearance - size.Y }, near with { Y = marked.Bottom + clearance },
        }.Select(corner => new Rect(Vector2.Max(new Vector2(Look.Gap), Vector2.Min(corner, most)), size))];
    }
}
