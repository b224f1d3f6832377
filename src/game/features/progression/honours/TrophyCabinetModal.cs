/*
 * Draws a cabinet of four shelves, the top division's first, with a trophy and a count of titles
 * for each division. OnStart goes through the shelf table, picks the metadata's divisions whose
 * ids fall within each range, and has Shelf draw the board around the boxes made by TrophyBox. The
 * count comes from the account's division history and decides the colours of both the trophy and
 * its text.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>A trophy for each division; those that the club has never won stand in the dark.</summary>
public sealed class TrophyCabinetModal : BaseModalUI
{
    /// <summary>From the top down, with the ids of the divisions on each.</summary>
    private static readonly (string Divisions, int First, int Last)[] shelves =
        [("1", 9, 9), ("2-3", 7, 8), ("4-6", 4, 6), ("7-10", 0, 3)];

    /// <summary>
    /// Shared by the cabinet's back and the boards of the shelves, so that both look like the same
    /// piece of furniture.
    /// </summary>
    private static readonly Colour wood = Colour.Hex("#6B4428"), darkWood = Colour.Hex("#2A1A12");

    private readonly ScrollView scrollRect;
    private readonly Column trophyPanel;

    private TrophyCabinetModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1400, 984)
            {
                Content =
                [
                    new Panel(Fill.Down(wood, darkWood))
                    {
                        Name = "Content", Grow = 1, Padding = 16,
                        Content = [new ScrollView { Scrolled = new Column { Gap = 0 }.As(out trophyPanel) }.As(out scrollRect)],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Both tints are set at creation only; TrophyBox reads them while OnStart runs.
    /// </summary>
    public Colour earnedColour { get; init; } = Colour.White;

    public Colour notEarnedColour { get; init; } = Colour.Black;

    public static Widget Create() =>
        new TrophyCabinetModal(out Widget page) { ModalID = UIConstants.Modal.TrophyCabinet }.On(page);

    protected override void OnStart()
    {
        SetModalTitle(Translation.GetText("zavo-trophy-cabinet"));
        List<DivisionDataObject> divisions = ZavoMetaData.MetaData.DivisionData.Divisions;
        foreach ((string name, int first, int last) in shelves)
        {
            // The bounds are inclusive, and an id outside all ranges gets no trophy. The labels in
            // the table are fixed while the box numbers are computed, and they agree for ten
            // divisions: ids 7 and 8 become 3 and 2 on the shelf "2-3". A different number of
            // divisions calls for a new table.
            IEnumerable<int> ids = divisions.Select(static one => one.DivisionID).Where(id => id >= first && id <= last);
            trophyPanel.AddChild(Shelf(name, [.. ids.Select(id => TrophyBox(id, divisions.Count - id))]));
        }

        // The layout has to come first, as a normalised position is a share of the content's size,
        // which the new shelves have just changed.
        InterfaceHost.Layout();
        scrollRect.NormalisedPosition = 1;
    }

    /// <summary>
    /// The label fills the header's placeholder and names the row, so it can be a single number or
    /// a range such as "4-6".
    /// </summary>
    private static Panel Shelf(string divisions, Widget[] trophies) =>
        new(Fill.Glow(Colour.Hex("#6A5A4C"), Colour.Hex("#1B1613"), new Vector2(0.5f, 0.2f), new Vector2(0.6f, 1.3f)))
        {
            Name = $"TrophyRowDiv{divisions}", Corner = 0,
            Content =
            [
                new Panel(Fill.Down(wood, darkWood)) { Corner = 0, Height = 48, Anchor = Anchor.BottomEdge },
                new Text(Translation.GetText("zavo_division").Replace("{Number}", divisions), Look.BodyStrong)
                {
                    Name = "Header", Anchor = Anchor.TopLeft, Margin = 24,
                },
                new Row
                {
                    Name = "TrophyPanel", Anchor = Anchor.BottomCentre, Gap = 48, Margin = (0, 20, 0, 6), Content = trophies
                },
            ],
        };

    /// <summary>
    /// The id looks up the history and the picture; the number is only for display and for the
    /// widget's name.
    /// </summary>
    private Column TrophyBox(int divisionID, int number)
    {
        // A division missing from the history counts as no titles, so its trophy takes the colour
        // for those not earned.
        int titles = Account.DivisionHistory.GetValueOrDefault(divisionID)?.Champions ?? 0;
        Image trophy = Square("Image", 124);
        trophy.Colour = titles > 0 ? earnedColour : notEarnedColour;
        // Pictures are numbered one above the ids: id 9, the top division, loads trophy 10.
        UIController.Instance.LoadTrophyImage(trophy, divisionID + 1);

        TextStyle style = Look.SmallStrong with { Colour = titles > 0 ? Look.Premium : Look.Quiet };
        return new Column
        {
            Name = $"TrophyBox{number}", Gap = 6,
            Content =
            [
                trophy,
                new Row
                {
                    Name = "WinsPanel", Gap = 6, Gather = 0.5f, Height = 36,
                    Content =
                    [
                        new Text(
                            Translation.GetText("zavo_division").Replace("{Number}", $"{number}"),
                            Look.SmallStrong with { Size = 20 })
                        {
                            Name = "Division",
                        },
                        new Text(Translation.GetText("zavo-titles") + Writing.Colon, style),
                        new Text($"{titles}", style) { Name = "Value" },
                    ],
                },
            ],
        };
    }
}
