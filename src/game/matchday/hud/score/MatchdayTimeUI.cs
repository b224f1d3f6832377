using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Names the interval or the end in the clock's place.</summary>
public sealed class MatchdayTimeUI : HudComponent
{
    public static Action<string>? SetTime;

    private readonly Text halfTime = Label("HalfTimeString"), fullTime = Label("FullTimeString");
    private readonly Text extraTime = Label("ExtraTimeString"), extraHalfTime = Label("ExtraHalfTimeString");
    private Text timeDisplay = null!;

    public Widget Build(Text clock) => this.On(new Widget
    {
        Name = "Time", MinWidth = 84, Margin = (0, 0, 12, 0), ContentAnchor = Anchor.Centre,
        Content = [timeDisplay = clock, halfTime, fullTime, extraTime, extraHalfTime],
    });

    public void InitListener()
    {
        SetTime = SetTimeString;
        PageSlots.Instance.MatchQuitting += static () => SetTime = null;
        Hear<TacticsClose>(OnTacticsClose);
        Hear<LiveUpdateTime>(OnLiveUpdateTime);
        halfTime.Value = extraHalfTime.Value = Translation.GetText("mrbar-ht");
        (fullTime.Value, extraTime.Value) = (Translation.GetText("mrbar-ft"), Translation.GetText("et"));
    }

    public void SetTimeString(string text) => timeDisplay.Value = text;

    private static Text Label(string name) => new Text("", Look.BodyStrong) { Name = name }.Hidden();

    private void OnTacticsClose(TacticsClose e)
    {
        Resume(e.halfTimeTacticsShown, halfTime);
        Resume(e.extraTimeTacticsShown, extraTime);
        Resume(e.extraHalfTimeTacticsShown, extraHalfTime);

        void Resume(bool wasShown, Text label)
        {
            if (!wasShown)
                return;
            label.SetActive(false);
            timeDisplay.SetActive(true);
        }
    }

    private void OnLiveUpdateTime(LiveUpdateTime e)
    {
        if (!e.matchFinished)
            return;
        timeDisplay.SetActive(false);
        fullTime.SetActive(true);
    }
}
