using System.Numerics;

namespace Platform;

/// <summary>
/// Cells side by side, one of them in the middle. It snaps to a cell, may run round in a loop, and may go on by itself.
/// </summary>
public class Carousel : Widget
{
    private const float DotSize = 12, DotGap = 14, DotRoom = 40;

    private readonly List<Widget> cells = [];
    private readonly Widget stage, dots;
    private float place, draggedFrom;
    private double movedAt;

    public Carousel()
    {
        AddChild(stage = new Widget { Name = "Cells", Clips = true, Margin = (0, 0, 0, DotRoom) });
        AddChild(dots = new Dots(this));
        Add(new EveryFrame(GoOnByItself));
    }

    /// <summary>0 takes the whole width for each cell.</summary>
    public float CellWidth { get; set => ChangeLayout(ref field, value); }
    public bool IsLooped { get; set; }
    public bool CanDrag { get; set; } = true;

    /// <summary>0 means that it stays until someone moves it.</summary>
    public float AutoScrollSeconds { get; set; }

    public Action<int>? Changed { get; set; }

    /// <summary>Told of every cell in view as it moves: 0 at the left edge, 0.5 in the middle, 1 at the right.</summary>
    public Action<Widget, float>? CellMoved { get; set; }

    /// <summary>Told when a cell comes into view, and when it leaves.</summary>
    public Action<Widget, bool>? CellShown { get; set; }

    public IReadOnlyList<Widget> Cells => cells;

    public int Current { get; private set; }

    public override bool CanFocus => cells.Count > 1;

    protected internal override bool KeepsKeys => cells.Count > 1;

    protected override bool CatchesByNature => true;

    public void Fill<T>(IEnumerable<T> items, Func<T, Widget> makeCell)
    {
        Clear();
        foreach (T item in items)
            AddCell(makeCell(item));
        dots.InvalidateLayout();
    }

    /// <summary>Shows other items in the cells that are there. Only what is missing is made, and what is too many goes.</summary>
    public void Refill<T>(IReadOnlyCollection<T> items, Func<Widget> makeCell, Action<Widget, T> show)
    {
        RemoveCells(items.Count);
        foreach ((int i, T item) in items.Index())
        {
            if (i == cells.Count)
                AddCell(makeCell());
            show(cells[i], item);
        }
        if (Current >= cells.Count)
            (Current, place) = (0, 0);
        dots.InvalidateLayout();
    }

    public void Clear()
    {
        RemoveCells(0);
        (Current, place) = (0, 0);
    }

    public void GoTo(int cell, float seconds = Look.Calm)
    {
        if (cells.Count == 0)
            return;
        int wanted = IsLooped ? cell : Math.Clamp(cell, 0, cells.Count - 1);
        float from = place;
        movedAt = Clock.RealTime;
        if (seconds <= 0)
            MoveTo(wanted);
        else
            Tween.Run(this, seconds, t => MoveTo(float.Lerp(from, wanted, t)), purpose: "turn");
        int now = (wanted % cells.Count + cells.Count) % cells.Count;
        if (now == Current)
            return;
        Current = now;
        dots.Repaint();
        Tell(Changed, now);
    }

    protected override Vector2 MeasureContent(Vector2 room)
    {
        Vector2 size = Vector2.Zero;
        foreach (Widget cell in cells)
            size = Vector2.Max(size, cell.Measure(room));
        return size + new Vector2(0, DotRoom);
    }

    protected override void ArrangeContent()
    {
        base.ArrangeContent();
        float width = CellWidth > 0 ? CellWidth : stage.Size.X;
        foreach (Widget cell in cells)
            cell.Arrange(new Rect((stage.Size.X - width) / 2, 0, width, stage.Size.Y));
        MoveTo(place);
    }

    protected internal override bool AcceptsDrag(Vector2 moved) =>
        CanDrag && cells.Count > 1 && MathF.Abs(moved.X) > MathF.Abs(moved.Y);

    protected override void OnDragStart(Vector2 onCanvas)
    {
        Tween.Stop(this, "turn");
        draggedFrom = place;
    }

    protected override void OnDrag(Vector2 onCanvas, Vector2 moved) => MoveTo(place - moved.X / Stride);

    protected override void OnDragEnd(Vector2 onCanvas)
    {
        // A short pull is enough to turn to the next one.
        float pulled = place - draggedFrom;
        GoTo((int)(MathF.Abs(pulled) < 0.15f ? MathF.Round(place) : pulled > 0 ? MathF.Ceiling(place) : MathF.Floor(place)));
    }

    protected internal override bool OnKey(Key key)
    {
        int next = (int)MathF.Round(place) + (key == Key.Right ? 1 : -1);
        if (key is not (Key.Left or Key.Right) || !IsLooped && (next < 0 || next >= cells.Count))
            return false;
        GoTo(next);
        return true;
    }

    protected override void OnStateChanged() => Repaint();

    protected override void PaintOver(Painter painter)
    {
        if (IsFocused && InterfaceHost.ShowsFocus)
            PaintFocus(painter, 7, Look.Corner);
    }

    /// <summary>Out of view until it has its place.</summary>
    private void AddCell(Widget cell)
    {
        cell.IgnoresPointer = true;
        cells.Add(stage.AddChild(cell));
    }

    private void RemoveCells(int from)
    {
        foreach (Widget cell in cells.Skip(from))
        {
            cell.SetParent(null);
            cell.Destroy();
        }
        cells.RemoveRange(Math.Min(from, cells.Count), Math.Max(0, cells.Count - from));
    }

    private float Stride => MathF.Max(1, (CellWidth > 0 ? CellWidth : stage.Size.X) + Look.Gap);

    private void MoveTo(float to)
    {
        place = IsLooped ? to : Math.Clamp(to, -0.3f, Math.Max(1, cells.Count) - 0.7f);
        for (int i = 0; i < cells.Count; i++)
        {
            float away = i - place;
            if (IsLooped)
                away -= MathF.Round(away / cells.Count) * cells.Count;
            float share = 0.5f + away * Stride / MathF.Max(1, stage.Size.X);
            float half = cells[i].Size.X / MathF.Max(1, stage.Size.X) / 2;
            cells[i].Offset = new Vector2(away * Stride, 0);
            bool isOut = share + half < 0 || share - half > 1;
            if (cells[i].IgnoresPointer != isOut)
            {
                cells[i].IgnoresPointer = isOut;
                CellShown?.Invoke(cells[i], !isOut);
            }
            if (!isOut && CellMoved != null)
                CellMoved(cells[i], share);
        }
    }

    private void GoOnByItself()
    {
        if (AutoScrollSeconds <= 0 || cells.Count < 2 || IsOver || IsFocused || Clock.RealTime - movedAt < AutoScrollSeconds)
            return;
        int next = (int)MathF.Round(place) + 1;
        GoTo(IsLooped || next < cells.Count ? next : 0);
    }

    /// <summary>One for each cell. A press on one turns to its cell, and doesn't mean the one shown.</summary>
    private sealed class Dots : Widget
    {
        private const float DotStride = DotSize + DotGap;

        private readonly Carousel carousel;
        private float pressedAt;

        public Dots(Carousel carousel)
        {
            (this.carousel, Name, Anchor) = (carousel, "Dots", Anchor.BottomCentre);
            Clicked = Turn;
        }

        protected override Vector2 MeasureContent(Vector2 room) =>
            new(carousel.cells.Count > 1 ? carousel.cells.Count * DotStride : 0, DotRoom);

        protected override void OnDown(Vector2 at) => pressedAt = at.X;

        protected override void Paint(Painter painter)
        {
            for (int i = 0; i < carousel.cells.Count && carousel.cells.Count > 1; i++)
                painter.Oval(
                    new Rect(i * DotStride + DotGap / 2, DotRoom - DotSize - 4, DotSize, DotSize),
                    i == carousel.Current ? Look.Accent : Look.Line);
        }

        /// <summary>Not once round, where it is looped.</summary>
        private void Turn() =>
            carousel.GoTo((int)MathF.Round(carousel.place) + (int)(pressedAt / DotStride) - carousel.Current);
    }
}
