/*
 * Carries the draft from choosing a player, through confirming the selection, to the explanation
 * of draft points. Each request is filled once in its constructor and cannot be pointed at other
 * data later.
 */
namespace Zavo;

public sealed class SelectDraftPlayerModalOpts : BaseModalEvent
{
    /// <summary>
    /// Held by reference: what the caller later adds or removes shows here as well.
    /// </summary>
    public readonly Dictionary<PlayerData, int> DraftPlayers;
    /// <summary>
    /// Value and spent points travel apart; no remainder is worked out or checked here.
    /// </summary>
    public readonly long DraftPointsValue;
    public readonly long DraftPointsSpent;
    public readonly int PitchIndex;

    public SelectDraftPlayerModalOpts(
        Dictionary<PlayerData, int> draftPlayers, long draftPointsValue, long draftPointsSpent, int pitchIndex)
    {
        ModalID = UIConstants.Modal.SelectDraftPlayer;
        DraftPlayers = draftPlayers;
        DraftPointsValue = draftPointsValue;
        DraftPointsSpent = draftPointsSpent;
        PitchIndex = pitchIndex;
    }
}

public sealed class ConfirmDraftSelectionModalOpts : BaseModalEvent
{
    public readonly Dictionary<PlayerData, int> PlayersToConfirm;
    /// <summary>
    /// Passed on as given; the request does not work it out from the players.
    /// </summary>
    public readonly bool isFirstTimeDraft;

    public ConfirmDraftSelectionModalOpts(Dictionary<PlayerData, int> playersToConfirm, bool isFirstTimeDraft)
    {
        ModalID = UIConstants.Modal.ConfirmDraftSelection;
        PlayersToConfirm = playersToConfirm;
        this.isFirstTimeDraft = isFirstTimeDraft;
    }
}

public sealed class DraftPointInfoModalOpts : BaseModalEvent
{
    public DraftPointInfoModalOpts() => ModalID = UIConstants.Modal.DraftPointInfo;
}
