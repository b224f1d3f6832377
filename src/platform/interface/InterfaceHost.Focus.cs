using System.Numerics;
using System.Text;

namespace Platform;

public static partial class InterfaceHost
{
    /// <summary>As long as a page may take to come in before its first button has the focus.</summary>
    private const double ArrivalSeconds = 0.35;

    private const int MostRemembered = 24;

    /// <summary>What had the focus, the last one last, so that a page that comes back has it where it was.</summary>
    private static readonly List<Widget> remembered = [];

    private static Vector2 lastStick;
    private static double focusedAt;

    public static Widget? Focused { get; private set; }

    /// <summary>True while keys or a gamepad are used, so that the ring is drawn.</summary>
    public static bool ShowsFocus
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            Focused?.Repaint();
        }
    }

    /// <summary>The last press came from a gamepad, so that words can name its buttons.</summary>
    public static bool UsesPad { get; private set; }

    public static void SetFocus(Widget? widget)
    {
        if (Focused == widget)
            return;
        Remember(widget);
        Widget? old = Focused;
        Focused = widget;
        // A key lets go of what it leaves; a finger on it still decides for itself.
        if (!Array.Exists(hands, hand => hand.Pressed == old))
            old?.PressUp();
        old?.ChangeFocus(false);
        if (Focused == widget)
            widget?.ChangeFocus(true);
    }

    /// <summary>
    /// While keys are used, something has the focus: on a new page the first, on one that came back what had it before.
    /// </summary>
    internal static void KeepFocus()
    {
        if (Focused is { IsActive: true })
            focusedAt = Clock.RealTime;
        if (!ShowsFocus || !KeysMoveFocus || !TakesInput || Clock.RealTime - focusedAt < ArrivalSeconds)
            return;
        focusedAt = Clock.RealTime;
        List<Widget> all = Focusable();
        if ((LastOf(all) ?? all.Find(static widget => widget.IsFirstFocus) ?? MainButton() ?? all.FirstOrDefault()) is { } found)
            MoveFocus(found);
    }

    private static void Remember(Widget? widget)
    {
        if (widget == null)
            return;
        // Else a bar above all pages would keep the focus from each new one.
        List<Widget> shown = Focusable();
        if (shown.Contains(widget) && roots.Find(root => IsWithin(widget, root)) is { } own)
            remembered.RemoveAll(one => !IsWithin(one, own) && shown.Contains(one));
        remembered.RemoveAll(one => one == widget || !one.IsAlive);
        if (remembered.Count == MostRemembered)
            remembered.RemoveAt(0);
        remembered.Add(widget);
    }

    private static Widget? LastOf(List<Widget> all) => remembered.FindLast(all.Contains);

    /// <summary>Does what Escape does: leaves the topmost thing that can be left. Gives whether there was one.</summary>
    public static bool GoBack()
    {
        CollectLayers();
        for (int i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].IsActive && LastWithBack(layers[i]) is { } widget)
            {
                Guard.Run(widget, widget.Back!);
                return true;
            }
        }
        return false;
    }

    private static void HandleKeys(InputEvent input)
    {
        if (Focused is { IsActive: false })
            SetFocus(null);
        switch (input.Kind)
        {
            // A key that is held must not go on to answer the page that it has opened.
            case InputKind.KeyDown
                when (Key)input.Code is Key.Enter or Key.Space or Key.PadEnter && !Input.WasPressed((Key)input.Code):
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
                ShowsFocus = true;
                FocusNext(Input.Shift ? -1 : 1);
                break;
            case Key.Up or Key.Down or Key.Left or Key.Right:
                FocusTowards(key);
                ShowsFocus = true;
                break;
            case Key.Enter or Key.Space or Key.PadEnter when !IsSettling:
                if (Focused == null && key != Key.Space)
                    SetFocus((ShowsFocus ? LastOf(Focusable()) : null) ?? MainButton());
                ShowsFocus = true;
                if (Focused is { IsPressed: false, CanInteract: true })
                    Focused.PressDown(Focused.Size / 2);
                break;
        }
    }

    /// <summary>None where several could be meant.</summary>
    private static Button? MainButton()
    {
        Button[] main = [.. Focusable().OfType<Button>().Where(static button => button.Kind == ButtonKind.Main)];
        return main is [var only] ? only : Array.Find(main, static button => button.IsFirstFocus);
    }

    private static void FocusNext(int direction)
    {
        List<Widget> all = Focusable();
        if (all.Count == 0)
            return;
        int at = Focused == null ? -1 : all.IndexOf(Focused);
        MoveFocus(at < 0 ? FirstOf(all) : all[(at + direction + all.Count) % all.Count]);
    }

    private static void FocusTowards(Key key)
    {
        List<Widget> all = Focusable();
        if (all.Count == 0)
            return;
        if (Focused == null || !all.Contains(Focused))
        {
            MoveFocus((ShowsFocus ? LastOf(all) : null) ?? FirstOf(all));
            return;
        }
        Vector2 direction = key switch
        {
            Key.Up => -Vector2.UnitY,
            Key.Down => Vector2.UnitY,
            Key.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        };
        Rect from = Focused.AreaOnCanvas;
        Widget? best = null;
        float bestDistance = float.MaxValue;
        foreach (Widget candidate in all)
        {
            float distance = candidate == Focused ? float.MaxValue : DistanceAlong(from, candidate.AreaOnCanvas, direction);
            if (distance < bestDistance)
                (best, bestDistance) = (candidate, distance);
        }
        if (best != null)
            MoveFocus(best);
    }

    /// <summary>How far another box is in a direction; being off to the side counts more than being further on.</summary>
    private static float DistanceAlong(Rect from, Rect to, Vector2 direction)
    {
        bool isLevel = direction.X != 0;
        float ahead = direction switch
        {
            { X: > 0 } => to.X - from.Right,
            { X: < 0 } => from.X - to.Right,
            { Y: > 0 } => to.Y - from.Bottom,
            _ => from.Y - to.Bottom,
        };
        if (ahead < -8)
            return float.MaxValue;
        float aside = isLevel
            ? MathF.Max(0, MathF.Max(to.Y - from.Bottom, from.Y - to.Bottom))
            : MathF.Max(0, MathF.Max(to.X - from.Right, from.X - to.Right));
        float offCentre = isLevel ? MathF.Abs(to.Centre.Y - from.Centre.Y) : MathF.Abs(to.Centre.X - from.Centre.X);
        return MathF.Max(0, ahead) + aside * 3 + offCentre * 0.25f;
    }

    private static void MoveFocus(Widget widget)
    {
        SetFocus(widget);
        for (var above = widget.Parent as Widget; above != null; above = above.Parent as Widget)
            (above as ScrollView)?.Reveal(widget);
    }

    private static Widget FirstOf(List<Widget> all) => all.Find(static widget => widget.IsFirstFocus) ?? all[0];

    /// <summary>
    /// What keys can reach now, in reading order: all of the topmost modal
    /// widget, or of everything when there is none.
    /// </summary>
    private static List<Widget> Focusable()
    {
        CollectLayers();
        Widget? modal = null;
        foreach (Widget layer in layers)
        {
            if (layer.IsActive)
                modal = LastModal(layer) ?? modal;
        }
        List<Widget> found = [];
        if (modal != null)
        {
            CollectFocusable(modal, found);
            return found;
        }
        foreach (Widget root in roots)
            CollectFocusable(root, found);
        return found;
    }

    private static void CollectFocusable(Widget widget, List<Widget> found)
    {
        if (!widget.ActiveSelf || !widget.IsAlive || !widget.Interactable || widget.IgnoresPointer || widget.Opacity <= 0)
            return;
        if (widget.CanFocus && !widget.Size.Equals(Vector2.Zero))
            found.Add(widget);
        foreach (SceneObject child in widget.Children)
        {
            if (child is Widget inner)
                CollectFocusable(inner, found);
        }
    }

    private static Widget? LastModal(Widget widget) => Last(widget, static candidate => candidate.IsModal);

    private static Widget? LastWithBack(Widget widget) => Last(widget, static candidate => candidate.Back != null);

    private static Widget? Last(Widget widget, Func<Widget, bool> test)
    {
        if (!widget.ActiveSelf || !widget.IsAlive)
            return null;
        for (int i = widget.Children.Count - 1; i >= 0; i--)
        {
            if (widget.Children[i] is Widget { Order: null } child && Last(child, test) is { } found)
                return found;
        }
        return test(widget) ? widget : null;
    }
}
