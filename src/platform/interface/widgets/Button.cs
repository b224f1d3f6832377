using System.Numerics;

namespace Platform;

/// <summary>
/// Does something when pressed. It shows a text, an icon, or any content of
/// its own. Actions run in the order in which they were added.
/// </summary>
public class Button : Control
{
    private static readonly TextStyle words = Look.BodyStrong with { Capitals = true };

    private readonly Row face;

    public Button(string text = "", ButtonKind kind = ButtonKind.Plain, Shape? icon = null, Action? clicked = null)
    {
        Clicked = clicked;
        MinHeight = Look.ControlHeight;
        Padding = (32, 12);
        face = new Row
        {
            Name = "Face", Gap = 16, Anchor = Anchor.Centre, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Icon(icon) { Name = "Icon" }.As(out Icon iconWidget).Hidden(icon == null),
                new Text(text, words) { Name = "Text" }.As(out Text label).Hidden(text.Length == 0),
            ],
        };
        (Icon, Label) = (iconWidget, label);
        if (text.Length > 0 || icon != null)
            AddChild(face);
        Kind = kind;
    }

    public Text Label { get; }
    public Icon Icon { get; }

    /// <summary>A press pays, so keys press it only where it has the focus.</summary>
    public virtual bool Spends => false;

    public string Text
    {
        get => Label.Value;
        set
        {
            Label.Value = value;
            Label.SetActive(value.Length > 0);
            if (face.Parent == null && value.Length > 0)
                AddChild(face);
        }
    }

    /// <summary>For names, which are written as their owners write them, and for words that stay as they are.</summary>
    public bool KeepsLetters
    {
        get;
        set
        {
            field = value;
            Style = Style;
        }
    }

    /// <summary>What can be pressed speaks in capitals, whatever its size and colour.</summary>
    public TextStyle Style
    {
        get => Label.Style;
        set
        {
            Label.Style = value with { Capitals = !KeepsLetters };
            ChooseInk();
        }
    }

    public ButtonKind Kind
    {
        get;
        set
        {
            Change(ref field, value);
            if (value == ButtonKind.Main)
                Style = Style with { Weight = FontWeight.Bold };
            ChooseInk();
        }
    }

    /// <summary>In place of the colour of its kind.</summary>
    public Colour? Ink
    {
        get;
        set
        {
            field = value;
            ChooseInk();
        }
    }

    public float Corner { get; set => Change(ref field, value); } = Look.Corner;

    /// <summary>Shown as the chosen one of its group.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            Change(ref field, value);
            ChooseInk();
        }
    }

    protected override float FocusCorner => Corner;
    protected override float ClipCorner => Corner;
    protected override float Overflow => Kind == ButtonKind.Main ? Look.ShadowReach : 12;

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        if (Kind == ButtonKind.Quiet)
        {
            if (Lit > 0 || IsChosen)
                painter.Box(area, Look.Raised.WithAlpha(IsChosen ? 1 : 0.7f * Lit), Corner);
            return;
        }
        if (!CanInteract)
        {
            painter.Box(area, Look.Surface.WithAlpha(0.7f), Corner);
            painter.Frame(area, Look.Line.WithAlpha(0.4f), Look.Hairline, Corner);
            return;
        }
        if (Kind == ButtonKind.Main)
            painter.Shadow(area, Look.ShadowColour, Look.ShadowBlur, Look.ShadowOffset, Corner);
        painter.Box(area, FillNow(), Corner);
        if (Kind == ButtonKind.Plain)
            painter.Frame(area, IsChosen ? Look.Accent : Blend(Look.Line, Look.Quiet, Lit * 0.6f), Look.Hairline, Corner);
    }

    protected override void OnInteractableChanged() => ChooseInk();

    private Fill FillNow()
    {
        Colour colour = Kind switch
        {
            ButtonKind.Main => Look.Accent,
            ButtonKind.Premium => Look.Premium,
            ButtonKind.Danger => Look.Bad,
            _ => Look.Surface,
        };
        if (Kind == ButtonKind.Plain)
            return Blend(Blend(colour, Look.Raised, Lit), Look.Hollow, Sunk * 0.5f);
        Colour top = Blend(Blend(colour, Colour.White, 0.12f + Lit * 0.18f), Colour.Black, Sunk * 0.2f);
        Colour bottom = Blend(Blend(colour, Colour.Black, 0.1f - Lit * 0.08f), Colour.Black, Sunk * 0.2f);
        return Fill.Down(top, bottom);
    }

    private void ChooseInk()
    {
        Colour ink = !CanInteract ? Look.Quiet.WithAlpha(0.5f) : Ink ?? Kind switch
        {
            ButtonKind.Main or ButtonKind.Premium or ButtonKind.Danger => Look.OnAccent,
            ButtonKind.Quiet => Look.Accent,
            _ => Look.Ink,
        };
        Label.Colour = ink;
        Icon.Colour = ink;
    }

    private static Colour Blend(Colour from, Colour to, float t) => Colour.Lerp(from, to, t);
}
