namespace Zavo;

/// <summary>A lighter holder, which a page may bring itself: it explains in one small popup and points at nothing.</summary>
public sealed class TutorialModal : TutorialHolder
{
    public static Widget Create() => Create(new TutorialModal { ModalID = UIConstants.Modal.TutorialHolder });

    protected override bool IsSlim => true;

    public override void InitModal(BaseModalEvent opts) => TurnOnPopup(((TutorialModalOpts)opts).Tutorial);

    /// <summary>Nobody else knows of it, so it takes itself away.</summary>
    public override void CloseModalSafely()
    {
        Object.SetActive(false);
        Object.Destroy();
    }

    protected override void OnStep() { }
}
