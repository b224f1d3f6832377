/*
 * Binds a VornAction to the button it sits on. SetData sets the click, the label and the
 * visibility, and OnUpdate then asks the action for its text and hides the button once it can no
 * longer be performed.
 */
namespace Zavo;

/// <summary>On a button: offers one action for as long as that can be performed.</summary>
public sealed class Vorn_ActionButton : Component
{
    private VornAction? m_currentAction;

    /// <summary>
    /// Searches the scenes at each read, so keep the result when using it repeatedly.
    /// </summary>
    public static Vorn_ActionButton? Instance => Scenes.FindFirst<Vorn_ActionButton>();

    private Button myButton => (Button)Object;

    public void SetData(VornAction action)
    {
        (m_currentAction, myButton.Clicked, myButton.Text) = (action, action.PerformAction, action.GetText());
        ShowButton();
    }

    public void ShowButton() => (myButton.Opacity, myButton.Interactable) = (1, true);

    public void HideButton() => (myButton.Opacity, myButton.Interactable) = (0, false);

    public bool IsVisible() => myButton.Opacity > 0;

    protected override void OnUpdate()
    {
        if (!IsVisible())
            return;
        if (m_currentAction?.CanPerformAction() != true)
            HideButton();
        if (m_currentAction != null)
            myButton.Text = m_currentAction.GetText();
    }
}
