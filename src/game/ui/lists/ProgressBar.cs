namespace Zavo;

/// <summary>Fills its pictures gently up to an amount that its owner sets.</summary>
public sealed class ProgressBar : Component
{
    // A slow frame counts as this much at least, and the curve is drawn with this value of pi.
    private const float LeastFrame = 0.032f, Pi = 3.14f;

    private bool progBarFilling;
    private float progress, previousAmount;

    public float targetAmount { get; set; }
    public float maxAmount { get; set; } = 1;
    public float timeToComplete { get; set; } = 1.5f;

    /// <summary>The share that is shown now.</summary>
    public float currentAmount { get; private set; }

    private IEnumerable<Image> barFillImage => Object.Children.OfType<Image>();

    public void StartFilling() => (progress, progBarFilling) = (0, true);

    public void InstantUnfill()
    {
        (progress, currentAmount, targetAmount, previousAmount) = (0, 0, 0, 0);
        Show();
    }

    public void SetBarColor(Colour colour)
    {
        foreach (Image image in barFillImage)
            image.Colour = colour;
    }

    protected override void OnCreated() => Show();

    protected override void OnUpdate()
    {
        if (progBarFilling)
            Fill();
        else if (targetAmount != previousAmount)
            StartFilling();
    }

    private void Fill()
    {
        progress = timeToComplete == 0 ? 1 : progress + MathF.Max(Clock.Delta, LeastFrame) / timeToComplete;
        float from = previousAmount / maxAmount, to = targetAmount / maxAmount;
        if (progress >= 1)
            (progBarFilling, previousAmount, progress, currentAmount) = (false, targetAmount, 1, to);
        else
            currentAmount = from + (to - from) * Math.Clamp(1 - (MathF.Cos(progress * Pi) + 1) / 2, 0, 1);
        Show();
    }

    private void Show()
    {
        foreach (Image image in barFillImage)
            image.FillAmount = currentAmount;
    }
}
