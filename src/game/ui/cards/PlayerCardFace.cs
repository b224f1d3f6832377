using static Zavo.CardConstants;

namespace Zavo;

/// <summary>
/// What is seen of a player's card: its backing, the portrait, and the figures and signs on it. Tutorials and clips find
/// the parts by their names, which differ a little between the kinds.
/// </summary>
public sealed class PlayerCardFace : QuonButton
{
    private const int AbilitySlots = 2;

    private static readonly Fill plainEdge = Fill.Slant(Colour.White.WithAlpha(0.85f), Colour.White.WithAlpha(0.35f));
    private static readonly Fill preciousEdge = Fill.Slant(Colour.Hex("#FFF3BF"), Colour.Hex("#D89A2B"));

    private readonly float unit;
    private Image? back;

    /// <summary>The small card is 216 x 304; the large ones are the same shape at 1.75 times the size, with attributes.</summary>
    public PlayerCardFace(CardSize size) : base(kind: ButtonKind.Quiet)
    {
        bool isLarge = size is CardSize.Large or CardSize.LargeWorldClass;
        unit = isLarge ? 1.75f : 1;
        (Width, Height, Padding, Clips, Corner) = (SizeOf(size).X, SizeOf(size).Y, 0, true, 16 * unit);

        AddChild(Backing = new Image { WaitsForPicture = true, Name = "Backing", KeepsAspect = false });
        // As high as the portrait is at this width, so that its shoulders stand on the footer.
        const float PortraitWidth = 176, PortraitHeight = PortraitWidth * 320 / 300;
        AddChild(new Widget
        {
            Name = "ImageContainer", Width = PortraitWidth * unit, Height = PortraitHeight * unit, Anchor = Anchor.BottomRight,
            Margin = (0, 0, -4 * unit, FooterHeight),
            Content = [new Image { WaitsForPicture = true, Name = "PlayerImage" }.As(out Image portrait)],
        });
        AddChild(Shine = new CardShine { Name = "Shine" }.Hidden());
        PointerEntered = Shine.Sweep;
        AddChild(MakeFooter(out Text name));
        AddChild(RatingGroup = MakeRating(out Image outer, out Image inner, out Text rating));
        AddChild(PositionLabel = new Text("", Strong(20))
        {
            Name = "PlayerPosition", Anchor = Anchor.TopLeft, Margin = At(16, 72),
        });
        AddChild(MakeFlag(size, out Image flag));
        AddChild(FirstXI = new Panel(Look.Good)
        {
            Name = "PlayerFirstXI", Width = 28 * unit, Height = 28 * unit, Corner = 14 * unit, Anchor = Anchor.TopRight,
            Margin = 12 * unit,
            Content = [new Icon(Icons.Check, Look.OnAccent) { Width = 20 * unit, Height = 20 * unit }],
        }.Hidden());
        AddChild(Abilities = MakeSlots("Abilities", filled: true));
        AddChild(EmptyAbilities = MakeSlots("EmptyAbilitySlots", filled: false));
        AddChild(ShinyGames = new Badge("", Look.Premium)
        {
            Name = "ShinyGames", Anchor = Anchor.TopRight, Margin = (0, 48 * unit, 12 * unit, 0),
        }.Hidden());
        ShinyTotal = ((Badge)ShinyGames).Label;
        ShinyTotal.Name = "Total";
        (Portrait, PlayerName, OuterHexagon, InnerHexagon, Rating, Flag) = (portrait, name, outer, inner, rating, flag);
        if (isLarge)
            Attributes = MakeAttributes();
    }

    public Image Backing { get; }
    public CardShine Shine { get; }
    public Image Portrait { get; }
    public Text PlayerName { get; }
    public Text PositionLabel { get; }
    public Widget RatingGroup { get; }
    public Image OuterHexagon { get; }
    public Image InnerHexagon { get; }
    public Text Rating { get; }
    public Image Flag { get; }
    public Widget FirstXI { get; }
    public Widget Abilities { get; }
    public Widget EmptyAbilities { get; }
    public Widget ShinyGames { get; }
    public Text ShinyTotal { get; }

    /// <summary>From gold on.</summary>
    public bool IsPrecious { get; set => Change(ref field, value); }

    /// <summary>Six on a large card, none on a small one.</summary>
    public CardAttribute[] Attributes { get; } = [];

    /// <summary>About its long axis: at 180 it shows its back.</summary>
    public float FlipDegrees
    {
        get;
        set
        {
            field = value;
            float facing = MathF.Cos(float.DegreesToRadians(value));
            ScaleAcross = MathF.Max(MathF.Abs(facing), 0.02f);
            back ??= AddChild(new Image(Resources.Load<Picture>("PlayerCardBack")) { Name = "CardBack", KeepsAspect = false });
            back.SetActive(facing < 0);
        }
    }

    /// <summary>One that is only to be looked at has nothing for keys.</summary>
    public override bool CanFocus => Clicked != null;

    public static Vector2 SizeOf(CardSize size) =>
        new Vector2(216, 304) * (size is CardSize.Large or CardSize.LargeWorldClass ? 1.75f : 1);

    private float FooterHeight => unit > 1 ? 98 * unit : 56;

    /// <summary>A card with its behaviour, as the templates give it.</summary>
    public static PlayerCardFace Create(CardSize size)
    {
        var face = new PlayerCardFace(size) { Name = $"{size}PlayerCard" };
        face.Add<PlayerCardBase>(size switch
        {
            CardSize.Large => new PlayerCardLarge(face),
            CardSize.LargeWorldClass => new PlayerCardWorldClass(face),
            _ => new PlayerCardSmall(face),
        });
        return face;
    }

    public void ToggleAttributes(bool enabled)
    {
        foreach (CardAttribute attribute in Attributes)
            attribute.SetActive(enabled);
    }

    /// <summary>An edge of light over all that is on the card; on precious ones of gold.</summary>
    protected override void PaintOver(Painter painter)
    {
        Fill edge = IsPrecious ? preciousEdge : plainEdge;
        painter.Frame(new Rect(Vector2.Zero, Size), edge, (IsPrecious ? 3.5f : 2.5f) * unit, Corner);
        if (Clicked != null)
            painter.Box(new Rect(Vector2.Zero, Size), Colour.White.WithAlpha(0.08f * Lit), Corner);
        base.PaintOver(painter);
    }

    private Panel MakeFooter(out Text name) => new(Look.GroundTop.WithAlpha(0.72f))
    {
        Name = "PlayerInfoBar", Corner = 0, Height = FooterHeight, Anchor = Anchor.BottomEdge, CatchesPointer = false,
        Content =
        [
            new Text("", Strong(22))
            {
                Name = "PlayerName", Align = 0.5f, Anchor = Anchor.TopEdge, Margin = (10 * unit, 12 * unit),
            }.As(out name),
        ],
    };

    private Widget MakeRating(out Image outer, out Image inner, out Text rating) => new()
    {
        Name = "PlayerRating", Anchor = Anchor.TopLeft, Margin = At(18, 14),
        Content =
        [
            new Image
            {
                WaitsForPicture = true, IgnoresLayout = true, Name = "Outer", Anchor = Anchor.Fill, Margin = -12 * unit,
            }.As(out outer),
            new Widget
            {
                Name = "InnerContainer",
                Content =
                [
                    new Image { WaitsForPicture = true, IgnoresLayout = true, Name = "Inner" }.As(out inner),
                    new Text("", Strong(38) with { Weight = FontWeight.Bold }) { Name = "Rating" }.As(out rating),
                ],
            },
        ],
    };

    private Widget MakeFlag(CardSize size, out Image flag)
    {
        flag = new Image
        {
            WaitsForPicture = true, Name = "PlayerCountry", Width = 33 * unit, Height = 22 * unit, Corner = 3 * unit,
        };
        (Anchor topLeft, Edges place) = (Anchor.TopLeft, At(16, 100));
        if (size == CardSize.Small)
        {
            (flag.Anchor, flag.Margin) = (topLeft, place);
            return flag;
        }
        return new Widget { Name = "PlayerInformation", Anchor = topLeft, Margin = place, Content = [flag] };
    }

    private Widget MakeSlots(string name, bool filled)
    {
        // Each keeps its place, whichever of them are shown.
        var slots = new Widget
        {
            Name = name, Width = 30 * unit, Height = 66 * unit, Anchor = Anchor.TopLeft, Margin = At(16, 130),
            IgnoresPointer = true,
        };
        for (int i = 0; i < AbilitySlots; i++)
        {
            Widget slot = filled
                ? new Image
                {
                    WaitsForPicture = true,
                    Content =
                    [
                        new Text("", Strong(20))
                        {
                            Name = "Duration", Width = 40 * unit, Anchor = Anchor.MiddleLeft, Margin = (36 * unit, 0, 0, 0),
                        },
                    ],
                }
                : new AbilitySocket(Strong(20));
            (slot.Name, slot.Width, slot.Height) = ($"Slot{i}", 30 * unit, 30 * unit);
            (slot.Anchor, slot.Margin) = (Anchor.TopLeft, At(0, i * 36));
            slots.AddChild(slot.Hidden());
        }
        return slots;
    }

    private CardAttribute[] MakeAttributes()
    {
        var made = new CardAttribute[CardAttributes.Count];
        var sides = new Row
        {
            Name = "Attributes", Gap = 0, Height = 48 * unit, Anchor = Anchor.BottomEdge, Margin = (12, 0, 12, 8),
        };
        for (int side = 0; side < 2; side++)
        {
            var half = sides.AddChild(new Row { Name = side == 0 ? "left" : "right", Gap = 0, Grow = 1 });
            for (int i = 0; i < 3; i++)
                made[side * 3 + i] = half.AddChild(new CardAttribute { Name = $"Attribute{i}", Grow = 1 });
        }
        AddChild(sides);
        return made;
    }

    private TextStyle Strong(float size) => Look.BodyStrong with { Size = size * unit };

    private Edges At(float left, float top) => (left * unit, top * unit, 0, 0);
}
