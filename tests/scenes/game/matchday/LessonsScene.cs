using MatchTutorial;
using ME;
using ME.Data;
using Platform;
using Zavo;
using Ability = ME.Qev_SpecialAbilitiesData.SpecialAbilityType;

namespace Desktop;

/// <summary>The lessons of a first match, each ended as a person would end it.</summary>
public sealed class LessonsScene : TestScene
{
    public LessonsScene()
    {
        Step("the kick-off stops for the pass", driver =>
        {
            driver.SkipUntil("the match", () => SeController.instance is { completedFirstUpdate: true });
            MatchDriving.Handover.TakeOver();
            driver.SkipUntil("the first lesson", () => driver.Sees("NextButton"));
            float stopped = SeController.instance.time;
            driver.Press(Key.J);
            driver.Expect(SeController.instance.time == stopped, "a press that comes too soon ends no lesson");
            driver.Expect(driver.Read("ScreenNumber").StartsWith("1/"), "it is the first");
            driver.Expect(Hands.Controls.OffensiveButtons()[0].Interactable, "Pass stays lit");
            driver.Expect(driver.Find("HighlighParent").IsActive && !Hands.Controls.OffensiveButtons()[1].Enabled,
                "only Pass is offered");
        });
        Step("press it and play on to the next", driver =>
        {
            Answer(driver);
            PlayToLesson(driver);
        });
        Step("play on to the last", driver =>
        {
            // It waits for a man who may use an ability. With the few that these sides have, the match may end before.
            foreach (ME.Data.SpecialAbilityContainer own in cMatch.instance.HomeTeam.playerCache.Values.Select(
                static man => man.playerSetup.SpecialAbilities))
            {
                own.InitFixedPlayerAbilities(
                    own.PlayerAbilities = new() { [(int)Ability.HollywoodBall] = 1, [(int)Ability.PowerShot] = 1 });
                own.PlayerAttackingAbilties.Clear();
                own.InitAttackingAbilities();
            }
            while (driver.Read("ScreenNumber").Split('/') is [var shown, var all] && shown != all)
            {
                Answer(driver);
                PlayToLesson(driver);
            }
            driver.Expect(driver.Sees(Translation.GetText("qev-match-tut-finish")), "its button says that it is the last");
        });
        Step("finish", driver =>
        {
            driver.Press("NextButton");
            driver.PlayUntil("the tutorial's end", () => Tutorial == null);
            driver.Expect(Hands.Controls.Layouts.SelectMany(layout => layout.Buttons).All(button => button.Enabled),
                "all buttons work");
        });
    }

    private static MatchTutorialController? Tutorial => Scenes.FindFirst<MatchTutorialController>();

    public override void Build(Scene scene)
    {
        MatchDriving.BuildFriendly(scene, seed: 5);
        MatchdayData.instance.SetIsTutorialMatch(true);
    }

    private static void Answer(Driver driver)
    {
        Hands.Push(v3d.zero);
        Hands.Hold(Hands.Tackle, false);
        driver.Wait(MatchTutorialController.buttonAssignmentDelay + 0.1);
        driver.Press(Tutorial!.currentNode!.TutorialNodeCondition.GetButtonsToProgress()[0]);
        driver.Expect(!SeController.instance.manualPaused, "the ringed button lets the match go on");
    }

    private static void PlayToLesson(Driver driver)
    {
        cTeam team = cMatch.instance.HomeTeam;
        driver.PlayUntil("the next lesson", () => Tutorial!.currentNode != null, () =>
        {
            // Nobody takes the ball off him before he has learnt to shoot.
            cMatch.instance.EnableTackling =
                Tutorial!.tutorialNodes.Any(node => node is { seen: true, TutorialNodeCondition: TutorialNodeShoot });
            Hands.Hold(Hands.Tackle, !Hands.HasBall);
            Hands.Push(Hands.Controls.CurrentPlayer is { } player
                ? player.GetOppositionGoalPos() - player.getPosition(0)
                : v3d.zero);
        });
        driver.SkipUntil("its words", () => driver.Sees("NextButton"));
        driver.Expect(Tutorial!.currentNode!.TutorialNodeCondition is not ButtonLesson
            || !SpecialAbilityController.Instance!.SpecialAbilitiesCanvas.AbilitiesInUse(),
            "a button's lesson offers no ability");
    }
}
