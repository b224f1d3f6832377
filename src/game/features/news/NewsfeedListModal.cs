/*
 * Puts the news tab into a dialog frame of its own. Create builds the frame around the tab, and
 * OnCreated sets the title and then has the tab set itself up.
 */
namespace Zavo;

/// <summary>The news tab as a dialog of its own.</summary>
public sealed class NewsfeedListModal : BaseModalUI
{
    private readonly NewsfeedModal tab = new() { Grow = 1 };

    public static Widget Create()
    {
        var modal = new NewsfeedListModal { ModalID = UIConstants.Modal.Newsfeed };
        return modal.On(new Widget { Content = [new ModalFrame(1_120, 864) { Content = [modal.tab] }] });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("news"));
        tab.InitTab();
    }
}
