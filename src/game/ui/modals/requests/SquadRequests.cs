namespace Zavo;

/// <summary>Shows the user's cards; what a press on one does is the asker's matter.</summary>
public class SquadModalOpts : BaseModalEvent
{
    /// <summary>Lists only this type; <c>None</c> lists all.</summary>
    public CardConstants.PlayerCardType playerCardType = CardConstants.PlayerCardType.None;

    public List<int> excludedPlayersIDs = [];

    /// <summary>Stands above the list, where somebody might miss a card.</summary>
    public string whoIsLeftOut = "";

    public readonly Action<Player, int> cardClickAction;

    /// <summary>The place that the card is for; -1 when it is for none.</summary>
    public int slotID = -1;

    public bool remainOpenAfterCardClicked = true;
    public bool enableTopBarOnDestroy = true;

    public SquadModalOpts(Action<Player, int> cardClickAction)
    {
        ModalID = UIConstants.Modal.Squad;
        this.cardClickAction = cardClickAction;
    }
}

/// <summary>Picks a card to hand in for an exchange.</summary>
public sealed class ExchangeSelectionSquadModalOpts : SquadModalOpts
{
    public ExchangeSelectionSquadModalOpts(
        Action<Player, int> cardClickAction, int slotID, CardConstants.PlayerCardType playerCardType,
        List<int> excludedPlayersIDs)
        : base(cardClickAction)
    {
        this.slotID = slotID;
        this.playerCardType = playerCardType;
        this.excludedPlayersIDs = excludedPlayersIDs;
        remainOpenAfterCardClicked = false;
        enableTopBarOnDestroy = false;
    }
}

/// <summary>Picks a player for a free place in training; who can't learn anything or trains already is left out.</summary>
public sealed class TrainningSelectionSquadModalOpts : SquadModalOpts
{
    public TrainningSelectionSquadModalOpts(Action<Player, int> cardClickAction, int slotID) : base(cardClickAction)
    {
        this.slotID = slotID;
        remainOpenAfterCardClicked = false;
        whoIsLeftOut = Translation.GetText("training-who-cannot");
        ZavoAccount account = ZavoController.Zavoaccount;
        excludedPlayersIDs =
        [
            .. from player in account.Players.Values
               where !player.CanTrainSlot(player.CardType) || account.GetDrillsLeft(player).Count == 0
                   || account.Training.GetPlayerTrainingSlot(player.PlayerID) != -1
               select player.PlayerID,
        ];
    }
}

public sealed class PlayerProfileModalOpts : BaseModalEvent
{
    public readonly Player? Player;

    /// <summary>Shows the user's first card, whatever player is given.</summary>
    public readonly bool ForceTutorialSetup;

    public PlayerProfileModalOpts(Player? player, bool forceTutorialSetup)
    {
        ModalID = UIConstants.Modal.PlayerProfile;
        Player = player;
        ForceTutorialSetup = forceTutorialSetup;
    }
}

public sealed class PlayerConsumableOpts : BaseModalEvent
{
    public readonly int PlayerID;
    public readonly int TabArea;
    public readonly Action<int>? AppliedConsumable;

    public PlayerConsumableOpts(int playerID, int tabArea, Action<int>? appliedConsumable = null)
    {
        ModalID = UIConstants.Modal.PlayerConsumable;
        PlayerID = playerID;
        TabArea = tabArea;
        AppliedConsumable = appliedConsumable;
    }
}

public sealed class ApplyConsumableModalOpts : BaseModalEvent
{
    public readonly int PlayerIDClicked;

    public ApplyConsumableModalOpts(int playerIDClicked)
    {
        ModalID = UIConstants.Modal.ApplyConsumable;
        PlayerIDClicked = playerIDClicked;
    }
}

/// <summary>The page that asks says in <see cref="GenericModalOpts.OnConfirm"/> what is applied.</summary>
public sealed class ApplyWildCardsConfirmationModalOpts(Player playerToApplyTo) : GenericModalOpts
{
    public Player playerToApplyTo = playerToApplyTo;

    public override bool KeepsLetters => true;

    protected override void InitModalData()
    {
        TextComponents[0].Value = Translation.GetText("zavo-apply-wildcards");
        TextComponents[1].Value = Translation.GetText("zavo-apply-wildcards-message");
        TextComponents[2].Value = Translation.GetText("confirm");
    }
}

public sealed class ShinyExchangeConfirmOpts : BaseModalEvent
{
    public readonly CardConstants.PlayerCardType cardType;
    public readonly int[] playersList;

    public ShinyExchangeConfirmOpts(CardConstants.PlayerCardType cardType, int[] playersList)
    {
        ModalID = UIConstants.Modal.ShinyExchangeConfirm;
        this.cardType = cardType;
        this.playersList = playersList;
    }
}
