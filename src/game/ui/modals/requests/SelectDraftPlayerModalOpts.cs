/*
 * Requests the dialog for choosing a draft player for one pitch index. It carries the candidates,
 * each with an int, along with the draft points value and the points spent, none computed here.
 */
namespace Zavo;

public sealed class SelectDraftPlayerModalOpts : BaseModalEvent
{
    public readonly Dictionary<PlayerData, int> DraftPlayers;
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
