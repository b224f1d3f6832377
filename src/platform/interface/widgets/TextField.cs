using System.Globalization;
using System.Numerics;
using System.Text;

namespace Platform;

/// <summary>One line to write in, with selection, clipboard and a filter for single characters.</summary>
public class TextField : Control
{
    private const float BlinkSeconds = 0.55f, CaretWidth = 3;

    private TextLayout? layout;
    private int caret, mark;
    private float scrolled;
    private bool showsCaret, wasLeft;
    private double lastDown = -1;

    public TextField(string text = "", string placeholder = "")
    {
        Value = text;
        Placeholder = placeholder;
        Height = Look.ControlHeight;
        Padding = (24, 0);
    }

    /// <summary>Gives the character to put in the place of the typed one, or '\0' for none.</summary>
    public delegate char CharacterFilter(string text, int position, char typed);

    public string Value
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            (caret, mark) = (Math.Min(caret, value.Length), Math.Min(mark, value.Length));
            wasLeft = false;
            layout = null;
            Repaint();
            Tell(Changed, value);
        }
    } = "";

    public string Placeholder { get; set => Change(ref field, value); } = "";

    public int MaxLength { get; set; } = int.MaxValue;

    /// <summary>Shows dots in place of the letters.</summary>
    public bool IsSecret { get; set => Change(ref field, value); }

    /// <summary>Marks the field as wrong.</summary>
    public bool HasError { get; set => Change(ref field, value); }

    public CharacterFilter? Filter { get; set; }
    public Action<string>? Changed { get; set; }

    /// <summary>Enter was pressed, or the field was left.</summary>
    public Action<string>? EditEnded { get; set; }

    public Action<string>? Submitted { get; set; }

    public (int Start, int End) Selection => (Math.Min(caret, mark), Math.Max(caret, mark));

    public string SelectedText => Value[Selection.Start..Selection.End];

    public int Caret
    {
        get => caret;
        set => MoveCaret(value, select: false);
    }

    protected internal override float DragThreshold => 4;

    private TextLayout Line =>
        layout ??= new TextLayout(IsSecret ? new string('•', Value.Length) : Value, Look.Body, marks: false);

    public void SelectAll()
    {
        mark = 0;
        MoveCaret(Value.Length, select: true);
    }

    public void Insert(string text)
    {
        foreach (Rune typed in text.EnumerateRunes())
        {
            (int start, int end) = Selection;
            if (IsUnseen(typed) || Value.Length - (end - start) + typed.Utf16SequenceLength > MaxLength)
                continue;
            // An emoji is two characters, and neither may stay alone.
            string kept = string.Concat(typed.ToString().Select(part => Filter?.Invoke(Value, start, part) ?? part));
            if (!kept.Contains('\0'))
                Replace(start, end, kept);
        }
    }

    protected internal override bool AcceptsDrag(Vector2 moved) => MathF.Abs(moved.X) >= MathF.Abs(moved.Y);

    protected override Vector2 MeasureContent(Vector2 room) => new(float.IsFinite(room.X) ? room.X : 400, 34);

    protected override void OnDown(Vector2 at)
    {
        if (InterfaceHost.ShowsFocus)
            return;
        bool isDouble = Clock.RealTime - lastDown < 0.35;
        lastDown = Clock.RealTime;
        MoveCaret(IndexAt(at.X), Input.Shift);
        if (isDouble)
            SelectWord();
    }

    protected override void OnDrag(Vector2 onCanvas, Vector2 moved)
    {
        if (Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse))
            MoveCaret(IndexAt(Vector2.Transform(onCanvas, inverse).X), select: true);
    }

    /// <summary>A page that asks for a name can be typed into at once.</summary>
    protected override void OnOpened()
    {
        if (IsFirstFocus)
            Focus();
    }

    protected override void OnFocusChanged(bool focused)
    {
        if (focused)
        {
            if (InterfaceHost.ShowsFocus)
                SelectAll();
            Blink(true);
            return;
        }
        (mark, scrolled) = (caret, 0);
        showsCaret = false;
        Tween.Stop(this, "caret");
        Repaint();
        Tell(EditEnded, Value);
    }

    protected internal override bool OnCharacter(string character)
    {
        if (Input.Control)
            return false;
        Insert(character);
        return true;
    }

    protected internal override bool OnKey(Key key)
    {
        bool shift = Input.Shift, control = Input.Control;
        if (control && OnLetter(Input.KeyLabels.GetValueOrDefault(key) ?? $"{key}"))
            return true;
        switch (key)
        {
            case Key.Left or Key.Right:
                int direction = key == Key.Right ? 1 : -1;
                if (!shift && mark != caret && !control)
                    MoveCaret(direction > 0 ? Selection.End : Selection.Start, select: false);
                else
                    MoveCaret(control ? WordEdge(direction) : Neighbour(caret, direction), shift);
                return true;
            case Key.Home:
                MoveCaret(0, shift);
                return true;
            case Key.End:
                MoveCaret(Value.Length, shift);
                return true;
            case Key.Backspace or Key.Delete:
                Erase(key == Key.Delete ? 1 : -1, control);
                return true;
            case Key.Enter or Key.PadEnter:
                Tell(Submitted, Value);
                return true;
            // An empty field has nothing to lose, so the key already goes back. So does the second press: who uses keys
            // gets the focus back in between.
            case Key.Escape when Value.Length > 0 && !wasLeft:
                wasLeft = true;
                InterfaceHost.SetFocus(null);
                return true;
            // A blank is written, not pressed.
            case Key.Space:
                return true;
            default:
                return false;
        }
    }

    /// <summary>With Ctrl, by what is printed on the key: a French keyboard has its A elsewhere.</summary>
    private bool OnLetter(string letter)
    {
        switch (letter)
        {
            case "A":
                SelectAll();
                return true;
            case "C" or "X" when !IsSecret:
                if (mark == caret)
                    return true;
                Clipboard.Text = SelectedText;
                if (letter == "X")
                    Erase(0, wholeWord: false);
                return true;
            case "V":
                Insert(Clipboard.Text);
                return true;
            default:
                return false;
        }
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        float alpha = CanInteract ? 1 : 0.4f;
        painter.Box(area, Look.Hollow.WithAlpha(alpha), Look.Corner);
        Colour edge = HasError ? Look.Bad : IsFocused ? Look.Accent : Colour.Lerp(Look.Line, Look.Quiet, Lit * 0.5f);
        painter.Frame(area, edge.WithAlpha(alpha), Look.Hairline, Look.Corner);

        Rect inside = Inside;
        painter.Save();
        painter.Clip(inside.Grow(2));
        if (Value.Length == 0)
        {
            // Beside the caret, which would hide half a letter.
            const float aside = CaretWidth + 1;
            var hint = new TextLayout(Placeholder, Look.Body, inside.Width - aside, 1, marks: false);
            painter.Text(hint, new Vector2(inside.X + aside, (Size.Y - hint.Size.Y) / 2), Look.Quiet.WithAlpha(0.7f * alpha));
        }
        float x = inside.X - scrolled, y = (Size.Y - Line.Size.Y) / 2;
        (int start, int end) = Selection;
        if (start != end)
        {
            float from = Line.CaretAt(start).X, to = Line.CaretAt(end).X;
            painter.Box(new Rect(x + from, y - 2, to - from, Line.Size.Y + 4), Look.Information.WithAlpha(0.45f), 4);
        }
        if (Value.Length > 0)
            painter.Text(Line, new Vector2(x, y), Look.Ink.WithAlpha(alpha));
        if (showsCaret && IsFocused)
            painter.Box(new Rect(x + Line.CaretAt(caret).X, y, CaretWidth, Line.Size.Y), Look.Accent);
        painter.Restore();
    }

    /// <summary>The edge itself shows the focus.</summary>
    protected override void PaintOver(Painter painter) { }

    private int IndexAt(float x) => Line.IndexAt(new Vector2(x - Inside.X + scrolled, 0));

    private void MoveCaret(int to, bool select)
    {
        caret = Math.Clamp(to, 0, Value.Length);
        if (!select)
            mark = caret;
        float x = Line.CaretAt(caret).X, room = MathF.Max(1, Inside.Width - CaretWidth);
        scrolled = Math.Clamp(scrolled, x - room, x);
        scrolled = MathF.Max(0, MathF.Min(scrolled, Line.Size.X - room));
        if (IsFocused)
            Blink(true);
        Repaint();
    }

    private void Replace(int start, int end, string text)
    {
        Value = Value[..start] + text + Value[end..];
        MoveCaret(start + text.Length, select: false);
    }

    private void Erase(int direction, bool wholeWord)
    {
        (int start, int end) = Selection;
        if (start == end && direction != 0)
        {
            int other = wholeWord ? WordEdge(direction) : Neighbour(caret, direction, isBackspace: direction < 0);
            (start, end) = (Math.Min(caret, other), Math.Max(caret, other));
        }
        if (start != end)
            Replace(start, end, "");
    }

    /// <summary>Marks stay with their letter; only Backspace takes them one by one, as they were typed.</summary>
    private int Neighbour(int index, int direction, bool isBackspace = false)
    {
        int next = Math.Clamp(index + direction, 0, Value.Length);
        while (next > 0 && next < Value.Length && (char.IsLowSurrogate(Value[next]) || !isBackspace && IsMark(Value[next])))
            next += direction;
        return next;
    }

    private int WordEdge(int direction)
    {
        int at = caret;
        bool Ends() => direction > 0 ? at >= Value.Length : at <= 0;
        char Next() => Value[direction > 0 ? at : at - 1];
        while (!Ends() && !IsOfWord(Next()))
            at += direction;
        while (!Ends() && IsOfWord(Next()))
            at += direction;
        return at;
    }

    private void SelectWord()
    {
        int start = caret, end = caret;
        while (start > 0 && IsOfWord(Value[start - 1]))
            start--;
        while (end < Value.Length && IsOfWord(Value[end]))
            end++;
        mark = start;
        MoveCaret(end, select: true);
    }

    /// <summary>
    /// Copied texts bring breaks and directions along, as Thai ones do between their words. Marks that shape letters or
    /// emojis stay.
    /// </summary>
    private static bool IsUnseen(Rune typed) => Rune.IsControl(typed) || typed.Value is
        0xAD or 0x200B or 0x200E or 0x200F or (>= 0x2028 and <= 0x202E) or (>= 0x2060 and <= 0x2069) or 0xFEFF;

    /// <summary>Thai writes vowels above and below its letters. The last marks are those of emojis.</summary>
    private static bool IsOfWord(char sign) => char.IsLetterOrDigit(sign) || IsMark(sign);

    private static bool IsMark(char sign) => sign < '\uFE00' && char.GetUnicodeCategory(sign) == UnicodeCategory.NonSpacingMark;

    private void Blink(bool isOn)
    {
        showsCaret = isOn;
        Repaint();
        Tween.Delay(this, BlinkSeconds, () => Blink(!isOn), "caret");
    }
}
