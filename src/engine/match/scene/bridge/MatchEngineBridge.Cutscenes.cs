/*
 * Connects the cutscene slots to the current CutScenesController. BindCutscenes runs during the
 * controller's set-up, and its lambdas look the cutscene controller up only when they are called,
 * so a replaced instance is picked up without binding again. The three questions answer false
 * while there is no such controller, whereas the commands need one to exist.
 */
using Assets.Character;

namespace ME;

public sealed partial class MatchEngineBridge
{
    private static CutScenesController Cutscenes => CutScenesController.instance!;

    private void BindCutscenes(CutscenesBridge slots)
    {
        slots.IsCutscenePlaying = static () => Cutscenes is { IsCutscenePlaying: true };
        slots.AreCutscenePlayersVisible = static () => Cutscenes is { PlayersVisible: true };
        slots.IsFinalPreMatchCutscene = static () => Cutscenes is { IsFinalPrematchCutscene: true };
        slots.StopCutscene = static skipped => Cutscenes.Stop(skipped);
        slots.SkipUIAnimation = static () => Cutscenes.SkipUIAnimation();
        slots.CutsceneFinished = static () => Cutscenes.CutSceneFinished();
        // A draw is shown by the same scene as every other result.
        slots.StartPostMatchDraw = static (_, _) => { };
        // The result is dropped, because the scene takes only the delay and the end action.
        slots.StartPostMatch = static (_, delay, done) => Cutscenes.StartPostMatch(delay, done);
        slots.StartHalfTime = static (delay, done) => Cutscenes.StartHalfTime(delay, done);
        slots.StartPenaltyShootout = static (homeWin, delay, kicker, done) =>
            Cutscenes.StartPenaltyShootout(homeWin, delay, kicker, done);
        slots.StartGoalScored = static (team, kicker, second, done) => Cutscenes.StartGoalScored(team, kicker, second, done);
        slots.StartGameIntro = static done => Cutscenes.StartGameIntro(done);
        // Calling the slot only subscribes; the textures go when the cutscene's finished event is
        // raised.
        slots.CleanupTexturesPostCutscene =
            static () => Cutscenes.cutsceneFinishedEvent += KitTextCreator.CleanupGeneratedTextures;
        slots.Cleanup = Cleanup;
    }
}
