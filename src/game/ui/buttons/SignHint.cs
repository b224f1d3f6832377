namespace Zavo;

/// <summary>Says what a bare sign stands for while the pointer or the keys rest on it.</summary>
public sealed class SignHint : Component
{
    private const int Layer = 700;
    private const float DelaySeconds = 0.35f;

    private static readonly TextStyle style = Look.SmallStrong with { Colour = Look.GroundTop };

    private readonly Func<string> say;
    private readonly Panel panel;
    private readonly Text words;

    public SignHint(string key, bool isAtRight = false) : this(() => Translation.GetText(key), isAtRight) { }

    /// <param name="say">Asked each time; an empty answer shows nothing.</param>
    /// <param name="isAtRight">It grows away from the edge that the sign is near.</param>
    public SignHint(Func<string> say, bool isAtRight = false)
    {
        this.say = say;
        float side = isAtRight ? 1 : 0;
        panel = new Panel(Look.Ink)
        {
            Name = "Hint", Order = Layer, IgnoresLayout = true, IgnoresPointer = true, Corner = Look.SmallCorner,
            Padding = (16, 8), Anchor = Anchor.At(side, 1), Pivot = new Vector2(side, 0), Offset = new Vector2(0, Look.Step),
            Content = [new Text("", style).As(out words)],
        }.Hidden();
    }

    protected override void OnCreated()
    {
        var sign = (Widget)Object;
        sign.AddChild(panel);
        sign.PointerEntered += Show;
        sign.PointerLeft += Hide;
        sign.FocusGained += ShowForKeys;
        sign.FocusLost += Hide;
    }

    protected override void OnDisabled() => Hide();

    private void ShowForKeys()
    {
        if (InterfaceHost.ShowsFocus)
            Show();
    }

    private void Show()
    {
        StopAllRoutines();
        StartRoutine(ShowSoon());
    }

    private void Hide()
    {
        StopAllRoutines();
        panel.SetActive(false);
    }

    private IEnumerable<Wait> ShowSoon()
    {
        yield return Wait.Seconds(DelaySeconds);
        words.Value = say();
        if (words.Value.Length == 0)
            yield break;
        // Else it would be no wider than the sign.
        panel.Width = MathF.Ceiling(new TextLayout(words.Value, style).Size.X) + panel.Padding.Across;
        panel.SetActive(true);
    }
}
