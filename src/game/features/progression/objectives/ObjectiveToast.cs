namespace Zavo;

/// <summary>Says for a few seconds which objective has moved, or how many; a press leads to them.</summary>
public class ObjectiveToast : Component
{
    private const float SecondsToStay = 4, FadeTarget = 1.5f;

    /// <summary>Above the dialogs.</summary>
    private const int Layer = 90;

    private Challenge? trackedObjective;

    public ObjectiveToast()
    {
        Panel = new Widget
        {
            Name = "ObjectiveToast", Order = Layer,
        }.Hidden();
        Panel.Add(this);
    }

    public Widget Panel { get; }

    public void ShowToast(List<Challenge> objectives)
    {
        trackedObjective = objectives.FirstOrDefault();
        if (objectives is [] or [{ claimed: true }])
            return;

        var row = new ToastObjectiveRow(() => OpenObjectives(objectives.Count > 1 ? trackedObjective : objectives[0]));
        Panel.SetActive(true);
        Panel.Replace(row);
        if (objectives.Count > 1)
            row.InitSummary(objectives.Count);
        else
            row.InitReward(objectives[0]);

        // Or the earlier toast's time would hide this one.
        StopAllRoutines();
        StartRoutine(ToastFadeIn());
    }

    protected override void OnUpdate()
    {
        UIController menus = UIController.Instance;
        if (menus.TopBar is { ActiveSelf: true } && menus.PageHasTopBar && ModalController.Instance.ModalCount == 0)
            PutInTopBar(menus.TopBar.Get<TopBar>()!.FreePlace);
        else
            PutAside();
    }

    public void HideToast(HideObjectiveToast? _)
    {
        StopAllRoutines();
        Panel.SetActive(false);
    }

    public virtual IEnumerable<Wait> ToastFadeIn()
    {
        Panel.Opacity = 0;
        // What the same press has to say comes first, at the same place.
        yield return Wait.Until(static () => !UIController.Instance.IsToastShown);
        while (Panel.Opacity < 1)
        {
            yield return Wait.NextFrame;
            Panel.Opacity = MathF.Min(1, float.Lerp(Panel.Opacity, FadeTarget, Math.Clamp(Clock.Delta, 0, 1)));
        }

        yield return Wait.Seconds(SecondsToStay);
        Panel.SetActive(false);
    }

    /// <summary>There, and nowhere else on all pages, it covers neither words nor buttons.</summary>
    private void PutInTopBar(Rect place)
    {
        const float Gap = 24, Narrowest = 280;
        float room = MathF.Max(Narrowest, place.Width - 2 * Gap);
        Vector2 size = Panel.Size;
        (Panel.Anchor, Panel.Pivot, Panel.MaxWidth) = (Anchor.TopLeft, Vector2.Zero, room);
        Panel.Margin = (place.Right - Gap - (room + MathF.Min(room, size.X)) / 2, place.Y + (place.Height - size.Y) / 2, 0, 0);
    }

    /// <summary>What a pack or an exchange brings has its title in the middle above, and nothing in the corner below.</summary>
    private void PutAside()
    {
        ModalController dialogs = ModalController.Instance;
        bool isOverPack = dialogs.ModalCount > 0
            ? dialogs.CheckModalActive(UIConstants.Modal.RewardPackContents)
                || dialogs.CheckModalActive(UIConstants.Modal.PlayerReveal)
            : Toast.GapInResult == null && !UIController.Instance.ScreenContainer.ActiveSelf;
        Panel.MaxWidth = float.PositiveInfinity;
        (Panel.Anchor, Panel.Pivot, Panel.Margin) = isOverPack
            ? (Anchor.BottomLeft, new Vector2(0, 1), (Look.PageMargin, 0, 0, 48))
            : (Toast.GapInResult ?? Anchor.At(0.4f, 0), new Vector2(0.5f, 0), new Edges(0, 20, 0, 0));
    }

    private static void OpenObjectives(Challenge? objective)
    {
        EventManager events = ZavoController.Instance.Events;
        if (UIController.CurrentScreen != UIConstants.Screen.PostMatch && ModalController.Instance.ModalCount == 0)
            events.Emit(objective == null
                ? new ObjectivesModalOpts()
                : new ObjectivesModalOpts(objective.Category, objective.ID));

        events.Emit(new HideObjectiveToast());
    }
}
