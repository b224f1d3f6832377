namespace VisualEngine;

/// <summary>
/// Every movement that a match needs, as the content supplies it. The lists are the loader's own, the clips shared.
/// </summary>
public sealed class MovementAssets
{
    public const string ResourceName = "Movements";

    public required AnimationMetaDataCollectionStandalone Catalogue { get; init; }
    public required List<TurnAnimation> Turns { get; init; }
    public required List<AnimatedBallPathSO> BallPaths { get; init; }
    public required List<Clip> IdleAnimations { get; init; }

    /// <summary>For a body of 1.80 m.</summary>
    public required IReadOnlyList<BlendTreeClip> Cycles { get; init; }

    public required Clip LeftLean { get; init; }
    public required Clip RightLean { get; init; }
    public required Curve LeanLimitBySpeed { get; init; }

    /// <summary>How a keeper waits for a shot.</summary>
    public Clip? KeeperStance { get; init; }

    public static MovementAssets? Load() => Resources.Load<MovementAssets>(ResourceName);

    /// <summary>Teaches the object that holds a skeleton to run. Longer legs cover more ground with the same cycle.</summary>
    public LocomotionBlendTree AddLocomotion(SceneObject character, float size)
    {
        VisualEngineVariables.Instance.IdleAnimations = IdleAnimations;
        character.Add(new TurnLeanConfiguration
        {
            LeftLeanClip = LeftLean, RightLeanClip = RightLean, LeanMask = BodyMask.Trunk, LeanLimitBySpeed = LeanLimitBySpeed,
        });
        return character.Add(new LocomotionBlendTree
        {
            Clips = [.. Cycles.Select(cycle => cycle with { position = cycle.position * size })], KeeperStance = KeeperStance,
        });
    }
}
