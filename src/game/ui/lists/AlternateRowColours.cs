namespace Zavo;

/// <summary>Colours the rows of a list in turn. While a row says that there is nothing to list, the others are hidden.</summary>
public sealed class AlternateRowColours : Component
{
    private static readonly string[] placeholders = ["NoPlayerInfo", "NoStats"];

    public Colour Colour1 { get; init; } = Look.Raised;
    public Colour Colour2 { get; init; } = Look.Surface;

    /// <summary>Behind every row but the last, which has its own.</summary>
    public Picture? OriginalImage { get; init; }

    public Picture? LastImage { get; init; }

    /// <summary>The apply operations of all lists that are shown.</summary>
    public static event Action? OnApplyAlternativeRows;

    public List<SceneObject> children { get; private set; } = [];

    public bool NoStats { get; private set; }

    public static void ApplyAlternativeRows() => OnApplyAlternativeRows?.Invoke();

    public void ApplyAlternateColours()
    {
        children = GetActiveChildren();
        if (NoStats)
        {
            SetChildrenInactive(children);
            return;
        }
        for (int i = 0; i < children.Count; i++)
        {
            Colour colour = i % 2 == 0 ? Colour1 : Colour2;
            if (children[i] is Panel row)
                row.Fill = colour;
            else if (children[i] is Image picture)
            {
                if (OriginalImage != null)
                    picture.Picture = i == children.Count - 1 ? LastImage : OriginalImage;
                picture.Colour = colour;
            }
        }
    }

    public List<SceneObject> GetActiveChildren()
    {
        NoStats = Object.Children.Any(static row => row.ActiveSelf && placeholders.Contains(row.Name));
        return [.. Object.Children.Where(static row => row.ActiveSelf && !placeholders.Contains(row.Name))];
    }

    public static void SetChildrenInactive(List<SceneObject> childList) => childList.ForEach(static row => row.SetActive(false));

    protected override void OnStart() => ApplyAlternateColours();

    protected override void OnEnabled() => OnApplyAlternativeRows += ApplyAlternateColours;

    protected override void OnDisabled() => OnApplyAlternativeRows -= ApplyAlternateColours;
}
