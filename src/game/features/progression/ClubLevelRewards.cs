namespace Zavo;

/// <summary>What the next club level brings. At the top level there is nothing more to show.</summary>
public sealed class ClubLevelRewards : MenuPart
{
    private readonly Text title;
    private readonly ClubLevelReward exchange, training, stadium, cash;
    private int currentLevel, nextLevel;

    private ClubLevelRewards(out Widget panel) => panel = new Card
    {
        Name = "UpgradeRewardsPanel",
        Content =
        [
            new Text("", Look.BodyStrong with { Capitals = true }) { Name = "Title" }.As(out title),
            ClubLevelReward.Stadium().As(out stadium),
            ClubLevelReward.Training().As(out training),
            ClubLevelReward.Exchange().As(out exchange),
            ClubLevelReward.Cash().As(out cash),
        ],
    };

    public static Widget Create() => new ClubLevelRewards(out Widget panel).On(panel);

    public void DrawRewards()
    {
        InitValues();
        if (currentLevel >= ZavoConstants.MaxClubLevel)
        {
            Object.SetActive(false);
            return;
        }
        title.Value = Translation.GetText("zavo-rewards");
        exchange.DrawExchangeLevelRewards(nextLevel);
        training.SetActive(LockedPlaces(currentLevel).Except(LockedPlaces(nextLevel)).Any());
        training.DrawTrainingRewards(nextLevel);
        stadium.DrawStadiumReward(nextLevel, Translation.GetText("zavo-capacity-increase"));
        cash.SetMatchCashMultiplier(nextLevel);
    }

    private void InitValues()
    {
        currentLevel = ZavoController.Zavoaccount.ClubLevel;
        nextLevel = currentLevel + 1;
    }

    protected override void OnEnabled() => InitScreen();

    private void InitScreen()
    {
        HearWhileShown<UpdateTranslations>(Redraw);
        HearWhileShown<StadiumUpgradeComplete>(Redraw);
        HearWhileShown<ClubLevelChangedEvent>(Redraw);
        DrawRewards();
    }

    private void Redraw(EventBase _) => DrawRewards();

    private static List<int> LockedPlaces(int level) =>
        StaticData.TrainingFeatureUnlocks![level].FeatureObject.LockedTrainingSlots;
}
