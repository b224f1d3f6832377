using System.Numerics;
using Platform;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Tells the game what hands did at the window since the last frame. Keys and gamepad buttons
/// have the same numbers on both sides.
/// </summary>
internal static class WindowInput
{
    private const float SmallestAxisStep = 0.01f;
    private const int MostPads = 4;

    private static readonly Vector2 outside = new(-1);
    private static readonly float[] axes = new float[Enum.GetValues<PadAxis>().Length];
    private static readonly Key[] keys = Enum.GetValues<Key>();
    private static readonly HashSet<Key> keysDown = [];
    private static readonly PadButton[] buttons = Enum.GetValues<PadButton>();
    private static readonly HashSet<PadButton> buttonsDown = [];
    private static Vector2 pointer;

    /// <summary>The gamepad on which a button was pressed last.</summary>
    private static int pad;
    private static bool hadFocus = true, hearsButtons, hadPad;

    /// <summary>Once the window is open.</summary>
    public static void Listen()
    {
        hearsButtons = X11Buttons.Listen(FeedButton) || WindowsButtons.Listen(FeedButton);
        Input.KeyLabels = KeyLabels.Read();
        pointer = outside;
    }

    public static void Feed()
    {
        bool hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus)
            LoseHands(InputKind.FocusLost);
        // The layout may be another one by now.
        if (!hadFocus && hasFocus)
            Input.KeyLabels = KeyLabels.Read();
        hadFocus = hasFocus;
        FeedPointer();
        FeedKeys();
        if (hadPad && !Raylib.IsGamepadAvailable(pad))
            LoseHands(InputKind.PadLost);
        // Behind another window it is that one's.
        if (hasFocus)
            FeedGamepads();
        hadPad = Raylib.IsGamepadAvailable(pad);
    }

    private static void FeedPointer()
    {
        Vector2 at = Raylib.GetMousePosition();
        // Outside the window the library only supposes where it is, and something there would light up.
        MovePointer(Raylib.IsCursorOnScreen() || Input.IsHeld(0) ? at : outside);
        if (!hearsButtons && Raylib.IsMouseButtonPressed(MouseButton.Left))
            FeedButton(at, isDown: true);
        if (!hearsButtons && Raylib.IsMouseButtonReleased(MouseButton.Left))
            FeedButton(at, isDown: false);
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            Input.Feed(new InputEvent(InputKind.Wheel, pointer, Amount: wheel));
    }

    private static void FeedButton(Vector2 at, bool isDown)
    {
        MovePointer(at);
        Input.Feed(new InputEvent(isDown ? InputKind.PointerDown : InputKind.PointerUp, pointer));
    }

    private static void MovePointer(Vector2 inWindow)
    {
        Vector2 at = InPicture(inWindow);
        if (at != pointer)
            Input.Feed(new InputEvent(InputKind.PointerMove, at));
        pointer = at;
    }

    /// <summary>The interface counts in the picture's pixels; some window systems count in larger points.</summary>
    private static Vector2 InPicture(Vector2 inWindow) =>
        inWindow * ((float)Raylib.GetRenderWidth() / Math.Max(1, Raylib.GetScreenWidth()));

    private static void FeedKeys()
    {
        bool switchesScreen = false;
        // The library's queue has every press, also of a key that is up again.
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            if (!Enum.IsDefined((Key)code))
                continue;
            // Asked of the queue, for a quick hand has let go of Alt by now.
            bool isWithAlt = keysDown.Contains(Key.LeftAlt) || keysDown.Contains(Key.RightAlt);
            if ((Key)code == Key.F11 || (Key)code == Key.Enter && isWithAlt)
            {
                // Twice in a frame is as good as never, and the library learns of a new size only between frames.
                switchesScreen = !switchesScreen;
                continue;
            }
            if (!keysDown.Add((Key)code))
                Input.Feed(new InputEvent(InputKind.KeyUp, Code: code));
            Input.Feed(new InputEvent(InputKind.KeyDown, Code: code));
        }
        if (switchesScreen)
            FullScreen.Switch();
        foreach (Key key in keys)
        {
            if (Raylib.IsKeyPressedRepeat((KeyboardKey)key) && keysDown.Contains(key))
                Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
            if (Raylib.IsKeyUp((KeyboardKey)key) && keysDown.Remove(key))
                Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
        }
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            Input.Feed(new InputEvent(InputKind.Character, Code: letter));
    }

    /// <summary>A stick that is still held is told anew later.</summary>
    private static void LoseHands(InputKind how)
    {
        Array.Clear(axes);
        buttonsDown.Clear();
        Input.Feed(new InputEvent(how));
    }

    /// <summary>
    /// Some systems show a single gamepad as two, so what one holds isn't pressed anew on another. The one in use lets go, or a
    /// gamepad that lies on a button would keep it from the rest.
    /// </summary>
    private static void FeedGamepads()
    {
        foreach (PadButton button in buttons)
        {
            var code = (GamepadButton)button;
            for (int any = 0; any < MostPads; any++)
            {
                if (!Raylib.IsGamepadButtonPressed(any, code))
                    continue;
                pad = any;
                if (buttonsDown.Add(button))
                    Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)button));
            }
            if (!Raylib.IsGamepadButtonDown(pad, code) && buttonsDown.Remove(button))
                Input.Feed(new InputEvent(InputKind.PadUp, Code: (int)button));
        }
        if (Raylib.IsGamepadAvailable(pad))
            FeedAxes();
    }

    private static void FeedAxes()
    {
        for (int axis = 0; axis < axes.Length; axis++)
        {
            float amount = Raylib.GetGamepadAxisMovement(pad, (GamepadAxis)axis);
            // A trigger rests at -1 there and at 0 here.
            if (axis >= (int)PadAxis.LeftTrigger)
                amount = (amount + 1) / 2;
            if (MathF.Abs(amount - axes[axis]) < SmallestAxisStep)
                continue;
            axes[axis] = amount;
            Input.Feed(new InputEvent(InputKind.PadAxis, Code: axis, Amount: amount));
        }
    }
}
