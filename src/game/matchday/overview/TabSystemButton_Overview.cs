/*
 * Puts a name and an icon on the button of an overview tab, and marks it as chosen or not.
 */
namespace Zavo;

public sealed class TabSystemButton_Overview : TabSystemButton
{
    public void SetButtonVisuals(string name, Shape icon)
    {
        (GetButton().Text, GetButton().Icon.Shape) = (name, icon);
        GetButton().Icon.SetActive(true);
    }

    public void Highlight(bool isOn) => GetButton().IsChosen = isOn;
}
