namespace Zavo;

/// <summary>The items of one kind that a decision object has drawn.</summary>
internal sealed class DecisionDrawings(string name)
{
    public const float FullWidth = 0.3f;

    private const int MostItems = 48;

    private readonly SceneObject container = new(name);

    /// <summary>Clears the last drawing. One of too many items stays, and nothing more is drawn.</summary>
    public bool Begin(SceneObject owner)
    {
        if (container.Parent == null)
            owner.AddChild(container);
        if (container.Children.Count > MostItems)
            return false;
        foreach (SceneObject item in container.Children)
            item.Destroy();
        container.SetActive(true);
        return true;
    }

    public LineModel AddLine(Colour colour, string tooltip = "")
    {
        var item = container.AddChild(new SceneObject("Line"));
        if (tooltip.Length > 0)
            item.Add(new TooltipOnHover { tooltipText = tooltip });
        return item.Add(DecisionDrawings.NewLine(colour));
    }

    public IEnumerable<string> Tooltips => container.IsActive
        ? container.Children.Where(static item => item.IsAlive).Select(static item => item.Get<TooltipOnHover>()?.tooltipText)
            .OfType<string>()
        : [];

    public void Hide() => container.SetActive(false);

    internal static LineModel NewLine(Colour colour) => new()
    {
        StartColour = colour, EndColour = colour, StartWidth = FullWidth * 0.4f, EndWidth = FullWidth * 0.4f, LiesFlat = true,
    };
}
