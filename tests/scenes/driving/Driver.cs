using System.Numerics;

namespace Platform;

/// <summary>
/// Drives the program as a person would: by pointer and keys, on what is on screen. Without a window it makes the
/// frames itself; in one, the window hands it the function that makes them.
/// </summary>
public sealed class Driver(Action<float>? makeFrame = null)
{
    private const float FrameSeconds = 1 / 60f;

    private readonly Action<float> makeFrame = makeFrame ?? GameLoop.Step;

    /// <summary>How a picture of the screen is saved; the program that can draw sets it.</summary>
    public static Action<string>? SavePicture { get; set; }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            makeFrame(FrameSeconds);
    }

    public void Wait(double seconds) => Step((int)Math.Ceiling(seconds / FrameSeconds));

    /// <summary>Finds what is shown by its path, its name or its words, in this order.</summary>
    public Widget Find(string what) =>
        TryFind(what)
        ?? throw new DriverException($"There is no \"{what}\" on screen. There is: {WhatIsThere()}.");

    public T Find<T>(string what) where T : Widget =>
        Find(what) as T ?? throw new DriverException($"\"{what}\" is a {Find(what).GetType().Name}, not a {typeof(T).Name}.");

    public bool Sees(string what) => TryFind(what) != null;

    public void Press(string what) => Press(Find(what));

    public void Press(Widget widget)
    {
        Vector2 at = Reach(widget);
        Input.Feed(new InputEvent(InputKind.PointerMove, at));
        Step();
        Input.Feed(new InputEvent(InputKind.PointerDown, at));
        Step();
        Input.Feed(new InputEvent(InputKind.PointerUp, at));
        Step();
    }

    public void Point(string what)
    {
        Input.Feed(new InputEvent(InputKind.PointerMove, Reach(Find(what))));
        Step();
    }

    public void Press(Key key, int times = 1)
    {
        for (int i = 0; i < times; i++)
        {
            if (key is Key.Enter or Key.Space)
                LetSettle();
            Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
            Step();
            Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
            Step();
        }
    }

    public void Hold(Key key, double seconds)
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)key));
        Wait(seconds);
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)key));
        Step();
    }

    /// <summary>Presses a key while another is held.</summary>
    public void Press(Key held, Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)held));
        Press(key);
        Input.Feed(new InputEvent(InputKind.KeyUp, Code: (int)held));
        Step();
    }

    public void Press(PadButton button)
    {
        LetSettle();
        Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)button));
        Step();
        Input.Feed(new InputEvent(InputKind.PadUp, Code: (int)button));
        Step();
    }

    public void Type(string text)
    {
        foreach (System.Text.Rune letter in text.EnumerateRunes())
            Input.Feed(new InputEvent(InputKind.Character, Code: letter.Value));
        Step();
    }

    /// <summary>Turns the wheel over something; a negative number of steps moves down the page.</summary>
    public void Scroll(string what, float steps)
    {
        Input.Feed(new InputEvent(InputKind.Wheel, Reach(Find(what)), Amount: steps));
        Wait(0.3);
    }

    /// <summary>Drags by a distance on the canvas.</summary>
    public void Drag(string what, Vector2 by)
    {
        Vector2 from = Reach(Find(what));
        Drag(from, from + InterfaceHost.ToPixels(by));
    }

    public void Drag(string what, string to)
    {
        Vector2 from = Reach(Find(what));
        Drag(from, InterfaceHost.ToPixels(Find(to).AreaOnCanvas.Centre));
    }

    /// <summary>The words of a text, or of the first text in anything else.</summary>
    public string Read(string what) => WordsOf(Find(what)) ?? "";

    public string WhatIsThere() => string.Join(", ", Words().Take(40));

    /// <summary>Ends the script with these words unless what should be true is true.</summary>
    public void Expect(bool isTrue, string words)
    {
        if (!isTrue)
            throw new DriverException($"It was expected that {words}.");
    }

    public void Picture(string file)
    {
        if (SavePicture == null)
            throw new DriverException("This program can't draw, so there is no picture of it.");
        SavePicture(file);
    }

    /// <summary>As a person looks at a dialog before he answers it.</summary>
    private void LetSettle()
    {
        while (InterfaceHost.IsSettling)
            Step();
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Input.Feed(new InputEvent(InputKind.PointerMove, from));
        Input.Feed(new InputEvent(InputKind.PointerDown, from));
        Step();
        const int Moves = 8;
        for (int i = 1; i <= Moves; i++)
        {
            Input.Feed(new InputEvent(InputKind.PointerMove, Vector2.Lerp(from, to, i / (float)Moves)));
            Step();
        }
        Input.Feed(new InputEvent(InputKind.PointerUp, to));
        Step();
    }

    /// <summary>Brings a widget into view and gives the window's pixel at which a pointer meets it.</summary>
    private Vector2 Reach(Widget widget)
    {
        LetSettle();
        for (var above = widget.Parent as Widget; above != null; above = above.Parent as Widget)
        {
            if (above is not ScrollView view)
                continue;
            view.Reveal(widget);
            Wait(0.3);
        }
        Vector2 at = widget.AreaOnCanvas.Centre;
        Widget? hit = InterfaceHost.WidgetAt(at);
        for (Widget? below = hit; below != null; below = below.Parent as Widget)
        {
            if (below == widget)
                return InterfaceHost.ToPixels(at);
        }
        // Words and pictures let the pointer through to what they stand on.
        for (Widget? below = widget; below != null; below = below.Parent as Widget)
        {
            if (below == hit)
                return InterfaceHost.ToPixels(at);
        }
        if (hit == null)
            return InterfaceHost.ToPixels(at);
        throw new DriverException($"{widget.Path} can't be reached: {hit.Path} lies over it.");
    }

    /// <summary>All that can be seen, but for the named and what is in them.</summary>
    public static List<Widget> Shown(params string[] leftOut)
    {
        List<Widget> found = [];
        foreach (Widget root in InterfaceHost.Roots)
            Collect(root);
        return found;

        void Collect(Widget widget)
        {
            if (!widget.ActiveSelf || !widget.IsAlive || widget.Opacity <= 0 || leftOut.Contains(widget.Name))
                return;
            found.Add(widget);
            foreach (SceneObject child in widget.Children)
            {
                if (child is Widget inner)
                    Collect(inner);
            }
        }
    }

    private static Widget? TryFind(string what)
    {
        foreach (Widget root in InterfaceHost.Roots.Reverse())
        {
            if (root.Find(what) is Widget { IsActive: true } byPath)
                return byPath;
        }
        List<Widget> shown = Shown();
        return shown.FindLast(widget => widget.Name == what)
            ?? shown.FindLast(widget => widget is Text text && text.Plain == what);
    }

    private static IEnumerable<string> Words() => Shown().OfType<Text>().Select(static text => $"\"{text.Plain}\"");

    private static string? WordsOf(Widget widget)
    {
        if (widget is Text text)
            return text.Plain;
        foreach (SceneObject child in widget.Children)
        {
            if (child is Widget { ActiveSelf: true } inner && WordsOf(inner) is { } words)
                return words;
        }
        return null;
    }
}
