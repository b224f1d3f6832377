/*
 * Reports a cosmetic purchase through its button and scene object, without a price.
 */
namespace Zavo;

public sealed class OnCostemicPurchase(Button button, SceneObject purchased) : EventBase
{
    public Button Button { get; set; } = button;
    public SceneObject Purchased { get; set; } = purchased;
}
