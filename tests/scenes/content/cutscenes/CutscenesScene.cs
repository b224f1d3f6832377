using Content;
using ME;
using ME.Data;
using Platform;
using MatchSceneBuilder = Zavo.MatchSceneBuilder;

namespace Desktop;

/// <summary>Every staged scene, also those that the rules of an ordinary match leave out.</summary>
public sealed class CutscenesScene : TestScene
{
    private int endings;

    public CutscenesScene()
    {
        Step("see the home side lined up", driver =>
        {
            driver.WaitFor("the line-up", static () => Cutscenes is { IsCutscenePlaying: true });
            driver.Press(Key.Space);
            driver.Pass(2.5);
            driver.Expect(Cutscenes.IsCutscenePlaying, "so early a press skips nothing");
            driver.Expect(driver.Sees(Fixture.home.name), "the caption names the side");
        });
        Step("and the visitors", static driver => driver.Pass(3.8));
        Step("and both", static driver => driver.Pass(3.5));
        Step("skip to the kick-off", driver =>
        {
            driver.Press(Key.Space);
            driver.Pass(2);
            driver.Expect(!Cutscenes.IsCutscenePlaying && Cutscenes.PlayersVisible, "the match is back");
            // What follows is staged in a match that stands.
            SeController.instance.matchRunning = false;
        });
        for (int variant = 0; variant < 10; variant++)
            Celebrate(variant);
        Step("go in at half time", driver => Begin(driver, done => Cutscenes.StartHalfTime(1.5f, done), 3));
        Step("lift the cup", driver => Begin(driver, done => Cutscenes.StartTrophyCelebration(false, 0.5f, done), 4.5));
        EndMatch("win", static setup => setup.forceUserWin = true);
        EndMatch("lose", static setup => setup.forceUserLoss = true);
        EndMatch("draw", static setup => setup.forceDraw = true);
        Step("end a shoot-out that wins no cup", driver =>
        {
            LetItEnd(driver);
            bool isDone = false;
            Cutscenes.StartPenaltyShootout(true, 1, 9, () => isDone = true);
            driver.Expect(isDone, "the match goes on at once");
        });
    }

    private static CutScenesController Cutscenes => CutScenesController.instance!;

    private static FixtureInformation.FixtureData Fixture => SeController.instance.fixtureInfo!.Data;

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        MatchSceneBuilder.BuildFriendly(scene, seed: 11);
    }

    private static T Prepare<T>(eCutScene id) where T : CutsceneBase
    {
        SceneObject stage = Resources.Instantiate(CutScenesController.GetCutscenePrefabName(id), Cutscenes.Object)!;
        return (Cutscenes.CutSceneObjects[(int)id] = stage).Get<T>()!;
    }

    private void Celebrate(int variant) => Step($"celebrate in way {variant + 1}", driver =>
    {
        (TeamID side, int scorer) = ((TeamID)(variant % 2), 2 + variant);
        Begin(driver, done =>
        {
            GoalCelebrationSetup setup = Prepare<GoalCelebrationSetup>(eCutScene.Goal);
            (setup.randomise, setup.trackToTest) = (false, variant);
            // The keeper, the scorer himself and nobody are among these, and none of them can have assisted.
            Cutscenes.StartGoalScored(side, scorer, variant % 3 == 2 ? scorer : variant % 3, done);
        }, 4.6);
        GoalCelebrationBase celebration =
            Cutscenes.GetCutScene(eCutScene.Goal)!.Get<GoalCelebrationSetup>()!.GoalCelebrationData[variant];
        PlayerData[] cast = [.. celebration.goalCelebrationPlayers.Values.Select(static player => player.PlayerData)];
        PlayerData[] squad = [.. SeController.instance.fixtureInfo!.GetTeamData(side).players];
        driver.Expect(cast[0] == squad[scorer], "the scorer leads it");
        Expression face = celebration.GetAnimator(PlayerType.Scorer).GetInChildren<Expression>()!;
        driver.Expect(face.Shown == Mood.Cheering, "he cheers");
        driver.Expect(cast.Distinct().Count() == cast.Length, "nobody has two roles");
        driver.Expect(cast.All(man => man.number <= CutsceneBase.NumberOfPlayers), "nobody has left the bench");
    });

    private void EndMatch(string result, Action<PostMatchCutsceneSetup> force) => Step($"{result} at the final whistle", driver =>
        Begin(driver, done =>
        {
            PostMatchCutsceneSetup setup = Prepare<PostMatchCutsceneSetup>(eCutScene.PostMatchWin);
            setup.debugEnabled = true;
            force(setup);
            MatchStadiumDelegates.ToggleCrowd?.Invoke(true);
            Cutscenes.StartPostMatch(0.5f, done);
        }, 2.6));

    private void Begin(Driver driver, Action<Action> start, double watchedSeconds)
    {
        LetItEnd(driver);
        if (SeController.instance.IsInKickOff())
        {
            SeController.instance.matchRunning = true;
            driver.WaitFor("open play", static () => !SeController.instance.IsInKickOff());
            SeController.instance.matchRunning = false;
        }
        endings = 0;
        start(() => endings++);
        driver.WaitFor("the scene", static () => Cutscenes.IsCutscenePlaying);
        driver.Pass(watchedSeconds);
        driver.Expect(Camera.Shown.SequenceEqual([Cutscenes.Camera]), "only the scene's camera draws");
    }

    private void LetItEnd(Driver driver)
    {
        if (!Cutscenes.IsCutscenePlaying)
            return;
        driver.WaitFor("the end of the last scene", static () => !Cutscenes.IsCutscenePlaying);
        driver.Pass(2);
        driver.Expect(endings == 1, $"its end is told once, not {endings} times");
        driver.Expect(Camera.Shown.SequenceEqual([MatchCameraController.instance!.ActiveCamera]),
            "a camera of the match is back");
    }
}
