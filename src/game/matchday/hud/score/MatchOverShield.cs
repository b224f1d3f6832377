namespace Zavo;

/// <summary>The word on the result at the final whistle, under the user's badge.</summary>
public sealed class MatchOverShield : Component
{
    private const float StaysSeconds = 2.5f, FadePerFrame = 0.25f;

    private readonly Text StatusText = new("", Look.BigNumber with { Capitals = true }) { Name = "3GoalWinText" };
    private readonly Image BadgeImage = new() { Name = "Badge", Width = 108, Height = 120, WaitsForPicture = true };
    private readonly Panel plate = new(MatchOverlayLayout.Glass) { Anchor = Anchor.TopCentre, Margin = 72, Padding = (48, 16) };

    public Widget Build()
    {
        plate.AddChild(new Row { Gap = 32, ContentAnchor = Anchor.MiddleLeft, Content = [BadgeImage, StatusText] });
        plate.IgnoresPointer = true;
        plate.Add(new ObjectClipPlayer(
            new ObjectClip("WinNoGoldenBalls", Look.Calm)
                .Change(0, 1, shown => plate.Opacity = shown).Change(1.3f, 1, scale => plate.Scale = scale),
            new ObjectClip("5GoalWin", 1.2f)
                .Keys(shown => plate.Opacity = shown, (0, 0), (0.25f, 1))
                .Keys(scale => plate.Scale = scale, (0, 1.8f), (0.25f, 1), (0.7f, 1.12f), (1.2f, 1))));
        plate.Add(this);
        return plate;
    }

    public void Show(bool show)
    {
        show &= !SeController.instance.IsOnlyWatched;
        Object.SetActive(show);
        if (!show)
            return;
        cMatch match = cMatch.instance;
        // In a match that is only watched the engine manages neither side for the user.
        TeamID side = SeController.instance.GetUserHomeAway();
        int own = match.matchStats.teams[side].score;
        int other = match.matchStats.teams[cSoccerEngine.otherTeam(side)].score;
        bool isWonEarly = own == cMatch.ScoreToWin;
        var mood = ResultMood.Of(own, other);
        Get<ObjectClipPlayer>()!.Play(isWonEarly ? "5GoalWin" : "WinNoGoldenBalls");
        StatusText.Value = isWonEarly
                ? Translation.GetText("qev-goal-win").Replace("{x}", $"{cMatch.ScoreToWin}")
                : Translation.GetText(mood.Key);
        (StatusText.Colour, plate.Edge, plate.Opacity) = (mood.Colour, mood.Colour, 0);
        ClubBadge.Show(BadgeImage, side);
        StartRoutine(Close());
    }

    private IEnumerable<Wait> Close()
    {
        yield return Wait.Seconds(StaysSeconds);
        while ((plate.Opacity -= FadePerFrame) > 0)
            yield return Wait.NextFrame;
        Object.SetActive(false);
    }
}
