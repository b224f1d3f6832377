namespace Zavo;

/// <summary>Says why a typed name was taken away.</summary>
public sealed class BannedWordModal : NoticeModal
{
    public static Widget Create() => Create(new BannedWordModal { ModalID = UIConstants.Modal.BannedWord }, hasWayOn: true);

    public override void InitModal(BaseModalEvent opts) => SetDisplayText(((BannedWordModalOpts)opts).InputTranslationID);

    /// <param name="id">The key of the field's name.</param>
    public void SetDisplayText(string id)
    {
        var field = new Dictionary<string, string> { ["Name"] = Translation.GetText(id) };
        SetModalTitle(Translation.TemplateReplace(Translation.GetText("zavo-name-invalid"), field));
        contentText.Value = Translation.TemplateReplace(Translation.GetText("zavo-banned-word"), field);
    }
}
