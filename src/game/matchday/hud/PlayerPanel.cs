/*
 * Shows one chosen player while the match runs. Setting Player picks him and shows or hides the
 * panel, and Show then fills it: name and movement on each call, options and weights only when his
 * decision time has changed. The constructor builds a fixed set of rows once, and later calls
 * change nothing but their texts and bars.
 */
namespace VelderSpace;

/// <summary>
/// What one player is doing, the options of his last decision with their scores, and the weights that it was made with.
/// </summary>
internal sealed class PlayerPanel : Card
{
    /// <summary>
    /// The rows are made once for this number; options beyond it are cut off, and rows without an
    /// option show a dash.
    /// </summary>
    private const int Options = 7;

    private readonly Text name, doing, decided;
    private readonly (Text Name, Text Score, ProgressBar Bar)[] options = new (Text, Text, ProgressBar)[Options];
    /// <summary>
    /// Index i means the same weight here, in cMatchSetup.PlanWeights and in a decision's weights,
    /// so the three must keep one order.
    /// </summary>
    private readonly Text[] weights = new Text[cMatchSetup.PlanWeights.Length];
    private cPlayer? player;
    /// <summary>
    /// NaN equals nothing, not even itself, so the first Show after a reset is sure to draw the
    /// decision, whatever its time.
    /// </summary>
    private float shownDecision = float.NaN;

    public PlayerPanel(Action close)
    {
        (Width, Gap, Fill) = (500, 6, Look.GroundTop.WithAlpha(0.9f));
        TextStyle quiet = Look.Small, figures = Look.SmallStrong with { Figures = true };
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleAcross,
            Content =
            [
                new Text("", Look.BodyStrong) { Name = "Name", Grow = 1 }.As(out name),
                new Button(kind: ButtonKind.Quiet, icon: Icons.Close, clicked: close)
                {
                    Name = "Close", Width = 56, MinHeight = 56, Padding = 8
                },
            ],
        });
        AddChild(new Text("", quiet with { Colour = Look.Accent }) { Name = "Doing" }.As(out doing));
        AddChild(new Text("", quiet) { Name = "Decided", Margin = (0, 12, 0, 4) }.As(out decided));
        for (int i = 0; i < Options; i++)
        {
            AddChild(new Row
            {
                Gap = 12, ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Text("", quiet with { Colour = Look.Ink }) { Width = 190 }.As(out options[i].Name),
                    new ProgressBar { Grow = 1, Height = 10 }.As(out options[i].Bar),
                    new Text("", figures) { Width = 76, Align = 1 }.As(out options[i].Score),
                ],
            });
        }
        AddChild(new Text("Weights", quiet) { Margin = (0, 12, 0, 4) });
        // WeightRow hands each value's text out into weights while the rows are being made;
        // ShowDecision relies on all of them being there.
        AddChild(new Grid
        {
            Columns = 2, Gap = 4,
            Content = [.. cMatchSetup.PlanWeights.Select((weight, i) => WeightRow(weight.Name, out weights[i]))]
        });
    }

    public cPlayer? Player
    {
        get => player;
        // The remembered time is dropped along with the old player. Otherwise a new player whose
        // decision has the same time would keep the other one's options on show. Null hides the
        // panel.
        set
        {
            (player, shownDecision) = (value, float.NaN);
            this.SetActive(value != null);
        }
    }

    public void Show()
    {
        if (player == null)
            return;
        name.Value = $"{player.playerNum}  {player.playerSetup.shortName}";
        doing.Value = DoingNow(player);
        cPlayerOnBallDecisions decisions = player.onBallPlayerDecisions;
        // The time serves as the decision's identity. It is stored unchanged below, so an exact
        // comparison of floats works here.
        if (decisions.decisionTime == shownDecision)
            return;
        shownDecision = decisions.decisionTime;
        ShowDecision(decisions);
    }

    private static string DoingNow(cPlayer player)
    {
        float now = SeController.instance.time;
        float speed = v3d.length(player.newRun.velocityAbs(now));
        // Each limit belongs to the faster word: 0.3 walks, 2 runs and 5 sprints.
        string moving = speed < 0.3f ? "Stands" : speed < 2 ? "Walks" : speed < 5 ? "Runs" : "Sprints";
        cMatch match = player.match;
        // Side and number must both match before he counts as on the ball; anybody else gets only
        // the word for his movement.
        if (match.teamVal != player.team.homeAway || match.playerOnBall != player.playerNum)
            return moving;
        string plan = match.plan == null
            ? ""
            : string.Join(", ",
                match.plan.actions.Select(action => MatchWords.Spoken(action.type.ToString()).ToLowerInvariant()));
        return $"On the ball, {moving.ToLowerInvariant()}: {plan}";
    }

    private void ShowDecision(cPlayerOnBallDecisions decisions)
    {
        // A negative decision time means that there has been none yet; the weights then show
        // dashes instead of being read.
        bool hasDecided = decisions.decisionTime >= 0;
        decided.Value = hasDecided ? "Options of his last decision" : "Has not decided anything yet";
        // Only completed results have a place in the ranking. Equal scores keep the order in which
        // they stand in results.
        cDecisionResult[] best = [.. decisions.results.Where(result => result.state == eDecisionState.COMPLETED)
            .OrderByDescending(result => result.scoreData.score).Take(Options)];
        // Bars are measured against the best option, not on a fixed scale: scores of 0.8 and 0.2
        // fill 1 and 0.25. The lower limit keeps a best score of zero or less from becoming the
        // divisor, and with no results the 1 goes unused.
        float most = best.Length > 0 ? MathF.Max(best[0].scoreData.score, 0.001f) : 1;
        for (int i = 0; i < Options; i++)
        {
            bool isUsed = i < best.Length;
            options[i].Name.Value = isUsed ? best[i].Name : "–";
            options[i].Score.Value = isUsed ? Short(best[i].scoreData.score) : "";
            options[i].Bar.Value = isUsed ? best[i].scoreData.score / most : 0;
        }
        for (int i = 0; i < weights.Length; i++)
            weights[i].Value = hasDecided ? Short(decisions.weights[i]) : "–";
    }

    /// <summary>Three figures are enough to compare.</summary>
    private static string Short(float number) =>
        number.ToString(MathF.Abs(number) switch { >= 99.95f => "0", >= 9.995f => "0.0", _ => "0.00" });

    /// <summary>
    /// The out parameter gives the caller the value's text, the only part of the row that changes
    /// later.
    /// </summary>
    private static Row WeightRow(string name, out Text value) => new()
    {
        Gap = 4, Margin = (0, 0, 16, 0),
        Content =
        [
            new Text(name, Look.Small) { Grow = 1 },
            new Text("–", Look.SmallStrong with { Figures = true }) { Width = 70, Align = 1 }.As(out value)
        ],
    };
}
