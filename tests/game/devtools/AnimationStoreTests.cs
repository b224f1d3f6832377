/*
 * Tests the store of recorded player animations: copying records to a file and pasting them back,
 * adding keyframes and removing clips. Each test gets a temporary data folder and a store with two
 * records, an empty one at index 0 and one for the kick clip at index 1. Application.DataFolder
 * and the persistent scene are static, so Dispose has to undo both.
 */
using System.Numerics;
using Platform;
using Zavo;
using static Zavo.PlayerAnimationData;

public sealed class AnimationStoreTests : IDisposable
{
    private static readonly Clip kick = Clip.Make("Test kick", 1, isLooping: false, static (_, _) => { });

    /// <summary>
    /// Field initialisers run from top to bottom, so the old folder is read here before the next
    /// line replaces it. Swapping the two would make Dispose restore the deleted folder.
    /// </summary>
    private readonly string before = Application.DataFolder;
    private readonly string folder = Application.DataFolder = Directory.CreateTempSubdirectory("brisvale-animations").FullName;
    private readonly SceneObject holder = Scenes.Persistent.Add(new SceneObject("PlayerAnimationData"));
    private readonly PlayerAnimationData store;

    public AnimationStoreTests()
    {
        store = holder.Add<PlayerAnimationData>();
        store.clipStorage.CreateEmptyClip();
        ClipData record = store.clipStorage.CreateEmptyClip();
        record.clipReference = kick;
        record.contactPoint = new ContactPoint { contactTime = 0.4f };
        store.AddKeyframeToClip(record, 0, default, default, default, 0);
        // The second key lies at 0.5, which the tests below use as a moment already taken.
        store.AddKeyframeToClip(record, 0.5f, new Vector3(1, 2, 3), new Vector3(0, 90, 0), default, 1, CurveShape.SMOOTH);
        store.GenerateClipHashes();
    }

    public void Dispose()
    {
        holder.Destroy();
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
        Application.DataFolder = before;
    }

    [Fact]
    public void A_record_comes_back_from_its_file()
    {
        ClipData record = store.clipStorage.clipArray[1];
        // The curve and the hash are noted after the copy and before the clearing, to compare with
        // what the paste brings back.
        store.CopyClip(record);
        (VectorCurve3D position, int hash) = (record.position, record.clipHash);
        store.ClearRecording(record);
        Assert.Empty(record.position.x.Keys);
        store.PasteClipInto(record);
        // Pasting must build a curve of its own with equal keys, not hand back the old object.
        Assert.NotSame(position, record.position);
        Assert.Equal(position.z.Keys, record.position.z.Keys);
        Assert.Equal((hash, (int)AnimationName.Volley), (record.clipHash, record.animName));
        Assert.Equal(0.4f, record.contactPoint!.contactTime);
        Assert.Equal(4, record.blendCurve.Keys.Count);
        Assert.True(store.CanOverwriteClip(kick));

        // Pasting all adds to what is there and replaces nothing, so two records become four in
        // the same order.
        store.CopyAllClips();
        store.PasteAllClips();
        Assert.Equal([null, kick, null, kick], store.clipStorage.clipArray.Select(static held => held.clipReference));
    }

    [Fact]
    public void Without_a_file_nothing_is_pasted()
    {
        store.PasteClip();
        store.PasteAllClips();
        Assert.Equal(2, store.clipStorage.clipArray.Length);
        // The store does hold a record for kick, yet the answer is false: it depends on a copy
        // having been made, as in the test above.
        Assert.False(store.CanOverwriteClip(kick));
    }

    [Fact]
    public void A_moment_takes_one_key_and_the_scene_one_store()
    {
        ClipData record = store.clipStorage.clipArray[1];
        // A moment that already has a key is refused with -1. A key at 0.25 falls between 0 and
        // 0.5 and so gets index 1.
        Assert.Equal(-1, store.AddKeyframeToClip(record, 0.5f, default, default, default, 0));
        Assert.Equal(1, store.AddKeyframeToClip(record, 0.25f, default, default, default, 0));
        // A second store gives way to the first: its scene object is destroyed and the static
        // instance stays the same.
        SceneObject second = Scenes.Persistent.Add(new SceneObject("Second"));
        second.Add<PlayerAnimationData>();
        Assert.False(second.IsAlive);
        Assert.Same(store, instance);
        // With two records, -1 and 2 are just outside the range and change nothing. Removing index
        // 0 then moves the kick record down into its place.
        store.clipStorage.RemoveClipAt(-1);
        store.clipStorage.RemoveClipAt(2);
        Assert.Equal(2, store.clipStorage.clipArray.Length);
        store.clipStorage.RemoveClipAt(0);
        Assert.Same(record, store.clipStorage.clipArray.Single());
    }
}
