/*
 * Shows a row with the outcome of a match report, following the loader's ReportState in every
 * update. The row stays empty for the first seconds of waiting, then says that the result is kept.
 * When the state changes, Update throws the old content away, builds rewards or a refusal, and
 * fades the row in.
 */
using Platform;
using Zavo;
using Price = Platform.Price;

namespace VelderSpace;

/// <summary>What the server gives for the match, or why it can't say so yet.</summary>
internal sealed class MatchRewards : Row
{
    /// <summary>An answer that takes longer is worth a word.</summary>
    private const float UsualWaitSeconds = 3;

    private readonly OfflineMatchLoader loader;
    /// <summary>
    /// Counted from when the row is made, not from the final whistle.
    /// </summary>
    private readonly float since = (float)Clock.RealTime;
    /// <summary>
    /// Null until something is shown, so the first state differs from it whichever it is.
    /// </summary>
    private MatchReportState? shown;

    public MatchRewards(OfflineMatchLoader loader)
    {
        this.loader = loader;
        (Name, Gap, MinHeight, Margin, ContentAnchor) = ("Rewards", 40, 56, (0, 0, 0, 32), Anchor.MiddleLeft);
        Add(new EveryFrame(this));
    }

    private void Update()
    {
        // An answer after one second appears at once, with no waiting words before it; after three
        // seconds without one, Waiting itself is shown. The second half stops a rebuild, and a new
        // fade, in every frame.
        if (loader.ReportState == MatchReportState.Waiting && Clock.RealTime - since < UsualWaitSeconds
            || shown == loader.ReportState)
            return;
        shown = loader.ReportState;
        // Copied first, because detaching a child changes the list being walked.
        foreach (SceneObject old in Children.ToArray())
        {
            old.SetParent(null);
            old.Destroy();
        }
        // Booked promises that the controller and its rewards are there; neither is checked.
        if (shown == MatchReportState.Booked)
            ShowRewards(ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!);
        else
            AddChild(
                new Text(Translation.GetText(shown == MatchReportState.Waiting ? "match-result-kept" : "match-result-refused"),
                    Look.Body with { Colour = Look.Quiet }));
        Opacity = 0;
        this.FadeTo(1);
    }

    private void ShowRewards(ResultData result)
    {
        AddChild(new Text(Translation.GetText("match-your-reward"), Look.Body with { Colour = Look.Quiet }));
        AddChild(new Price(result.cashAmount, Currency.Coins, Look.Section with { Figures = true }) { Name = "Cash" });
        // Points of zero or less get no entry.
        if (result.battlePassData is { BPXPAdded: > 0 } points)
            AddChild(Item(Icons.Star, Look.Accent,
                Translation.GetText("match-season-points").Replace("{Number}", $"{points.BPXPAdded:#,0}")));
        if (result.matchReward?.packData != null)
            AddChild(Item(Icons.Gift, Look.Information, Translation.GetText("match-pack")));
    }

    private static Row Item(Shape sign, Colour colour, string words) => new()
    {
        Gap = 12, ContentAnchor = Anchor.MiddleLeft,
        Content = [new Icon(sign, colour), new Text(words, Look.BodyStrong)],
    };

    private sealed class EveryFrame(MatchRewards rewards) : Component
    {
        protected override void OnUpdate() => rewards.Update();
    }
}
