namespace Zavo;

public sealed partial class DivProgressLandingScreen
{
    private readonly Platform.ProgressBar pointsSlider;
    private readonly Mark relegationCheckPoint, promotionCheckPoint, championCheckPoint, pointsMark;

    private DivProgressLandingScreen(out Widget panel) => panel = new Widget
    {
        Name = "DivisionProgress", Height = 88,
        Content =
        [
            new Platform.ProgressBar
            {
                Name = "PointsSlider", Anchor = Anchor.TopEdge, Margin = (0, 36, 0, 0), Edge = Look.Line,
            }.As(out pointsSlider),
            new Widget
            {
                Name = "BaselineInfo",
                Content =
                [
                    new Mark("Relegation", Look.Bad).As(out relegationCheckPoint),
                    new Mark("Promotion", Look.Good).As(out promotionCheckPoint),
                    new Mark("Champion", Look.Premium).As(out championCheckPoint),
                    new Mark("Points", Look.Ink, isAbove: true).As(out pointsMark),
                ],
            },
        ],
    };

    public static Widget Create() => new DivProgressLandingScreen(out Widget panel).On(panel);

    /// <summary>A notch in the line with its points below, or above for those that the user has.</summary>
    private sealed class Mark : Widget
    {
        private readonly Text number;
        private readonly Colour colour;
        private readonly bool isAbove;

        public Mark(string name, Colour colour, bool isAbove = false)
        {
            Name = name;
            Height = 88;
            (this.colour, this.isAbove) = (colour, isAbove);
            AddChild(number = new Text("", Look.SmallStrong with { Size = 20, Colour = colour, Figures = true, Capitals = true })
            {
                Name = isAbove ? "PointsValue" : "NumberPoints", Anchor = isAbove ? Anchor.TopCentre : Anchor.BottomCentre,
            });
        }

        public string Words { set => number.Value = value; }

        /// <summary>At a share of the line; near its ends the words stay inside.</summary>
        public void Place(float share)
        {
            float held = Math.Clamp(share, 0, 1);
            Anchor = Anchor.At(held, 0);
            Pivot = new Vector2(held < 0.06f ? 0 : held > 0.94f ? 1 : 0.5f, 0);
        }

        protected override void Paint(Painter painter)
        {
            float x = Size.X * (Pivot?.X ?? 0.5f);
            painter.Box(new Rect(Math.Clamp(x - 2, 0, Size.X - 4), isAbove ? 27 : 34, 4, isAbove ? 25 : 24), colour, 2);
        }
    }
}
