namespace Zavo;

/// <summary>The button of one ability: its name, its sign inside the gauge of its charges, and its key.</summary>
public sealed class SpecialAbilityContainer : Row
{
    private const float Diameter = 128, Awake = 0.7f, Asleep = 0.1f;

    private static readonly Shape arrow = new("M4 12 L20 12 M13 5 L20 12 L13 19");

    private readonly Widget button;
    private readonly Text text, key;
    private readonly Image image, chargeImage;
    private readonly Icon padArrow;
    private SpecialAbilityDataObj data = null!;
    private Picture? defaultSprite, pressedSprite;

    public SpecialAbilityContainer()
    {
        (Gap, ContentAnchor) = (12, Platform.Anchor.MiddleLeft);
        Content =
        [
            new Panel(Look.GroundTop)
            {
                Name = "Label", Padding = (16, 8), Corner = Look.SmallCorner, CatchesPointer = false,
                Content = [text = new Text("", Look.SmallStrong) { Name = "Text", MaxWidth = 300 }],
            },
            button = new Widget
            {
                Name = "Button", Width = Diameter, Height = Diameter, Layer = "PitchMarkings",
                Content =
                [
                    chargeImage = new Image { Name = "Charges", WaitsForPicture = true },
                    image = new Image { Name = "Image", Margin = 14, WaitsForPicture = true },
                    new Panel(Look.Ink)
                    {
                        Name = "Key", Anchor = Platform.Anchor.BottomRight, Width = 40, Height = 40, Corner = 10,
                        CatchesPointer = false,
                        Content =
                        [
                            key = new Text("", Look.BodyStrong) { Colour = Look.GroundTop, Align = 0.5f },
                            padArrow = new Icon(arrow, Look.GroundTop)
                            {
                                Anchor = Platform.Anchor.Centre, Width = 28, Height = 28
                            },
                        ],
                    },
                ],
            },
        ];
        SetInteractable(false);
        Add(new EveryFrame(Follow));
    }

    public ChargeSprite? Gauge { get; private set; }

    public static ChargeSprite? GetChargeSprite_1(int chargesRemaining, int initialCharges) =>
        (chargesRemaining, initialCharges) switch
        {
            (1, 3) => ChargeSprite._oneThird,
            (1, 2) => ChargeSprite._half,
            (1, _) => ChargeSprite._full,
            (2, 3) => ChargeSprite._twoThirds,
            (2, _) => ChargeSprite._twoHalfs,
            (3, _) => ChargeSprite._threeThirds,
            _ => null,
        };

    public Widget GetButton() => button;

    public SpecialAbilityDataObj GetData() => data;

    public void SetAbilityData(SpecialAbilityDataObj data)
    {
        this.data = data;
        SetText(data.Name);
        SetButtonImages(data.ButtonImage, data.PressedButtonImage);
    }

    public void SetText(string text) => this.text.Value = text;

    public void SetButtonImages(Picture? defaultSprite, Picture? pressedSprite) =>
        (image.Picture, this.defaultSprite, this.pressedSprite) = (defaultSprite, defaultSprite, pressedSprite);

    public void SetBinding(string keyWord, float arrowDegrees) => (key.Value, padArrow.TurnDegrees) = (keyWord, arrowDegrees);

    public void SetInteractable(bool interactable) =>
        (button.Interactable, Opacity) = (interactable, interactable ? Awake : Asleep);

    public void RefreshContainer(cPlayer player)
    {
        int type = (int)data.AbilityType, left = player.GetChargesForAbility(type);
        if (left == 0)
            SetActive(false);
        else
            SetAbilityCharges(left, player.GetInitialChargesForAbility(type));
    }

    public void SetAbilityCharges(int chargesRemaining, int initialCharges) =>
        chargeImage.Picture = LoadChargeImage(Gauge = GetChargeSprite_1(chargesRemaining, initialCharges));

    private static Picture? LoadChargeImage(ChargeSprite? spriteRef) =>
        spriteRef is { } name ? SpecialAbilityController.SpecialAbilitiesData?.GetChargeSprite(name.ToString()) : null;

    private void Follow()
    {
        image.Picture = button.IsPressed ? pressedSprite : defaultSprite;
        key.SetActive(!InputDevice.IsGamepad);
        padArrow.SetActive(InputDevice.IsGamepad);
    }
}
