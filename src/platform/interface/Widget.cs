namespace Platform;

/// <summary>
/// Something on the flat part of the screen. A widget with no widget above it fills the canvas; any other has its place
/// in its parent. Its children are found by name and carry components like every other object.
/// </summary>
public partial class Widget : SceneObject
{
    /// <summary>
    /// The widgets inside, in the order in which they are drawn. An entry may
    /// be null, so that a page can leave one out in place.
    /// </summary>
    public Widget?[] Content
    {
        init
        {
            foreach (Widget? widget in value)
            {
                if (widget != null)
                    AddChild(widget);
            }
        }
    }

    /// <summary>What happens when it comes into a scene, with all that is in it.</summary>
    public Action? Opened { get; set; }

    /// <summary>Came into a scene, with all that is in it.</summary>
    protected virtual void OnOpened() { }

    /// <summary>Sets a value that changes only how the widget is drawn.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }

    /// <summary>Sets a value that changes sizes or places.</summary>
    protected void ChangeLayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        InvalidateLayout();
    }
}
