using System.Numerics;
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
            driver.Expect(Tutorial!.tutorialNodes.Any(static node => node.TutorialNodeCondition is TutorialConditionSpeicalAbility
                && (node.seen || node == Tutorial!.currentNode)), "one was about an ability");
        });
        Step("look at it through another camera", static driver =>
        {
            driver.Press(Key.C);
            // The words stay where they can be read on, while the camera goes its way.
            driver.Wait(2.5);
            SeeWordsBeside(driver);
        });
        Step("pause and play on", static driver =>
        {
            float stopped = SeController.instance.time;
            driver.Press(Key.P);
            driver.Wait(0.8);
            driver.Press("Resume");
            driver.Wait(0.5);
            driver.Expect(SeController.instance.time == stopped && driver.Sees("NextButton"), "the lesson still holds the match");
        });
        Step("finish", driver =>
        {
            Answer(driver);
            driver.PlayUntil("the tutorial's end", () => Tutorial == null);
            driver.Expect(Hands.Controls.Layouts.SelectMany(layout => layout.Buttons).All(button => button.Enabled),
                "all buttons work");
        });
    }

    private static MatchTutorialController? Tutorial => Scenes.FindFirst<MatchTutorialController>();

    private static Widget Taught => Tutorial!.currentNode!.TutorialNodeCondition.GetButtonsToProgress()[0];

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
        bool isAbility = Tutorial!.currentNode!.TutorialNodeCondition is TutorialConditionSpeicalAbility;
        int used = SpecialAbilityController.Instance!.AbilityUsedCounter;
        driver.Expect(Taught.CanInteract && OpacityOf(Taught) == 1, "what is taught is fully lit, though nobody runs");
        driver.Press(Taught);
        driver.Expect(SpecialAbilityController.Instance.AbilityUsedCounter == used + (isAbility ? 1 : 0), "an ability is used");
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
        driver.Step(3);
        SeeWordsBeside(driver);
        driver.Expect(Tutorial!.currentNode!.TutorialNodeCondition is not ButtonLesson
            || !SpecialAbilityController.Instance!.SpecialAbilitiesCanvas.AbilitiesInUse(),
            "a button's lesson offers no ability");
    }

    private static void SeeWordsBeside(Driver driver)
    {
        SeController game = SeController.instance;
        Rect words = Tutorial!.tutorialPopUp.AreaOnCanvas;
        Vector2 canvas = InterfaceHost.CanvasSize;
        foreach ((string name, v3d place) in ((string, v3d)[])[("the ball", game.match.ball.getPositionAbs(game.time)),
            ("his man", Hands.Controls.SteeredPlayer!.GetPositionAbs(game.time))])
        {
            Vector3 seen = Camera.Main!.ToScreen(place.ToScreen(true), canvas.X / canvas.Y);
            driver.Expect(!words.Contains(new Vector2(seen.X, seen.Y) * canvas), $"{name} isn't hidden by the words");
        }
        driver.Expect(!words.Meets(Taught.AreaOnCanvas), "nor is the taught button");
    }

    private static float OpacityOf(Widget widget) =>
        widget.Opacity * (widget.Parent is Widget above ? OpacityOf(above) : 1);
}
