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

    private static readonly float[] axes = new float[Enum.GetValues<PadAxis>().Length];
    private static readonly Key[] keys = Enum.GetValues<Key>();
    private static readonly PadButton[] buttons = Enum.GetValues<PadButton>();
    private static Vector2 pointer = new(-1);
    private static bool hadFocus = true;

    public static void Feed()
    {
        bool hasFocus = Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus)
            Input.Feed(new InputEvent(InputKind.FocusLost));
        hadFocus = hasFocus;
        FeedPointer();
        FeedKeys();
        if (Raylib.IsGamepadAvailable(0))
            FeedGamepad();
    }

    private static void FeedPointer()
    {
        // The interface counts in pixels, the window system in points.
        Vector2 at = Raylib.GetMousePosition() * Raylib.GetWindowScaleDPI();
        if (at != pointer)
            Input.Feed(new InputEvent(InputKind.PointerMove, at));
        pointer = at;
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            Input.Feed(new InputEvent(InputKind.PointerDown, at));
        if (Raylib.IsMouseButtonReleased(MouseButton.Left))
            Input.Feed(new InputEvent(InputKind.PointerUp, at));
        float wheel = Raylib.GetMouseWheelMove();
        if (wheel != 0)
            Input.Feed(new InputEvent(InputKind.Wheel, at, Amount: wheel));
    }

    private static void FeedKeys()
    {
        foreach (Key key in keys)
        {
            var code = (KeyboardKey)key;
            if (Raylib.IsKeyPressed(code) || Raylib.IsKeyPressedRepeat(code))
                Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
            if (Raylib.IsKeyReleased(code))
                Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
        }
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            Input.Feed(new InputEvent(InputKind.Character, Code: letter));
    }

    private static void FeedGamepad()
    {
        foreach (PadButton button in buttons)
        {
            var code = (GamepadButton)button;
            if (Raylib.IsGamepadButtonPressed(0, code))
                Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)button));
            if (Raylib.IsGamepadButtonReleased(0, code))
                Input.Feed(new InputEvent(InputKind.PadUp, Code: (int)button));
        }
        for (int axis = 0; axis < axes.Length; axis++)
        {
            float amount = Raylib.GetGamepadAxisMovement(0, (GamepadAxis)axis);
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
