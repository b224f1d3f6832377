/*
 * Gathers the objects and components of one person's figure, so that callers needn't search the
 * scene for them. Generate fills in what lies below the generated object. The animation node, and
 * for a footballer the marker, are set afterwards by the classes that build the figure.
 */
using Assets.Character;

namespace VisualEngine;

/// <summary>The parts of the scene that show one person.</summary>
public sealed class PlayerVisuals
{
    public SceneObject playerObject = null!, playerObjectTransform = null!, playerPivot = null!, playerAnimObject = null!;

    /// <summary>Officials have no marker.</summary>
    public SceneObject? playerDetails;
    public PlayerDetailsCircleController? playerCircle;
    public Skeleton playerAnimator = null!;
    public AnimationPlayerNode animationPlayerNode = null!;
    public SceneObject? playerHead;
    public BoneReferences playerBones = null!;

    /// <summary>Metres.</summary>
    public float playerHeight = 1;

    public SceneObject playerPivotTransform => playerPivot;
    public SceneObject playerAnimatorTransform => playerAnimator.Object;

    public static PlayerVisuals Generate(SceneObject generatedPlayer, float height)
    {
        // These paths must match the generated object. Pivot, rig and BoneReferences are used at
        // once, so none of them may be missing.
        SceneObject pivot = generatedPlayer.Find("PlayerPivot")!, rig = pivot.Find("Player/VisualContainer/Rig")!;
        BoneReferences bones = rig.Get<BoneReferences>()!;
        return new PlayerVisuals
        {
            playerObject = generatedPlayer,
            playerObjectTransform = generatedPlayer,
            playerPivot = pivot,
            playerAnimObject = rig,
            playerAnimator = rig.Get<Skeleton>()!,
            playerBones = bones,
            playerHead = bones.Head,
            playerHeight = height,
        };
    }
}
