/*
 * Asks for confirmation beside a product picture, reusing the base panel's wiring but finding its
 * parts under other names and paths.
 */
namespace Zavo;

/// <summary>The same question about a product, with its picture.</summary>
public sealed class ConfirmBox : ConfirmationPanel
{
    public override void InitReferences()
    {
        animator = Object.Parent?.Get<StateAnimator>();
        contentText = Object.Find<Text>("ContentTextBlue")!;
        contentText.SetActive(true);
        confirmButton = Object.Find<Button>("ButtonPrimary")!;
        closeButton = Object.Find<Button>("ButtonRed")!;
        imageToShow = Object.Find<Image>("ProductImage");
    }

    /// <summary>
    /// The level is ignored, so no stars are filled in.
    /// </summary>
    public override void InitPanel(Action function, string text, int level) => ConfigurePanelInterface(function, text);
}
