namespace Zavo;

/// <summary>The on-screen controls as they stand on the picture, with their keys.</summary>
internal static class AnalogInputCanvas
{
    private const float Large = 148, Small = 132;

    // Four places around the thumb, from the bottom right corner. Both layouts use them.
    private static readonly Vector2 left = new(-172, -8), upperLeft = new(-172, -172), above = new(-8, -172), corner = default;

    public static Widget Make()
    {
        AnalogInputButton[] offensive =
        [
            Place(new AnalogInputButtonPass(), "Pass", "match-button-pass", Look.Accent, left, Key.J, PadButton.FaceDown),
            Place(new AnalogInputButtonPassSpace(), "Through", "match-button-through", Look.Premium, upperLeft,
                Key.U, PadButton.FaceUp),
            Place(new AnalogInputButtonShoot(), "Shoot", "match-button-shoot", Look.Bad, above, Key.K, PadButton.FaceRight),
            Place(new AnalogInputButtonSprint(), "Sprint", "match-button-sprint", Look.Information, corner,
                Key.LeftShift, PadButton.RightTrigger),
        ];
        AnalogInputButton[] defensive =
        [
            Place(new AnalogInputButtonSwitch(), "Switch", "match-button-switch", Look.Accent, left,
                Key.I, PadButton.LeftShoulder),
            Place(new AnalogInputButtonKeeperCharge(), "KeeperCharge", "match-button-keeper", Look.Premium, upperLeft,
                Key.U, PadButton.FaceUp),
            Place(new AnalogInputButtonSlideTackle(), "SlideTackle", "match-button-slide", Look.Bad,
                above, Key.K, PadButton.FaceRight),
            Place(new AnalogInputButtonTackle(), "PressTackle", "match-button-tackle", Look.Information, corner,
                Key.L, PadButton.FaceLeft),
        ];
        AnalogInputLayout attack = Layout(AnalogInputLayout.Type.Offensive, offensive);
        AnalogInputLayout defence = Layout(AnalogInputLayout.Type.Defensive, defensive);
        var canvas = new Widget
        {
            Content =
            [
                new Widget
                {
                    Name = "Joystick", Anchor = Anchor.BottomLeft, Margin = (72, 0, 0, 48), Width = 184, Height = 212,
                    Content =
                    [
                        new Stick("Movement")
                        {
                            Width = 184, Height = 184, Anchor = Anchor.TopCentre, Layer = SwipeLayer.PitchMarkings,
                            Content = [new Widget { Name = "Joystick Base" }],
                        }.As(out Stick stick),
                        new KeyCap(static () => InputDevice.WithKeys("{W} {A} {S} {D}"), "L") { Anchor = Anchor.BottomCentre },
                    ],
                },
                (Widget)attack.Object,
                (Widget)defence.Object,
                Vorn_SetPeiceInputUI.Make(),
                new Widget { Name = "SpecialAbilities" },
            ],
        };
        AnalogInputJoystick attacking = stick.Add(new AnalogInputJoystick(stick));
        canvas.Add(new AnalogInputController
        {
            Layouts = [attack, defence], OffensiveInputButtons = offensive, DefensiveInputButtons = defensive,
            Joysticks = [attacking], AttackingJoystickController = attacking,
            DefendingJoystickController = stick.Add(new AnalogInputJoystick_Defensive(stick) { Enabled = false }),
        });
        canvas.Add(new GamepadController());
        return canvas;
    }

    private static AnalogInputButton Place(AnalogInputButton button, string name, string words, Colour colour, Vector2 at,
        Key key, PadButton pad)
    {
        (button.TranslationKey, button.Keybind, button.ButtonBind) = (words, key, pad);
        float size = at == corner ? Large : Small;
        return new RoundButton(colour, size, new KeyCap(() => InputDevice.NameOf(key), InputDevice.NameOf(pad)))
        {
            Name = name, Anchor = Anchor.BottomRight, Margin = (0, 0, -at.X, -at.Y), Layer = SwipeLayer.PitchMarkings,
        }.Add(button);
    }

    private static AnalogInputLayout Layout(AnalogInputLayout.Type type, AnalogInputButton[] buttons) => new Widget
    {
        Name = type.ToString(), Anchor = Anchor.BottomRight, Margin = (0, 0, 56, 56), Width = 320, Height = 320,
        Content = [.. buttons.Select(static button => button.uiButton)],
    }.Hidden().Add(new AnalogInputLayout(type, buttons));
}
