namespace Platform;

/// <summary>
/// What a page shows in place of its content while there is none: what is missing or happening, and what to do now.
/// </summary>
public class Notice : Column
{
    private Notice(Widget sign, string title, string words, string action, Action? clicked)
    {
        Gap = 16;
        (Grow, Gather) = (1, 0.5f);
        ContentAnchor = Anchor.TopCentre;
        MaxWidth = 640;
        AddChild(sign);
        AddChild(new Text(title, Look.Section) { Name = "Title", Align = 0.5f });
        AddChild(new Text(words, Look.Body with { Colour = Look.Quiet })
        {
            Name = "Words", Align = 0.5f, MaxLines = 4,
        }.Hidden(words.Length == 0));
        if (clicked != null)
            AddChild(new Button(action, clicked: clicked) { Name = "Action", Margin = (0, 8, 0, 0) });
    }

    public static Notice Empty(string title, string words, string action = "", Action? clicked = null, Shape? icon = null) =>
        new(new Disc(icon ?? Icons.Ball, Look.Quiet, 96), title, words, action, clicked);

    public static Notice Waiting(string title, string words = "") => new(new Spinner(72), title, words, "", null);
}
