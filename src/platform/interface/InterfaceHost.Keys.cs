using System.Numerics;
using System.Text;

namespace Platform;

public static partial class InterfaceHost
{
    private static Vector2 lastStick;

    /// <summary>Does what Escape does: leaves the topmost thing that can be left. Gives whether there was one.</summary>
    public static bool GoBack()
    {
        CollectLayers();
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].IsActive && LastWithBack(layers[i]) is { } widget)
            {
                NotePress();
                Guard.Run(widget, widget.Back!);
                return true;
            }
        }
        return false;
    }

    private static void HandleKeys(InputEvent input)
    {
        TakeKeysFromBelow();
        if (Focused is { IsActive: false })
            SetFocus(null);
        switch (input.Kind)
        {
            // A key that is held must not go on to answer the page that it has opened, nor leave it.
            case InputKind.KeyDown
                when (Key)input.Code is Key.Enter or Key.Space or Key.PadEnter or Key.Escape
                    && !Input.WasPressed((Key)input.Code):
                break;
            case InputKind.KeyDown:
                UsesPad = false;
                HandleKey((Key)input.Code);
                break;
            case InputKind.KeyUp when (Key)input.Code is Key.Enter or Key.Space or Key.PadEnter:
                Focused?.PressUp(isClick: true);
                break;
            case InputKind.Character when Rune.IsValid(input.Code) && !Rune.IsControl(new Rune(input.Code)):
                Focused?.OnCharacter(char.ConvertFromUtf32(input.Code));
                break;
            case InputKind.PadDown when KeysMoveFocus:
                UsesPad = true;
                HandleKey(KeyFor((PadButton)input.Code));
                break;
            case InputKind.PadUp when KeysMoveFocus && (PadButton)input.Code is PadButton.FaceDown or PadButton.FaceLeft:
                Focused?.PressUp(isClick: true);
                break;
            case InputKind.PadAxis when KeysMoveFocus:
                HandleStick((PadAxis)input.Code, input.Amount);
                break;
        }
    }

    /// <summary>What they held down was not let go by the player, and so is no click.</summary>
    private static void ReleaseKeys()
    {
        Focused?.PressUp();
        lastStick = Vector2.Zero;
    }

    private static Key KeyFor(PadButton button) => button switch
    {
        PadButton.Up => Key.Up,
        PadButton.Down => Key.Down,
        PadButton.Left => Key.Left,
        PadButton.Right => Key.Right,
        PadButton.FaceDown => Key.Enter,
        PadButton.FaceLeft => Key.Space,
        PadButton.FaceRight or PadButton.Back => Key.Escape,
        PadButton.LeftShoulder => Key.PageUp,
        PadButton.RightShoulder => Key.PageDown,
        _ => Key.None,
    };

    /// <summary>A stick pushed far over counts as one press of an arrow.</summary>
    private static void HandleStick(PadAxis axis, float amount)
    {
        const float Pushed = 0.6f;
        if (axis is not (PadAxis.LeftX or PadAxis.LeftY))
            return;
        bool isLevel = axis == PadAxis.LeftX;
        float before = isLevel ? lastStick.X : lastStick.Y;
        lastStick = isLevel ? lastStick with { X = amount } : lastStick with { Y = amount };
        if (MathF.Abs(amount) < Pushed || MathF.Abs(before) >= Pushed)
            return;
        HandleKey(isLevel ? amount > 0 ? Key.Right : Key.Left : amount > 0 ? Key.Down : Key.Up);
    }

    private static void HandleKey(Key key)
    {
        if (IsSettling && isSurprise)
            return;
        for (Widget? widget = Focused; widget != null; widget = widget.Parent as Widget)
        {
            if (widget.CanInteract && widget.OnKey(key))
                return;
        }
        if (key == Key.Escape)
        {
            GoBack();
            return;
        }
        if (!KeysMoveFocus)
            return;
        switch (key)
        {
            case Key.Tab:
                FocusNext(Input.Shift ? -1 : 1);
                ShowsFocus = true;
                break;
            case Key.Up or Key.Down or Key.Left or Key.Right:
                FocusTowards(key);
                ShowsFocus = true;
                break;
            case Key.PageUp or Key.PageDown or Key.Home or Key.End:
                ReadOn(key);
                break;
            case Key.Enter or Key.Space or Key.PadEnter when !IsSettling:
                Widget? marked = Focused;
                if (Focused == null && key != Key.Space)
                    SetFocus((ShowsFocus ? LastOf(Stops()) : null) ?? MainOf(Stops()));
                // Whoever has read to the end goes on.
                if (Focused is ScrollView && MainOf(Stops()) is { } main)
                    SetFocus(main);
                ShowsFocus = true;
                if (Focused is { IsPressed: false, CanInteract: true }
                    && (Focused == marked || Focused is not Button { Spends: true }))
                    Focused.PressDown(Focused.Size / 2);
                break;
        }
    }
}
