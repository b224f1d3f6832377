/*
 * Runs the waiting sign that ModalController creates. Each update shows or hides it by
 * ModalController.IsWaiting, so it gives way to a connection dialog and returns afterwards if the
 * wait still lasts.
 */
namespace Zavo;

/// <summary>Says that something is being waited for, until its task has ended or the controller hides it.</summary>
public sealed partial class LoadSpinnerModal : BaseModalUI
{
    private const int SortingOrder = 100;

    private Task? currentTask;

    public bool HasTask => currentTask != null;

    public void InitModal(Task? task)
    {
        ((Widget)Object).Order = SortingOrder;
        message.Value = Translation.GetText("zavo-loading");
        currentTask = task;
    }

    public override void SetUpModalNew() { }

    public void SetDefaultGameBackground(string loadingText)
    {
        panel.Fill = Fill.Down(Look.GroundTop, Look.GroundBottom);
        next.SetActive(true);
        next.Value = loadingText;
    }

    protected override void OnUpdate()
    {
        var page = (Widget)Object;
        page.IsModal = ModalController.IsWaiting;
        page.Opacity = page.IsModal ? 1 : 0;
        // IsCompleted is also true for a failed or cancelled task, so the sign goes whatever the
        // outcome. Without a task this never applies.
        if (currentTask is { IsCompleted: true })
            ModalController.Instance.HideSpinner(Object);
    }
}
