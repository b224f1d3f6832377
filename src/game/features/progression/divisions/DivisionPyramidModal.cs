/*
 * Builds a dialog with two views in one frame, of which one is visible at a time: a scrolling list
 * with a row for each division, and the panels for the club's own division. The constructor lays
 * out both views and hides the second; OnCreated then fills the list from the metadata and writes
 * the title and the button's text. SwitchView swaps the views later. Division ids count upwards
 * from the bottom, while the numbers shown count down from the top, so rows convert between the
 * two.
 */
using static Zavo.CardConstants;
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>
/// All divisions, the highest and narrowest on top, with what it takes to stay, rise and win in each; or the club's own in full.
/// </summary>
public sealed class DivisionPyramidModal : BaseModalUI
{
    /// <summary>
    /// DrawRow multiplies the second value by the division id to get the row's side margin: id 0
    /// keeps the full width, id 9 gets 9 * 24 = 216.
    /// </summary>
    private const float ScrollSeconds = 0.2f, NarrowerPerDivision = 24;

    /// <summary>By division id.</summary>
    private readonly List<PackType> packSprites =
    [
        .. Enumerable.Repeat(PackType.DivisionBronze, 6), .. Enumerable.Repeat(PackType.DivisionSilver, 3), PackType.DivisionGold,
    ];

    private readonly ScrollView scrollView;
    private readonly Column rows;
    private readonly Widget ownDivision;
    private readonly Button viewButton;

    /// <summary>
    /// The button starts with a blank text because its wording depends on the visible view and the
    /// account; NameOtherView writes it from OnCreated.
    /// </summary>
    private DivisionPyramidModal(out Widget page)
    {
        viewButton = new QuonButton(" ", clicked: SwitchView) { Name = "ViewButton", IsAside = true };
        page = new Widget { Content = [ModalFrame.Page(viewButton).As(out ModalFrame frame)] };
        frame.AddChild(new ScrollView
        {
            Name = "Content", Grow = 1, Scrolled = new Column { Gap = 12, Padding = (20, 0) }.As(out rows),
        }.As(out scrollView));
        frame.AddChild(ownDivision = new Column
        {
            Name = "OwnDivision", Gap = Look.Gap, Content = [DivisionInfoPanel.Create(), DivisionRewardsPanel.Create()],
        }.Hidden());
    }

    private static List<DivisionDataObject> Divisions => ZavoMetaData.MetaData.DivisionData.Divisions;

    public static Widget Create() =>
        new DivisionPyramidModal(out Widget page) { ModalID = UIConstants.Modal.DivisionPyramid }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach ((int i, DivisionDataObject division) in Divisions.Index())
        {
            bool isOwn = division.DivisionID == Account.Division.DivisionID;
            // With ten divisions, i = 0 gives LeagueRow10 and i = 9 gives LeagueRow1.
            Card row = rows.AddChild(DrawRow(division, isOwn).Named($"LeagueRow{Divisions.Count - i}"));
            // Each new row moves to the front, so the metadata's last division ends up on top.
            row.SiblingIndex = 0;
            if (isOwn)
                scrollView.GlideTo(row, ScrollSeconds);
        }

        SetModalTitle(Translation.GetText("zavo-division-info-title"));
        NameOtherView();
    }

    /// <summary>
    /// The points go on a line of their own inside the translated sentence; a translation without
    /// "{Number}" would show no points.
    /// </summary>
    private static Text Threshold(string name, string key, int points, Colour colour) =>
        new(Translation.GetText(key).Replace("{Number}", $"\n{points}"),
            Look.SmallStrong with { Size = 24, Colour = colour, Capitals = true })
        {
            Name = name, Width = 190, Align = 0.5f, MaxLines = 3,
        };

    private void SwitchView()
    {
        // The order matters: the list takes over the state of the other view, then that view takes
        // the opposite of the list's new state. Both lines start from what is on screen, so no
        // separate flag is kept.
        scrollView.SetActive(ownDivision.ActiveSelf);
        ownDivision.SetActive(!scrollView.ActiveSelf);
        NameOtherView();
    }

    /// <summary>
    /// The text tells where a click leads, not what is showing, so it has to be written again after
    /// each switch.
    /// </summary>
    private void NameOtherView() => viewButton.Text = ownDivision.ActiveSelf
        ? Translation.GetText("zavo-back")
        : Translation.WithNumber("zavo-division", Account.DivisionNumberNormalised);

    private Card DrawRow(DivisionDataObject division, bool isOwn)
    {
        // The id serves as crest number, margin factor and index into packSprites; the shown
        // number is Divisions.Count - id, so id 7 of ten reads as division 3. Promotion is hidden
        // for the last id, and survival where its criterion is 0.
        int id = division.DivisionID;
        Card row = Inset("", new Row
        {
            ContentAnchor = Anchor.MiddleLeft, Gap = 16,
            Content =
            [
                Crest(id, 104),
                new Column
                {
                    Gap = 0, Grow = 1,
                    Content =
                    [
                        new Text(Translation.WithNumber("zavo-division", Divisions.Count - id),
                            Look.Section with { Capitals = true })
                        {
                            Name = "Title",
                        },
                        new Text(
                            Translation.WithNumber("zavo-number-of-games", division.TotalGames),
                            Look.Small with { Capitals = true })
                        {
                            Name = "Games",
                        },
                    ],
                },
                isOwn ? OwnBadge(88).Named("CurrentDivision") : null,
                Threshold("Survival", "zavo-survival-points", division.MidTableCriteria, Look.Information)
                    .Hidden(division.MidTableCriteria == 0),
                Threshold("Promotion", "zavo-promotion-points", division.PromoCriteria, Look.Good)
                    .Hidden(Divisions.Count == id + 1),
                Threshold("Champions", "zavo-champion-points", division.ChampionCriteria, Look.Premium),
                Square("Pack", 104).As(out Image pack),
            ],
        });

        (row.Padding, row.Margin) = ((24, 12), (id * NarrowerPerDivision, 0));
        if (isOwn)
            (row.Edge, row.Fill) = (Look.Accent, Colour.Lerp(Look.Raised, Look.Accent, 0.12f));

        // Ids beyond the list fall back to its last entry: id 12 becomes index 9, DivisionGold.
        // The enum's name is itself the key for the picture, so renaming a PackType member changes
        // what is loaded.
        UIController.Instance.LoadPackImage($"{packSprites[Math.Min(id, packSprites.Count - 1)]}", pack);
        return row;
    }
}
