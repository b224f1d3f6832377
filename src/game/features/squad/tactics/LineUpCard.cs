/*
 * Draws one place of a line-up with two faces: PlayerInfo for a player and EmptyCard for a free
 * slot. Show and ShowEmpty switch between them, while the marks (abilities, sockets, ShinyGames,
 * Armband, FirstXI) start hidden and are left to the caller to fill and show. The children hold
 * pictures and text; Paint adds the shadow and the edge from IsLifted, FitOfSwap, Lit and the card
 * type. Neither Show nor ShowEmpty touches Fit or FitOfSwap, so a reused card keeps them until the
 * caller changes them.
 */
namespace Zavo;

/// <summary>A card small enough for eleven to stand on a pitch, with its words still large enough to read.</summary>
public sealed class LineUpCard : Control
{
    public const float CardWidth = 144, CardHeight = 160;

    /// <summary>
    /// FooterHeight also lifts the portrait and the armband, so they move along with the name
    /// strip.
    /// </summary>
    private const float Corner = 14, FooterHeight = 36, SlotSize = 24;
    private const int AbilitySlots = 3;

    private static readonly Fill plainEdge = Fill.Slant(Colour.White.WithAlpha(0.85f), Colour.White.WithAlpha(0.3f));
    private static readonly Fill preciousEdge = Fill.Slant(Colour.Hex("#FFF3BF"), Colour.Hex("#D89A2B"));
    /// <summary>
    /// Show measures names in this style, so it has to stay the one they are drawn in.
    /// </summary>
    private static readonly TextStyle words = Look.SmallStrong with { Size = 20 };

    /// <summary>Between the two, and seen on a gold card.</summary>
    private static readonly Colour near = Colour.Lerp(Look.Premium, Look.Bad, 0.5f);

    private readonly Image backing, portrait, flag;
    private readonly Text name;
    private readonly Badge positionBadge;
    /// <summary>
    /// Set by Show and left alone by ShowEmpty, since Paint returns before reading it on an empty
    /// card.
    /// </summary>
    private bool isPrecious;

    public LineUpCard()
    {
        (Width, Height, Anchor) = (CardWidth, CardHeight, Anchor.Centre);
        // Clipping cuts off the portrait, which reaches 8 past the right edge. The armband
        // overhangs too, but is a child of the card itself, or it would be cut as well.
        AddChild(PlayerInfo = new Panel(Look.Raised)
        {
            Name = "PlayerInfo", Corner = Corner, Clips = true, CatchesPointer = false,
            Content =
            [
                new Image { Name = "Backing", WaitsForPicture = true, KeepsAspect = false }.As(out backing),
                new Widget
                {
                    Name = "ImageContainer", Width = 111, Height = 118, Anchor = Anchor.BottomRight,
                    Margin = (0, 0, -8, FooterHeight),
                    Content = [new Image { Name = "PlayerImage", WaitsForPicture = true }.As(out portrait)],
                },
                new Panel(Look.GroundTop.WithAlpha(0.82f))
                {
                    Corner = 0, Height = FooterHeight, Anchor = Anchor.BottomEdge, CatchesPointer = false,
                    Content = [new Text("", words) { Name = "PlayerName", Align = 0.5f, Margin = (5, 0, 5, 2) }.As(out name)],
                },
                new Text("", Look.Figure with { Size = 34, Figures = true })
                {
                    Name = "Rating", Anchor = Anchor.TopLeft, Margin = (8, 3, 0, 0),
                }.As(out Text rating),
                new Badge("")
                {
                    Name = "Position", Height = 26, MinWidth = 0, Padding = (5, 0), Anchor = Anchor.TopLeft,
                    Margin = (5, 41, 0, 0),
                }.As(out positionBadge),
                new Image
                {
                    Name = "PlayerCountry", WaitsForPicture = true, Width = 27, Height = 18, Corner = 3, Anchor = Anchor.TopLeft,
                    Margin = (10, 70, 0, 0),
                }.As(out flag),
                // The pitch says who starts, so the mark is only a line under the name.
                new Panel(Look.Good)
                {
                    Name = "PlayerFirstXI", Width = 32, Height = 5, Corner = 3, Anchor = Anchor.BottomCentre,
                    Margin = (0, 0, 0, -1), CatchesPointer = false,
                }.As(out Widget firstXI).Hidden(),
            ],
        });
        AddChild(EmptyCard = new Column
        {
            Name = "EmptytacticsCard", Gap = 4, Gather = 0.5f, Padding = 8, ContentAnchor = Anchor.TopCentre,
            Content =
            [
                new Icon(Icons.Plus, Look.Accent),
                new Text("", Look.BodyStrong) { Name = "PlayerPosition" }.As(out Text place),
                new Text("", words with { Colour = Look.Quiet }) { Name = "PlayerName" }.As(out Text empty),
            ],
        }.Hidden());
        // Both columns have the same anchor and margin, so an ability lies on the socket of its
        // own row.
        AddChild(EmptyAbilities = Slots("EmptyAbilitySlots", static () => new AbilitySocket(words)));
        AddChild(Abilities = Slots("Abilities", Ability));
        AddChild(ShinyGames = new Badge("", Look.Premium)
        {
            Name = "ShinyGames", Height = 28, MinWidth = 28, Padding = (6, 0), Anchor = Anchor.TopLeft, Margin = (8, 93, 0, 0),
        }.Hidden());
        ShinyGames.Label.Name = "Total";
        // The margin of 36 - 4 = 32 lets it dip 4 into the name strip.
        AddChild(Armband = new Badge("", Look.Premium)
        {
            Name = "Armband", Height = 30, MinWidth = 30, Padding = 0, Anchor = Anchor.BottomRight,
            Margin = (0, 0, -10, FooterHeight - 4),
        }.Hidden());
        (Rating, PositionLabel, FirstXI, PlaceLabel, EmptyLabel) = (rating, positionBadge.Label, firstXI, place, empty);
        PositionLabel.Name = "PlayerPosition";
        // Gives the badge its plain colours. The setter uses PositionLabel, so this can't come
        // before the assignment above.
        Fit = null;
    }

    public Widget PlayerInfo { get; }

    public Widget EmptyCard { get; }

    public Text Rating { get; }

    public Text PositionLabel { get; }

    public Text PlaceLabel { get; }

    public Text EmptyLabel { get; }

    public Widget FirstXI { get; }

    public Widget Abilities { get; }

    public Widget EmptyAbilities { get; }

    public Badge ShinyGames { get; }

    public Badge Armband { get; }

    /// <summary>In the user's hand.</summary>
    public bool IsLifted { get; set => Change(ref field, value); }

    /// <summary>How he does in his place; only what is amiss stands out.</summary>
    public Places.Fit? Fit
    {
        // Good and null look alike here, with a clear badge, unlike in Welcome, where Good has a
        // colour of its own.
        set => (positionBadge.Colour, PositionLabel.Colour) = value switch
        {
            Places.Fit.Near => (near, Look.OnAccent),
            Places.Fit.Wrong => (Look.Bad, Colour.White),
            _ => (Colour.Clear, Look.Ink),
        };
    }

    /// <summary>How a swap with the card in the user's hand would do for the place on the pitch.</summary>
    public Places.Fit? FitOfSwap { get; set => Change(ref field, value); }

    /// <summary>Says whether it has used the key.</summary>
    public Func<Key, bool>? KeyPressed { get; set; }

    /// <summary>
    /// Null means that there is no swap to judge, and Paint then falls back on the card's usual
    /// edge.
    /// </summary>
    private Colour? Welcome => FitOfSwap switch
    {
        Places.Fit.Good => Look.Good,
        Places.Fit.Near => near,
        Places.Fit.Wrong => Look.Bad,
        _ => null,
    };

    protected override float FocusCorner => Corner;

    protected override float Overflow => 56;

    /// <param name="kit">What he wears, if not the shirt of the user's club.</param>
    public void Show(PlayerData record, Kit? kit = null)
    {
        var type = (CardConstants.PlayerCardType)record.CardType;
        // Relies on the order of the enum: Gold and whatever ranks above it get the golden edge.
        isPrecious = type >= CardConstants.PlayerCardType.Gold;
        // The strip leaves 144 - 5 - 5 = 134 for the name. One 140 wide falls back to the shorter
        // form; one of exactly 134 stays, as the test is strict.
        name.Value = record.GetSurname(true);
        // A whole surname says more than an initial and half of one.
        if (new TextLayout(name.Value, words).Size.X > CardWidth - name.Margin.Across)
            name.Value = record.GetSurname(false);
        // This is the player's own position, not that of the slot; how well the two agree comes in
        // through Fit.
        PositionLabel.Value = Helpers.GetPlayerPosString((PlayerPosition)record.Position);
        Rating.Value = $"{record.AdjustedRating}";
        UIController.Instance.LoadSmallPlayerCardBacking(backing, type);
        CardData.SetFlag(record.CountryDataID, flag);
        PlayerPortrait.Load(record, portrait, kit: kit);
        // Marks hidden by an earlier ShowEmpty aren't brought back here; the caller has to show
        // them again.
        PlayerInfo.SetActive(true);
        EmptyCard.SetActive(false);
        Repaint();
    }

    /// <summary>
    /// PlaceLabel and EmptyLabel aren't written here, so they show what the caller has put there.
    /// </summary>
    public void ShowEmpty()
    {
        foreach (Widget part in (Widget[])[PlayerInfo, Abilities, EmptyAbilities, ShinyGames, Armband])
            part.SetActive(false);
        EmptyCard.SetActive(true);
        Repaint();
    }

    /// <summary>
    /// Without a handler the key counts as unused.
    /// </summary>
    protected override bool OnKey(Key key) => KeyPressed?.Invoke(key) ?? false;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        if (EmptyCard.ActiveSelf)
        {
            // The ground grows denser with Lit, from an alpha of 0.55 at 0 to 0.70 at 1.
            painter.Box(area, Look.GroundTop.WithAlpha(0.55f + 0.15f * Lit), Corner);
            // Being lifted decides the colour before the swap does, but the thickness depends on
            // the swap alone: a hairline without one, 5 with one.
            painter.Frame(
                area, IsLifted ? Look.Accent : Welcome ?? Look.Ink.WithAlpha(0.45f), Welcome == null ? Look.Hairline : 5, Corner);
            return;
        }
        painter.Shadow(area, Look.ShadowColour.WithAlpha(0.6f), IsLifted ? 18 : 10, new Vector2(0, IsLifted ? 18 : 8), Corner);
        // The first match wins: in the hand, then the swap, then a precious card, then a plain
        // one. Of these only the plain edge brightens with Lit.
        Fill edge = IsLifted ? Look.Accent
            : Welcome is { } welcome ? welcome
            : isPrecious ? preciousEdge
            : Fill.Lerp(plainEdge, Colour.White, Lit);
        float width = IsLifted || Welcome != null ? 5 : 2.5f + Lit;
        // This is a box larger than the card rather than a frame. The corner grows by the same
        // width to keep the rim even: 14 + 2.5 = 16.5 at rest, 14 + 5 = 19 in the hand.
        painter.Box(area.Grow(width), edge, Corner + width);
    }

    /// <summary>
    /// Takes a function and not a widget, so that each slot gets one of its own. Three slots of 24
    /// without a gap make a column 72 high.
    /// </summary>
    private static Column Slots(string name, Func<Widget> make) => new Column
    {
        Name = name, Gap = 0, Anchor = Anchor.TopRight, Margin = (0, 2, 1, 0), IgnoresPointer = true,
        Content = [.. Enumerable.Range(0, AbilitySlots)
            .Select(_ => new Widget { Width = SlotSize, Height = SlotSize, Content = [make()] })],
    }.Hidden();

    /// <summary>Two figures are wider than the picture they stand on.</summary>
    private static Widget Ability() => new Image
    {
        WaitsForPicture = true,
        Content =
        [
            new Text("", words)
            {
                // At 48 on a picture of 24, it stands out 12 to either side.
                Name = "Duration", Width = 2 * SlotSize, Align = 0.5f, Anchor = Anchor.Centre, Outline = Look.GroundTop,
            },
        ],
    };
}
