/*
 * Ties one slot of the line-up to the card drawn for it. Create builds the pair and sends the
 * card's clicks, keys and drags to the slot; InitPlayer or InitEmptyLineup then fills it, and both
 * go through ShowPlace, which reads Account.Tactics for what hangs on the slot. While shown, the
 * card refreshes itself on events. The static TacticsScreen.playerDragged marks the card being
 * carried, so a carry has to end when its card is disabled or a lesson moves on.
 */
using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>One slot of the line-up on the tactics page, with the card that stands in it or without one.</summary>
public sealed partial class TacticsPlayer : MenuPart
{
    /// <summary>
    /// The two share a value but not a meaning: one is the playerPosition of an empty slot, the
    /// other an ability's Duration for which no count is shown.
    /// </summary>
    private const int NoPosition = -1, Permanent = -1;
    private const string NoPlace = " - ";

    private static readonly Colour boosted = new(0, 1, 0);

    private readonly LineUpCard card;

    private TacticsPlayer(LineUpCard card) => this.card = card;

    /// <summary>Told the name of the card's template when the card is gone.</summary>
    public event Action<string>? Destroyed;

    public int PlayerID { get; private set; } = EmptySlot;

    /// <summary>
    /// Below OnThePitch for a place on the pitch, 0 being the goal; from there on, the bench. The
    /// initial -1 matches no place, so Place is null until the slot is filled.
    /// </summary>
    public int LineupIndex { get; private set; } = -1;

    public TacticsUsage TacticsArea { get; set; }

    public float playerRating { get; private set; }

    public int playerPosition { get; private set; } = NoPosition;

    public string positionString { get; private set; } = "";

    /// <summary>
    /// Keeps its last value when the slot is emptied, so ShowPlace tests for an empty slot before
    /// reading it.
    /// </summary>
    public bool isSeasonPassCard { get; private set; }

    /// <summary>
    /// Outside a lesson a swap needs this on both cards; a lesson goes by its own list of slots
    /// instead.
    /// </summary>
    public bool allowSwapping { get; set; } = true;

    private static bool IsNewUser => ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser;

    private static bool IsBeingTaught =>
        TutorialController.Instance?.activeTutorialScreenID == UIConstants.Screen.OnboardingTactics;

    /// <summary>Null on the bench.</summary>
    private FormationPosData? Place =>
        FormationData.zavo_formations[Account.Tactics.inst.formationid].ElementAtOrDefault(LineupIndex);

    public static Widget Create()
    {
        var card = new LineUpCard();
        var slot = new TacticsPlayer(card);
        (card.Clicked, card.KeyPressed) = (slot.OnPointerClick, slot.OnKey);
        (card.DragStarted, card.Dragged, card.DragEnded) = (slot.OnBeginDrag, slot.OnDrag, slot.OnEndDrag);
        card.Add(new SignHint(slot.DescribeFit));
        return slot.On(card);
    }

    public void InitPlayer(int playerID, int lineupIndex, TacticsUsage tacticsArea)
    {
        // An id the account does not hold shows an empty slot, whose area then follows from the
        // index and not from tacticsArea.
        if (Account.GetPlayer(playerID) is not { } player)
        {
            InitEmptyLineup(lineupIndex);
            return;
        }
        (PlayerID, LineupIndex, TacticsArea) = (playerID, lineupIndex, tacticsArea);
        isSeasonPassCard = player.CardType == CardConstants.PlayerCardType.SeasonPass;
        (playerPosition, playerRating) = (player.PlayerData.Position, player.GetAdjustedRatingWithTraining());
        card.Show(player.PlayerData);
        (card.Rating.Value, card.Rating.Colour) = ($"{playerRating}", player.PreMatchBoost ? boosted : Colour.White);
        card.ShinyGames.SetActive(CardData.IsShinyCard(player.CardType));
        card.ShinyGames.Label.Value = $"{player.Duration}";
        ShowAbilities(player.GetActiveAbilitiesList(), CardData.GetTrainingSlots(player.CardType));
        ShowPlace();
        if (IsNewUser)
            Events.Emit(new TacticsPlayerFullyLoaded());
    }

    public void InitEmptyLineup(int lineupIndex)
    {
        (PlayerID, playerPosition, LineupIndex) = (EmptySlot, NoPosition, lineupIndex);
        TacticsArea = lineupIndex < OnThePitch ? TacticsUsage.LINEUP : TacticsUsage.SUB;
        card.ShowEmpty();
        ShowPlace();
    }

    /// <summary>
    /// Changes the number alone; the name, fit and place label follow with the next ShowPlace.
    /// </summary>
    public void SetLineupIndex(int lineupIndex) => LineupIndex = lineupIndex;

    public void OnPointerClick()
    {
        // While a card is carried, a click must not ask for the swap choice as well.
        if (IsNewUser || IsBeingTaught || TacticsScreen.playerDragged != null)
            return;
        int position = Place is { } place ? Places.PositionsOf(place) : FormationData.AnyPosition;
        Events.Emit(new SwapPlayerModalOpts(position, PlayerID, LineupIndex));
    }

    /// <summary>All that depends on the slot rather than on the footballer.</summary>
    internal void ShowPlace()
    {
        bool isEmpty = PlayerID == EmptySlot;
        // Depends on who stands here: slot 4 is TacticsCard4 with an ordinary player but
        // TacticsCard when empty, and a new user's empty slot is SwapSlot.
        card.Name = isEmpty ? IsNewUser ? "SwapSlot" : "TacticsCard"
            : isSeasonPassCard && IsNewUser ? "StarPlayer"
            : $"TacticsCard{LineupIndex}";
        // Looks for the player in the account's line-up rather than at this slot's index, so the
        // line-up has to be updated before this runs.
        card.FirstXI.SetActive(!isEmpty && Account.Tactics.lineUp.Take(OnThePitch).Contains(PlayerID));
        // Follows the line above: a captain on the bench wears no armband.
        card.Armband.SetActive(card.FirstXI.ActiveSelf && Account.Tactics.inst.captainid == PlayerID);
        card.Fit = isEmpty ? null : FitHere(this);
        UpdateTranslation(null);
    }

    /// <summary>Nothing about a man who plays where he belongs.</summary>
    private string DescribeFit() =>
        TacticsScreen.playerDragged != null || Place is not { } place || FitHere(this) is null or Places.Fit.Good
            ? ""
            : Translation.GetText("tactics-out-of-place").Replace("{Position}", positionString)
                .Replace("{Place}", Helpers.GetPlayerPosString((PlayerPosition)Places.PositionsOf(place)));

    /// <summary>How a man would do in this place; null on the bench, where everybody does.</summary>
    private Places.Fit? FitHere(TacticsPlayer man) =>
        Place is { } place && Account.GetPlayerData(man.PlayerID) is { } player ? Places.FitOf(player, place) : null;

    protected override void OnEnabled()
    {
        HearWhileShown<HighlightEmptyPlayerTacticsCard>(HighlightEmptyCard);
        HearWhileShown<TacticLineupChanged>(OnTacticsLineupChanged);
        HearWhileShown<UpdateTranslations>(UpdateTranslation);
        // What the lesson explains next lies elsewhere.
        HearWhileShown<NextTutorialStep>(_ => LetGo());
    }

    /// <summary>
    /// A card that vanished in mid-carry would leave playerDragged set and the other cards faded.
    /// </summary>
    protected override void OnDisabled() => LetGo();

    protected override void OnDestroyed() => Destroyed?.Invoke($"{CardConstants.CardSize.SmallTactics}PlayerCard");

    private void ShowAbilities(List<TrainedAbility> abilities, int trainingSlots)
    {
        card.Abilities.SetActive(abilities.Count > 0);
        card.EmptyAbilities.SetActive(trainingSlots > abilities.Count);
        // With 2 abilities and 3 training slots both rows show: signs 0 and 1 are filled, sign 2
        // is an empty slot, and any further sign is hidden in both. Abilities beyond the number of
        // signs are not shown.
        for (int i = 0; i < card.Abilities.Children.Count; i++)
        {
            (SceneObject filled, SceneObject empty) =
                (card.Abilities.Children[i].Children[0], card.EmptyAbilities.Children[i].Children[0]);
            TrainedAbility? ability = i < abilities.Count ? abilities[i] : null;
            filled.SetActive(ability != null);
            empty.SetActive(i >= abilities.Count && i < trainingSlots);
            ((Text)empty.Children[0]).Value = Translation.WithNumber("qev-ability-slot", i + 1);
            if (ability is { } shown)
                ShowAbility(shown, (Image)filled);
        }
    }

    private static void ShowAbility(TrainedAbility ability, Image sign)
    {
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.SpecialAbilities, ability.AbilityID, sign);
        var games = (Text)sign.Children[0];
        games.SetActive(!ability.PreloadedAbility && ability.Duration != Permanent);
        games.Value = $"{ability.Duration}";
    }

    private void UpdateTranslation(UpdateTranslations? _)
    {
        card.EmptyLabel.Value = Translation.GetText("zavo-empty-slot");
        card.Armband.Label.Value = Translation.GetText("tactics-captain-short");
        card.PlaceLabel.Value =
            Place is { } place ? Helpers.GetPlayerPosString((PlayerPosition)Places.PositionsOf(place)) : NoPlace;
        if (PlayerID != EmptySlot)
            card.PositionLabel.Value = positionString = Helpers.GetPlayerPosString((PlayerPosition)playerPosition);
    }

    /// <summary>
    /// Each card that hears this emits a TacticsChange of its own, which during a lesson is not
    /// marked as a player swap.
    /// </summary>
    private void OnTacticsLineupChanged(TacticLineupChanged _)
    {
        ShowPlace();
        Events.Emit(new TacticsChange(isPlayerSwap: !IsBeingTaught));
    }

    private void HighlightEmptyCard(HighlightEmptyPlayerTacticsCard _)
    {
        // Borrows the drop's animation as a pulse: the card jumps to 1.35 times its size and
        // shrinks back to 1.
        if (PlayerID == EmptySlot)
            PlayCardDrop(seconds: 0.6f, from: 1.35f);
    }
}
