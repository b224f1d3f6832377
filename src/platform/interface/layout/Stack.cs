using System.Numerics;

namespace Platform;

/// <summary>Widgets one after the other. What grows shares the room that is left.</summary>
public abstract class Stack(bool isLevel) : Widget
{
    public float Gap { get; set => ChangeLayout(ref field, value); } = Look.Gap;

    /// <summary>Where the widgets stand together when none of them grows: 0 at the start, 1 at the end.</summary>
    public float Gather { get; set => ChangeLayout(ref field, value); }

    protected override Vector2 MeasureContent(Vector2 room)
    {
        float along = 0, across = 0, growing = 0;
        float gaps = SumOfGaps(), left = Along(room) - gaps;
        foreach (SceneObject child in Children)
        {
            if (child is not Widget { ActiveSelf: true, IgnoresLayout: false } widget)
                continue;
            growing += widget.Grow;
            if (widget.Grow > 0)
                continue;
            Vector2 size = widget.Measure(With(MathF.Max(0, left), Across(room)));
            left -= Along(size);
            along += Along(size);
            across = MathF.Max(across, Across(size));
        }
        foreach (SceneObject child in Children)
        {
            if (growing == 0 || child is not Widget { ActiveSelf: true, IgnoresLayout: false, Grow: > 0 } widget)
                continue;
            Vector2 size = widget.Measure(With(MathF.Max(0, left * widget.Grow / growing), Across(room)));
            along += Along(size);
            across = MathF.Max(across, Across(size));
        }
        return With(along + gaps, across);
    }

    protected override void ArrangeContent()
    {
        Rect inside = Inside;
        float room = Along(inside.Size) - SumOfGaps(), free = room;
        float growing = 0;
        foreach (SceneObject child in Children)
        {
            if (child is not Widget { ActiveSelf: true, IgnoresLayout: false } widget)
                continue;
            growing += widget.Grow;
            if (widget.Grow == 0)
                free -= Along(widget.Measure(With(MathF.Max(0, free), Across(inside.Size))));
        }
        free = MathF.Max(0, free);
        float at = growing > 0 ? 0 : free * Gather;
        foreach (SceneObject child in Children)
        {
            if (child is not Widget { ActiveSelf: true } widget)
                continue;
            if (widget.IgnoresLayout)
            {
                widget.ArrangeIn(inside);
                continue;
            }
            float length =
                widget.Grow > 0
                    ? free * widget.Grow / growing
                    : Along(widget.Measure(With(MathF.Max(0, room), Across(inside.Size))));
            room -= widget.Grow > 0 ? 0 : length;
            ArrangeSlot(widget, new Rect(inside.Position + With(at, 0), With(length, Across(inside.Size))));
            at += length + Gap;
        }
    }

    /// <summary>Fills the slot along the stack and keeps its anchor only across it.</summary>
    private void ArrangeSlot(Widget widget, Rect slot)
    {
        Anchor anchor = widget.Anchor ?? ContentAnchor;
        widget.ArrangeIn(slot, isLevel ? anchor with { Left = 0, Right = 1 } : anchor with { Top = 0, Bottom = 1 });
    }

    private float SumOfGaps()
    {
        int count = 0;
        foreach (SceneObject child in Children)
            count += child is Widget { ActiveSelf: true, IgnoresLayout: false } ? 1 : 0;
        return Gap * Math.Max(0, count - 1);
    }

    private float Along(Vector2 size) => isLevel ? size.X : size.Y;

    private float Across(Vector2 size) => isLevel ? size.Y : size.X;

    private Vector2 With(float along, float across) => isLevel ? new Vector2(along, across) : new Vector2(across, along);
}
