/*
 * Listens to one event for all controls while enabled, and picks the sound from the pressed
 * control's name. Names must match exactly, capitals included; any other gets the plain click.
 */
namespace Zavo;

/// <summary>Every button is heard when it is pressed; its name decides how.</summary>
public sealed class ButtonPrimarySoundsController : Component
{
    protected override void OnEnabled() => Control.AnyPressed += PlaySound;

    /// <summary>
    /// Without this, enabling the component again would play each sound twice.
    /// </summary>
    protected override void OnDisabled() => Control.AnyPressed -= PlaySound;

    private static void PlaySound(Control pressed)
    {
        if (!pressed.CanInteract || !AudioController.Instance.Exists())
            return;
        switch (pressed.Name)
        {
            case "ButtonRed" or "CrossButton" or "CloseBtn" or "CloseButton":
                AudioController.Instance.PlayTacticsPlayerDrop();
                break;
            case "DropDownButton":
                AudioController.Instance.PlayDropDownCLick();
                break;
            default:
                AudioController.Instance.PlayButtonOnclick();
                break;
        }
    }
}
