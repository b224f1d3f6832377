using ME.MatchdayEvent;

namespace Zavo;

/// <summary>Shows or hides the bar in which the commentary runs.</summary>
public sealed class MatchdayUIController_Commentery(CommenteryUI bar) : HudComponent
{
    protected override void OnStart() => Hear<ShowCommentaryBar>(e => bar.SetCommenteryAlpha(e.showCommBar ? 1 : 0));
}
