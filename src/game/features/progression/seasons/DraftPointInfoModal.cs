using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>Explains the club value, and shows which reward it would bring if the major season ended now.</summary>
public sealed class DraftPointInfoModal : BaseModalUI
{
    private readonly Text amount, timeLeft;
    private readonly Column rows;

    private DraftPointInfoModal(out Widget page)
    {
        page = new Widget { Content = [ModalFrame.Page(new Text("", QuietBody) { Name = "TimeLeft" }.As(out timeLeft))] };
        page.Children[0].AddChild(new Row
        {
            Name = "Content", Grow = 1,
            Content =
            [
                new Floodlit(Look.Accent)
                {
                    Width = 600,
                    Content =
                    [
                        OwnBadge(280),
                        Centred("Amount", "", Look.BigNumber).As(out amount),
                        Centred("Description", Translation.GetText("zavo-club-value-description"), Look.Body, lines: 4),
                        Centred("Description2", Translation.GetText("zavo-club-value-description2"), QuietBody, lines: 4),
                    ],
                },
                new Column
                {
                    Grow = 1, Gap = 12,
                    Content =
                    [
                        new Text(Translation.GetText("zavo-season-end-rewards"), Look.BodyStrong with { Capitals = true }),
                        new ScrollView { Grow = 1, Scrolled = new Column { Name = "Rewards", Gap = 12 }.As(out rows) },
                        RewardsKey(),
                    ],
                },
            ],
        });
    }

    public static Widget Create() =>
        new DraftPointInfoModal(out Widget page) { ModalID = UIConstants.Modal.DraftPointInfo }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        long value = Account.Club_Value;
        List<EndOfSeasonRewardPacks> tiers = StaticData.EndOfSeasonPacksMeta ?? [];
        SetModalName(Translation.GetText("zavo-club-value"));
        amount.Value = Helpers.FormatNumberString(value);
        TellMajorSeasonEnd(timeLeft);

        int reached = tiers.FindLastIndex(tier => value >= tier.ClubValue);
        for (int i = tiers.Count - 1; i >= 0; i--)
            _ = rows.AddChild(new RewardTierRow(tiers[i]) { IsCurrent = i == reached }).ShowContents(i, tiers[i].PackName);
    }

    private static Row RewardsKey()
    {
        const int Gold = (int)CardConstants.PlayerCardType.Gold;
        return new Row
        {
            Name = "RewardsKey", ContentAnchor = Anchor.MiddleLeft, Gap = 20,
            Content =
            [
                new Text(Translation.GetText("zavo-rewards-key"), Look.SmallStrong with { Capitals = true }) { Grow = 1 },
                Entry(TierCards.Backing(Gold, isPick: false), "zavo-player-card"),
                new QuonButton(clicked: static () => Events.Emit(new PlayerPickInfoOpts()))
                {
                    Name = "PlayerPicksKey", Padding = (16, 8),
                    Content = [Entry(TierCards.Backing(Gold, isPick: true), "zavo-player-picks")],
                },
                Entry(new Coin(Currency.Cash) { Width = 36, Height = 36 }, "zavo-cash"),
                Entry(new Coin(Currency.Credits) { Width = 36, Height = 36 }, "zavo-credits"),
            ],
        };

        static Row Entry(Widget sign, string key) =>
            new()
            {
                Gap = 8, ContentAnchor = Anchor.MiddleLeft,
                Content = [sign, new Text(Translation.GetText(key), Look.Small with { Capitals = true })],
            };
    }
}
