/*
 * Shows one ability as a label and a button, with the charges left, whether it can be pressed and
 * which key works it. SetAbilityData must come before RefreshContainer, which reads the ability's
 * type from data. RefreshContainer asks the player for the charges left and at the start, then
 * hides the tile at zero or picks the gauge picture for that pair. A callback run every frame
 * swaps the icon while the button is held.
 */
namespace Zavo;

/// <summary>The button of one ability: its name, its sign inside the gauge of its charges, and its key.</summary>
public sealed class SpecialAbilityContainer : Row
{
    private const float Diameter = 128, Awake = 0.7f, Asleep = 0.1f;

    private readonly Widget button;
    private readonly Text text;
    private readonly Image image, chargeImage;
    private readonly Dictionary<string, KeyCap> keyCaps = [];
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
                ],
            },
        ];
        SetInteractable(false);
        Add(new EveryFrame(() => image.Picture = button.IsPressed ? pressedSprite : defaultSprite));
    }

    /// <summary>
    /// Arms are tried from the top, so exact pairs must stand before the wildcards: (1, 3) gives
    /// _oneThird, (1, 2) gives _half, and (1, 1) falls through to _full. With 0 left, or more than
    /// 3, the result is null and the gauge gets no picture.
    /// </summary>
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

    /// <summary>
    /// Shows the default picture at once; from the next frame callback on, the button's pressed
    /// state chooses between the two.
    /// </summary>
    public void SetButtonImages(Picture? defaultSprite, Picture? pressedSprite) =>
        (image.Picture, this.defaultSprite, this.pressedSprite) = (defaultSprite, defaultSprite, pressedSprite);

    /// <summary>Its key depends on its place among the abilities of the player who is steered.</summary>
    public void SetBinding(string key, string padButton)
    {
        // Caps are made once per key and afterwards only switched on or off. The pad arrow of the
        // first call stays on the cap, so a key must keep the same arrow, as it does in the
        // canvas's table.
        if (!keyCaps.ContainsKey(key))
            keyCaps[key] = button.AddChild(new KeyCap(() => key, padButton) { Anchor = Platform.Anchor.BottomRight });
        foreach ((string word, KeyCap cap) in keyCaps)
            cap.SetActive(word == key);
    }

    /// <summary>
    /// The opacity applies to the whole row, label included: 0.7 when it can be pressed, 0.1 when
    /// it can't.
    /// </summary>
    public void SetInteractable(bool interactable) =>
        (button.Interactable, Opacity) = (interactable, interactable ? Awake : Asleep);

    /// <summary>It shows at its strongest, and can't be pressed yet.</summary>
    public void LightUp() => (button.Interactable, Opacity) = (false, 1);

    /// <summary>
    /// Hides the tile at zero but doesn't activate it otherwise; SetAbilitiesToDisplay does that
    /// before it calls this.
    /// </summary>
    public void RefreshContainer(cPlayer player)
    {
        int type = (int)data.AbilityType, left = player.GetChargesForAbility(type);
        if (left == 0)
            SetActive(false);
        else
            SetAbilityCharges(left, player.GetInitialChargesForAbility(type));
    }

    public void SetAbilityCharges(int chargesRemaining, int initialCharges) =>
        chargeImage.Picture = LoadChargeImage(GetChargeSprite_1(chargesRemaining, initialCharges));

    /// <summary>
    /// Gives null when no gauge fits the charges or the table of abilities is not loaded.
    /// </summary>
    private static Picture? LoadChargeImage(ChargeSprite? spriteRef) =>
        spriteRef is { } name ? SpecialAbilityController.SpecialAbilitiesData?.GetChargeSprite(name.ToString()) : null;
}
