namespace Zavo;

/// <summary>Everything about one owned card, and what can be done with it.</summary>
public sealed partial class PlayerProfileModal : BaseModalUI
{
    private Player player = null!;
    private bool playerIsInFirstTeam;

    private bool IsForGood => CardData.IsShinyCard(player.CardType) || CardData.IsCaptainCard(player.CardType);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (PlayerProfileModalOpts)opts;
        player = request.ForceTutorialSetup ? Account.Players.Values.First() : request.Player!;
        playerIsInFirstTeam = Account.GetTacticsLineup().Contains(player);
        SetModalName($"{player.PlayerData.Forename} {player.PlayerData.Surname}".Trim());
        ShowCard();
        ShowRecord();
        abilityBox.SetupAbilities(player);
        noAbility.SetActive(player.GetActiveAbilitiesList().Count == 0);
        noAbility.Value =
            Translation.GetText(CardData.GetTrainingSlots(player.CardType) > 0 ? "profile-no-ability" : "profile-never-ability");

        bool isShiny = CardData.IsShinyCard(player.CardType);
        shinyExplanationBox.SetActive(isShiny);
        playerClubValueBox.SetActive(!IsForGood);
        playerClubValueText.Value = Helpers.FormatNumberString(Helpers.CalculateClubValueForPlayers(player));
        releaseOrTacticsRemoveBtn.SetActive(CanReleasePlayer());
        notForSale.SetActive(!IsForGood && !CanReleasePlayer());
        trainingBtn.SetActive(player.CanTrainSlot(player.CardType));
        TrainingShortcut.Name(trainingBtn, player.PlayerID);
        // Keys never begin on selling.
        closeModalBtn!.IsFirstFocus = !trainingBtn.ActiveSelf;
    }

    public void OnRemoveReleaseOnclick() => Events.Emit(new ReleasePlayerOpts(player, playerIsInFirstTeam));

    public void ShowConfirmModalForRemovePlayer() => Events.Emit(new RemovePlayerFromTacticsOpts(player));

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<ReleasePlayersCall>(OnReleased);
    }

    protected override void OnEnabled() => Translate();

    private bool CanReleasePlayer() => !IsForGood && SquadMinimum.Without([player.PlayerID]) == SquadMinimum.Lack.Nothing;

    private async void ShowCard()
    {
        await AddressablesController.Instance.CreatePlayerOwnedCard(player, CardConstants.CardSize.Large, subjectPlayerCard);
        Account.newPlayersIDsList.Remove(player.PlayerID);
    }

    private void ShowRecord()
    {
        bool isKeeper = player.PlayerData.Position == (int)PlayerPosition.GK;
        cleanSheets.SetActive(isKeeper);
        goals.SetActive(!isKeeper);
        apps.Number.Value = $"{player.GamesPlayed}";
        goals.Number.Value = $"{player.GoalsScored}";
        cleanSheets.Number.Value = $"{player.CleanSheets}";
        assists.Number.Value = $"{player.Assists}";
        motm.Number.Value = $"{player.ManOfTheMatch}";
        performance.Number.Value = player is { GamesPlayed: > 0, LastMatchRating: > 0 }
            ? player.LastMatchRating.ToString("0.0", Writing.Culture)
            : "–";
    }

    private void OnReleased(ReleasePlayersCall released)
    {
        Events.Emit(new OnPlayerReleased(player));
        Events.Emit(new CurrencyValueChanged(0, 0));
        if (released.PlayerInTactics)
            TacticsController.GetInstance().RemovePlayerFromTactics(player);
        ModalController.Instance.CloseAllModal();
    }
}
