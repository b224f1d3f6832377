using System.Numerics;

namespace Platform;

/// <summary>
/// The one road of everything that hands do. The window, a test and the game's own code feed events; at the start of
/// the next frame they change the state that is asked for here and then reach the interface.
/// </summary>
public static class Input
{
    public const int MaxPointers = 10;

    private static readonly List<InputEvent> waiting = [];
    private static readonly List<InputEvent> now = [];
    private static readonly HashSet<int> keysHeld = [], keysPressed = [], keysReleased = [];
    private static readonly HashSet<int> padHeld = [], padPressed = [], padReleased = [];
    private static readonly float[] axes = new float[Enum.GetValues<PadAxis>().Length];
    private static readonly PointerState[] pointers = new PointerState[MaxPointers];

    private struct PointerState
    {
        public Vector2 Position;
        public bool Held, Pressed, Released;
    }

    /// <summary>Every event as it takes effect, after the interface had it.</summary>
    public static event Action<InputEvent>? Happened;

    /// <summary>May be called from any thread; takes effect at the start of the next frame.</summary>
    public static void Feed(InputEvent input)
    {
        lock (waiting)
            waiting.Add(input);
    }

    /// <summary>Pixels of the window, from the top left.</summary>
    public static Vector2 PointerPosition => pointers[0].Position;

    /// <summary>With multi-touch off, only the first finger counts.</summary>
    public static bool MultiTouch { get; set; } = true;

    public static int TouchCount
    {
        get
        {
            int count = 0;
            foreach (PointerState pointer in pointers)
                count += pointer.Held ? 1 : 0;
            return count;
        }
    }

    /// <summary>What is printed on keys here. A key's own name is that of its place on an American keyboard.</summary>
    public static IReadOnlyDictionary<Key, string> KeyLabels { get; set; } = new Dictionary<Key, string>();

    public static bool IsHeld(int pointer) => pointers[pointer].Held;

    public static bool WasPressed(int pointer) => pointers[pointer].Pressed;

    public static bool WasReleased(int pointer) => pointers[pointer].Released;

    public static bool IsHeld(Key key) => keysHeld.Contains((int)key);

    /// <summary>Went down in this frame.</summary>
    public static bool WasPressed(Key key) => keysPressed.Contains((int)key);

    public static bool WasReleased(Key key) => keysReleased.Contains((int)key);

    public static bool IsHeld(PadButton button) => padHeld.Contains((int)button);

    public static bool WasPressed(PadButton button) => padPressed.Contains((int)button);

    public static bool WasReleased(PadButton button) => padReleased.Contains((int)button);

    /// <summary>From -1 to 1, right and down positive; triggers from 0.</summary>
    public static float Axis(PadAxis axis) => axes[(int)axis];

    public static bool Shift => IsHeld(Key.LeftShift) || IsHeld(Key.RightShift);

    public static bool Control =>
        IsHeld(Key.LeftControl) || IsHeld(Key.RightControl) || IsHeld(Key.LeftSuper) || IsHeld(Key.RightSuper);

    internal static void Advance()
    {
        Forget();
        lock (waiting)
        {
            now.AddRange(waiting);
            waiting.Clear();
        }
        foreach (InputEvent input in now)
        {
            if (input.Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp
                && (input.Code is < 0 or >= MaxPointers || input.Code > 0 && !MultiTouch))
                continue;
            Apply(input);
            InterfaceHost.Handle(input);
            Tell(input);
        }
        now.Clear();
    }

    internal static void Reset()
    {
        lock (waiting)
            waiting.Clear();
        now.Clear();
        Release();
        Forget();
        Array.Clear(pointers);
        MultiTouch = true;
        Happened = null;
    }

    private static void Apply(InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.PointerMove:
                pointers[input.Code].Position = input.Position;
                break;
            case InputKind.PointerDown:
                pointers[input.Code] = new PointerState { Position = input.Position, Held = true, Pressed = true };
                break;
            case InputKind.PointerUp:
                pointers[input.Code].Position = input.Position;
                pointers[input.Code].Released |= pointers[input.Code].Held;
                pointers[input.Code].Held = false;
                break;
            case InputKind.KeyDown:
                if (keysHeld.Add(input.Code))
                    keysPressed.Add(input.Code);
                break;
            case InputKind.KeyUp:
                if (keysHeld.Remove(input.Code))
                    keysReleased.Add(input.Code);
                break;
            case InputKind.PadDown:
                if (padHeld.Add(input.Code))
                    padPressed.Add(input.Code);
                break;
            case InputKind.PadUp:
                if (padHeld.Remove(input.Code))
                    padReleased.Add(input.Code);
                break;
            case InputKind.PadAxis when input.Code >= 0 && input.Code < axes.Length:
                axes[input.Code] = Math.Clamp(input.Amount, -1, 1);
                break;
            case InputKind.PadLost:
                ReleasePad();
                break;
            case InputKind.FocusLost:
                Release();
                break;
        }
    }

    private static void Tell(InputEvent input)
    {
        try
        {
            Happened?.Invoke(input);
        }
        catch (Exception exception)
        {
            Guard.Report(null, exception);
        }
    }

    /// <summary>The window no longer tells what is let go while another one has the keyboard, so all is let go now.</summary>
    private static void Release()
    {
        keysReleased.UnionWith(keysHeld);
        keysHeld.Clear();
        ReleasePad();
        for (int i = 0; i < pointers.Length; i++)
        {
            pointers[i].Released |= pointers[i].Held;
            pointers[i].Held = false;
        }
    }

    private static void ReleasePad()
    {
        padReleased.UnionWith(padHeld);
        padHeld.Clear();
        Array.Clear(axes);
    }

    private static void Forget()
    {
        keysPressed.Clear();
        keysReleased.Clear();
        padPressed.Clear();
        padReleased.Clear();
        for (int i = 0; i < pointers.Length; i++)
            pointers[i].Pressed = pointers[i].Released = false;
    }
}
