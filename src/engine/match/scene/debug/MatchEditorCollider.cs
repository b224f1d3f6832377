namespace ME;

/// <summary>On objects that can be clicked in the match editor alone.</summary>
public sealed class MatchEditorCollider : Component
{
    public CapsuleCollider? MyCollider;

    public void OnOpenMatchEditor() => MyCollider?.Enabled = true;

    public void OnCloseMatchEditor() => MyCollider?.Enabled = false;

    protected override void OnCreated()
    {
        MyCollider = Get<CapsuleCollider>();
        MyCollider?.Enabled = false;
    }
}
