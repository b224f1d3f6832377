namespace Platform;

/// <summary>The top of a page: a way back, its name, and what stands at its right.</summary>
public class PageTitle : Row
{
    public PageTitle(string title, Action? back = null, params Widget?[] right)
    {
        ContentAnchor = Anchor.MiddleLeft;
        Back = back;
        if (back != null)
            AddChild(new Button(icon: Icons.Back, clicked: back) { Name = "Back" }.Square());
        AddChild(Title = new Text(title, Look.PageTitle) { Name = "Title", Grow = 1 });
        foreach (Widget? widget in right)
        {
            if (widget != null)
                AddChild(widget);
        }
    }

    public Text Title { get; }
}
