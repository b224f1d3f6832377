namespace Zavo;

/// <summary>Lets a button that was pressed lose the focus again, so that it does not stay lit.</summary>
public sealed class ButtonFixSpriteSwap : Component
{
    private Button button => (Button)Object;

    protected override void OnCreated()
    {
        button.PointerLeft += Deselect;
        button.PointerReleased += Deselect;
    }

    private void Deselect()
    {
        if (button.CanInteract && button.IsFocused)
            InterfaceHost.SetFocus(null);
    }
}
