using System.Numerics;

namespace Platform;

/// <summary>Names of views side by side, one of them chosen.</summary>
public class TabStrip : Widget
{
    private const float Line = 4;

    private readonly List<Tab> tabs = [];
    private readonly Row row;
    private Rect mark;

    public TabStrip(string[]? names = null, int chosen = 0, Action<int>? changed = null)
    {
        AddChild(row = new Row { Name = "Tabs", Gap = 8 });
        Height = Look.ControlHeight;
        SetTabs(names ?? []);
        Chosen = chosen;
        Changed = changed;
    }

    public Action<int>? Changed { get; set; }

    public int Chosen
    {
        get;
        set
        {
            int held = Math.Clamp(value, 0, Math.Max(0, tabs.Count - 1));
            if (field == held)
                return;
            field = held;
            ShowChosen();
            Tell(Changed, held);
        }
    }

    public void SetTabs(string[] names)
    {
        foreach (Tab old in tabs)
        {
            old.SetParent(null);
            old.Destroy();
        }
        tabs.Clear();
        for (int i = 0; i < names.Length; i++)
        {
            int index = i;
            tabs.Add(row.AddChild(new Tab(names[i]) { Name = $"Tab {i}", Clicked = () => Chosen = index }));
        }
        ShowChosen();
    }

    protected internal override bool OnKey(Key key)
    {
        if (key is not (Key.PageUp or Key.PageDown))
            return false;
        Chosen += key == Key.PageDown ? 1 : -1;
        tabs[Chosen].Focus();
        return true;
    }

    protected override void ArrangeContent()
    {
        base.ArrangeContent();
        mark = MarkFor(Chosen);
    }

    protected override void Paint(Painter painter) =>
        painter.Box(new Rect(0, Size.Y - Look.Hairline, Size.X, Look.Hairline), Look.Line.WithAlpha(0.6f));

    protected override void PaintOver(Painter painter)
    {
        if (tabs.Count > 0)
            painter.Box(mark, Look.Accent, Line / 2);
    }

    private Rect MarkFor(int tab)
    {
        if (tabs.Count == 0)
            return Rect.Empty;
        Rect place = tabs[tab].Area;
        return new Rect(place.X + Tab.Side, Size.Y - Line, place.Width - 2 * Tab.Side, Line);
    }

    private void ShowChosen()
    {
        for (int i = 0; i < tabs.Count; i++)
            tabs[i].IsChosen = i == Chosen;
        Rect from = mark;
        if (Scene == null)
            return;
        Tween.Run(this, Look.Calm, t =>
        {
            Rect to = MarkFor(Chosen);
            mark = new Rect(float.Lerp(from.X, to.X, t), to.Y, float.Lerp(from.Width, to.Width, t), Line);
            Repaint();
        }, purpose: "mark");
    }

    private sealed class Tab : Control
    {
        public const float Side = 20;

        private readonly Text label;

        public Tab(string name)
        {
            Padding = (Side, 0);
            AddChild(label = new Text(name, Look.BodyStrong with { Capitals = true }) { Name = "Text" });
        }

        public bool IsChosen { set => label.Colour = value ? Look.Ink : Look.Quiet; }

        protected override float FocusCorner => Look.SmallCorner;

        protected override void Paint(Painter painter)
        {
            if (Lit > 0)
                painter.Box(new Rect(Vector2.Zero, Size).Grow(-4), Look.Raised.WithAlpha(0.6f * Lit), Look.SmallCorner);
        }
    }
}
