namespace Zavo;

public sealed class CodeOfConductModal : NoticeModal
{
    public static Widget Create() => Create(new CodeOfConductModal { ModalID = UIConstants.Modal.CodeOfConduct }, hasWayOn: true);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-code-of-conduct-title"));
        contentText.MaxLines = 16;
        contentText.Value = Translation.GetText("zavo-code-of-conduct").Replace("{NewLine}", "\n\n");
    }
}
