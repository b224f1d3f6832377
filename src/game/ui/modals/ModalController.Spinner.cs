using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>Says that something is being waited for. Nothing is counted: each wait shows and removes its own sign.</summary>
public sealed partial class ModalController
{
    private const int SpinnerOrder = 100;

    /// <summary>What had the keys when the wait began. Meanwhile they reach no more than the pointer does.</summary>
    private static Widget? focusedBefore;

    /// <summary>What is said about the connection is the reason for the wait, and stands in its place.</summary>
    public static bool IsWaiting => IsSpinnerThere && !Instance.ActiveModals.Exists(IsOverlayModal);

    private static bool IsSpinnerThere => SpinnerParent.Find(NameOf(Modal.LoadSpinner)) != null;

    private static bool IsLaunching => UIController.CurrentScreen == UIConstants.Screen.LaunchLoading;

    private static Widget SpinnerParent => (Widget)Panel.Parent!;

    public void ShowSpinnerModal()
    {
        if (IsLaunching && !CheckModalActive(Modal.DataPack))
            return;
        UIController.Instance.ModalPanelButtonClickable(false);
        CreateSpinner();
    }

    public void ShowSpinnerModalForTask(Task task)
    {
        if (!IsLaunching)
            CreateSpinner().InitModal(task);
    }

    /// <summary>Covers the page and says what comes next.</summary>
    public void ShowSpinnerModalBackground(Task task, string nextActionString)
    {
        if (IsLaunching)
            return;
        UIController.Instance.ModalPanelButtonClickable(false);
        LoadSpinnerModal spinner = CreateSpinner();
        spinner.InitModal(task);
        spinner.SetDefaultGameBackground(nextActionString);
    }

    public void HideSpinnerModal() => HideSpinner(SpinnerParent.Find(NameOf(Modal.LoadSpinner)));

    /// <summary>One that waits for a task goes with it, and may be somebody else's.</summary>
    public void HideSpinnerWithoutTask() =>
        HideSpinner(SpinnerParent.Children.FirstOrDefault(static child => child.Get<LoadSpinnerModal>() is { HasTask: false }));

    /// <summary>For the rest of this frame, so that a still of the page doesn't keep it.</summary>
    public static void MakeSpinnersInvisible()
    {
        foreach (Widget spinner in SpinnerParent.Children.OfType<Widget>())
        {
            if (spinner.Name == NameOf(Modal.LoadSpinner))
                spinner.Opacity = 0;
        }
    }

    /// <summary>The buttons below stay locked while another wait is shown.</summary>
    public void HideSpinner(SceneObject? spinner)
    {
        spinner?.Destroy();
        if (IsSpinnerThere)
            return;
        UIController.Instance.ModalPanelButtonClickable(true);
        if (InterfaceHost.Focused == null && focusedBefore is { IsAlive: true, IsActive: true, CanInteract: true })
            InterfaceHost.SetFocus(focusedBefore);
        focusedBefore = null;
    }

    private static LoadSpinnerModal CreateSpinner()
    {
        if (!IsSpinnerThere)
            focusedBefore = InterfaceHost.Focused;
        InterfaceHost.SetFocus(null);
        SceneObject spinner = Resources.Load<SceneObject>($"{UIConstants.ModalResourcePath}{Modal.LoadSpinner}Modal")!;
        spinner.Name = NameOf(Modal.LoadSpinner);
        SetOrder(spinner, SpinnerOrder);
        SpinnerParent.AddChild(spinner);
        return spinner.Get<LoadSpinnerModal>()!;
    }
}
