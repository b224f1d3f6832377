namespace Zavo;

/// <summary>The last thing that a banned user sees.</summary>
public sealed class BannedModal : NoticeModal
{
    public static Widget Create() =>
        Create(new BannedModal { ModalID = UIConstants.Modal.Banned, CanClick = false }, hasWayOn: false);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("banned"));
        contentText.Value = Translation.GetText("you-are-banned");
    }
}
