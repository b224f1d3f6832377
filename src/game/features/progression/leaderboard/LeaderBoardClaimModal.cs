/*
 * Presents the place reached last season with a box for each reward, and a button to claim them.
 * The constructor lays out the frame with an empty position and no boxes; InitModal fills both
 * from the stored user data, and Claim sends the request and closes the dialog. LeaderBoardModal
 * emits the claim event in place of its own ranking while such results are unclaimed.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>Last season's place and its rewards; it stands in for the leaderboard until they are claimed.</summary>
public sealed class LeaderBoardClaimModal : BaseModalUI
{
    private readonly Text finalPosition;
    /// <summary>
    /// Stays empty until InitModal adds the boxes, one column per reward.
    /// </summary>
    private readonly Row rewardBoxes;

    private LeaderBoardClaimModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1000)
            {
                Content =
                [
                    new Floodlit(Look.Premium)
                    {
                        Name = "Content", Horizon = 0.4f, Gap = 8,
                        Content =
                        [
                            OwnBadge(170),
                            Centred("FinalPositionLabel", Translation.GetText("zavo-finishing-pos"), Look.Body),
                            Centred("FinalPosition", "", Look.BigNumber with { Colour = Look.Premium }).As(out finalPosition),
                            Centred("ContentText", Translation.GetText("zavo-rewards"), QuietBody),
                            new Row { Name = "Rewards", Gap = 48 }.As(out rewardBoxes),
                        ],
                    },
                    new QuonButton(Translation.GetText("zavo-claim"), ButtonKind.Main, clicked: Claim)
                    {
                        Name = "ClaimButton", IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new LeaderBoardClaimModal(out Widget page) { ModalID = UIConstants.Modal.LeaderBoardClaim }.On(page);

    /// <summary>
    /// Reads nothing from the event; the results come from the user data, which must therefore be
    /// loaded already. Each call adds its boxes to those present, so it should run once per dialog.
    /// </summary>
    public override void InitModal(BaseModalEvent opts)
    {
        // The "!" only silences the compiler: without stored results the next line would throw.
        // LeaderBoardModal checks that the results and their rewards are not null before it emits
        // the claim event.
        PreviousLeaderboardResults result =
            CustomerDataController.Instance.CustomerDataHolder.Userdata.PreviousLeaderBoardResults!;
        finalPosition.Value = $"{result.Position}";
        foreach (RewardItem reward in result.Rewards)
        {
            rewardBoxes.AddChild(new Column
            {
                Name = "RewardBox", Gap = 0,
                Content =
                [
                    new RewardPicture(150).As(out RewardPicture picture),
                    Centred("Title", NameOf(reward), Look.Small with { Size = 24 }),
                    Centred("Value", AmountOf(reward), Look.BodyStrong),
                ],
            });
            // The picture was caught by As while the column was being built, so it can be filled
            // here without a search.
            picture.Show(reward);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-leaderboard-prizes"));
    }

    /// <summary>
    /// The request is not awaited: the dialog closes at once, whatever the answer will be.
    /// </summary>
    private void Claim()
    {
        Request(new ClaimLeaderboardReward());
        CloseModal();
    }
}
