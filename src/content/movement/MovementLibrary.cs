using System.Numerics;
using Platform;
using VisualEngine;

namespace Content;

/// <summary>Every clip of a match. They are baked once in a process, and each match gets its own lists over them.</summary>
public sealed class MovementLibrary
{
    private static readonly Lazy<MovementLibrary> baked = new(static () => new MovementLibrary());

    private readonly AnimationMetaData[] records;
    private readonly TurnAnimation[] turns;
    private readonly AnimatedBallPathSO kickUps;
    private readonly BlendTreeClip[] cycles;
    private readonly Clip[] idles;
    private readonly Clip leftLean = Running.Lean(-1).Bake(), rightLean = Running.Lean(1).Bake();
    private readonly Clip keeperStance = Standing.Ready().Bake();

    private MovementLibrary()
    {
        records = [.. Entries.ToArray().AsParallel().AsOrdered().Select(Measurer.Measure)];
        ref AnimationMetaData juggling = ref records[IndexOf(OffTheBall.KickUpsName)];
        juggling.BallPath = kickUps = OffTheBall.BallPath(juggling.Clip!);
        turns = Array.ConvertAll(OffTheBall.TurnDegrees, static degrees =>
            new TurnAnimation(new AnimationMetaDataScriptableObject(Measurer.Measure(OffTheBall.Turn(degrees))), degrees));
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
        .. GroundKicks.Entries, .. AerialKicks.Entries, .. Controlling.Entries, .. Dribbling.Entries, .. Tackling.Entries,
        .. Falling.Entries, .. Challenging.Entries, .. Goalkeeping.Entries, .. Handling.Entries, .. Feelings.Entries,
        .. Officiating.Entries, .. OffTheBall.Entries,
    ];

    internal static IEnumerable<Motion> Motions =>
        [
            .. Running.Cycles, .. Standing.Ways, Standing.Ready(),
            .. Entries.Concat(OffTheBall.TurnDegrees.Select(OffTheBall.Turn)).Select(static entry => entry.Motion)
        ];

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

    private int IndexOf(string name) => Array.FindIndex(records, record => record.Clip!.Name == name);

    private MovementAssets Assets() => new()
    {
        Catalogue = new AnimationMetaDataCollectionStandalone
        {
            AnimationMetaDataList = [.. records], MultiCharacterAnimationMetaDataList = [Challenging.Duel(IndexOf)],
        },
        Turns = [.. turns],
        BallPaths = [kickUps],
        IdleAnimations = [.. idles],
        Cycles = cycles,
        LeftLean = leftLean,
        RightLean = rightLean,
        KeeperStance = keeperStance,
        LeanLimitBySpeed = new Curve(new CurveKey(0, 0), new CurveKey(7, 1)),
    };
}
