namespace Zavo;

/// <summary>Takes a few words and keeps them in a file beside the account, for the user to pass on.</summary>
public sealed class LeaveFeedbackModal : BaseModalUI
{
    public const string FileName = "feedback.txt";

    private const int FewestLetters = 6;

    private readonly TextField feedback;

    private LeaveFeedbackModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_040)
            {
                Content =
                [
                    new Text(Translation.GetText("qev-feedback-text"), Look.Body with { Colour = Look.Quiet }) { MaxLines = 4 },
                    new TextField("", Translation.GetText("qev-leave-feedback"))
                    {
                        Name = "FeedbackField", MaxLength = 1_000, IsFirstFocus = true, Submitted = _ => Submit(),
                    }.As(out feedback),
                    new QuonButton(Translation.GetText("zavo-submit"), ButtonKind.Main, clicked: Submit)
                    {
                        Name = "SubmitButton",
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new LeaveFeedbackModal(out Widget page) { ModalID = UIConstants.Modal.LeaveFeedback }.On(page);

    public override void InitModal(BaseModalEvent opts) => SetModalTitle(Translation.GetText("qev-leave-feedback"));

    public static bool Keep(string words)
    {
        try
        {
            File.AppendAllLines(Path.Combine(Application.DataFolder, FileName), [$"{DateTime.UtcNow:u} {words}"]);
            return true;
        }
        catch (Exception unwritable) when (unwritable is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private void Submit()
    {
        if (feedback.Value.Length < FewestLetters)
        {
            Say("qev-enter-valid-feedback");
            feedback.Focus();
            return;
        }
        if (!Keep(feedback.Value))
        {
            Say("feedback-not-kept");
            return;
        }
        Say("qev-feedback-thanks");
        CloseModalSafely();
    }

    private static void Say(string key) => UIController.Instance.ShowToast(Translation.GetText(key), overrideShowing: true);
}
