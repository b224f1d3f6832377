/*
 * Drives the clip player from a bar of controls and shows its state in turn. Follow, run by an
 * EveryFrame child, copies the player's time to the timestamp and slider and the typed speed to
 * the player. The controls work the other way: the slider sets the time, and the buttons play,
 * pause, cut or save. Most steps wait until VEPlayerSerializer.EventSampled holds a clip. The name
 * field is refilled by that class's OnEventSet event.
 */
using System.Globalization;

namespace VisualEngine.StandalonePlayer;

/// <summary>The bar with which a clip is played, moved through, cut and saved.</summary>
public sealed class StandaloneVEUIEditr : Panel
{
    public readonly Button Play, Pause, TrimStart, TrimEnd, Save;
    public readonly Text Timestamp;
    public readonly Slider Progress;
    public readonly TextField PlaybackSpeed, FileName;

    public StandaloneVEUIEditr() : base(Look.Surface.WithAlpha(0.94f))
    {
        Name = "PlaybackBar";
        (Anchor, Margin, Padding, Floats) = (Anchor.BottomEdge, 24, 16, true);
        Content =
        [
            new Row
            {
                Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                Content =
                [
                    new Button("Play", clicked: static () => Player.Play = true) { Name = "Play" }.As(out Play),
                    new Button("Pause", clicked: static () => Player.Play = false) { Name = "Pause" }.As(out Pause),
                    new Text("", Look.Small) { Name = "Timestamp", Width = 230 }.As(out Timestamp),
                    new Slider(0, 1, 0, MoveTo) { Name = "Progress", Grow = 1 }.As(out Progress),
                    new TextField("1", "Speed") { Name = "PlaybackSpeed", Width = 110 }.As(out PlaybackSpeed),
                    new Button("Trim start", clicked: CutStart) { Name = "TrimStart" }.As(out TrimStart),
                    new Button("Trim end") { Name = "TrimEnd", Interactable = false }.As(out TrimEnd),
                    new TextField(VEPlayerSerializer.lastFileRead, "Name") { Name = "FileName", Width = 330 }.As(out FileName),
                    new Button("Save", clicked: Keep) { Name = "Save" }.As(out Save),
                ],
            },
        ];
        Add(new EveryFrame(Follow));
    }

    private static VisualEngineStandalonePlayer Player => VisualEngineStandalonePlayer.Instance!;

    protected override void OnOpened() => VEPlayerSerializer.OnEventSet += ShowName;

    private void Follow()
    {
        if (VEPlayerSerializer.EventSampled == null)
            return;
        (float time, float start, float end) = (Player.Time, Player.StartTime, Player.EndTime);
        Timestamp.Value = string.Create(CultureInfo.InvariantCulture, $"{time:0.00}/{end:0.00}");
        // An empty range would divide by zero, so it shows 0. With start 2, end 6 and time 3 the
        // share is 0.25.
        Progress.SetQuietly(start == end ? 0 : Math.Clamp((time - start) / (end - start), 0, 1));
        // The speed is read from the field anew at each call, so an empty or half-typed number
        // sets the time scale to 0 until it parses.
        Player.TimeScale =
            float.TryParse(PlaybackSpeed.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out float speed)
                && float.IsFinite(speed) ? speed : 0;
    }

    /// <summary>
    /// Inverse of the share in Follow: with start 2 and end 6, a share of 0.25 gives time 3.
    /// </summary>
    private static void MoveTo(float share) =>
        Player.Time = Player.StartTime + (Player.EndTime - Player.StartTime) * Math.Clamp(share, 0, 1);

    private void ShowName()
    {
        // The event is static and outlives the bar, so a dead bar takes its handler off at the
        // next event instead of touching its field.
        if (IsAlive)
            FileName.Value = VEPlayerSerializer.lastFileRead;
        else
            VEPlayerSerializer.OnEventSet -= ShowName;
    }

    private void Keep()
    {
        if (VEPlayerSerializer.EventSampled != null)
            ClipPlayerStage.Try(() => VEPlayerSerializer.WriteToFile(FileName.Value, overrideName: true));
    }

    private static void CutStart()
    {
        if (VEPlayerSerializer.EventSampled is not { } clip)
            return;
        clip.TrimStart(Player.Time);
        Player.RecreateDataFromFile();
    }
}
