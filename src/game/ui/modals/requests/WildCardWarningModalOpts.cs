/*
 * Warns about wildcards before training, in two forms that maxedOut decides between. At the limit,
 * confirming just closes the dialog; below it, confirming closes the dialog and runs the caller's
 * callback.
 */
namespace Zavo;

public sealed class WildCardWarningModalOpts : GenericModalOpts
{
    public Action? runTrainingConfrimed;
    public bool MaxedOut;

    public WildCardWarningModalOpts(Action? runTrainingConfrimed, bool maxedOut)
    {
        (this.runTrainingConfrimed, MaxedOut) = (runTrainingConfrimed, maxedOut);
        isPurchase = !maxedOut;
        cancelButtonEnabled = !maxedOut;
        OnConfirm = maxedOut ? CloseModal : RunTrainingMode;
        OnCancel = CloseModal;
    }

    public override bool KeepsLetters => true;

    public void RunTrainingMode()
    {
        CloseModal();
        // The dialog is closed before this runs, so what the callback opens comes after it.
        // Without a callback, confirming merely closes.
        runTrainingConfrimed?.Invoke();
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-warning");
        TextComponents[1].Value = MaxedOut
            ? "You have reached maximum capacity for available wildcards. Please upgrade your facilities."
            : Translation.GetText("zavo-wildcard-capacity-warning");
        TextComponents[2].Value = MaxedOut ? "" : Translation.GetText("zavo-simulate-training");
        TextComponents[3].Value = Translation.GetText("zavo-cancel");
    }
}
