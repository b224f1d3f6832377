/*
 * Builds the modal that confirms a training ground upgrade and sends the completion request.
 * Create makes the widgets and wires the button to Confirm, which closes the modal only if the
 * request does not throw.
 */
namespace Zavo;

/// <summary>Has the next level of the training ground opened.</summary>
public sealed class TrainingUpgradeModal : BaseModalUI
{
    public static Widget Create()
    {
        // The modal object is made before its widgets because the button needs its Confirm method
        // as handler.
        var modal = new TrainingUpgradeModal { ModalID = UIConstants.Modal.TrainingUpgrade, CanClick = false };
        return modal.On(new Widget
        {
            Content =
            [
                new ModalFrame(960)
                {
                    Content =
                    [
                        new Disc(Icons.Bolt, Look.Premium, 128),
                        new QuonButton(Translation.GetText("confirm"), ButtonKind.Main, clicked: modal.Confirm)
                        {
                            Name = "ConfirmButton",
                        },
                    ],
                },
            ],
        });
    }

    protected override void OnStart() => SetModalTitle(Translation.GetText("training-ground-upgrade"));

    private void Confirm()
    {
        try
        {
            Request(new CompleteTrainingUpgrade(new PostUpgradeTraining()));
            CloseModalSafely();
        }
        catch (ServerCallException refusal)
        {
            // The modal stays open here, since the exception jumps over CloseModalSafely, and the
            // player can confirm again.
            RefusedRequest.Tell(refusal);
        }
    }
}
