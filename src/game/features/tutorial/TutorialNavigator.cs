namespace Zavo;

/// <summary>Four cards that say what the training has brought; the last ends the step of the launch flow.</summary>
public sealed class TutorialNavigator : Component
{
    private readonly Text tutorialText, rewardsText;
    private readonly Button claimButton;

    private TutorialNavigator(out Widget uiParent) => uiParent = new Card
    {
        Name = nameof(TutorialNavigator), Width = 760, Anchor = Anchor.Centre, Padding = 48, Gap = 24,
        Content =
        [
            new Disc(Icons.Trophy, Look.Premium, 112),
            new Text("", Look.Section) { Name = "TutorialText", Align = 0.5f }.As(out tutorialText),
            new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "RewardsText", Align = 0.5f }.As(out rewardsText),
            new Button(Translation.GetText("zavo-claim"), ButtonKind.Main) { Name = "ClaimButton" }.As(out claimButton),
        ],
    };

    public static Widget Create() => new TutorialNavigator(out Widget panel).On(panel);

    protected override void OnCreated() => SetupDribblingRewards();

    private void SetupDribblingRewards() =>
        Show("Dribbling Tutorial Complete!!!", $"{ZavoController.Zavoaccount.ZavoCash}", SetupPassingRewards);

    private void SetupPassingRewards() =>
        Show("Passing Tutorial Complete!", $"{ZavoController.Zavoaccount.ZavoCredits}", SetuShootingRewards);

    private void SetuShootingRewards() => Show("Shooting Tutorial Complete!", "Squad Pack", SetupOfflineMatchRewards);

    private void SetupOfflineMatchRewards() => Show("Play offline match!", "CaptainSelect", CompleteTrainingFlowStep);

    private void CompleteTrainingFlowStep()
    {
        ResourceController.CompleteFlowStep();
        claimButton.Interactable = false;
    }

    private void Show(string title, string rewards, Action claimed) =>
        (tutorialText.Value, rewardsText.Value, claimButton.Clicked) = (title, "Rewards: " + rewards, claimed);
}
