using Platform;

namespace Content;

/// <summary>The same for what players do in a match besides running.</summary>
public sealed class DeedsScene : MovementsScene
{
    protected override Clip[] Clips =>
        [
            MatchMovements.DiveRight, MatchMovements.Slide, MatchMovements.Fall,
            MatchMovements.Throw, MatchMovements.Cheer, MatchMovements.Catch
        ];
}
