using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>
/// The one owner of the dialogs above the pages. They lie in a stack of which only the topmost is seen; what the game
/// says about its own connection lies above them all and hides none.
/// </summary>
public sealed partial class ModalController : Component
{
    /// <summary>The outer of the two layers behind every dialog; a press on it is a press beside the dialog.</summary>
    public const string Backdrop = "BaseImage1";

    private const int OverlayOrder = 1000;

    private Action? tutorialCallback;

    public static ModalController Instance { get; internal set; } = null!;

    /// <summary>Named by a tapped notification and still to be shown; <c>Generic</c> for none.</summary>
    public static Modal DeepLinkModal { get; set; } = Modal.Generic;

    public int ModalCount { get; set; }

    /// <summary>In the order in which they were opened.</summary>
    public List<Modal> ActiveModals { get; set; } = [];

    private static Widget Panel => UIController.Instance.ModalPanel;

    public void ShowModal(Modal modal) => CreateModal(modal);

    public void ShowModal(Modal modal, BaseModalEvent request) => CreateModal(modal, request);

    /// <summary>The callback runs once, when a dialog is closed.</summary>
    public void ShowModal(Modal modal, Action callback) => CreateModal(modal, callback);

    public void CreateModal(Modal modal) => Open(modal, null);

    public void CreateModal(Modal modal, Action callback)
    {
        tutorialCallback = callback;
        Open(modal, null);
    }

    public void CreateModal(Modal modal, BaseModalEvent request) => Open(modal, request);

    public void CloseModal()
    {
        if (Topmost() is { } top)
            ReleaseModal(top);
    }

    /// <summary>As by its own close button, so that whatever waits for the dialog goes on.</summary>
    public void CloseModalSafely() => Topmost()?.Get<BaseModalUI>()?.CloseModalSafely();

    public void CloseModal(Modal modal) => ReleaseModal(modal);

    /// <summary>Closes the dialog that a request opened, and no other of its kind.</summary>
    public void CloseModalOf(BaseModalEvent request)
    {
        if (request.OpenedModal is { } opened)
            ReleaseModal(opened);
        else
            ReleaseModal(request.ModalID);
    }

    public void ReleaseModal(Modal modal)
    {
        if (GetActiveModal(modal) is { } open)
            ReleaseModal(open);
        else
            RunCloseCallback();
    }

    public void ReleaseModal(SceneObject open)
    {
        if (open.Parent == Panel && open.Get<BaseModalUI>() is { } component)
            TakeOffStack(open, component);
        RunCloseCallback();
    }

    public void CloseAllModal() => TutorialCloseAllModalExcluding(null);

    public void TutorialCloseAllModalExcluding(List<Modal>? excludedModals)
    {
        foreach (Modal modal in ActiveModals.ToArray())
        {
            if (excludedModals?.Contains(modal) != true)
                ReleaseModal(modal);
        }
    }

    public void ModalSiblingCheck(Modal modal)
    {
        if (ActiveModals.Count > 0 && ActiveModals[^1] == modal)
            CloseModal();
    }

    public static bool IsOverlayModal(Modal modal) => modal is Modal.Reconnection or Modal.ConnectionError;

    public bool CheckModalActive(Modal modal) => GetActiveModal(modal) != null;

    public SceneObject? GetActiveModal(Modal modal) => Panel.Find(NameOf(modal));

    public bool IsTopmost(SceneObject modal) => Topmost() == modal;

    public void ShowCosmeticSelectorModal(UserCosmetic cosmetic) =>
        ZavoController.Instance.Events.Emit(new CreationModalOpts(cosmetic));

    /// <summary>Builds every open dialog anew, with what it was opened with.</summary>
    public void ReloadActiveModals()
    {
        (Modal ID, BaseModalEvent? Request)[] open =
            [.. Panel.Children.Select(static modal => (modal.Get<BaseModalUI>()!.ModalID, modal.Get<OpenedBy>()?.Request))];
        foreach ((Modal id, BaseModalEvent? request) in open)
        {
            ReleaseModal(id);
            Open(id, request);
        }
    }

    protected override void OnCreated()
    {
        if (Instance.Exists() && Instance != this)
            Object.Destroy();
        else
            Instance = this;
    }

    protected override void OnStart() => InitModalEventListeners();

    private void Open(Modal id, BaseModalEvent? request)
    {
        SceneObject modal = Resources.Load<SceneObject>($"{UIConstants.ModalResourcePath}{id}Modal")
            ?? throw new InvalidOperationException($"The dialog {id} can't be opened: it has no template.");
        BaseModalUI component = modal.Get<BaseModalUI>()
            ?? throw new InvalidOperationException($"The dialog {id} can't be opened: its template has no dialog on it.");

        MakeRoom(isOverlay: IsOverlayModal(id));
        modal.Name = NameOf(id);
        ModalCount++;
        ActiveModals.Add(id);
        SetOrder(modal, OrderOnTop(id));
        AddClickBlockers(modal, component);
        Panel.AddChild(modal);
        if (IsOverlayModal(id))
            TakeKeysFromBelow((Widget)modal);
        SortLowerModals();
        if (request != null)
        {
            request.OpenedModal = modal;
            modal.Add(new OpenedBy { Request = request });
            Fill(component, request);
        }
        // It may have closed itself while it was filled.
        if (modal.Parent != Panel)
            return;
        LogVisit(id);
        AudioController.Instance?.PlayModalShow();
        UIController.Instance.MainScreenEnabled(false, false);
    }

    /// <summary>What lies below stays in sight, but keys reach no more of it than the pointer does.</summary>
    private static void TakeKeysFromBelow(Widget overlay)
    {
        overlay.IsModal = true;
        InterfaceHost.SetFocus(null);
    }

    private void Fill(BaseModalUI component, BaseModalEvent request)
    {
        try
        {
            component.InitModal(request);
        }
        catch
        {
            // Half filled, it may have no way out.
            ReleaseModal(component.Object);
            throw;
        }
    }

    private void MakeRoom(bool isOverlay)
    {
        InterfaceHost.Settle();
        ModalCount = Math.Max(0, ModalCount);
        if (ModalCount > 0 && !isOverlay)
            ChildAt(ModalCount - 1)?.SetActive(false);
        if (ModalCount > 0)
            return;
        UIController.Instance.ToggleModalBackingImage(true);
        Panel.SetActive(true);
    }

    private void TakeOffStack(SceneObject open, BaseModalUI component)
    {
        InterfaceHost.Settle();
        open.SetParent(null);
        open.Name = "destroying";
        open.Destroy();
        ModalCount = Math.Max(0, ModalCount - 1);
        ActiveModals.Remove(component.ModalID);
        if (ModalCount > 0)
        {
            SetOrder(Panel, ModalCount);
            UIController.Instance.MainScreenEnabled(false, false);
            if (ChildAt(ModalCount - 1) is { } next)
            {
                SetOrder(next, OrderOnTop(ActiveModals[^1]));
                next.SetActive(true);
            }
            return;
        }
        UIController.Instance.MainScreenEnabled(true, component.EnableTopBarOnDestroy && UIController.Instance.PageHasTopBar);
        Panel.SetActive(false);
        UIController.Instance.ToggleModalBackingImage(false);
    }

    private void RunCloseCallback()
    {
        Action? callback = tutorialCallback;
        tutorialCallback = null;
        callback?.Invoke();
    }

    /// <summary>The inner one is for a dialog that fills the page; in front of the outer, a frame stops presses itself.</summary>
    private static void AddClickBlockers(SceneObject modal, BaseModalUI component)
    {
        bool hasFrame = modal.Find("Modal_Template") != null;
        for (int i = 0; i < 2; i++)
        {
            var blocker = new Panel(Colour.Clear) { Name = $"BaseImage{i}", Corner = 0, CatchesPointer = i == 1 || !hasFrame };
            blocker.Clicked = () => component.OnPointerClick(blocker);
            modal.AddChild(blocker).SiblingIndex = 0;
        }
    }

    private void SortLowerModals()
    {
        for (int i = 0; i < ModalCount - 1; i++)
        {
            if (ChildAt(i) is { } below)
                SetOrder(below, i + 1);
        }
    }

    private int OrderOnTop(Modal modal) => IsOverlayModal(modal) ? OverlayOrder : ModalCount + 1;

    private SceneObject? Topmost() => ActiveModals.Count == 0 ? null : Panel.Children.LastOrDefault();

    private static SceneObject? ChildAt(int position) => position < Panel.Children.Count ? Panel.Children[position] : null;

    private static void SetOrder(SceneObject modal, int order) => ((Widget)modal).Order = order;

    private static string NameOf(Modal modal) => $"{modal}Modal";

    private static void LogVisit(Modal modal)
    {
        string? visit = modal switch
        {
            Modal.Settings => "visitSettings",
            Modal.EditClub => "visitUserProfile",
            Modal.SeasonPass => "visitSeasonPass",
            Modal.SquadCapSell => "visitSquadCapModal",
            Modal.Squad => "visitSquad",
            Modal.LeaderBoard => "visitLeaderboard",
            _ => null,
        };
        if (visit != null)
            AnalyticsEventLogger.LogEvent(visit, false);
    }

    /// <summary>Keeps with an open dialog what it was opened with.</summary>
    private sealed class OpenedBy : Component
    {
        public required BaseModalEvent Request { get; init; }
    }
}
