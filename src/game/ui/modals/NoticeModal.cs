/*
 * Gives derived dialogs a common page: they pass themselves to Create, which places their
 * contentText in a frame and joins both through On.
 */
namespace Zavo;

/// <summary>A dialog that only says something, with one way on or none.</summary>
public abstract class NoticeModal : BaseModalUI
{
    protected Text contentText { get; } = new("", Look.Body with { Colour = Look.Quiet }) { Name = "ContentText", MaxLines = 5 };

    /// <summary>
    /// With hasWayOn false, both the frame's close button and the continue button are hidden, so
    /// code has to close the dialog.
    /// </summary>
    protected static Widget Create(NoticeModal notice, bool hasWayOn) => notice.On(new Widget
    {
        Content =
        [
            new ModalFrame(760, hasCloseButton: false)
            {
                Content =
                [
                    new Widget { Name = "Content", Content = [notice.contentText] },
                    new QuonButton(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: notice.CloseModalSafely)
                    {
                        Name = "ContinueButton", IsFirstFocus = true, Margin = (0, 16, 0, 0),
                    }.Hidden(!hasWayOn),
                ],
            },
        ],
    });
}
