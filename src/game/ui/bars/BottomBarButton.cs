namespace Zavo;

/// <summary>A way to some pages that is lit while one of them is shown, however the user got there.</summary>
public sealed class BottomBarButton : MenuPart
{
    private const string DeselectClip = "NavBarDeselectBtn";

    public List<UIConstants.Screen> screensAssociatedWith { get; init; } = [];
    public bool isButtonSelected { get; private set; }

    private Button button => (Button)Object;

    protected override void OnCreated()
    {
        Hear<ScreenSelectedOutsideOfButton>(OnScreenSelected);
        Hear<DeselectButtons>(OnDeselect);
    }

    private void OnScreenSelected(ScreenSelectedOutsideOfButton raised)
    {
        if (!screensAssociatedWith.Contains(raised.screenName))
            return;
        Get<ObjectClipPlayer>()?.Play();
        Show(isSelected: true);
        Events.Emit(new DeselectButtons(raised.screenName));
    }

    private void OnDeselect(DeselectButtons raised)
    {
        if (!isButtonSelected || screensAssociatedWith.Contains(raised.screenName))
            return;
        Get<ObjectClipPlayer>()?.Play(DeselectClip);
        Show(isSelected: false);
    }

    private void Show(bool isSelected)
    {
        isButtonSelected = isSelected;
        button.IsChosen = isSelected;
        button.Interactable = !isSelected;
    }
}
