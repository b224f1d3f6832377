/*
 * Shows the next opponent's panel beside his side on a pitch, and warns when he is much stronger.
 * InitModal fills the panel, listens for failed calls and asks the account for the players, while
 * a waiting notice stands on the pitch. OnPlayersKnown then collects the records, has ShowLineUp
 * put cards in place of the notice, and compares the average ratings. The line-up itself is picked
 * from those records by AutoPick.PickBotEleven.
 */
namespace Zavo;

/// <summary>The next opponent, lined up as the match will line him up.</summary>
public sealed class NextFixturePreviewModal : BaseModalUI
{
    /// <summary>From this lead in rating on, the user is warned.</summary>
    private const int ClearlyStronger = 10;

    private readonly NextOpponentPanel opponentPanel = new() { specialAbilitiesPanelEnabled = true, isAskedForByPage = true };
    private readonly TacticsPitch pitch = new(1360, 712);
    private readonly Widget currentFormation = new() { Name = "Formations", IgnoresPointer = true };
    private readonly Widget warningTransform;
    private NextOpponentData nextOpponent = null!;

    /// <summary>
    /// The page goes out through a parameter, because Create needs both the modal and the widget it
    /// is attached to.
    /// </summary>
    private NextFixturePreviewModal(out Widget page)
    {
        pitch.AddChild(currentFormation);
        warningTransform = new Row
        {
            Name = "Warning", Gap = 16, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Icon(Icons.Warning, Look.Premium),
                new Text(Translation.GetText("player-level-warning")) { Name = "Text" },
                new QuonButton(Translation.GetText("shop"), ButtonKind.Premium, Icons.Shop, GoShopping) { Name = "ShopButton" },
            ],
        }.Hidden();
        Widget panel = opponentPanel.Build();
        // The panel takes the width that the pitch, made 1360 wide, leaves over.
        panel.Grow = 1;
        page = new Widget
        {
            Content = [new ModalFrame(1920 - 2 * Look.PageMargin, null, true, warningTransform)
            {
                Content = [new Row { Content = [panel, pitch] }]
            }],
        };
    }

    public List<PlayerData> oppData { get; private set; } = [];

    public static Widget Create() =>
        new NextFixturePreviewModal(out Widget page) { ModalID = UIConstants.Modal.NextFixturePreview }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (NextFixtureModalOpts)opts;
        nextOpponent = request.opponent;
        SetModalTitle(Translation.GetText("next-fixture"));
        opponentPanel.SetOpponent(nextOpponent, request.isTournament, clubFormEnabled: nextOpponent.lastFixtures != null);
        // Listening starts before the request, so that its failure can't be missed.
        Hear<ServerCallError>(OnCallFailed);
        AskForPlayers();
    }

    private void AskForPlayers()
    {
        ShowNotice(Notice.Waiting(Translation.GetText("fixture-waiting")));
        Account.GetPlayerDataFromList(nextOpponent.playerIDs, OnPlayersKnown);
    }

    private void OnCallFailed(ServerCallError error)
    {
        // Once records are there, the pitch holds cards and no notice, so a later failure must not
        // clear it.
        if (error.ServerCall is GetSpecificPlayerData && oppData.Count == 0)
            currentFormation.Replace();
    }

    private void ShowNotice(Notice notice)
    {
        // The notice takes the pointer; ShowLineUp lets it through again.
        currentFormation.IgnoresPointer = false;
        currentFormation.Replace(new Card { Anchor = Anchor.Centre, Width = 640, Padding = 40, Content = [notice] });
    }

    /// <summary>The answer holds only the records that were missing; by now the account knows them all.</summary>
    private void OnPlayersKnown(object answer)
    {
        // The answer can arrive after the modal has closed.
        if (!IsAlive || answer is not List<PlayerData>)
            return;
        // IDs that the account still doesn't know are dropped, so oppData can be shorter than
        // playerIDs.
        oppData = [.. nextOpponent.playerIDs.Select(Account.GetPlayerData).OfType<PlayerData>()];
        opponentPanel.SetTeamsVisuals();
        ShowLineUp();
        int own = ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch());
        // Equality counts: against an own average of 70, 80 warns and 79 does not.
        warningTransform.SetActive(ClubHelpers.GetAverageRating(oppData) >= own + ClearlyStronger);
    }

    private void ShowLineUp()
    {
        Kit? kit = Kit.Of(nextOpponent.kit);
        currentFormation.Replace();
        currentFormation.IgnoresPointer = true;
        // Index numbers the slots before empty ones are skipped, so the others keep their places.
        foreach ((int slot, PlayerData? record) in AutoPick.PickBotEleven(nextOpponent, oppData).Index())
        {
            if (record == null)
                continue;
            var card = new LineUpCard
            {
                Name = $"Player{record.PlayerID}", Offset = pitch.PlaceOf(nextOpponent.formationID, slot)
            };
            currentFormation.AddChild(card).Show(record, kit);
        }
    }

    private static void GoShopping()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(UIConstants.Screen.Pack);
    }
}
