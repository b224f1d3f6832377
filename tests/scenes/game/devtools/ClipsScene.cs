/*
 * Follows a clip through its whole life: recorded in a match, found again in a fresh player,
 * trimmed, saved under a new name and deleted. The steps pass it on through the files in a folder
 * of their own and through the field shot, so they work just in this order. VEPlayerSerializer is
 * static and outlives the change of scene, which is why its folder stays set and its memory of the
 * last clip has to be cleared. The last step removes the folder.
 */
using Desktop;
using ME;
using Platform;
using VisualEngine;
using VisualEngine.StandalonePlayer;
using ClipPlayer = VisualEngine.StandalonePlayer.VisualEngineStandalonePlayer;

namespace Zavo;

/// <summary>A shot is recorded in a match, and replayed, cut and kept without one.</summary>
public sealed class ClipsScene : TestScene
{
    /// <summary>
    /// The process id keeps two runs at the same time out of each other's files.
    /// </summary>
    private static readonly string folder = Path.Combine(Path.GetTempPath(), $"brisvale-clips-{Environment.ProcessId}");

    /// <summary>
    /// The name of the recorded file, set by the first step and used to build the name of its Load
    /// button in the fresh player.
    /// </summary>
    private string shot = "";

    public ClipsScene()
    {
        Step("record until a shot is kept", driver =>
        {
            driver.ReachKickOff();
            driver.Press("Record clips");
            SeController.instance.debugGameSpeed = 6;
            driver.SkipUntil("a clip of a shot", () => Clips("Shot_").Length > 0);
            shot = Clips("Shot_")[0];
        });
        Step("see what playback noted of the shooter, and the choice it had", driver =>
        {
            driver.Press("Open Notes");
            InMatchDebugger notes = InMatchDebugger.Instance!;
            // The first value noted with the event is the shooter's id as text; uint.Parse throws
            // if it's anything else.
            var shooter = new EntityId(uint.Parse(VEPlayerSerializer.EventSampled!.metadata.Metadata.Values![0]));
            notes.AddEventData(shooter, "Here he is");
            driver.Step(2);
            // The player whose note was just added has the last button in the list.
            driver.Press((Widget)notes.PlayerParent.Children[^1]);
            driver.Expect(driver.Sees("Here he is"), "his notes are listed");
            driver.Press("Open Notes");
            driver.Press("Open Inspect");
            // Its list first moves to the object that it opens with, and a press on the way would miss.
            driver.Wait(0.5);
            driver.Press("Kick interpreter debug");
            driver.Expect(KickActionInterpreterDebugRenderer.Instance.results!.m_results.Count > 0 && driver.Sees("results"),
                "the last kick had movements to choose from");
            driver.Press("Open Inspect");
        });
        Step("find it in a fresh player, and play it", driver =>
        {
            (VEPlayerSerializer.EventSampled, VEPlayerSerializer.lastFileRead) = (null, "");
            Scenes.Register(ClipPlayerStage.SceneName, ClipPlayerStage.Build);
            Scenes.Load(ClipPlayerStage.SceneName);
            driver.Wait(0.5);
            driver.Press("Load");
            driver.Press($"Load {shot}");
            driver.Press("CloseBtn");
            float time = Player.Time;
            driver.Wait(9);
            // Nine seconds of waiting must move the clip by more than eight, which leaves one for
            // the start.
            driver.Expect(Player.Time > time + 8, "the clip runs");
        });
        Step("go on to the shot, cut what was before, and keep it under a new name", driver =>
        {
            driver.Press("Pause");
            driver.Find<Slider>("Progress").Value = 0.5f;
            driver.Step();
            (float time, float start) = (Player.Time, Player.StartTime);
            driver.Press("Trim start");
            // The second half makes the first mean something: had the player still been at the
            // clip's start, StartTime would pass without any cut.
            driver.Expect(Player.StartTime >= time && time > start, "it begins later");
            TypeName(driver, "Best of all");
            driver.Press("Save");
            driver.Expect(Clips("Best of all").Length == 1, "the new clip is there");
        });
        Step("ask for a name outside the folder", driver =>
        {
            // Taken before the name is typed, to be compared with the same list after the save.
            string[] before = Everything();
            TypeName(driver, "../x");
            driver.Press("Save");
            driver.Expect(driver.Sees("Toast"), "a message says why not");
            driver.Expect(before.SequenceEqual(Everything()), "nothing on the disk has changed");
        });
        Step("read what was noted, and delete the clip", driver =>
        {
            driver.Press("Metadata");
            driver.Expect(driver.Find<TextField>("KeyInput").Value.Length > 0, "the notes are listed");
            driver.Press("Close");
            driver.Press("Load");
            driver.Press("Delete Best of all");
            driver.Expect(Clips("Best of all").Length == 0, "it is gone");
            Directory.Delete(folder, recursive: true);
        });
    }

    /// <summary>
    /// Asked for at every use, since the player comes into being when its scene is loaded, long
    /// after the steps are set up.
    /// </summary>
    private static ClipPlayer Player => ClipPlayer.Instance!;

    public override void Build(Scene scene)
    {
        Directory.CreateDirectory(folder);
        VEPlayerSerializer.DocumentsFolder = folder;
        DeveloperTools.AreOnWithoutAccount = true;
        MatchDriving.BuildFriendly(scene, seed: 12, minutes: 20);
    }

    private static string[] Clips(string start) =>
        [.. VEPlayerSerializer.GetAllFiles().Where(name => name.StartsWith(start, StringComparison.Ordinal))];

    /// <summary>
    /// Lists paths, not contents, so it notices entries that come, go or change their name. The
    /// file system promises no order, hence the sorting before two lists are compared.
    /// </summary>
    private static string[] Everything() =>
        [.. Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];

    /// <summary>
    /// Selects the old name first, so that the typed one replaces it instead of being added to it.
    /// </summary>
    private static void TypeName(Driver driver, string name)
    {
        var field = driver.Find<TextField>("FileName");
        driver.Press(field);
        field.SelectAll();
        driver.Type(name);
    }
}
