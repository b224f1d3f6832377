using static Zavo.SeasonWidgets;

namespace Zavo;

internal sealed class ToastObjectiveRow : Button
{
    private readonly Row line;

    public ToastObjectiveRow(Action clicked) : base(clicked: clicked)
    {
        (Name, Padding, IsChosen, Corner) = ("ObjectiveRow", (24, 8), true, Look.ControlHeight / 2);
        AddChild(line = new Row { Gap = 16, ContentAnchor = Anchor.MiddleLeft });
    }

    public Challenge? objective { get; private set; }

    /// <summary>It comes and goes by itself, so the keys pass it by.</summary>
    public override bool CanFocus => false;

    public void InitReward(Challenge shown)
    {
        objective = shown;
        bool isDone = shown.complete || shown.Target < 1;
        string progress = isDone ? Translation.GetText("zavo-complete") : $"{shown.ProgressValue}/{shown.Value[0]}";
        line.Replace(
            new Text(shown.GetTitle(), Look.SmallStrong with { Size = 24 }) { Name = "Title" },
            new Platform.ProgressBar(isDone ? 1 : (float)shown.ProgressValue / shown.Target)
            {
                Width = 160, Fill = ProgressGreen
            },
            new Text(progress, Look.SmallStrong) { Name = "Progress" },
            new RewardPicture(56).As(out RewardPicture picture),
            new Text(IsMoney(shown.Reward) ? AmountOf(shown.Reward) : "", Look.SmallStrong) { Name = "Amount" });
        picture.Show(shown.Reward);
    }

    public void InitSummary(int count) => line.Replace(
        new Icon(Icons.Flag, Look.Accent),
        new Text(
            Translation.WithNumber("zavo-number-objectives-progressed", count),
            Look.SmallStrong with { Size = 24 }) { Name = "SeveralObjectives" });
}
