namespace Zavo;

/// <summary>One shower of paper over a win.</summary>
internal sealed class Confetti : Widget
{
    private const int Pieces = 70;
    private const float Seconds = 5, Fall = 1300;

    private static readonly Colour[] colours = [Look.Accent, Look.Premium, Look.Ink, Look.Good];

    protected override void OnOpened()
    {
        IgnoresPointer = true;
        Tween.Delay(this, Seconds, Destroy);
        for (int i = 0; i < Pieces; i++)
        {
            Panel piece = AddChild(new Panel(colours[i % colours.Length])
            {
                Width = 14, Height = 8, Corner = 2, Anchor = Anchor.At(Chance.Range(0f, 1), 0), Offset = new Vector2(0, -40),
            });
            (float late, float sway) = (Chance.Range(0f, 0.7f), Chance.Range(6f, 16));
            Tween.Run(piece, Seconds, share =>
            {
                piece.Offset = new Vector2(30 * MathF.Sin(share * sway), Fall * (share * 1.7f - late) - 40);
                piece.TurnDegrees = share * sway * 90;
            }, ease: Ease.Line);
        }
    }
}
