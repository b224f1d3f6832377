/*
 * Asks whether to save and sends the request, but does not treat a press on Save as success. The
 * modal stays open until a SaveTactics event comes back while it is shown; only then are the
 * tactics marked as saved, the toast shown and the modal closed.
 */
namespace Zavo;

/// <summary>Asks whether to save the tactics, and stays until the server has them.</summary>
public sealed class SaveTacticsModal : BaseModalUI
{
    public static Widget Create()
    {
        var modal = new SaveTacticsModal { ModalID = UIConstants.Modal.SaveTactics };
        var buttons = new Row
        {
            Name = "Buttons", Gap = 16,
            Content =
            [
                new QuonButton(Translation.GetText("tactics-not-now"), clicked: modal.CloseModal) { Name = "Cancel", Grow = 1 },
                new QuonButton(Translation.GetText("tactics-save"), ButtonKind.Main, clicked: modal.SaveTactics)
                {
                    Name = "Save", Grow = 1, IsFirstFocus = true,
                },
            ],
        };
        return modal.On(new Widget { Content = [new ModalFrame(760) { Content = [buttons] }] });
    }

    public void SaveTactics() =>
        Request(new SaveUserProfile(new SaveTactics()));

    public void SavedTacticsConfirmed(SaveTactics e)
    {
        // Renews the copy that TacticsChanged compares with, so the tactics count as unchanged
        // until the next edit. Doing this on the press instead would hide a save that failed.
        TacticsController.GetInstance().SaveTactics();
        UIController.Instance.ShowToast(Translation.GetText("zavo-tactics-saved"));
        CloseModal();
    }

    protected override void OnEnabled()
    {
        SetModalTitle(Translation.GetText("tactics-save-question"));
        HearWhileShown<SaveTactics>(SavedTacticsConfirmed);
    }
}
