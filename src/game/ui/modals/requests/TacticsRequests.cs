/*
 * Carries what the dialogs about the line-up and the next fixture need to know. The requests built
 * straight on BaseModalEvent name their dialog by ModalID and hold read-only values. The two built
 * on GenericModalOpts hold a player instead and fill the numbered text places in InitModalData.
 */
namespace Zavo;

public sealed class TacticsFormationModalOpts : BaseModalEvent
{
    public enum InitialSetup { None, SelectingFormation, SelectingPlayStyle, ConfirmingChanges }

    public readonly InitialSetup initialSetupStage;

    public TacticsFormationModalOpts(InitialSetup initialSetupStage)
    {
        ModalID = UIConstants.Modal.TacticsFormation;
        this.initialSetupStage = initialSetupStage;
    }
}

public sealed class SwapPlayerModalOpts : BaseModalEvent
{
    public readonly int Position;
    public readonly int PlayerID;
    public readonly int LineupIndex;

    /// <summary>
    /// Three integers in a row: a caller who mixes them up still compiles, so keep to position,
    /// player, line-up index.
    /// </summary>
    public SwapPlayerModalOpts(int position, int playerID, int lineupIndex)
    {
        ModalID = UIConstants.Modal.SwapPlayer;
        Position = position;
        PlayerID = playerID;
        LineupIndex = lineupIndex;
    }
}

public sealed class MovePlayerToMatchdaySquadOpts : GenericModalOpts
{
    public Player playerToAdd;

    public MovePlayerToMatchdaySquadOpts(Player playerToAdd)
    {
        this.playerToAdd = playerToAdd;
        // A static lambda can't capture playerToAdd, so the event goes out without saying which
        // player was confirmed.
        OnConfirm = static () => ZavoController.Instance.Events.Emit(new PlayerAddedToMatchSquad());
    }

    public override bool KeepsLetters => true;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-move-to-squad");
        // Plain text replacement: a translation without the literal {Name} shows no surname and
        // raises no error.
        TextComponents[1].Value = Translation.GetText("zavo-move-to-squad-confirm")
            .Replace("{Name}", playerToAdd.PlayerData.GetSurname(true));
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}

/// <summary>The page that asks says in <see cref="GenericModalOpts.OnConfirm"/> how to take him out.</summary>
public sealed class RemovePlayerFromTacticsOpts(Player playerToRemove) : GenericModalOpts
{
    /// <summary>
    /// In this initialiser the name on the right means the constructor's parameter; in
    /// InitModalData it means the field, so a player set later is the one named.
    /// </summary>
    public Player playerToRemove = playerToRemove;

    public override bool KeepsLetters => true;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-remove-from-tactics");
        TextComponents[1].Value = Translation.GetText("zavo-remove-from-tactics-confirm")
            .Replace("{Name}", playerToRemove.PlayerData.GetSurname(true));
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}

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
