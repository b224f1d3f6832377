namespace Zavo;

/// <summary>One figure of the finished match, with a bar for each side that grows from the middle.</summary>
public sealed class MatchStatsDisplay : Row
{
    private static readonly TextStyle figures = Look.BodyStrong with { Figures = true };

    private readonly Text NameDisplay = new("", Look.Small) { Width = 200, Align = 0.5f };
    private readonly Text HomeValueDisplay = new("", figures) { Name = "HomeValue", Width = 80 };
    private readonly Text AwayValueDisplay = new("", figures) { Name = "AwayValue", Width = 80, Align = 1 };
    private readonly Bar HomeBar = new(isLeft: true), AwayBar = new(isLeft: false);

    public MatchStatsDisplay() =>
        (ContentAnchor, Gap, Content) =
            (Anchor.MiddleAcross, 12, [HomeValueDisplay, HomeBar, NameDisplay, AwayBar, AwayValueDisplay]);

    public bool IsPercentage { get; init; }

    public void PopulateUI(string name, float homeValue, float awayValue)
    {
        NameDisplay.Value = name;
        HomeValueDisplay.Value = Write(homeValue);
        AwayValueDisplay.Value = Write(awayValue);
        float total = homeValue + awayValue;
        Assets.Character.KitData kits = SeController.instance.kitHelper;
        HomeBar.Show(total == 0 ? 0 : homeValue / total, kits.homeColour1);
        AwayBar.Show(total == 0 ? 0 : awayValue / total, kits.awayColour1);
    }

    private string Write(float value) => IsPercentage ? Writing.Percent(value) : MatchdayStatsBar.Whole(value);

    private sealed class Bar : Widget
    {
        private readonly bool isLeft;
        private (float Share, Colour Colour) shown;

        public Bar(bool isLeft) => (this.isLeft, Height, Grow) = (isLeft, 12, 1);

        public void Show(float share, Colour colour) => Change(ref shown, (share, colour));

        protected override void Paint(Painter painter)
        {
            painter.Box(new Rect(default, Size), Look.Hollow, 6);
            float width = Size.X * shown.Share;
            if (width < Size.Y)
                return;
            var filled = new Rect(isLeft ? Size.X - width : 0, 0, width, Size.Y);
            painter.Box(filled, shown.Colour, 6);
            painter.Frame(filled, Look.Ink.WithAlpha(0.3f), 1, 6);
        }
    }
}
