using System.Globalization;

namespace Zavo;

/// <summary>
/// Lists what the player on the ball weighed last, and draws the chosen decision on the pitch. While it is open, the engine
/// explains its decisions.
/// </summary>
public sealed class DecisionViewer : Component
{
    private const int BallPoints = 40;
    private const float SecondsBetweenPoints = 0.1f;

    private readonly Column rows = new() { Name = "Decisions", Gap = 2 };
    private readonly Text title = new("", Look.SmallStrong) { Name = "Decider" };
    private readonly Text terms = new("", DebugWords.Small) { Name = "Terms", MaxLines = 12 };
    private PopoutTab popout = null!;
    private PitchDecisionObject? drawn;
    private cState? seen;
    private cPlayer? decider;

    /// <summary>Stays chosen from one player to the next; else it is what he chose.</summary>
    private int? pinned;

    public Widget Layout()
    {
        Button tab = new Button("Decisions").MakeSmall();
        (tab.Anchor, tab.IgnoresLayout, tab.Margin) = (Anchor.MiddleLeft, true, (-150, 0, 0, 0));
        var panel = new Panel(Look.Surface.WithAlpha(0.92f))
        {
            Name = "DecisionViewer", Anchor = Anchor.MiddleRight, Width = 620, Height = 760, Padding = 16,
            Margin = (0, 0, -620, 0),
            Content = [new Column { Gap = 8, Content = [title, rows, terms] }, tab],
        };
        popout = tab.Add(new PopoutTab { direction = PopoutTab.PopoutDirection.RIGHT_TO_LEFT });
        panel.Add(this);
        return panel;
    }

    protected override void OnEnabled() => cDecisionData.Explains = true;

    protected override void OnStart() => StartRoutine(SlideIn());

    protected override void OnDisabled()
    {
        cDecisionData.Explains = false;
        drawn?.Object.Destroy();
        drawn = null;
    }

    protected override void OnUpdate()
    {
        if (SeController.instance?.match is not { stateHistory: [.., var newest] } match || newest == seen)
            return;
        seen = newest;
        if (newest.engineStateVal != engineStates.PLAYER_IN_CONTROL || newest.playerWithBall is not { } player
            || player.onBallPlayerDecisions.results.All(static result => result.state == eDecisionState.IGNORED))
            return;
        decider = player;
        Show(match);
    }

    private IEnumerable<Wait> SlideIn()
    {
        yield return Wait.EndOfFrame;
        popout.Popout();
    }

    private void Show(cMatch match)
    {
        cPlayerDecisions decisions = decider!.onBallPlayerDecisions;
        title.Value = $"{decider.team.homeAway} {decider.playerNum}";
        foreach (SceneObject row in rows.Children)
            row.Destroy();
        int chosen = pinned ?? decisions.GetHighestScoringDecision();
        foreach (cDecisionResult result in decisions.results)
        {
            if (result.state == eDecisionState.IGNORED)
                continue;
            string score = result.scoreData.score.ToString("F1", CultureInfo.InvariantCulture);
            int type = result.type;
            var row = new Button($"{result.Name}: {result.state} {score}", ButtonKind.Quiet, clicked: () =>
            {
                pinned = pinned == type ? null : type;
                Show(match);
            })
            {
                Name = result.Name, IsChosen = type == chosen, KeepsLetters = true,
            };
            rows.AddChild(row.MakeSmall());
        }
        Draw(match, chosen < 0 ? null : decisions.results[chosen]);
    }

    private void Draw(cMatch match, cDecisionResult? result)
    {
        drawn ??= Scenes.Active!.Add(new SceneObject("PitchDecision")).Add<PitchDecisionObject>();
        drawn.HideAll();
        drawn.associatedPlayer = decider;
        drawn.Object.Position = SeController.pitchToScreen(decider!.getPosition(0), false);
        drawn.SetDecisionData(decider.onBallPlayerDecisions);
        drawn.SetTextLabel(result?.Name ?? "");
        terms.Value = result?.reason ?? "";
        v3d[] points = [.. Enumerable.Range(0, BallPoints).Select(i => match.ball.getPosition(i * SecondsBetweenPoints))];
        drawn.DrawBallPoints(points, points.Length);
        if (result?.decisionData is not { } data)
            return;
        drawn.DrawDistanceCircles(data.self.distanceCircles);
        drawn.DrawDecisionLines(data.decisionLines);
        if (data.spaceBallData is { } spaceBalls)
            drawn.DrawSpaceBallRunOffsets(spaceBalls.playerData);
        terms.Value = string.Join('\n', drawn.Tooltips.Prepend(result.reason));
        DrawReceivers(data);
    }

    private void DrawReceivers(cDecisionData data)
    {
        int line = 0;
        foreach (cPlayerSpecificDecisionData considered in data.players)
        {
            if (!considered.isValidScore || line >= PitchDecisionObject.DestinationLines)
                continue;
            drawn!.ShowLineDestination(
                SeController.pitchToScreen(considered.kickerPosition, false),
                SeController.pitchToScreen(considered.targetPosition, false),
                considered.alongGround, considered.isBestScore, line++, radius: 0);
            if (!considered.isBestScore)
                continue;
            terms.Value = $"To {considered.player!.playerNum}\n" + string.Join('\n', considered.scoreValues.Select(
                static term => string.Create(CultureInfo.InvariantCulture, $"{term.Description}: {term.Value:F2}")));
            considered.scoreArrays.ForEach(drawn.DrawDistanceBands);
        }
    }
}
