/*
 * Shows one side's formation, names, rating and bench on a card while the teams line up. Build
 * makes the empty card and puts this component on it; SetupPreMatchData then fills it from the
 * opponent's data or, given null, from the user's account. It stores formation, lineup and kit
 * first, because NameOf and PitchEntry read them while the rest is built. OnEnabled decides by the
 * user's side when the card appears and whether it goes again.
 */
namespace Zavo;

/// <summary>A side's eleven in their formation, with their names and the bench, while the teams line up.</summary>
public sealed class MatchLineup : Component
{
    private const int OnThePitch = TacticsConstants.OnThePitch;

    /// <summary>The picture is on the home side first. In the end the panel stands before the away side.</summary>
    private const float AwaySideSeenAfter = 4.2f;

    private const float PitchWidth = 726, PitchHeight = 540;

    private readonly Image badge = new() { Name = "ClubBadgeImage", Width = 72, Height = 80, WaitsForPicture = true };
    private readonly Text title = new("", Look.Section) { Name = "Title" };
    private readonly Text names = new("", Look.Small with { Colour = Look.Ink })
    {
        // Each name ends with a line break, the last one too, which takes one line more than there
        // are players.
        Name = "Lineuptext", MaxLines = OnThePitch + 1
    };
    private readonly TeamAverageRatingUI rating = new() { Name = "AvgTeamRating", Scale = 0.7f, Margin = (-16, -20) };
    private readonly Widget formations = new() { Name = "Formations", Margin = (72, 48) };
    private readonly Row subs = new() { Name = "Subs", Gap = 8 };
    /// <summary>
    /// Set only for an opponent who has both colours; otherwise the portraits are loaded with null.
    /// </summary>
    private Kit? kit;

    public int formationID { get; private set; }
    public int clubBadgeID { get; private set; }
    public string clubName { get; private set; } = "";
    /// <summary>
    /// Player ids by slot: those on the pitch first, then the bench. An opponent's empty place
    /// holds EmptySlot, so that the others keep their index.
    /// </summary>
    public int[] lineup { get; private set; } = [];

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public Widget Build() => this.On(new Card
    {
        Anchor = Anchor.TopRight, Margin = 48, Width = 940, Gap = 16, IgnoresPointer = true, Floats = false,
        Fill = Look.GroundTop.WithAlpha(0.88f),
        Content =
        [
            new Row
            {
                Name = "TeamInfo", ContentAnchor = Anchor.MiddleLeft, Gap = 16,
                Content =
                [
                    badge, new Widget { Name = "TeamName", Grow = 1, Content = [title] },
                    new Text(Translation.GetText("qev-team-rating"), Look.Small) { Name = "AvgTeamRatingTitle" }, rating,
                ],
            },
            new Row
            {
                Height = PitchHeight, Gap = 16,
                Content =
                [
                    new Widget { Name = "Lineup", Width = 150, Content = [names] },
                    new Widget
                    {
                        Name = "FormationGrid", Width = PitchWidth,
                        Content =
                        [
                            // The attack goes up.
                            new PitchMarkings
                            {
                                // Width and height are exchanged because of the quarter turn: 540
                                // by 726 covers an area 726 wide and 540 high.
                                Width = PitchHeight, Height = PitchWidth, Anchor = Anchor.Centre, TurnDegrees = 90,
                            },
                            formations,
                        ],
                    },
                ],
            },
            subs,
        ],
    });

    /// <param name="oppTeamData">Null for the user's own side.</param>
    public void SetupPreMatchData(TeamData? oppTeamData)
    {
        (formationID, clubBadgeID, clubName, lineup) = oppTeamData is { Tactics: { } tactics }
            ? (tactics.FormationID, oppTeamData.Badge?.ID ?? 0, oppTeamData.Name ?? "",
                tactics.Lineup!.Select(static card => card?.PlayerID ?? TacticsConstants.EmptySlot).ToArray())
            : ((int)Account.Tactics.inst.formationid, Account.Club.BadgeID, ClubNames.Shown(Account.Club),
                Account.Tactics.lineUp);
        kit = oppTeamData?.Kit is { PrimaryColour: { } first, SecondaryColour: { } second }
            ? new Kit { HomePrimaryColour = first, HomeSecondaryColour = second }
            : null;
        // Places without a player stay as null here, because the index is the slot that PitchEntry
        // needs. Both sides are looked up through the account, and an id it answers with null
        // leaves a gap.
        PlayerData?[] records = [.. lineup.Take(cTactics.lineupLength).Select(Account.GetPlayerData)];
        // Without the gaps, so that the average and the list of names count just the players who
        // are there.
        List<PlayerData> eleven = [.. records.Take(OnThePitch).OfType<PlayerData>()];

        UIController.Instance.PopulateEmblem(badge, clubBadgeID, ZavoConstants.CosmeticType.Badge);
        title.Value = clubName;
        rating.InitPanel(ClubHelpers.GetAverageRating(eleven));
        names.Value = string.Concat(eleven.Select(player => NameOf(player) + "\n"));
        // The old formation is replaced as a whole, so a second call leaves no players of the
        // first behind.
        formations.Replace(
            new Widget { Name = $"Formation{formationID}", Content = [.. records.Take(OnThePitch).Select(PitchEntry)] });
        // The bench has no fixed places, so its gaps are dropped and the others move up.
        subs.Replace([.. records.Skip(OnThePitch).OfType<PlayerData>().Select(BenchEntry)]);
    }

    /// <summary>It hides none of the user's own men.</summary>
    protected override void OnEnabled()
    {
        var panel = (Widget)Object;
        // Clear before the routine starts, or the card would already be seen during the wait.
        panel.Opacity = 0;
        StartRoutine(Arrive());

        IEnumerable<Wait> Arrive()
        {
            // At home the card comes after 4.2 seconds, when the picture has reached the away
            // side. Away it comes at once and fades after the same 4.2 seconds, before the user's
            // own men are on view.
            if (MatchdayData.instance.isHomeTeam)
            {
                yield return Wait.Seconds(AwaySideSeenAfter);
                panel.Arrive();
                yield break;
            }
            panel.Arrive();
            yield return Wait.Seconds(AwaySideSeenAfter);
            panel.FadeTo(0, Look.Calm);
        }
    }

    /// <summary>The rating stands above the name, which needs all the width.</summary>
    private static Widget Entry(PlayerData player, string name, Image? photo = null)
    {
        TextStyle small = Look.SmallStrong with { Size = 20 };
        var backing = new Image { Name = "CardType", Width = 36, Height = 28, Corner = 6, KeepsAspect = false };
        UIController.Instance.LoadSmallPlayerCardBacking(backing, (CardConstants.PlayerCardType)player.CardType);
        // The dark layer is added before the number, so that it tints the card's colour and not
        // the rating.
        backing.AddChild(new Panel(Look.GroundTop.WithAlpha(0.55f)) { Corner = 6 });
        backing.AddChild(
            new Text($"{player.AdjustedRating}", small) { Name = "AvgTeamRatingText", Align = 0.5f });
        // On the bench photo is null, and the rating stands alone above the name.
        return new Column
        {
            Gap = 0,
            Content =
            [
                new Row { Gap = 0, Gather = 0.5f, ContentAnchor = Anchor.BottomLeft, Content = [photo, backing] },
                new Panel(Look.Hollow)
                {
                    Name = "PlayerNameBack", Height = 28, Corner = 6,
                    Content = [new Text(name, small) { Name = "PlayerName", Align = 0.5f }],
                },
            ],
        };
    }

    /// <summary>
    /// Equal growth shares the width of the row evenly among the substitutes.
    /// </summary>
    private static Widget BenchEntry(PlayerData player) => new() { Grow = 1, Content = [Entry(player, player.ShortName)] };

    /// <summary>
    /// The surname is enough unless two on the pitch share it. The count includes the player
    /// himself, hence more than 1: two men called Silva give 2, and both get their short names. The
    /// bench is not counted.
    /// </summary>
    private string NameOf(PlayerData player) =>
        lineup.Take(OnThePitch).Count(id => Account.GetPlayerData(id)?.Surname == player.Surname) > 1
            ? player.ShortName
            : player.Surname;

    private Widget? PitchEntry(PlayerData? player, int slot)
    {
        if (player == null)
            return null;
        var photo = new Image
        {
            Name = "PlayerImage", Width = 52, Height = 52, Anchor = Anchor.TopCentre, WaitsForPicture = true
        };
        PlayerPortrait.Load(player, photo, kit: kit);
        // The slot's place is turned so that the attack goes up: a share of X 0.1 and Y 0.5
        // becomes the anchor 0.5 across and 0.9 in height.
        Vector2 at = TacticsPitch.ShareOf(formationID, slot);
        return new Widget
        {
            Name = $"Slot{slot}", Width = 136, Anchor = Anchor.At(at.Y, 1 - at.X), Pivot = new Vector2(0.5f),
            Content = [Entry(player, NameOf(player), photo)],
        };
    }
}
