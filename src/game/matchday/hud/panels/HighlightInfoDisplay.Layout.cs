namespace Zavo;

public sealed partial class HighlightInfoDisplay
{
    private const float PlateHeight = 144, SlideSeconds = 0.3f;

    private readonly Text playerName = new("", Look.Title) { Name = "PlayerName", MaxWidth = 1000 };
    private readonly Text eventName = new(Words("csum-goal"), Look.BodyStrong) { Name = "EventName", Colour = Look.Accent };
    private readonly Text otherDetails = new("", Look.SmallStrong) { Name = "OtherDetails", Colour = Look.OnAccent };
    private readonly Text shirtNumber = new("", Look.Title) { Name = "Number", Align = 0.45f };
    private readonly Panel shirt = new() { Name = "Shirt", Width = PlateHeight, Height = PlateHeight, Corner = 0 };
    private readonly Panel trim = new() { Anchor = Anchor.RightEdge, Width = 12, Corner = 0 };
    private Widget canvasGroup = null!;
    private StateAnimator anim = null!;

    public Widget Build()
    {
        shirt.AddChild(trim);
        shirt.AddChild(shirtNumber);
        var caption = new Column
        {
            Gap = 8, ContentAnchor = Anchor.TopLeft,
            Content =
            [
                new Panel(Look.Premium) { Name = "Details", Corner = 8, Padding = (16, 8), Content = [otherDetails] }.Hidden(),
                new Panel(Look.GroundTop.WithAlpha(0.88f))
                {
                    Corner = Look.SmallCorner, Clips = true,
                    Content =
                    [
                        new Row
                        {
                            Gap = 32, Padding = (0, 0, 40, 0),
                            Content = [shirt, new Column { Gap = 0, Gather = 0.5f, Content = [eventName, playerName] }],
                        },
                    ],
                },
            ],
        };
        canvasGroup = new Widget
        {
            Name = "GoalCaption", Anchor = Anchor.BottomLeft, Margin = 96, Opacity = 0, IgnoresPointer = true,
            Content = [caption],
        };
        anim = canvasGroup.Add(new StateAnimator()
            .With("Idle", new ObjectClip("Idle", 1))
            .With("Show", new ObjectClip("Show", SlideSeconds).Call(0, SetHighlightStart)
                .Change(0, 1, shown => (caption.Opacity, caption.Offset) = (shown, new Vector2(-40 * (1 - shown), 0))))
            .With("Hide", new ObjectClip("Hide", SlideSeconds).Change(1, 0, shown => caption.Opacity = shown)
                .Call(SlideSeconds, SetHighlightFinish))
            .When(static animator => animator.Value(Finished) > 0, "Hide", from: "Show"));
        canvasGroup.Add(this);
        return canvasGroup;
    }

    private void Dress(TeamID side, int playerNum)
    {
        MatchdayTeam team = Hub.GetTeamByID((int)side);
        (Colour first, Colour second) = (MatchdayHelpers.HexToColour(team.primaryColour),
            MatchdayHelpers.HexToColour(team.secondaryColour));
        (shirt.Fill, trim.Fill, shirtNumber.Colour) = (first, second, VornOverviewDataScreen.InkFor(first, second));
        shirtNumber.Value = $"{Fixture.CurrentFixture!.GetTeamData(side).players.ElementAtOrDefault(playerNum)?.number}";
    }
}
