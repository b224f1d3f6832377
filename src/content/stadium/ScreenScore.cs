/*
 * Keeps one shared picture of the match score up to date and hands it to the screens' materials.
 * Each screen takes the picture in OnStart. In OnUpdate whichever screen first sees a changed
 * score repaints it for the others.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;

namespace Content;

/// <summary>The score between the badges on the large screens. All of them show the same picture.</summary>
internal sealed class ScreenScore : Component
{
    private const float Height = 200, FigureSize = 150;

    private static readonly DrawnPicture picture = new(Height, Height, static _ => { });
    /// <summary>
    /// Null until the first painting, so that even 0:0 counts as a change and is drawn.
    /// </summary>
    private static (int Home, int Away)? painted;

    protected override void OnStart()
    {
        // A competition's badge would stand in the same place.
        if (SeController.instance?.leagueBadge == null)
            Get<MeshModel>()!.Material!.Set("LeagueBadge", picture);
    }

    protected override void OnUpdate()
    {
        if (SeController.instance?.match?.matchStats is not { } stats)
            return;
        (int, int) score = (stats.teams[TeamID.HOME].score, stats.teams[TeamID.AWAY].score);
        if (score == painted)
            return;
        painted = score;
        Paint(Writing.Score(score.Item1, score.Item2));
    }

    private static void Paint(string score)
    {
        var words = new TextLayout(score, new TextStyle(FigureSize, FontWeight.Bold, Colour.White, Figures: true));
        // Shrinks but does not enlarge: words 250 wide are scaled by 0.8, narrower ones than 200
        // stay as they are.
        float fit = MathF.Min(1, Height / words.Size.X);
        picture.Redraw(new Vector2(Height), painter =>
        {
            // Scaled first, then moved to the middle, so the move itself is not shrunk.
            painter.Transform(Matrix3x2.CreateScale(fit) * Matrix3x2.CreateTranslation(new Vector2(Height) / 2));
            painter.Text(words, -words.Size / 2, Colour.White);
        });
    }
}
