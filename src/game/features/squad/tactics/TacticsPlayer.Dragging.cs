using static Zavo.TacticsConstants;

namespace Zavo;

// Carrying a card to another: by the pointer, or by keys, where Space lifts it and puts it down.
public sealed partial class TacticsPlayer
{
    private const float LiftedScale = 1.12f, RefusingOpacity = 0.4f, GlideSeconds = 0.5f;
    private const string Moving = "moving", Scaling = "scaling";

    /// <summary>From the pointer to the card's place while it is dragged.</summary>
    private Vector2 grip;

    /// <summary>Where it rests, from the middle of the pitch or the bench.</summary>
    public Vector2 playerStartPosition { get; private set; }

    public void OnBeginDrag(Vector2 at)
    {
        TacticsScreen.playerDragged?.Drop(null);
        Lift();
        grip = card.Offset - at;
    }

    public void OnDrag(Vector2 at)
    {
        if (TacticsScreen.playerDragged == this)
            card.Offset = at + grip;
    }

    public void OnEndDrag(Vector2 at)
    {
        if (TacticsScreen.playerDragged == this)
            Drop(InterfaceHost.WidgetsAt(at).OfType<LineUpCard>().FirstOrDefault(hit => hit != card)?.Get<TacticsPlayer>());
    }

    public void HitAnotherPlayer(TacticsPlayer hit)
    {
        if (!PositionsCanSwap(hit))
        {
            ResetPlayer();
            return;
        }
        SwapWithPlayer(hit, forced: false);
        TacticsController.GetInstance().SwapPlayer(this, hit);
        TacticsController.GetInstance().KeepChange();
    }

    /// <summary>The slot in goal counts as a keeper too, whoever stands in it.</summary>
    public static bool IsPlayerGK(TacticsPlayer card) =>
        card.LineupIndex == 0 || Account.GetPlayer(card.PlayerID)?.PlayerData.PlayerIsGoalKeeper() == true;

    /// <summary>In the tutorial, such a drop is what the step waits for.</summary>
    public bool PositionsCanSwap(TacticsPlayer other)
    {
        if (!IsTakenBy(other))
            return false;
        if (IsBeingTaught)
            Events.Emit(new NextTutorialStep(TutorialController.Instance!.currentTutorialActiveStep + 1));
        return true;
    }

    public bool isEligibleForTutorialSwap(TacticsPlayer hit) => IsBeingTaught && PositionsCanSwap(hit);

    /// <summary>Moves the two cards only; the line-up is the controller's.</summary>
    /// <param name="forced">They stand in their new places at once.</param>
    public void SwapWithPlayer(TacticsPlayer hit, bool forced)
    {
        (SceneObject ownParent, int ownIndex, Vector2 ownPlace) = (card.Parent!, card.SiblingIndex, playerStartPosition);
        (SceneObject hitParent, int hitIndex, Vector2 hitPlace) =
            (hit.card.Parent!, hit.card.SiblingIndex, hit.playerStartPosition);
        MoveToNewPlayerPosition((Widget)hitParent, hitIndex, hitPlace, forced ? 0 : Look.Calm);
        hit.MoveToNewPlayerPosition((Widget)ownParent, ownIndex, ownPlace, forced ? 0 : Look.Calm);
    }

    public void ResetPlayer() => Slide(Look.Calm);

    internal void Put(Vector2 place)
    {
        Tween.Stop(card, Moving);
        card.Offset = playerStartPosition = place;
    }

    /// <summary>From the middle of the pitch, each frame a larger share of the way that is left.</summary>
    internal void Deal(Vector2 place)
    {
        (card.Offset, playerStartPosition) = (Vector2.Zero, place);
        Tween.Run(card, GlideSeconds, share => card.Offset = Vector2.Lerp(card.Offset, place, share), Ease.Line, purpose: Moving);
    }

    /// <summary>Asked before the cards light up and again by the drop. A lesson takes only its own swaps.</summary>
    private bool IsTakenBy(TacticsPlayer other) => Suits(other) && (IsBeingTaught
        ? ZavoConstants.TutorialSwapAllowedIndex.Contains(other.LineupIndex)
        : allowSwapping && other.allowSwapping);

    private bool Suits(TacticsPlayer other) =>
        TacticsArea != TacticsUsage.LINEUP && other.TacticsArea != TacticsUsage.LINEUP || IsPlayerGK(this) == IsPlayerGK(other);

    private bool OnKey(Key key)
    {
        TacticsPlayer? carried = TacticsScreen.playerDragged;
        // A gamepad's shoulder buttons come as the page keys.
        bool lifts = key is Key.Space or Key.PageUp or Key.PageDown;
        if (carried == null && lifts)
            Lift();
        else if (carried != null && (lifts || key is Key.Enter or Key.PadEnter))
            DropByKey(carried);
        else if (carried != null && key == Key.Escape)
            carried.Drop(null);
        else
            return false;
        return true;
    }

    private void DropByKey(TacticsPlayer carried)
    {
        // Before the drop: a lesson that goes on with it takes the keys along.
        carried.card.Focus();
        carried.Drop(carried == this ? null : this);
    }

    private void Lift()
    {
        TacticsScreen.playerDragged = this;
        (card.Order, card.IsLifted) = (TutorialHighlight.AboveLifted, true);
        Tween.Stop(card, Moving);
        card.Find("Hint")?.SetActive(false);
        PlayCardDrag(from: card.Scale);
        foreach (TacticsPlayer other in AllCards().Where(other => other != this))
        {
            if (!IsTakenBy(other))
            {
                other.card.FadeTo(RefusingOpacity);
                continue;
            }
            // A newcomer would take a warning for a refusal, and the bench lies in the lesson's dark.
            other.card.FitOfSwap = IsBeingTaught ? Places.Fit.Good : other.FitHere(this) ?? FitHere(other);
            other.card.Order = IsBeingTaught ? TutorialHighlight.AboveLifted - 1 : null;
        }
    }

    private void LetGo()
    {
        if (TacticsScreen.playerDragged == this)
            Drop(null);
    }

    private void Drop(TacticsPlayer? target)
    {
        TacticsScreen.playerDragged = null;
        (card.Order, card.IsLifted) = (null, false);
        foreach (TacticsPlayer other in AllCards())
        {
            other.card.FadeTo(1);
            (other.card.FitOfSwap, other.card.Order) = (null, null);
        }
        PlayCardDrop(Look.Calm, card.Scale);
        if (target == null)
            ResetPlayer();
        else
            HitAnotherPlayer(target);
        AudioController.Instance.PlayTacticsPlayerDrop();
    }

    private void PlayCardDrag(float from) =>
        Tween.Run(card, Look.Quick, t => card.Scale = float.Lerp(from, LiftedScale, t), purpose: Scaling);

    private void PlayCardDrop(float seconds, float from) =>
        Tween.Run(card, seconds, t => card.Scale = float.Lerp(from, 1, t), purpose: Scaling);

    private void MoveToNewPlayerPosition(Widget container, int siblingIndex, Vector2 place, float seconds)
    {
        card.Offset += ((Widget)card.Parent!).AreaOnCanvas.Centre - container.AreaOnCanvas.Centre;
        if (card.Parent != container)
            card.SetParent(container);
        (card.SiblingIndex, playerStartPosition) = (siblingIndex, place);
        Slide(seconds);
    }

    private void Slide(float seconds)
    {
        Vector2 from = card.Offset;
        Tween.Run(card, seconds, t => card.Offset = Vector2.Lerp(from, playerStartPosition, t), purpose: Moving);
    }

    private List<TacticsPlayer> AllCards()
    {
        SceneObject? page = card.Parent;
        while (page != null && page.Get<TacticsScreen>() == null)
            page = page.Parent;
        return page?.Get<TacticsScreen>()!.Cards ?? [];
    }
}
