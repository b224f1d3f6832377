using System.Numerics;
using Platform;
using VisualEngine;

namespace Content;

/// <summary>Every clip of a match. They are baked once in a process, and each match gets its own lists over them.</summary>
public sealed class MovementLibrary
{
    private static readonly Lazy<MovementLibrary> baked = new(static () => new MovementLibrary());

    private readonly AnimationMetaData[] records;
    private readonly BlendTreeClip[] cycles;
    private readonly Clip[] idles;
    private readonly Clip leftLean = Running.Lean(-1).Bake(), rightLean = Running.Lean(1).Bake();

    private MovementLibrary()
    {
        records = [.. Entries.ToArray().AsParallel().AsOrdered().Select(Measurer.Measure)];
        idles = [.. Standing.Ways.AsParallel().AsOrdered().Select(static way => way.Bake())];
        List<BlendTreeClip> tree = [.. Running.Cycles.ToArray().AsParallel().AsOrdered().Select(Cycle)];
        tree.Insert(LocomotionBlendTree.IdleSlot, new BlendTreeClip
        {
            motion = idles[0], timeScale = 1, locomotionMetaData = new LocomotionMetaData(0, idles[0].Length / 2),
        });
        cycles = [.. tree];
    }

    /// <summary>In the catalogue's order, which settles ties and "the first with a tag".</summary>
    internal static IEnumerable<Entry> Entries =>
    [
        .. GroundKicks.Entries,
    ];

    internal static IEnumerable<Motion> Motions =>
        [.. Running.Cycles, .. Standing.Ways, .. Entries.Select(static entry => entry.Motion)];

    public static void Register() => Resources.Register(MovementAssets.ResourceName, static () => baked.Value.Assets());

    private static BlendTreeClip Cycle(Motion motion)
    {
        Clip clip = motion.Bake();
        Vector3 velocity = clip.TravelAt(clip.Length).Position / clip.Length;
        return new BlendTreeClip
        {
            motion = clip, position = new Vector2(velocity.X, velocity.Z), timeScale = 1,
            locomotionMetaData = Measurer.FootFalls(clip),
        };
    }

    private MovementAssets Assets() => new()
    {
        Catalogue = new AnimationMetaDataCollectionStandalone { AnimationMetaDataList = [.. records] },
        Turns = [],
        BallPaths = [],
        IdleAnimations = [.. idles],
        Cycles = cycles,
        LeftLean = leftLean,
        RightLean = rightLean,
        LeanLimitBySpeed = new Curve(new CurveKey(0, 0), new CurveKey(7, 1)),
    };
}
