/*
 * Builds a dialog frame around the coming-soon notice and titles it after the requested dialog.
 */
using Modal = Zavo.UIConstants.Modal;

namespace Zavo;

/// <summary>Stands in for a dialog that the game doesn't have yet.</summary>
public sealed class ComingSoonModal : BaseModalUI
{
    public static Widget Create(Modal modal)
    {
        var page = new Widget
        {
            Content = [new ModalFrame(760) { Content = [new Column { Name = "Content", Content = [ComingSoon.Notice()] }] }],
        };
        // ModalID is set before the component is added, because OnCreated makes the title from it.
        page.Add(new ComingSoonModal { ModalID = modal });
        return page;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(ComingSoon.NameOf($"{ModalID}"));
    }
}
