namespace Zavo;

/// <summary>Opens a dialog that needs nothing to be told.</summary>
public sealed class DefaultModal : BaseModalEvent
{
    public DefaultModal(UIConstants.Modal modalID) => ModalID = modalID;
}
