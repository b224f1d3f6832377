namespace Zavo;

public sealed class HeatmapLoadIcon : Spinner
{
    public HeatmapLoadIcon()
    {
        Anchor = Anchor.Centre;
        HideIcon();
    }

    public void ShowIcon() => SetActive(true);

    public void HideIcon() => SetActive(false);

    /// <summary>Shows itself long enough to be painted, and then lets the slow work be done.</summary>
    public void SetHeatmapsRendering(Action? OnMessageDisplayed)
    {
        ShowIcon();
        SiblingIndex = Parent!.Children.Count - 1;
        Add(new EveryFrame(static () => { })).StartRoutine(Later());

        IEnumerable<Wait> Later()
        {
            yield return Wait.Seconds(0.1);
            OnMessageDisplayed?.Invoke();
            HideIcon();
        }
    }
}
