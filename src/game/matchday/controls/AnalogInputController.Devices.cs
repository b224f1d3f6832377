namespace Zavo;

/// <summary>Keys and gamepad push the stick and press the buttons as a thumb would.</summary>
public sealed partial class AnalogInputController
{
    private const float DeadStick = 0.2f;

    private bool isPushed;

    /// <summary>False while they belong to a dialog or a page.</summary>
    public bool TakesKeys { get; private set; }

    /// <summary>Right and down are positive.</summary>
    private static Vector2 DeviceStick
    {
        get
        {
            var stick = new Vector2(Input.Axis(PadAxis.LeftX), Input.Axis(PadAxis.LeftY));
            return AnalogInputConfig.EnableGamepad && stick.Length() >= DeadStick
                ? stick
                : new Vector2(Held(Key.D, Key.Right) - Held(Key.A, Key.Left), Held(Key.S, Key.Down) - Held(Key.W, Key.Up));

            static int Held(Key key, Key arrow) => Input.IsHeld(key) || Input.IsHeld(arrow) ? 1 : 0;
        }
    }

    /// <summary>As it arrives, so that the match takes it in this frame, and a press shorter than a frame counts.</summary>
    private void Hear(InputEvent input)
    {
        InputDevice.Note(input);
        if (input.Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp)
            return;
        if (input.Kind == InputKind.PadLost && TakesKeys && InputDevice.IsGamepad)
            MatchOverlayLayout.PauseOrResume();
        PushStick();
        foreach (AnalogInputLayout layout in Layouts)
        {
            foreach (AnalogInputButton button in layout.Buttons)
                button.Hear(input, TakesKeys);
        }
    }

    private void FollowDevices(bool takesKeys)
    {
        if (takesKeys != TakesKeys)
            InterfaceHost.KeysMoveFocus = !takesKeys;
        // No button answers them any more, so none shows that it would.
        if (takesKeys && !TakesKeys)
            InterfaceHost.SetFocus(null);
        TakesKeys = takesKeys;
        PushStick();
    }

    private void PushStick()
    {
        Vector2 stick = TakesKeys ? DeviceStick : Vector2.Zero;
        if (stick != Vector2.Zero || isPushed)
            Joysticks[0].Widget.Push(stick);
        isPushed = stick != Vector2.Zero;
    }
}
