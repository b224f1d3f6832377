namespace Zavo;

/// <summary>Where widgets are, and whether the pointer is on them.</summary>
public static class RectUtil
{
    public static bool MouseClickHit(Widget widget) =>
        widget.AreaOnCanvas.Contains(InterfaceHost.ToCanvas(Input.PointerPosition));

    /// <summary>In the window's pixels.</summary>
    public static Rect GetScreenCoordinatesOfCorners(Widget widget)
    {
        Rect area = widget.AreaOnCanvas;
        (Vector2 first, Vector2 size) = (
            InterfaceHost.ToPixels(new Vector2(area.X, area.Y)), InterfaceHost.ToPixels(new Vector2(area.Width, area.Height)));
        return new Rect(first.X, first.Y, size.X, size.Y);
    }
}
