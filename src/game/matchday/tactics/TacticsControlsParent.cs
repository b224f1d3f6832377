namespace Zavo;

/// <summary>The buttons of the tactics screen, which go away once the changes are handed in.</summary>
public sealed class TacticsControlsParent : Component
{
    public static TacticsControlsParent? Instance => Scenes.FindFirst<TacticsControlsParent>();

    private Widget cg => (Widget)Object;

    public void SetBlocksRaycast(bool b) => cg.IgnoresPointer = !b;

    public bool IsConfirmVisible() => cg.Opacity > 0;

    public void SetVisible(bool canSee) => (cg.Opacity, cg.Scale, cg.Interactable) = (canSee ? 1 : 0, canSee ? 1 : 0, canSee);

    protected override void OnCreated() => (cg.IgnoresPointer, cg.Interactable, cg.Scale) = (false, true, 1);
}
