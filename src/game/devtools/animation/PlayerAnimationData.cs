namespace Zavo;

/// <summary>
/// The animators' store of recorded clips, on an object of that name. The keeper's dives last as the simulation says.
/// </summary>
public sealed partial class PlayerAnimationData : Component
{
    public PlayerAnimationDurations? animationDurations;
    public ClipStorage clipStorage = new();

    [field: OutlivesMatch] public static PlayerAnimationData? instance { get; private set; }

    public static KeeperDiveLength keeperDiveLength => ME.PlayerAnimationData.instance.keeperDiveLength;
    public static KeeperDiveLength keeperGetUpLength => ME.PlayerAnimationData.instance.keeperGetUpLength;

    public void Cleanup()
    {
        (animationDurations, clipStorage) = (null, new ClipStorage());
        Object.Destroy();
    }

    /// <summary>Gives the key's index, or -1 when the position has a key at that time already.</summary>
    public int AddKeyframeToClip(ClipData clip, float time, Vector3 pos, Vector3 eulerRot, Vector3 vel, float footWeight,
        CurveShape shape = CurveShape.FLAT)
    {
        int added = clip.position.AddKeyFrame(time, pos, shape);
        clip.rotation.AddKeyFrame(time, eulerRot, shape);
        clip.velocity.AddKeyFrame(time, vel, shape);
        clip.footWeight.AddKey(time, footWeight);
        return added;
    }

    public void ClearRecording(ClipData record)
    {
        (record.position, record.rotation, record.velocity) = (new(), new(), new());
        (record.footWeight, record.hasRecordedData) = (new Curve(), false);
        ClipToBake baked = record.bakeData;
        baked.recorder?.Remove();
        baked.recorderAnimator?.Remove();
        baked.recorderPlayerObject?.Destroy();
        (baked.recorder, baked.recorderAnimator, baked.recorderPlayerObject) = (null, null, null);
    }

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Object.Destroy();
            return;
        }
        instance = this;
        GenerateClipHashes();
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>A record's place in the store is the name of its movement.</summary>
    public void GenerateClipHashes()
    {
        foreach ((int i, ClipData record) in clipStorage.clipArray.Index())
        {
            if (record.clipReference == null)
                continue;
            record.clipHash = HashOf(record.clipReference.Name);
            if (Enum.IsDefined((AnimationName)i))
                record.animName = i;
        }
    }

    /// <summary>The same in every run, unlike a text's own hash.</summary>
    private static int HashOf(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }
}
