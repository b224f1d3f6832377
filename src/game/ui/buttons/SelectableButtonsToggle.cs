namespace Zavo;

/// <summary>Tells the club's editor which item is chosen.</summary>
public sealed class SelectableButtonsToggle : Component
{
    public int ItemID { get; init; }

    protected override void OnCreated()
    {
        var item = (Widget)Object;
        item.FocusGained += () => ZavoController.Instance.Events.Emit(new NewSelectionCosmetic(ItemID));
        item.FocusLost += static () => ZavoController.Instance.Events.Emit(new CosmeticDeselect());
    }
}
