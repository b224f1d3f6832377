/*
 * Carries the requests for the dialogs around seasons, leagues, leaderboards, objectives, the
 * season pass, ranking up and player picks. Those derived directly from BaseModalEvent name their
 * dialog by ModalID and hold its data. ConfirmRankUpModalOpts and PlayerPickInfoOpts derive from
 * GenericModalOpts instead: they set no ModalID here, wire up their buttons in the constructor and
 * write their texts in InitModalData.
 */
namespace Zavo;

public sealed class EndOfDivisionModalOpts : BaseModalEvent
{
    public readonly DivisionUpdate.PromotionType PromotionType;

    public EndOfDivisionModalOpts(DivisionUpdate.PromotionType promotionType)
    {
        ModalID = UIConstants.Modal.EndOfDivision;
        PromotionType = promotionType;
    }
}

/// <summary>Not heard on the bus: it is handed to the dialog controller directly.</summary>
public sealed class EndOfSeasonModalOpts : BaseModalEvent
{
    /// <summary>
    /// Only stored here; whoever reads the request has to act on it.
    /// </summary>
    public readonly bool UseDummyData;

    public EndOfSeasonModalOpts(bool useDummyData)
    {
        ModalID = UIConstants.Modal.EndOfSeason;
        UseDummyData = useDummyData;
    }
}

public sealed class LeaguePyramidModalOpts : BaseModalEvent
{
    public LeaguePyramidModalOpts() => ModalID = UIConstants.Modal.DivisionPyramid;
}

public sealed class LeaderboardModalOpts : BaseModalEvent
{
    public LeaderboardModalOpts() => ModalID = UIConstants.Modal.LeaderBoard;
}

public sealed class LeaderboardClaimModalOpts : BaseModalEvent
{
    public LeaderboardClaimModalOpts() => ModalID = UIConstants.Modal.LeaderBoardClaim;
}

public sealed class ObjectivesModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.ChallengeCategory TabIndex;

    /// <summary>Shown first; -1 for none.</summary>
    public readonly int ObjectiveID;

    /// <summary>
    /// Both arguments are optional: new ObjectivesModalOpts() gives the Daily tab and ObjectiveID
    /// -1.
    /// </summary>
    public ObjectivesModalOpts(
        ZavoConstants.ChallengeCategory tabIndex = ZavoConstants.ChallengeCategory.Daily, int objectiveID = -1)
    {
        ModalID = UIConstants.Modal.Objectives;
        TabIndex = tabIndex;
        ObjectiveID = objectiveID;
    }
}

public sealed class SeasonPassUnlockGoldOpts : BaseModalEvent
{
    public readonly bool isUpgrading;

    public SeasonPassUnlockGoldOpts(bool isUpgrading)
    {
        ModalID = UIConstants.Modal.SeasonPassGoldUnlock;
        this.isUpgrading = isUpgrading;
    }
}

public sealed class RewardLadderPurchaseModalOpts : BaseModalEvent
{
    public RewardLadderPurchaseModalOpts() => ModalID = UIConstants.Modal.RewardLadderPurchase;
}

public sealed class ConfirmRankUpModalOpts : GenericModalOpts
{
    /// <summary>
    /// Used here only for the message. RankUpConfirmed is emitted without it, so a listener has to
    /// get the price elsewhere.
    /// </summary>
    public long coinsNeeded;

    public ConfirmRankUpModalOpts(long coinsNeeded)
    {
        this.coinsNeeded = coinsNeeded;
        cancelButtonEnabled = true;
        isPurchase = false;
        // Confirming only announces the choice on the event bus; the rank-up itself is left to
        // whoever listens. The lambda can be static because it captures nothing.
        OnConfirm = static () => ZavoController.Instance.Events.Emit(new RankUpConfirmed());
        OnCancel = CloseModal;
    }

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-rank-up-title");
        // The number goes in without separators: 12500 coins turn {Number} into 12500.
        TextComponents[1].Value = Translation.GetText("zavo-rank-up-confirm").Replace("{Number}", $"{coinsNeeded}");
    }
}

public sealed class PlayerPickModalOpts : BaseModalEvent
{
    public readonly PlayerPicks playerPick;

    public PlayerPickModalOpts(PlayerPicks playerPick)
    {
        ModalID = UIConstants.Modal.PlayerPick;
        this.playerPick = playerPick;
    }
}

public sealed class PlayerPickInfoOpts : GenericModalOpts
{
    /// <summary>
    /// Confirm serves as the close button here, matching the close label in slot 2.
    /// </summary>
    public PlayerPickInfoOpts() => OnConfirm = CloseModal;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-player-picks");
        TextComponents[1].Value = Translation.GetText("zavo-player-pick-description");
        TextComponents[2].Value = Translation.GetText("close");
    }
}
