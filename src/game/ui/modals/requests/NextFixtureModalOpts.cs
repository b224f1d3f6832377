/*
 * Requests the next-fixture preview dialog, carrying the opponent and whether the match belongs to
 * a tournament, both fixed at construction.
 */
namespace Zavo;

public sealed class NextFixtureModalOpts : BaseModalEvent
{
    public readonly NextOpponentData opponent;
    public readonly bool isTournament;

    public NextFixtureModalOpts(NextOpponentData opponent, bool isTournament)
    {
        ModalID = UIConstants.Modal.NextFixturePreview;
        this.opponent = opponent;
        this.isTournament = isTournament;
    }
}
