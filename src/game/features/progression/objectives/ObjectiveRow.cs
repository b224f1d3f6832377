using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>One objective in a list. The list decides which of its parts are seen.</summary>
internal sealed class ObjectiveRow : Card
{
    private readonly Text title, description, amount, progressText;
    private readonly RewardPicture rewardImage;
    private readonly Widget amountLine, cashIcon, creditsIcon, progressBar, claimedIcon;
    private readonly Platform.ProgressBar fill;
    private readonly Button claimButton;

    public ObjectiveRow()
    {
        (Floats, Padding, MinHeight, Gather) = (false, (24, 12), 148, 0.5f);
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                new Column
                {
                    Width = 140, Gap = 0,
                    Content =
                    [
                        new RewardPicture(92).As(out rewardImage),
                        amountLine = new Row
                        {
                            Gap = 6, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                cashIcon = new Coin(Currency.Cash) { Width = 24, Height = 24 },
                                creditsIcon = new Coin(Currency.Credits) { Width = 24, Height = 24 },
                                new Text("", Look.SmallStrong) { Name = "Amount" }.As(out amount),
                            ],
                        },
                    ],
                },
                new Column
                {
                    Grow = 1, Gap = 4,
                    Content =
                    [
                        new Text("", Look.BodyStrong with { Capitals = true }) { Name = "Title" }.As(out title),
                        new Text("", Look.Small with { Size = 24 }) { Name = "Description" }.As(out description),
                        progressBar = new Row
                        {
                            Name = "ProgressBar", Gap = 16, ContentAnchor = Anchor.MiddleAcross,
                            Content =
                            [
                                new Platform.ProgressBar { Grow = 1, Fill = ProgressGreen }.As(out fill),
                                new Text("", Look.SmallStrong with { Figures = true })
                                {
                                    Name = "Progress", MinWidth = 110, Align = 1
                                }
                                    .As(out progressText),
                            ],
                        },
                    ],
                },
                new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main) { Name = "ClaimButton" }.As(out claimButton),
                claimedIcon = new Row
                {
                    Name = "Claimed", Gap = 12,
                    Content =
                    [
                        new Text(Translation.GetText("zavo-complete"),
                            Look.SmallStrong with { Colour = Look.Good, Capitals = true }),
                        new Disc(Icons.Check, Look.Good),
                    ],
                },
            ],
        });
    }

    public bool ShowsProgress { set => progressBar.SetActive(value); }

    public bool ShowsDescription { set => description.SetActive(value); }

    public void Show(Challenge objective, bool showsCurrency, Action claim)
    {
        title.Value = objective.GetTitle();
        description.Value = objective.GetTask();
        rewardImage.Show(objective.Reward);
        amount.Value = IsMoney(objective.Reward) ? AmountOf(objective.Reward) : "";
        amountLine.SetActive(amount.Value.Length > 0);
        cashIcon.SetActive(showsCurrency && objective.Reward is FreeCurrencyReward);
        creditsIcon.SetActive(showsCurrency && objective.Reward is PremiumCurrencyReward);

        int target = objective.Target, progress = objective.complete ? target : Math.Min(objective.ProgressValue, target);
        (progressText.Value, fill.Value) = ($"{progress}/{target}", target < 1 ? 1 : (float)progress / target);

        claimButton.Clicked = claim;
        ShowState(objective is { complete: true, claimed: false }, objective.claimed);
        SetActive(true);
    }

    public void ShowClaimed()
    {
        ShowState(canClaim: false, isClaimed: true);
        (ShowsProgress, ShowsDescription) = (false, true);
    }

    private void ShowState(bool canClaim, bool isClaimed)
    {
        claimButton.SetActive(canClaim);
        claimedIcon.SetActive(isClaimed);
        Edge = canClaim ? Look.Accent : Look.Line;
        Fill = isClaimed ? Look.Surface : Look.Raised;
        rewardImage.Opacity = isClaimed ? 0.5f : 1;
    }
}
