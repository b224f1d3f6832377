/*
 * Shows the ranking, the user's own row below it, a podium for the first three and the reward for
 * the user's place. OnCreated takes the ranking from the store, and InitModal must come after it,
 * since it fills every part from that list. If last season's rewards are still unclaimed,
 * InitModal closes this dialog and emits the event for claiming them instead. Places are
 * zero-based in the list and one-based wherever they are shown.
 */
using static Zavo.LeaderBoardsdata;
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>The season's ranking as it was just fetched, and what the user's place would bring.</summary>
public sealed class LeaderBoardModal : BaseModalUI
{
    private readonly Text seasonCountdown, rewardTitle, rewardText;
    private readonly Image rewardImage;
    private readonly ScrollView list;
    private readonly ClubRow userRow;
    private readonly Widget podium;
    private List<LeaderBoardEntry> ranking = [];
    /// <summary>
    /// Index in the ranking, not the place shown; -1 means that the user is not in it.
    /// </summary>
    private int usersPosition = -1;

    private LeaderBoardModal(out Widget page)
    {
        page = new Widget { Content = [ModalFrame.Page(new Text("", QuietBody) { Name = "TimeLeft" }.As(out seasonCountdown))] };
        page.Children[0].AddChild(new Row
        {
            Name = "Content", Grow = 1,
            Content =
            [
                new Floodlit(Look.Premium)
                {
                    Name = "RewardPanel", Width = 600, Horizon = 0.42f, Gap = 8,
                    Content =
                    [
                        Drawn("Podium", 440).As(out podium),
                        new Spacer(),
                        Centred("RewardTitle", "", Look.Section).As(out rewardTitle),
                        Square("RewardImage", 170).As(out rewardImage),
                        Centred("RewardText", "", QuietBody, lines: 6).As(out rewardText),
                        new Spacer(),
                    ],
                },
                new Column
                {
                    Grow = 1, Gap = 16,
                    Content =
                    [
                        new ScrollView { Name = "Ranking", Grow = 1, Scrolled = new Column { Gap = 8 } }.As(out list),
                        new ClubRow { Name = "UserRow" }.As(out userRow),
                    ],
                },
            ],
        });
    }

    private static CustomerDataController Store => CustomerDataController.Instance;

    public static Widget Create() => new LeaderBoardModal(out Widget page) { ModalID = UIConstants.Modal.LeaderBoard }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        SetModalTitle(Translation.GetText("zavo-leaderboard"));
        // All the conditions must hold: results exist, the position is not negative, they are
        // unclaimed and there is a reward list. The return keeps the closed dialog from being
        // filled.
        if (Store.CustomerDataHolder.Userdata.PreviousLeaderBoardResults is { Position: >= 0, Claimed: false, Rewards: not null })
        {
            CloseModal();
            Events.Emit(new LeaderboardClaimModalOpts());
            return;
        }

        foreach ((int i, LeaderBoardEntry entry) in ranking.Index())
            FillRow(list.Scrolled!.AddChild(new ClubRow { Name = $"Row{i + 1}" }), entry, i + 1);

        usersPosition = ranking.FindIndex(IsUser);
        // Found at index 4, the user is shown as fifth with the ranking's score; otherwise the row
        // has no position and the score comes from the account.
        if (usersPosition >= 0)
            FillRow(userRow, ranking[usersPosition], usersPosition + 1);
        else
            FillOwnRow(userRow, null, Account.GetLeaderBoardScore());

        FillPodium();
        FillRewardPanel();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ranking = Store.CustomerDataHolder.LeaderBoardsdataList;
        TellSeasonEnd(seasonCountdown);
    }

    private static bool IsUser(LeaderBoardEntry entry) => entry.UID == Store.GetCurUserID();

    /// <summary>
    /// The user's own entry takes name, badge and banner from the account rather than from the
    /// fetched ranking, so it matches the club as it is now; only the score is the entry's.
    /// </summary>
    private static void FillRow(ClubRow row, LeaderBoardEntry entry, int position)
    {
        if (IsUser(entry))
            FillOwnRow(row, position, entry.Score);
        else
            row.Show(position, entry.ClubName ?? "", entry.BadgeID, entry.NameplateID, entry.Score);
    }

    /// <summary>
    /// A null position stands for a user outside the ranking. The highlight marks the row both in
    /// the list and below it.
    /// </summary>
    private static void FillOwnRow(ClubRow row, int? position, long score)
    {
        Club club = Account.Club;
        row.Show(position, club.Name, club.BadgeID, club.BannerID, score);
        row.IsHighlighted = true;
    }

    private void FillPodium()
    {
        // In order of rank: the first in the middle, the second on the left, the third on the
        // right. Zip stops at the shorter side, so a ranking of two gives two badges and an empty
        // one none.
        Anchor[] steps = [Anchor.At(0.5f, 0.5f), Anchor.At(0.18f, 0.62f), Anchor.At(0.82f, 0.7f)];
        foreach ((LeaderBoardEntry entry, Anchor step) in ranking.Zip(steps))
        {
            Image badge = podium.AddChild(Square("PodiumBadge", 128));
            (badge.Anchor, badge.Pivot) = (step, new Vector2(0.5f, 1));
            // The task is discarded, so the badges load side by side and the rest of the dialog
            // does not wait for them.
            _ = BadgeImage.Show(IsUser(entry) ? Account.Club.BadgeID : entry.BadgeID, badge);
        }
    }

    private void FillRewardPanel()
    {
        // Stays hidden unless a pack is found at the end; the earlier exits rely on this.
        rewardImage.SetActive(false);
        if (usersPosition < 0)
        {
            (rewardTitle.Value, rewardText.Value) =
                (Translation.GetText("zavo-no-reward"), Translation.GetText("zavo-top-100-desc"));
            return;
        }

        // Expects the one-based place, hence the + 1. The tier's name then becomes part of a
        // translation key, so a renamed tier needs a matching text.
        LeaderBoardRewardTier tier = GetRewardsForUsersTier(usersPosition + 1);
        string tierName = Translation.GetText($"zavo-{tier}");
        if (tier == LeaderBoardRewardTier.Unranked)
        {
            (rewardTitle.Value, rewardText.Value) = (tierName, Translation.GetText("zavo-no-reward"));
            return;
        }

        rewardTitle.Value = Translation.GetText("zavo-position-reward").Replace("{Position}", tierName);
        // The tier's numeric value is the index into the reward table. If the entry is missing or
        // holds no pack, only the title is shown; of several packs the first is taken.
        if (StaticData.LeaderBoardRewards.ElementAtOrDefault((int)tier)?.OfType<PackReward>().FirstOrDefault() is not { } pack)
            return;

        rewardText.Value = PackName(pack.PackID ?? "");
        rewardImage.SetActive(true);
        pack.GetImage(rewardImage);
    }
}
