/*
 * Shows the club's points beside three milestones, each with the points it requires and the
 * rewards it brings. The constructor only lays out empty texts; OnEnabled fills in the figures
 * from the account and the metadata each time the panel is enabled. WriteTexts holds what depends
 * on the language, so it runs both from there and on each UpdateTranslations event.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>What staying up, promotion and the title bring in the club's division.</summary>
public sealed class DivisionRewardsPanel : MenuPart
{
    /// <summary>
    /// Each colour also serves the points figure, which takes on the colour of the highest
    /// milestone reached.
    /// </summary>
    private readonly DivisionMilestone survival = new("Survival", Look.Information), promotion = new("Promotion", Look.Good),
        champions = new("Champions", Look.Premium);

    private readonly Text title, points, pointsUnit;

    private DivisionRewardsPanel(out Widget panel) => panel = new Card
    {
        Name = "DivisionRewardsPanel",
        Content =
        [
            new Row
            {
                ContentAnchor = Anchor.MiddleLeft, Gap = 12,
                Content =
                [
                    new Text("", Look.Section) { Name = "Title", Grow = 1 }.As(out title),
                    new Text("", Look.Figure) { Name = "Points" }.As(out points),
                    new Text("", QuietBody) { Name = "PointsUnit" }.As(out pointsUnit),
                ],
            },
            new Row { Content = [survival, promotion, champions] },
        ],
    };

    private static UsersDivision Division => ZavoController.Zavoaccount.Division;

    public static Widget Create() => new DivisionRewardsPanel(out Widget panel).On(panel);

    protected override void OnCreated() => Hear<UpdateTranslations>(WriteTexts);

    protected override void OnEnabled()
    {
        points.Value = $"{Division.TotalPoints}";
        WriteTexts(null);
        // Without rules for the division, the points and titles are already written, but the
        // milestones keep what they had.
        if (ZavoMetaData.GetDivisionDataByID(Division.DivisionID) is not { } rules)
            return;

        // The outer list is indexed by division id, the inner dictionary by milestone: 1 survival,
        // 2 promotion, 3 title. A missing division gives an empty dictionary, and a missing key
        // passes null to Show.
        Dictionary<int, List<RewardItem>> rewards =
            ZavoMetaData.MetaData.DivisionData.DivRewards.ElementAtOrDefault(Division.DivisionID) ?? [];
        survival.Show(rules.MidTableCriteria, rewards.GetValueOrDefault(1));
        promotion.Show(rules.PromoCriteria, rewards.GetValueOrDefault(2));
        champions.Show(rules.ChampionCriteria, rewards.GetValueOrDefault(3));
        // Nobody goes up from the top.
        promotion.SetActive(Division.GetNextDivisionID() != Division.DivisionID);

        // Tested from the highest milestone down, and after promotion was shown or hidden, since
        // its visibility counts here. With criteria of 10, 15 and 20, 16 points take the promotion
        // colour, but in the top division the survival colour.
        points.Colour = Division.TotalPoints >= rules.ChampionCriteria ? champions.Requirement.Colour
            : promotion.ActiveSelf && Division.TotalPoints >= rules.PromoCriteria ? promotion.Requirement.Colour
            : Division.TotalPoints >= rules.MidTableCriteria ? survival.Requirement.Colour
            : Colour.White;
    }

    private void WriteTexts(UpdateTranslations? _)
    {
        pointsUnit.Value = Helpers.PointsUnit(Division.TotalPoints);
        title.Value = Translation.WithNumber("zavo_division", Division.GetDivisionNumber());
        survival.Title.Value = Translation.GetText("zavo-survival");
        promotion.Title.Value = Translation.GetText("zavo-promotion");
        champions.Title.Value = Translation.GetText("zavo-champions");
    }
}
