/*
 * Draws one line of a club ranking. The constructor builds the widgets once and keeps those that
 * change, and Show fills them, so one row can serve one club after another. Paint draws the ground
 * behind them from the highlight, the focus and the light on the row.
 */
namespace Zavo;

/// <summary>A club in a ranking: its place, its badge, its name on its nameplate, and its points.</summary>
internal sealed class ClubRow : Control
{
    private static readonly Colour[] medals = [Look.Premium, Colour.Hex("#D5DEEC"), Colour.Hex("#D9955C")];

    private readonly Text position, clubName, points;
    private readonly Image badge, nameplate;

    public ClubRow()
    {
        (Height, Padding) = (88, (24, 12));
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Text("", Look.Section with { Figures = true }) { Name = "Position", Width = 72, Align = 0.5f }
                    .As(out position),
                new Image { Name = "Badge", Width = 60, Height = 64, WaitsForPicture = true }.As(out badge),
                new Widget
                {
                    Width = 480, Height = 64,
                    Content =
                    [
                        new Image { Name = "Nameplate", WaitsForPicture = true, KeepsAspect = false, Opacity = 0.6f }
                            .As(out nameplate),
                        new Text("", Look.BodyStrong) { Name = "ClubName", Margin = (32, 0) }.As(out clubName),
                    ],
                },
                new Text("", Look.BodyStrong with { Figures = true }) { Name = "Points", Grow = 1, Align = 1 }.As(out points),
            ],
        });
    }

    public bool IsHighlighted { get; set => Change(ref field, value); }

    /// <summary>
    /// A row without a click handler is for reading only, and the focus passes it by.
    /// </summary>
    public override bool CanFocus => Clicked != null;

    protected override float FocusCorner => Look.SmallCorner;

    protected override float RingGap => 0;

    /// <summary>Without a place it shows a dash.</summary>
    public void Show(int? place, string name, int badgeID, int nameplateID, long score)
    {
        position.Value = place?.ToString() ?? "-";
        // Places count from 1, so place 1 takes medals[0] and place 3 takes medals[2]. Place 4 and
        // a missing place are quiet.
        position.Colour = place is { } known && known <= medals.Length ? medals[known - 1] : Look.Quiet;
        clubName.Value = name;
        points.Value = $"{Helpers.FormatNumberString(score)} {Helpers.PointsUnit(score)}";
        UIController.Instance.PopulateEmblem(badge, badgeID, ZavoConstants.CosmeticType.Badge);
        UIController.Instance.PopulateNameplate(nameplate, nameplateID);
        // Filling a row also turns it on, so a caller may keep spare rows inactive until there is
        // a club for them.
        SetActive(true);
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        Colour rest = IsHighlighted ? Colour.Lerp(Look.Raised, Look.Accent, 0.12f) : Look.Raised.WithAlpha(0.55f);
        // At full light a clickable row goes 60% of the way to the line colour; a row that cannot
        // be clicked keeps its resting colour whatever Lit says.
        painter.Box(area, Colour.Lerp(rest, Look.Line, CanFocus ? Lit * 0.6f : 0), Look.SmallCorner);
        if (IsHighlighted)
            painter.Frame(area, Look.Accent, Look.Hairline, Look.SmallCorner);
    }
}
