namespace Zavo;

/// <summary>The sign of the old division, which appears and then gives way to the new one.</summary>
public sealed class VFXController : Component
{
    private bool desolve;

    public bool showFromZero { get; set; }
    public float fade { get; private set; }

    public void VFXDesolveStart() => desolve = true;

    protected override void OnStart()
    {
        if (showFromZero)
            Show();
    }

    protected override void OnUpdate()
    {
        if (showFromZero)
        {
            fade = MathF.Min(1, fade + Clock.Delta);
            showFromZero = fade < 1;
            Show();
        }
        if (!desolve)
            return;
        fade = MathF.Max(0, fade - Clock.Delta);
        desolve = fade > 0;
        Show();
    }

    private void Show()
    {
        if (Object.Find("OldDivision") is Widget sign)
            sign.Opacity = fade;
    }
}
