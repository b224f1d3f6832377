using Platform;
using Zavo;

namespace VelderSpace;

/// <summary>Says at the edge of the picture where the other side's goal is.</summary>
internal sealed class GoalSign : Panel
{
    private readonly Icon left, right;

    public GoalSign() : base(Look.GroundTop.WithAlpha(0.8f))
    {
        (Corner, Padding, Margin, IgnoresPointer) = (8, (14, 6), 40, true);
        AddChild(new Row
        {
            Gap = 8, ContentAnchor = Anchor.MiddleLeft,
            Content =
            [
                new Icon(Icons.Left, Look.Accent).As(out left),
                new Text(Translation.GetText("match-their-goal"), Look.SmallStrong),
                new Icon(Icons.Right, Look.Accent).As(out right),
            ],
        });
        this.Hidden();
    }

    /// <param name="side">Below 0 is left, above 0 right; 0 shows nothing.</param>
    public void Show(float side)
    {
        this.SetActive(side != 0);
        left.SetActive(side < 0);
        right.SetActive(side > 0);
        Anchor = side < 0 ? Anchor.MiddleLeft : Anchor.MiddleRight;
    }
}
