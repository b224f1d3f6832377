/*
 * Tests how match clips are saved, loaded, trimmed and recorded. VEPlayerSerializer keeps the
 * current clip in the static EventSampled: WriteToFile packs it into a zip in the clips folder,
 * and LoadData replaces it with the one read. The constructor therefore gives each test a fresh
 * folder and clip and makes the recorder forget its queue. Tests of refused input compare the list
 * of paths before and after, to show that nothing was added or removed.
 */
using System.IO.Compression;
using Newtonsoft.Json;
using VisualEngine;
using VisualEngine.StandalonePlayer;
using Recorder = VisualEngine.StandalonePlayer.StandaloneVEEventRecorder;

public sealed class ClipTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("brisvale-clips").FullName;

    public ClipTests()
    {
        VEPlayerSerializer.DocumentsFolder = Path.Combine(root, "Documents");
        VEPlayerSerializer.EventSampled = MakeClip();
        Recorder.Forget();
    }

    /// <summary>
    /// Asked for anew at each use, because the clips folder follows DocumentsFolder, which changes
    /// with each test.
    /// </summary>
    private static string Folder => VEPlayerSerializer.ClipsFolder;

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void A_clip_comes_back_as_it_was()
    {
        string written = JsonConvert.SerializeObject(VEPlayerSerializer.EventSampled);
        VEPlayerSerializer.WriteToFile("Älg 1", overrideName: true);
        // Emptied first, so that the comparison can only succeed with what LoadData has read.
        VEPlayerSerializer.EventSampled = null;
        VEPlayerSerializer.LoadData("Älg 1");
        Assert.Equal(written, JsonConvert.SerializeObject(VEPlayerSerializer.EventSampled));
        Assert.Equal(["Älg 1"], VEPlayerSerializer.GetAllFiles());
        VESP_ContactBlendSegment blend = VEPlayerSerializer.EventSampled!.Ball.ContactBallTimeline.ContactBlends[0];
        // The field holds a base type, so the file has to carry which kind of position it was. An
        // end that was not set must stay null.
        Assert.Equal(2.5f, Assert.IsType<VESP_BallTimelineBlendPosition>(blend.m_startPosition).m_timeToSample);
        Assert.Null(blend.m_endPosition);
    }

    [Fact]
    public void Clips_of_one_second_do_not_replace_each_other()
    {
        // Without overrideName the given name is only a part of the file's name, and three writes
        // in quick succession must still get three files. Loading each one shows that the listed
        // names can be used as they are.
        for (int i = 0; i < 3; i++)
            VEPlayerSerializer.WriteToFile("Corner", overrideName: false);
        foreach (string name in VEPlayerSerializer.GetAllFiles())
            VEPlayerSerializer.LoadData(name);
        Assert.Equal(3, VEPlayerSerializer.GetAllFiles().Length);
    }

    [Theory]
    [InlineData("../x")]
    [InlineData("..")]
    [InlineData(".")]
    [InlineData("")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    [InlineData("/tmp/x")]
    [InlineData("a\0b")]
    public void A_name_that_leads_elsewhere_is_refused_and_changes_nothing(string name)
    {
        // Gives "../x" a real folder and a real zip file to hit, so that a name let through would
        // find something to read, replace or delete.
        Directory.CreateDirectory(Path.Combine(Folder, "..", "x"));
        File.WriteAllText(Path.Combine(Folder, "..", "x.zip"), "a picture");
        string[] before = Everything();
        Assert.Throws<ClipException>(() => VEPlayerSerializer.WriteToFile(name, overrideName: true));
        Assert.Throws<ClipException>(() => VEPlayerSerializer.LoadData(name));
        Assert.Throws<ClipException>(() => VEPlayerSerializer.DeleteData(name));
        Assert.Equal(before, Everything());
    }

    [Fact]
    public void A_damaged_foreign_or_huge_file_is_refused_and_the_clip_before_stays()
    {
        VESP_Event current = VEPlayerSerializer.EventSampled!;
        // Each file is broken in its own way: no zip at all, an entry not named after the clip,
        // JSON that breaks off, a null player, and an empty entry.
        File.WriteAllText(Path.Combine(Folder, "no archive.zip"), "PK");
        Pack("other name", "something.verc", "{}");
        Pack("cut off", "cut off.verc", "{\"HomePlayers\":[{\"ID\":1");
        Pack("hole", "hole.verc", "{\"HomePlayers\":[null]}");
        Pack("empty", "empty.verc", "");
        // 130 << 20 is 136,314,880 blanks, which pack into a small file, so its size on disk does
        // not give away how much comes out.
        Pack("huge", "huge.verc", new string(' ', 130 << 20));
        // A good clip with one extra entry whose name points outside the folder. It must load, and
        // the extra entry must not be unpacked.
        VEPlayerSerializer.WriteToFile("escape", overrideName: true);
        using (ZipArchive archive = ZipFile.Open(Path.Combine(Folder, "escape.zip"), ZipArchiveMode.Update))
            archive.CreateEntry("../../escaped");
        string[] before = Everything();
        foreach (string name in (string[])["no archive", "other name", "cut off", "hole", "empty", "huge", "missing"])
        {
            Assert.Throws<ClipException>(() => VEPlayerSerializer.LoadData(name));
            // The current clip may be replaced only once the new one has been read completely, so
            // after each failure it is still the same object.
            Assert.Same(current, VEPlayerSerializer.EventSampled);
        }
        VEPlayerSerializer.LoadData("escape");
        Assert.Equal(before, Everything());

        // The writer is disposed before the archive, in reverse order of declaration, so the text
        // is flushed into the entry before the zip is finished. Create mode fails on an existing
        // file, so each name can be packed only once.
        static void Pack(string name, string entry, string text)
        {
            using ZipArchive archive = ZipFile.Open(Path.Combine(Folder, name + ".zip"), ZipArchiveMode.Create);
            using var writer = new StreamWriter(archive.CreateEntry(entry).Open());
            writer.Write(text);
        }
    }

    [Fact]
    public void A_clip_that_cannot_be_written_leaves_the_old_one()
    {
        VEPlayerSerializer.WriteToFile("kept", overrideName: true);
        // Makes the second write fail midway, after a good file of the same name exists.
        VEPlayerSerializer.EventSampled!.Ball.ContactBallTimeline.ContactBlends[0].m_endPosition = new Unwritable();
        Assert.Throws<ClipException>(() => VEPlayerSerializer.WriteToFile("kept", overrideName: true));
        VEPlayerSerializer.LoadData("kept");
        // Only one path may contain the name: a half-written file left beside the old one would be
        // a second.
        Assert.Single(Everything(), static path => path.Contains("kept"));
    }

    /// <summary>
    /// The entries start at 1, 2 and 3. Trimming at 1 also drops the one that starts exactly then
    /// and leaves 2; trimming at 9 would leave none, so all 3 stay.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 3)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    [InlineData(9, 3)]
    public void Trimming_keeps_what_starts_later_or_else_everything(float time, int left)
    {
        VESP_Event clip = VEPlayerSerializer.EventSampled!;
        clip.TrimStart(time);
        Assert.Equal(left, clip.HomePlayers[0].vESP_RunAccelerationChanges.Length);
        Assert.Equal(left, clip.AudioEvents.Length);
    }

    [Fact]
    public void Pairs_are_numbered_anew_when_one_goes()
    {
        VESP_SerializableDictionary pairs = VEPlayerSerializer.EventSampled!.metadata.Metadata;
        pairs.AddMetadata("Tag", "a");
        pairs.AddMetadata("Tag", "b");
        // Only indexes 0 and 1 exist, so removing 2 does nothing. Removing 0 takes "a" away and
        // moves "b" from 1 to 0, where the last call finds it; with no pair left, Keys is null and
        // not empty.
        pairs.RemoveMetadataElement(2);
        pairs.RemoveMetadataElement(0);
        Assert.Equal(["b"], pairs.Values!);
        pairs.RemoveMetadataElement(0);
        Assert.Null(pairs.Keys);
    }

    [Fact]
    public void The_recorder_waits_for_what_is_worth_a_clip()
    {
        ShotActionEvent first = Shot(50), again = Shot(50.05f), later = Shot(60);
        var save = new KeeperTakeBallActionEvent(51, null, null);
        // A save alone is not queued; the same save is taken below, once a shot is waiting.
        Recorder.OnActionEventShown(save);
        Assert.Empty(Recorder.EventsToProcess);
        foreach (ActionEvent shown in (ActionEvent[])[first, first, again, save, later])
            Recorder.OnActionEventShown(shown);
        // The shot at 50.05 has replaced the one at 50, being only 0.05 later, and the one shown
        // twice was not queued twice.
        Assert.Equal([again, save, later], Recorder.EventsToProcess);
        // Drops what lies after the given time: the shot at 60 goes, the save at exactly 51 stays.
        Recorder.OnRollback(51);
        Assert.Equal([again, save], Recorder.EventsToProcess);

        // Nothing is played here, so no clip comes of it, and the next is tried all the same.
        Recorder.OnVEUpdate(52.05f);
        Assert.Equal([again, save], Recorder.EventsToProcess);
        // At 52.05, which is 1.05 after the save, the queue still waited; at 53.1, 2.1 after it,
        // it is worked off.
        Recorder.OnVEUpdate(53.1f);
        Assert.Empty(Recorder.EventsToProcess);
        // A shot that has been dealt with is not queued again when it is shown once more.
        Recorder.OnActionEventShown(again);
        Assert.Empty(Recorder.EventsToProcess);

        static ShotActionEvent Shot(float time) => new(time, null, null, 20);
    }

    /// <summary>
    /// Other tests count on these values: three runs and three sounds at 1, 2 and 3 for trimming,
    /// and one blend with a start but no end for the round trip.
    /// </summary>
    private static VESP_Event MakeClip() => new()
    {
        metadata = { ActionType = "Shot" },
        HomePlayers =
        [
            new VESP_Player
            {
                ID = 7,
                vESP_RunAccelerationChanges =
                [
                    .. Enumerable.Range(1, 3)
                        .Select(static i => new VESP_RunAccelerationChange { StartTime = i, runEntries = [new()] }),
                ],
            },
        ],
        AudioEvents = [.. Enumerable.Range(1, 3).Select(static i => new VESP_AudioEvent { Time = i, Volume = 0.1f })],
        Ball =
        {
            ContactBallTimeline =
            {
                ContactBlends = [new() { m_startPosition = new VESP_BallTimelineBlendPosition { m_timeToSample = 2.5f } }],
            },
        },
    };

    /// <summary>
    /// Throws as soon as its Kind is read during writing; callers must see that as a ClipException.
    /// </summary>
    private sealed class Unwritable : VESP_ContactBlendPosition
    {
        public override string Kind => throw new InvalidOperationException();
    }

    /// <summary>
    /// Lists paths of files and folders, not their contents, so a file changed in place would not
    /// show. Sorted because the file system promises no order.
    /// </summary>
    private string[] Everything() =>
        [.. Directory.GetFileSystemEntries(root, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
}
