using ME;

namespace VisualEngine;

/// <summary>A person as the events know him. All his events share one.</summary>
public sealed class ActionEventSubject
{
    public SceneObject? Visual;
    public EntityId EntityID;
    public ActionEventSubjectProperties Properties = new();

    public static bool HasSameSubject(ActionEventSubject? a, ActionEventSubject? b) =>
        a != null && b != null && a.EntityID.Equals(b.EntityID);
}
