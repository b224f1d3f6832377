/*
 * Writes a short scenario by hand, a ball rolling to a player and his shot, and plays it forwards,
 * backwards, by single steps and to both ends. Build makes the ball and the shooter first and
 * hands them to the controller. The steps set the controller's fields, let time pass and read its
 * time and the ball's place. Each step starts from the time the one before reached, so they can't
 * be reordered.
 */
using System.Numerics;
using Desktop;
using ME.Data;
using Platform;
using VisualEngine;
using VisualEngine.DebugMiniScenarioEditor;
using static VisualEngine.DebugMiniScenarioEditor.MiniScenarioEditorController;

namespace Zavo;

/// <summary>A ball that rolls to a player, who shoots it: written by hand, and played to and fro.</summary>
public sealed class ScenarioScene : TestScene
{
    private MiniScenarioEditorController scenario = null!;
    private SceneObject shooter = null!;

    public ScenarioScene()
    {
        Step("play it forwards", driver =>
        {
            scenario.m_IsPlaying = true;
            driver.Wait(4);
            driver.Expect(scenario.m_CurrentTime > 3.9f, "its time runs");
            // The shot leaves from 0.4 at second 2 with a speed of 20, so by second 4 the ball is
            // far beyond 6.
            driver.Expect(Ball.X > 6, "the ball has been shot");
            driver.Expect(Animations.Any(), "the shooter has a movement for it");
        });
        Step("and back", driver =>
        {
            scenario.m_PlayingForwards = false;
            driver.Wait(2.5);
            // From about 4 seconds, 2.5 backwards leads to 1.5. There the ball is still in its
            // first section, at -12 + 6 × 1.5 = -3.
            driver.Expect(scenario.m_CurrentTime < 1.6f && Ball.X < 0, "the ball rolls to him again");
        });
        Step("in single steps, and to both ends", driver =>
        {
            float time = scenario.m_CurrentTime;
            scenario.m_PerformSingleStepForward = true;
            driver.Step();
            // A single step also stops playback, and it goes forwards although the scenario was
            // running backwards.
            driver.Expect(!scenario.m_IsPlaying && scenario.m_CurrentTime > time, "it stands one step on");
            scenario.m_GoToEnd = true;
            driver.Step();
            // The jump must land exactly on the end, so the times are compared without a
            // tolerance.
            driver.Expect(scenario.m_CurrentTime == scenario.m_StopTime, "it is at the end");
            scenario.m_GoToStart = true;
            driver.Step();
            driver.Expect(scenario.m_CurrentTime == 0, "it is at the start");
        });
        Step("shoot later, and make it anew", driver =>
        {
            scenario.m_PlayerTimelines[0].Actions[0] = new PlayerAction(12, PlayerActionType.Shot);
            // Replacing the action in the list isn't enough: the flag asks the controller to work
            // out its actions and length again. With the shot at 12, the end is 12 + 10 = 22.
            scenario.m_RegenerateActions = true;
            driver.Step(2);
            driver.Expect(scenario.m_StopTime == 22, "it lasts ten seconds beyond the shot");
        });
    }

    private Vector3 Ball => scenario.m_BallTimeline.BallObject!.Position;

    /// <summary>
    /// The repository holds nodes for more than one transform, so they are narrowed to the
    /// shooter's before their clips are gathered.
    /// </summary>
    private IEnumerable<PlayableGraphClipInstruction> Animations =>
        VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetNodes().Values
            .Where(node => node.PlayerTransform == shooter)
            .SelectMany(static node => node.PlayableGraphController.m_ClipInstructions);

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        SceneObject ball = PlaybackStage.PutUp(scene);
        shooter = PlaybackStage.AddFigure(scene, "Lindqvist", TeamID.HOME, 9, default);
        // The sections follow each other in time. The first covers -12 + 6 × 2 = 0 by second 2,
        // just short of the 0.4 where the shot begins. The shot alone has a downward acceleration,
        // and the last section leaves the ball at rest.
        scenario = new MiniScenarioEditorController
        {
            m_BallTimeline = new MiniScenarioEditorController.BallTimeline
            {
                BallObject = ball,
                Movements =
                [
                    new EntityMovementSection(new Vector3(-12, 0.11f, 0.3f), 0, new Vector3(6, 0, 0), default),
                    new EntityMovementSection(new Vector3(0.4f, 0.11f, 0.3f), 2, new Vector3(20, 3, 2), new Vector3(0, -9.8f, 0)),
                    new EntityMovementSection(new Vector3(24, 0.11f, 2.7f), 4, default, default),
                ],
            },
            m_PlayerTimelines =
            [
                new PlayerTimeline
                {
                    // The side and number repeat those the figure was added with, so they must be
                    // changed together.
                    PlayerDescription = new PlayerDescription { PlayerTransform = shooter, IsHomeTeam = true, PlayerID = 9 },
                    Movements = [new EntityMovementSection(default, 0, default, default)],
                    Actions = [new PlayerAction(2, PlayerActionType.Shot)],
                },
            ],
        };
        SceneObject holder = scene.Add(new SceneObject("Scenario"));
        holder.Add(scenario);
        scene.Add(new Widget { Content = [new Inspector(holder)] });
    }
}
