/*
 * Shows a short message by putting it into the given text.
 */
namespace ME;

public sealed class SwipeKickUIController(Text toastText) : Component
{
    public void ShowToast(string text) => toastText.Value = text;
}
