using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>
/// The daily, seasonal and club objectives, opened where there is something to claim or where a toast has pointed.
/// </summary>
public sealed class ObjectivesModal() : ObjectiveListModal("zavo-season")
{
    private const int NoObjective = 0;

    private ChallengeCategory currentTab = ChallengeCategory.Daily;

    protected override (string Source, string Placement) PackOpening => (packTypeIdentifierShop, "Objectives");

    public static Widget Create()
    {
        var modal = new ObjectivesModal { ModalID = UIConstants.Modal.Objectives };
        return modal.On(modal.Page);
    }

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (ObjectivesModalOpts)opts;
        if (request.ObjectiveID == -1)
            OpenTab(TabWithReward(), NoObjective);
        else
            OpenTab(request.TabIndex, request.ObjectiveID);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-challenges"));
    }

    /// <summary>A link opens it without a request.</summary>
    protected override void OnStart()
    {
        if (view.Scrolled!.Children.Count == 0)
            DrawTab(NoObjective);
    }

    protected override void OnTabPressed(ChallengeCategory tab) => OpenTab(tab, NoObjective);

    private protected override void DrawRow(ObjectiveRow row, Challenge objective)
    {
        row.Show(objective, showsCurrency: true, () => Claim(row, objective));
        row.ShowsProgress = !(objective.complete && objective.claimed);
        row.ShowsDescription = !objective.complete || objective.claimed;
    }

    protected override void OnClaimed(Challenge objective, string? analyticsEvent)
    {
        if (analyticsEvent != null)
            AnalyticsEventLogger.LogEvent(analyticsEvent, "objectiveID", Translation.GetText(objective.Name ?? ""), false);
        if (IsAlive)
            DrawTab(NoObjective);
    }

    private static ChallengeCategory TabWithReward() =>
        Account.HasUnclaimedDailyObjectiveRewards() ? ChallengeCategory.Daily
        : Account.HasUnclaimedSeasonObjectiveRewards() ? ChallengeCategory.Seasonal
        : Account.HasUnclaimedClubObjectiveRewards() ? ChallengeCategory.Account
        : ChallengeCategory.Daily;

    private void OpenTab(ChallengeCategory tab, int objectiveID)
    {
        currentTab = tab;
        DrawTab(objectiveID);
        tabs.OnTabClick(tabButtons.GetValueOrDefault(tab) ?? tabButtons[ChallengeCategory.Daily]);
        LogView(tab);
    }

    private void DrawTab(int objectiveID)
    {
        List<Challenge> objectives = [.. Sorted(currentTab).OrderBy(static objective => objective.claimed)];
        IReadOnlyList<Widget> rows = DrawRows(currentTab, objectives);
        if (objectives.FindIndex(objective => objective.ID == objectiveID) is > 0 and var target)
            view.ScrollTo(rows[target]);
        else
            view.ScrollPosition = 0;
    }
}
