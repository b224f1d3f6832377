/*
 * Puts a question with a confirm action into an existing layout. OnCreated calls InitReferences to
 * find the parts by path; only then can InitPanel set the action, the text and the stars.
 * Subclasses override both to fit another layout.
 */
namespace Zavo;

/// <summary>A question inside a page, with stars for a level. The page itself shows and hides it.</summary>
public class ConfirmationPanel : Component
{
    protected StateAnimator? animator;
    protected Text contentText = null!;
    protected Button confirmButton = null!, closeButton = null!;
    protected Image? imageToShow;

    private SceneObject? ratingContainer;

    public virtual void InitReferences()
    {
        animator = Object.Parent?.Get<StateAnimator>();
        contentText = Object.Find<Text>("ContentTextBlue")!;
        confirmButton = Object.Find<Button>("ButtonContainer/ButtonPrimary")!;
        closeButton = Object.Find<Button>("CloseButton")!;
        ratingContainer = Object.Find("BottomPanel/Rating10");
    }

    public virtual void InitPanel(Action function, string text, int level)
    {
        ConfigurePanelInterface(function, text);
        // A layout without the rating object simply gets no stars.
        if (ratingContainer != null)
            UIController.Instance.PopulateStarsPanel(ratingContainer, level);
    }

    public void ConfigurePanelInterface(Action function, string text)
    {
        // Assigned, not added, so a panel that is used again runs only the latest action.
        confirmButton.Clicked = function;
        contentText.Value = text;
    }

    public void SetImageSprite(Picture sprite)
    {
        // This class's own InitReferences finds no image; a subclass such as ConfirmBox has to set
        // it.
        if (imageToShow != null)
            imageToShow.Picture = sprite;
    }

    protected override void OnCreated() => InitReferences();
}
