/*
 * Shows the two clubs of the next match and refreshes them when badge, name or language changes.
 * SetOpponent stores what to show, and each path then leads through SetTeamsVisuals to Draw, which
 * fills the two Side cards. Draw runs at once with the players already known and again when the
 * missing records have arrived, unless the page does that asking itself.
 */
using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Zavo;

/// <summary>The user's club above its next opponent: badge, rating of the eleven, and the last results.</summary>
public sealed class NextOpponentPanel : MenuPart
{
    private const int ResultsShown = 5;

    private readonly Side userTeam = new("Team1"), opponentTeam = new("Team2");
    private readonly Text versus = new("", Look.BodyStrong with { Colour = Look.Quiet }) { Name = "vs", Align = 0.5f };
    /// <summary>
    /// Null means the account's own next opponent, looked up at each refresh.
    /// </summary>
    private NextOpponentData? nextOpponent;
    private bool clubFormEnabled, isTournamentMatch;

    public bool specialAbilitiesPanelEnabled { get; init; }

    /// <summary>The page around it needs the opponent's players too, and says when they have come.</summary>
    public bool isAskedForByPage { get; init; }

    public List<PlayerData> oppData { get; private set; } = [];

    public Widget Build() => this.On(new Column { Name = "NextFixture", Gap = 8, Content = [userTeam, versus, opponentTeam] });

    /// <param name="oppData">Null for the account's next opponent.</param>
    public void SetOpponent(NextOpponentData? oppData, bool isTournament, bool clubFormEnabled)
    {
        (nextOpponent, isTournamentMatch, this.clubFormEnabled) = (oppData, isTournament, clubFormEnabled);
        SetTeamsVisuals();
    }

    public void SetTeamsVisuals()
    {
        versus.Value = Translation.GetText("versus");
        if ((nextOpponent ?? Account.nextOpponent) is not { } opponent)
            return;
        // Draws first, because Draw fills the oppData whose count decides below whether records
        // are missing.
        Draw(opponent);
        // The answer holds only the records that were missing; by then the account knows them all.
        if (oppData.Count < opponent.playerIDs.Count && !isAskedForByPage)
            Account.GetPlayerDataFromList(opponent.playerIDs, _ => Draw(nextOpponent ?? opponent));
    }

    protected override void OnEnabled()
    {
        // Catches up with changes made while the panel was hidden, as the listeners below hear
        // only while it shows.
        SetTeamsVisuals();
        HearWhileShown<UpdateBadgeKit>(Redraw);
        HearWhileShown<ClubNameChanged>(Redraw);
        HearWhileShown<UpdateTranslations>(Redraw);
    }

    /// <summary>The opponent's rating and abilities show once his players are known.</summary>
    private void Draw(NextOpponentData opponent)
    {
        // Players without a record drop out here, so a count below that of playerIDs means that
        // some are unknown.
        oppData = [.. opponent.playerIDs.Select(Account.GetPlayerData).OfType<PlayerData>()];
        // With 17 of 18 players known this stays empty, which hides the rating below; an eleven
        // picked from part of the squad could differ from the final one.
        List<PlayerData> eleven = oppData.Count < opponent.playerIDs.Count
            ? [] : [.. AutoPick.PickBotEleven(opponent, oppData).OfType<PlayerData>()];
        bool showsForm = clubFormEnabled && !isTournamentMatch;
        userTeam.Show(ClubNames.Shown(Account.Club), Account.Club.BadgeID, Account.GetPlayerDataSortedFromLineuFromPitch());
        userTeam.ShowForm(showsForm ? Account.LastFixtures.Select(static fixture => (MatchResult)fixture.Result) : []);
        opponentTeam.Show(opponent.name ?? "", opponent.badge, eleven);
        opponentTeam.ShowForm(showsForm ? opponent.lastFixtures : []);
        // An empty eleven would show zero abilities for a side whose players just aren't known
        // yet.
        if (!specialAbilitiesPanelEnabled || eleven.Count == 0)
            return;
        // The user's side counts the active abilities of his cards, the opponent's the permanent
        // ones of the player records.
        userTeam.ShowAbilities(Account.GetTacticsPlayersOnPitch().Sum(static card => card.GetActiveAbilitiesList().Count));
        opponentTeam.ShowAbilities(eleven.Sum(static player => player.GetPermanentAbilities().Count));
    }

    private void Redraw(EventBase _) => SetTeamsVisuals();

    /// <summary>
    /// One club's card. Its ability row is built hidden and its rating is hidden for an empty
    /// eleven, so a card can be drawn in part.
    /// </summary>
    private sealed class Side : Card
    {
        private readonly Image badge = new() { Name = "TeamBadge", WaitsForPicture = true, Width = 116, Height = 128 };
        private readonly TeamAverageRatingUI rating = new() { Name = "TeamRating" };
        private readonly Text name = new("", Look.Section with { Size = 32 }) { Name = "TeamName", Align = 0.5f };
        private readonly ResultStrip form = new() { Name = "MatchPanel", Anchor = Anchor.TopCentre };

        private readonly Text amount = new("", Look.SmallStrong) { Name = "Amount" };

        public Side(string objectName)
        {
            (Name, Grow, Gather, Fill, Floats, Gap) = (objectName, 1, 0.5f, Look.Raised, false, 12);
            AddChild(new Row { Gather = 0.5f, Content = [badge, rating] });
            AddChild(name);
            AddChild(new Row
            {
                Name = "AbilityContainer", Gap = 12, Gather = 0.5f,
                Content =
                [
                    new Text(Translation.GetText("special-abilities-amount-title"), Look.Small) { Name = "AbilityTitle" }, amount
                ],
            }.Hidden());
            AddChild(form);
        }

        public void Show(string club, int badgeID, List<PlayerData> eleven)
        {
            name.Value = club;
            UIController.Instance.PopulateEmblem(badge, badgeID, ZavoConstants.CosmeticType.Badge);
            rating.SetActive(eleven.Count > 0);
            rating.InitPanel(ClubHelpers.GetAverageRating(eleven));
        }

        public void ShowAbilities(int count)
        {
            amount.Value = $"{count}";
            // The parent is the AbilityContainer row, which the constructor hides.
            amount.Parent!.SetActive(true);
        }

        public void ShowForm(IEnumerable<MatchResult> newestFirst)
        {
            // Takes the newest five and then turns them round, so seven results numbered 1 to 7,
            // newest first, are passed on as 5, 4, 3, 2, 1. Reversing first would pick the oldest
            // five.
            List<MatchResult> results = [.. newestFirst.Take(ResultsShown).Reverse()];
            form.SetActive(results.Count > 0);
            form.SetClubsForm(results);
        }
    }
}
