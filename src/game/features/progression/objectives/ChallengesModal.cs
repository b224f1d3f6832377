using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>A plainer dialog over the same objectives: it always begins with the daily ones, and a claim moves no row.</summary>
public sealed class ChallengesModal() : ObjectiveListModal("zavo-pn-title-season")
{
    protected override (string Source, string Placement) PackOpening => (packTypeIdentifierSeasonPass, "");

    public static Widget Create()
    {
        var modal = new ChallengesModal { ModalID = UIConstants.Modal.Challenges };
        return modal.On(modal.Page);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-challenges"));
    }

    protected override void OnStart()
    {
        tabs.DeselectAllButtons();
        OnTabPressed(ChallengeCategory.Daily);
    }

    protected override void OnTabPressed(ChallengeCategory tab)
    {
        LogView(tab);
        DrawRows(tab, [.. Sorted(tab)]);
    }

    private protected override void DrawRow(ObjectiveRow row, Challenge objective)
    {
        row.Show(objective, showsCurrency: false, () => Claim(row, objective));
        row.ShowsProgress = objective.complete ? !objective.claimed : objective.Target >= 1;
    }

    protected override void OnClaimed(Challenge objective, string? analyticsEvent)
    {
        if (analyticsEvent != null)
            AnalyticsEventLogger.LogEvent(analyticsEvent, false);
    }
}
