using static Zavo.SeasonWidgets;

namespace Zavo;

public sealed partial class SeasonPassReward
{
    private readonly Card background;
    private readonly Widget lockedIcon, claimedIcon;
    private readonly Text amountText, levelText, headerText, rewardName;
    private readonly RewardPicture rewardImage;
    private readonly Platform.ProgressBar progressStrip;

    private SeasonPassReward(float width)
    {
        Element = new Column
        {
            // Below is room for the bar of the view that scrolls it.
            Width = width, Gap = 12, Padding = (0, 0, 0, 12),
            Content =
            [
                new Card
                {
                    Name = "Background", Grow = 1, Floats = false, Padding = 16, Gap = 4,
                    Content =
                    [
                        Centred("Header", "", Look.SmallStrong with { Colour = Look.Premium, Capitals = true })
                            .As(out headerText),
                        new Widget { Grow = 1, Content = [new RewardPicture(MathF.Min(width - 72, 224)).As(out rewardImage)] },
                        Centred("RewardName", "", Look.Small with { Colour = Look.Ink }).As(out rewardName),
                        Centred("Amount", "", Look.BodyStrong with { Capitals = true }).As(out amountText),
                        new Widget
                        {
                            Height = Look.ControlHeight, Margin = (0, 4, 0, 0),
                            Content =
                            [
                                lockedIcon = new Icon(Icons.Lock, Look.Quiet) { Name = "LockedIcon" },
                                claimedIcon = new Disc(Icons.Check, Look.Good) { Name = "ClaimedIcon" },
                                ClaimButton = new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main, clicked: Claim)
                                {
                                    Name = "ClaimButton", Padding = 12,
                                },
                            ],
                        },
                    ],
                }.As(out background),
                new Row
                {
                    Name = "Track", Height = Look.ControlHeight, Gap = 8, ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        new Panel(Look.Hollow)
                        {
                            Width = 56, Height = 56, Corner = 28, Edge = Look.Line,
                            Content = [Centred("Level", "", Look.SmallStrong with { Size = 24 }).As(out levelText)],
                        },
                        new Platform.ProgressBar { Name = "Strip", Grow = 1, Height = 12, Fill = ProgressGreen }
                            .As(out progressStrip),
                        RankUpButton = new QuonButton(Translation.GetText("zavo-rank-up"))
                        {
                            Name = "RankUpButton", Grow = 20, Padding = 8, Style = Look.SmallStrong,
                        }.Hidden(),
                    ],
                },
            ],
        };
        (RankUpButton.Label.MaxLines, RankUpButton.Label.Align) = (2, 0.5f);
        Element.Add(Clips());
        Element.Add(this);
    }

    public Widget Element { get; }

    public Button ClaimButton { get; }

    public Button RankUpButton { get; }

    public static SeasonPassReward Create() => new(width: 248);

    public static SeasonPassReward CreateFinal() => new(width: 320);

    private ObjectClipPlayer Clips() => new(
        new ObjectClip(ShowClip, Look.Calm).Change(0.85f, 1, size => rewardImage.Scale = size, Ease.Overshoot),
        new ObjectClip("SeasonPassGoldReward", 1.2f).Keys(size => rewardImage.Scale = size, (0, 1), (0.6f, 1.08f), (1.2f, 1)),
        new ObjectClip("SeasonPassBadge", 1.2f).Keys(width => rewardImage.ScaleAcross = width, (0, 1), (0.6f, 0.7f), (1.2f, 1)),
        new ObjectClip("SeasonPassPackReward", 1.2f)
            .Keys(turn => rewardImage.TurnDegrees = turn, (0, 0), (0.3f, -5), (0.9f, 5), (1.2f, 0)));
}
