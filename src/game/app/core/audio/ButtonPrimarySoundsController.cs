namespace Zavo;

/// <summary>The sound of a button, which follows from its name.</summary>
public sealed class ButtonPrimarySoundsController : Component
{
    protected override void OnEnabled() => ((Widget)Object).PointerPressed += PlaySound;

    protected override void OnDisabled() => ((Widget)Object).PointerPressed -= PlaySound;

    private void PlaySound()
    {
        if (!((Widget)Object).CanInteract || !AudioController.Instance.Exists())
            return;
        switch (Object.Name)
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
