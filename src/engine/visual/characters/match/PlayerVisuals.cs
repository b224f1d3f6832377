namespace VisualEngine;

/// <summary>The scene's parts of one person.</summary>
public sealed class PlayerVisuals
{
    public SceneObject playerObject = null!;
    public Skeleton playerAnimator = null!;
    public AnimationPlayerNode animationPlayerNode = null!;
}
