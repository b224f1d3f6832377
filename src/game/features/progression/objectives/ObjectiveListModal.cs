using static Zavo.SeasonWidgets;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>What the two dialogs over the objectives share: three tabs, the rows, and the claim.</summary>
public abstract class ObjectiveListModal : BaseModalUI
{
    protected readonly Dictionary<ChallengeCategory, Button> tabButtons = [];
    protected readonly TabSelection tabs = new() { setClicksInScript = true };
    protected readonly ScrollView view;

    private readonly List<ObjectiveRow> rows = [];
    private readonly Widget noObjectives;
    private readonly Text explanation;

    protected ObjectiveListModal(string seasonTabKey)
    {
        Page = new Widget { Content = [ModalFrame.Page()] };
        Page.Children[0].AddChild(new Row
        {
            Name = "Content", Grow = 1,
            Content =
            [
                new Floodlit(Look.Accent)
                {
                    Width = 520, Horizon = 0.52f,
                    Content =
                    [
                        new Spacer(), Drawn("TargetGoal", 456), new Spacer(),
                        Centred("Explanation", "", Look.Body, lines: 4).As(out explanation),
                    ],
                },
                new Column
                {
                    Grow = 1, Gap = 16,
                    Content =
                    [
                        new Row
                        {
                            Name = "Tabs", Gap = 12,
                            Content =
                            [
                                Tab(ChallengeCategory.Daily, "zavo-daily"), Tab(ChallengeCategory.Seasonal, seasonTabKey),
                                Tab(ChallengeCategory.Account, "zavo-club"),
                            ],
                        }.As(out Row strip),
                        new ScrollView { Name = "Objectives", Grow = 1, Scrolled = new Column { Gap = 12 } }.As(out view),
                        noObjectives = Notice
                            .Empty(Writing.InCapitals(Translation.GetText("zavo-no-objectives")), "", icon: Icons.Flag)
                            .Named("NoObjectives"),
                    ],
                },
            ],
        });
        strip.Add(tabs);
    }

    protected Widget Page { get; }

    /// <summary>The middle of a pack's key, and the placement under which the pack is opened.</summary>
    protected abstract (string Source, string Placement) PackOpening { get; }

    /// <summary>A new day has other objectives.</summary>
    protected override void OnUpdate() => CustomerDataController.Instance.CallHomeForNews();

    protected abstract void OnTabPressed(ChallengeCategory tab);

    private protected abstract void DrawRow(ObjectiveRow row, Challenge objective);

    protected abstract void OnClaimed(Challenge objective, string? analyticsEvent);

    protected static IEnumerable<Challenge> Sorted(ChallengeCategory tab) =>
        Account.GetObjectivesList(tab).Order(new ChallengeComparer());

    protected static void LogView(ChallengeCategory tab) =>
        AnalyticsEventLogger.LogEvent($"view{WordFor(tab) ?? "Daily"}Objective", false);

    protected IReadOnlyList<Widget> DrawRows(ChallengeCategory tab, List<Challenge> objectives)
    {
        explanation.Value = Translation.GetText($"objectives-{(WordFor(tab) ?? "Daily").ToLowerInvariant()}-words");
        view.SetActive(objectives.Count > 0);
        noObjectives.SetActive(objectives.Count == 0);
        rows.ForEach(static row => row.SetActive(false));

        foreach ((int i, Challenge objective) in objectives.Index())
        {
            if (i == rows.Count)
                rows.Add(view.Scrolled!.AddChild(new ObjectiveRow { Name = $"Objective{i}" }));

            DrawRow(rows[i], objective);
        }

        return rows;
    }

    private protected void Claim(ObjectiveRow row, Challenge objective) =>
        Request(new ClaimCompletedChallenge(objective.ID, (int)objective.Category, reply =>
        {
            if (!((JObject)reply).ContainsKey("error"))
                HandOver(row, objective, ((JObject)reply).Read<RewardData>());
        }));

    private static string? WordFor(ChallengeCategory category) => category switch
    {
        ChallengeCategory.Seasonal => "Season",
        ChallengeCategory.Account => "Club",
        ChallengeCategory.Daily => "Daily",
        _ => null,
    };

    private static NotificationBlobType BlobFor(ChallengeCategory category) => category switch
    {
        ChallengeCategory.Seasonal => NotificationBlobType.SeasonChallenges,
        ChallengeCategory.Account => NotificationBlobType.ClubChallenges,
        _ => NotificationBlobType.DailyChallenges,
    };

    private Button Tab(ChallengeCategory category, string key)
    {
        var tab = new Button(Translation.GetText(key), clicked: () => OnTabPressed(category))
        {
            Name = $"{category}Tab", Grow = 1,
        };
        tab.AddChild(NotificationBlob.Create(BlobFor(category), tab.Padding));
        return tabButtons[category] = tab;
    }

    private void HandOver(ObjectiveRow row, Challenge objective, RewardData received)
    {
        if (IsAlive)
            row.ShowClaimed();

        if (objective.Reward is PackReward pack)
            OpenPack(pack);
        else if (objective.Reward is { } money && IsMoney(money))
            Events.Emit(
                new ItemReceivedModalOpts((BattlePassConstants.BattlePassRewardType)money.ItemID, money.GetRewardAmount()));
        else if (received.FirstPlayer() is { } player)
            Events.Emit(new RewardedPlayerModalEvent(new PlayerRewardInfo(player), UIController.CurrentScreen));

        Events.Emit(new CurrencyValueChanged(0, 0));
        Events.Emit(new UpdateNotificationBlob(BlobFor(objective.Category)));
        OnClaimed(objective, WordFor(objective.Category) is { } word ? $"claim{word}Objective" : null);
    }

    private void OpenPack(PackReward pack)
    {
        string key = $"{pack.PackID.FirstLetterToUpperCaseOrConvertNullToEmptyString()}{PackOpening.Source}{pack.PackType}";
        CloseModal();
        if (Account.Packs.GetValueOrDefault(key) > 0)
            Request(new OpenPack(key, null, returnAllPlayerData: false, PackOpening.Placement));
    }
}
