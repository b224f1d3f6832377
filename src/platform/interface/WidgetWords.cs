namespace Platform;

public static class WidgetWords
{
    /// <summary>Hands a widget to a variable or member without leaving the sentence that builds the page.</summary>
    public static T As<T>(this T widget, out T name) where T : Widget => name = widget;

    /// <summary>Gives something its behaviour and hands it back, to be shown.</summary>
    public static T On<T>(this Component behaviour, T shown) where T : SceneObject
    {
        shown.Add(behaviour);
        return shown;
    }

    /// <summary>What was in it leaves at once, not only at the end of the frame.</summary>
    public static void Replace(this Widget widget, params Widget[] content)
    {
        foreach (SceneObject old in widget.Children.ToArray())
        {
            old.SetParent(null);
            old.Destroy();
        }
        foreach (Widget added in content)
            widget.AddChild(added);
    }

    public static T Named<T>(this T widget, string name) where T : SceneObject
    {
        widget.Name = name;
        return widget;
    }

    /// <summary>As wide as it is high, for an icon alone.</summary>
    public static T Square<T>(this T button) where T : Button
    {
        (button.Width, button.Padding) = (Look.ControlHeight, 0);
        return button;
    }

    public static T Hidden<T>(this T widget, bool hidden = true) where T : SceneObject
    {
        widget.SetActive(!hidden);
        return widget;
    }
}
