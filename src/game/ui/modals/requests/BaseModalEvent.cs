namespace Zavo;

/// <summary>Asks for a dialog and brings what it needs; raised on the bus, it opens.</summary>
public abstract class BaseModalEvent : EventBase
{
    public UIConstants.Modal ModalID { get; protected set; }

    /// <summary>The dialog that this request opened, so that it closes this one and no other of its kind.</summary>
    [JsonIgnore]
    internal SceneObject? OpenedModal { get; set; }
}
