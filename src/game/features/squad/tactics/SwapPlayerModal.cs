/*
 * Lets the user put another player in one slot of the line-up or leave it empty. InitModal takes
 * the slot from the request, narrows the candidates, sets up the position filter and shows the
 * present holder. A press on a card only emits SwapPlayerOpts; the change is made when a
 * SwapPlayerEvent arrives, while the remove button goes straight to Put. Both ways end in Put,
 * which writes the slot, schedules the save, reloads the tactics screen and closes.
 */
using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>Fills, changes or empties one slot of the line-up.</summary>
public sealed partial class SwapPlayerModal : PaginatedPlayersModalBase
{
    /// <summary>
    /// Index of the goalkeeper entry in the position list, so it has to move if positionKeys and
    /// PositionsList are reordered.
    /// </summary>
    private const int KeeperOption = 1;

    /// <summary>In the order of <see cref="FormationData.PositionsList"/>.</summary>
    private static readonly string[] positionKeys =
    [
        "any", "zavo-pos-gk", "zavo-pos-cb", "zavo-pos-rb", "zavo-pos-lb", "zavo-pos-dmc", "zavo-pos-mc", "zavo-pos-rm",
        "zavo-pos-lm", "zavo-pos-amc", "zavo-pos-lw", "zavo-pos-rw", "zavo-pos-fc", "zavo-pos-defender", "zavo-pos-midfielder",
        "zavo-pos-forward",
    ];

    public string[] PositionStrings { get; } = [.. positionKeys.Select(Translation.GetText)];

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (SwapPlayerModalOpts)opts;
        (Position, PlayerID, SlotIndex) = (request.Position, request.PlayerID, request.LineupIndex);
        InitReferences();
        // Position is a set of bits. If it lacks the Keeper bit, keepers leave the candidates
        // altogether, so they do not turn up under the "any" filter either.
        if ((Position & Keeper) == 0)
            availablePlayers.RemoveAll(static card => card.PlayerData.PlayerIsGoalKeeper());
        // IndexOf gives -1 for a combination that the list does not hold; UpdatePositionSelection
        // accepts that value and then locks nothing.
        positionDropdown.SetOptions(PositionStrings, FormationData.PositionsList.IndexOf(Position));
        positionDropdown.Changed = UpdatePositionSelection;
        // The handler is run once by hand, so that the opening choice also filters the list and
        // sets the locks.
        UpdatePositionSelection(positionDropdown.Chosen);
        ShowSlot(Account.GetPlayer(PlayerID));
    }

    /// <summary>It listens while hidden too, for the question whether to swap is a dialog above it.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<SwapPlayerEvent>(OnSwapConfirmed);
    }

    protected override void InitReferences()
    {
        base.InitReferences();
        SetModalTitle(Translation.GetText(playerViewed ? "zavo-swap-player" : "zavo-add-player"));
        noPlayers.Value = Translation.GetText("zavo-not-available");
    }

    protected override void OnNextPage()
    {
        base.OnNextPage();
        scroll.ScrollPosition = 0;
    }

    protected override void OnPreviousPage()
    {
        base.OnPreviousPage();
        scroll.ScrollPosition = 0;
    }

    /// <summary>The bench takes anybody, so looking at its keepers locks nothing.</summary>
    protected override void UpdatePositionSelection(int option)
    {
        scroll.ScrollPosition = 0;
        base.UpdatePositionSelection(option);
        if (option == -1 || SlotIndex >= OnThePitch)
            return;
        // For a slot on the pitch the filter cannot cross between keeper and outfield. With option
        // 1 all entries are switched off and 1 is switched on again; with option 2 all are
        // switched on and 1 is switched off. The call for all must come first, or it would undo
        // the one for the keeper.
        options.ToggleAllOptions(option != KeeperOption);
        options.EnableOption(KeeperOption, option == KeeperOption);
        options.DisableContent();
    }

    protected override void OnCardPressed(Player card) =>
        Events.Emit(new SwapPlayerOpts(PlayerID, card.PlayerID, SlotIndex));

    private void ShowSlot(Player? viewed)
    {
        emptySlotContainer.SetActive(viewed == null);
        profileBtn.SetActive(viewed != null);
        trainningButton.SetActive(viewed != null && viewed.CanTrainSlot(viewed.CardType));
        TrainingShortcut.Name(trainningButton, PlayerID);
        shinyText.SetActive(viewed != null && CardData.IsShinyCard(viewed.CardType));
        removeBtn.Text = Translation.GetText(viewed == null ? "tactics-leave-empty" : "zavo-remove-player-lineup");
        if (viewed != null)
            _ = AddressablesController.Instance.CreatePlayerOwnedCard(viewed, CardConstants.CardSize.Large, playerCardContainer);
    }

    private void OnSwapConfirmed(SwapPlayerEvent swap)
    {
        // On the pitch a keeper and an outfield player do not replace each other: the swap is
        // dropped and the modal stays open. An empty slot has nobody to compare with, and the
        // bench is exempt. A player without data counts as no keeper.
        if (playerViewed && SlotIndex < OnThePitch && IsKeeper(PlayerID) != IsKeeper(swap.SwappingPlayerID))
            return;
        Put(swap.SwappingPlayerID);

        static bool IsKeeper(int playerID) => Account.GetPlayerData(playerID)?.PlayerIsGoalKeeper() == true;
    }

    private void Put(int playerID)
    {
        // The slot is written before KeepChange, which reads the line-up to hand on the roles of a
        // man who has left the pitch. After EmptySlot there is no heir, so such a role stays as it
        // is until the slot is filled.
        TacticsController.GetInstance().AddPlayerToLineup(playerID, SlotIndex);
        TacticsController.GetInstance().KeepChange();
        UIController.Instance.ReloadScreen(UIConstants.Screen.Tactics);
        CloseModalSafely();
    }

    /// <summary>
    /// The player cannot be null on a press, since ShowSlot hides this button for an empty slot.
    /// </summary>
    private void ViewProfile() => Events.Emit(new PlayerProfileModalOpts(Account.GetPlayer(PlayerID)!, false));

    private static void GoShopping()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(UIConstants.Screen.Pack);
    }
}
