using System.Numerics;

namespace Platform;

/// <summary>One choice out of a list that opens below it, or above it where there is no room.</summary>
public class DropDown : Control
{
    /// <summary>Above pages, dialogs and toasts.</summary>
    private const int ListOrder = 900;
    private const int MostRows = 7;

    private readonly List<string> options = [];
    private readonly HashSet<int> locked = [];
    private readonly Text label;
    private Widget? list;

    public DropDown(string[]? options = null, int chosen = 0, Action<int>? changed = null)
    {
        MinHeight = Look.ControlHeight;
        Padding = (24, 12, 64, 12);
        label = new Text { Name = "Label" };
        AddChild(label);
        SetOptions(options ?? [], chosen);
        Changed = changed;
    }

    public Action<int>? Changed { get; set; }

    public IReadOnlyList<string> Options => options;

    /// <summary>Said while nothing is chosen.</summary>
    public string Placeholder { get; set { field = value; Show(); } } = "Choose";

    /// <summary>-1 while nothing is chosen.</summary>
    public int Chosen
    {
        get;
        set
        {
            int held = value >= 0 && value < options.Count ? value : -1;
            if (field == held)
                return;
            field = held;
            Show();
            Tell(Changed, held);
        }
    } = -1;

    public bool IsOpen => list != null;

    public void SetOptions(IEnumerable<string> texts, int chosen = 0)
    {
        Close();
        options.Clear();
        options.AddRange(texts);
        locked.Clear();
        SetQuietly(chosen);
    }

    public void SetQuietly(int chosen)
    {
        (Action<int>? told, Changed) = (Changed, null);
        Chosen = chosen;
        Changed = told;
        Show();
    }

    /// <summary>A locked option is shown and can't be chosen.</summary>
    public void SetLocked(int option, bool isLocked)
    {
        if (isLocked)
            locked.Add(option);
        else
            locked.Remove(option);
    }

    public void Open()
    {
        if (IsOpen || options.Count == 0 || !CanInteract)
            return;
        Rect place = AreaOnCanvas;
        float wanted = Math.Min(options.Count, MostRows) * Option.RowHeight + 16;
        bool opensUp = place.Bottom + wanted > InterfaceHost.CanvasSize.Y - 16 && place.Y > wanted;
        var rows = new Column { Gap = 0, Content = [.. options.Select(MakeOption)] };
        list = new Widget
        {
            Name = "List", Order = ListOrder, IgnoresLayout = true, IsModal = true, Back = Close,
            // Anything pressed beside the list only closes it.
            Content =
            [
                new Widget { Name = "Beside", Width = 9999, Height = 9999, Anchor = Anchor.Centre, PointerPressed = Close },
                new Panel(Look.Raised)
                {
                    Name = "Panel", Floats = true, Edge = Look.Line, Padding = 8, Height = wanted, Margin = (0, 8),
                    Anchor = opensUp ? Anchor.TopEdge : Anchor.BottomEdge, Pivot = new Vector2(0.5f, opensUp ? 1 : 0),
                    Content = [new ScrollView { Scrolled = rows }.As(out ScrollView view)],
                }.As(out Panel panel),
            ],
        };
        AddChild(list);
        list.Margin = (-Padding.Left, -Padding.Top, -Padding.Right, -Padding.Bottom);
        panel.Opacity = 0;
        panel.FadeTo(1);
        Repaint();
        if (Chosen >= 0 && rows.Children[Chosen] is Option current)
        {
            view.Reveal(current);
            current.Focus();
        }
    }

    public void Close()
    {
        if (list == null)
            return;
        list.Destroy();
        list.SetActive(false);
        list = null;
        Repaint();
        if (Scene != null)
            Focus();
    }

    protected override void OnClick()
    {
        if (IsOpen)
            Close();
        else
            Open();
    }

    protected override void OnInteractableChanged() => Show();

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        painter.Box(area, CanInteract ? Colour.Lerp(Look.Surface, Look.Raised, Lit) : Look.Surface.WithAlpha(0.7f), Look.Corner);
        painter.Frame(area, IsOpen ? Look.Accent : Look.Line.WithAlpha(CanInteract ? 1 : 0.4f), Look.Hairline, Look.Corner);
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(1.2f) * Matrix3x2.CreateTranslation(Size.X - 54, Size.Y / 2 - 14.4f));
        painter.Stroke(IsOpen ? Icons.Up : Icons.Down, CanInteract ? Look.Quiet : Look.Quiet.WithAlpha(0.4f), 2.2f);
        painter.Restore();
    }

    private Option MakeOption(string text, int index) => new(text, index == Chosen)
    {
        Name = $"Item {index}", Interactable = !locked.Contains(index), IsFirstFocus = index == Chosen,
        Clicked = () =>
        {
            Close();
            Chosen = index;
        },
    };

    private void Show()
    {
        label.Value = Chosen >= 0 ? options[Chosen] : Placeholder;
        label.Colour = !CanInteract ? Look.Quiet.WithAlpha(0.5f) : Chosen >= 0 ? Look.Ink : Look.Quiet;
    }

    private sealed class Option : Control
    {
        public const float RowHeight = 64;

        private readonly bool isChosen;
        private readonly Text label;

        public Option(string text, bool isChosen)
        {
            this.isChosen = isChosen;
            Height = RowHeight;
            Padding = (16, 0, 56, 0);
            AddChild(label = new Text(text, isChosen ? Look.BodyStrong : Look.Body) { Name = "Text" });
        }

        protected override float FocusCorner => Look.SmallCorner;

        protected override void OnInteractableChanged() => label.Colour = Interactable ? Look.Ink : Look.Quiet.WithAlpha(0.5f);

        protected override void Paint(Painter painter)
        {
            var area = new Rect(default, Size);
            float lit = MathF.Max(Lit, IsFocused && InterfaceHost.ShowsFocus ? 1 : 0);
            if (lit > 0 && Interactable)
                painter.Box(area, Look.Line.WithAlpha(0.8f * lit), Look.SmallCorner);
            if (!isChosen && Interactable)
                return;
            painter.Save();
            painter.Transform(Matrix3x2.CreateTranslation(Size.X - 44, Size.Y / 2 - 12));
            painter.Stroke(
                Interactable ? Icons.Check : Icons.Lock, Interactable ? Look.Accent : Look.Quiet.WithAlpha(0.6f), 2.4f);
            painter.Restore();
        }

        /// <summary>The row's own light shows the focus.</summary>
        protected override void PaintOver(Painter painter) { }
    }
}
