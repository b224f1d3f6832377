namespace Zavo;

/// <summary>What every dialog has: its frame with title and close button, and closing by a press beside it.</summary>
public abstract class BaseModalUI : MenuPart
{
    public UIConstants.Modal ModalID { get; init; }
    public UIConstants.ModalBehaviour ModalBehaviour { get; init; }
    public bool HasTitle { get; init; } = true;
    public bool HasCloseBtn { get; init; } = true;

    /// <summary>Has a button that explains the dialog, and explains itself when first opened.</summary>
    public bool HasToolTip { get; init; }

    /// <summary>A press beside the dialog closes it.</summary>
    public bool CanClick { get; set; } = true;

    /// <summary>The top bar comes back when this was the last open dialog.</summary>
    public bool EnableTopBarOnDestroy { get; set; } = true;

    public SceneObject? tutorialSplashImage { get; init; }

    protected Text modalTitle { get; private set; } = null!;
    protected Button? closeModalBtn { get; private set; }
    protected SceneObject? modalTemplate { get; private set; }
    public AnimationBase? Animation { get; private set; }

    /// <summary>Receives what the asker sent along, for dialogs that need it.</summary>
    public virtual void InitModal(BaseModalEvent opts) { }

    public virtual void SetUpModalNew()
    {
        modalTemplate = Object.Find("Modal_Template");
        if (modalTemplate == null)
            return;
        if (HasTitle)
            modalTitle = modalTemplate.Find<Text>("TopPanel/Text")!;
        if (HasToolTip)
            modalTemplate.Find<Button>("TopPanel/x_ToolTip")!.Clicked = () =>
                TutorialController.Instance?.ShowTutorialForModal(ModalID, autoExecute: false);
        if (HasCloseBtn)
        {
            closeModalBtn = modalTemplate.Find<Button>("TopPanel/CloseButton")!;
            closeModalBtn.Clicked = CloseModalSafely;
        }
        ShowTutorialFirstTime();
    }

    public virtual void CloseModalSafely() => CloseModal();

    public void CloseModal() => ModalController.Instance.ReleaseModal(Object);

    /// <summary>In capitals; what it says keeps its letters.</summary>
    public void SetModalTitle(string title) => modalTitle.Value = title;

    /// <summary>As it is written, such as the name of somebody whom the dialog is about.</summary>
    public void SetModalName(string name) =>
        (modalTitle.Value, modalTitle.Style) = (name, modalTitle.Style with { Capitals = false });

    public void SetUpAnimation(AnimationBase animation)
    {
        Animation = animation;
        animation.SetData();
    }

    protected override void OnCreated() => SetUpModalNew();

    /// <summary>A press beside the dialog. Only the topmost one listens.</summary>
    public virtual void OnPointerClick(SceneObject pressed)
    {
        if (CanClick && pressed.Name == ModalController.Backdrop && ModalController.Instance.IsTopmost(Object))
            CloseModalSafely();
    }

    public void ShowTutorialFirstTime()
    {
        string key = TutorialController.PrefModalPrependKey + (int)ModalID;
        if (!HasToolTip || Settings.Has(key))
            return;
        TutorialController.Instance?.ShowTutorialForModal(ModalID, autoExecute: true);
        Settings.Set(key, 1);
    }

    /// <summary>Shows the dialog's welcome until its explanation was seen.</summary>
    public void CheckForTutorialSplash()
    {
        if (tutorialSplashImage == null || Settings.Has(TutorialController.PrefModalPrependKey + (int)ModalID))
            return;
        TutorialSplash.Fill(tutorialSplashImage, ModalID.ToString(), () =>
            TutorialController.Instance?.ShowTutorialForModal(ModalID, autoExecute: true));
        tutorialSplashImage.SetActive(true);
    }
}
