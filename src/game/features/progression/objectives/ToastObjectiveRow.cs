using static Zavo.SeasonWidgets;

namespace Zavo;

internal sealed class ToastObjectiveRow : Button
{
    private static readonly TextStyle title = Look.SmallStrong with { Capitals = true },
        figures = Look.SmallStrong with { Size = 20, Capitals = true };

    private readonly Row line;

    public ToastObjectiveRow(Action clicked) : base(clicked: clicked)
    {
        (Name, Padding, IsChosen, Corner) = ("ObjectiveRow", (20, 6), true, Look.ControlHeight / 2);
        AddChild(line = new Row { Gap = 12, ContentAnchor = Anchor.MiddleLeft });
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
            new RewardPicture(52).As(out RewardPicture picture),
            new Column
            {
                Gap = 2, Grow = 1, Anchor = Anchor.MiddleAcross,
                Content =
                [
                    new Text(shown.GetTitle(), title) { Name = "Title", MaxLines = 2 },
                    new Platform.ProgressBar(isDone ? 1 : (float)shown.ProgressValue / shown.Target) { Fill = ProgressGreen },
                    new Row
                    {
                        Gap = 12,
                        Content =
                        [
                            new Text(progress, figures) { Name = "Progress", Grow = 1 },
                            new Text(IsMoney(shown.Reward) ? AmountOf(shown.Reward) : "", figures with { Colour = Look.Quiet })
                            {
                                Name = "Amount",
                            },
                        ],
                    },
                ],
            });
        picture.Show(shown.Reward);
    }

    public void InitSummary(int count) => line.Replace(
        new Icon(Icons.Flag, Look.Accent),
        new Text(Translation.WithNumber("zavo-number-objectives-progressed", count), figures)
        {
            Name = "SeveralObjectives", MaxLines = 2,
        });
}
