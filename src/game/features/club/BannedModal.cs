namespace Zavo;

/// <summary>The last thing that a banned user sees.</summary>
public sealed class BannedModal : NoticeModal
{
    /// <summary>It stays; all that is left is to leave the game.</summary>
    public static Widget Create()
    {
        Widget page = Create(new BannedModal { ModalID = UIConstants.Modal.Banned, CanClick = false }, hasWayOn: false);
        page.Back = QuitQuestion.Ask;
        return page;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("banned"));
        contentText.Value = Writing.InCapitals(Translation.GetText("you-are-banned"));
    }
}
