/*
 * Builds a scenario from timed movements and actions for one ball and one player, plays it through
 * the controller and checks the figure's place and the events that come out. Build puts up the
 * stage, ball and runner before the controller, which refers to them. The steps then steer
 * playback by setting the controller's fields, which take effect as the driver moves time on.
 */
using System.Numerics;
using Desktop;
using ME.Data;
using Platform;
using VisualEngine;
using VisualEngine.DebugMiniScenarioEditor;
using static VisualEngine.DebugMiniScenarioEditor.MatchMiniScenarioEditorController;

namespace Zavo;

/// <summary>The other kind of scenario written by hand: a man receives the ball and runs with it until he shoots.</summary>
public sealed class MatchScenarioScene : TestScene
{
    private MatchMiniScenarioEditorController scenario = null!;
    private SceneObject runner = null!;

    public MatchScenarioScene()
    {
        Step("let him run with it", driver =>
        {
            scenario.m_IsPlaying = true;
            driver.Wait(3);
            // He stands until second 1 and then runs at 3 a second, so after about 3 seconds he is
            // near 3 × 2 = 6, well past the limit.
            driver.Expect(runner.Position.X > 3, "he runs");
            // Four actions are written but three events are expected: the second Shot, at second
            // 4, makes none of its own.
            driver.Expect(Events.SequenceEqual([ActionEventType.Receive, ActionEventType.Dribble, ActionEventType.Shot]),
                "the last action only ends the shot");
        });
        Step("go to the end", driver =>
        {
            scenario.m_GoToEnd = true;
            // The request is only a flag, and it takes a step for the controller to act on it.
            driver.Step();
            driver.Expect(scenario.m_CurrentTime == scenario.m_StopTime, "it is at the end");
        });
    }

    /// <summary>
    /// Reads the shared timeline afresh at each use and leaves out other kinds of event, so that
    /// the sequence can be compared with the actions alone.
    /// </summary>
    private static IEnumerable<ActionEventType> Events
    {
        get
        {
            ActionEventTimeline timeline = VisualEngineManager.instance!.ActionEventTimeline;
            return Enumerable.Range(0, timeline.EventCount).Select(i => timeline.GetEvent(i)!.EventType)
                .Where(static kind => kind is ActionEventType.Receive or ActionEventType.Dribble or ActionEventType.Shot);
        }
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        SceneObject ball = PlaybackStage.PutUp(scene);
        runner = PlaybackStage.AddFigure(scene, "Okafor", TeamID.AWAY, 11, default);
        // Each section gives a start place, a start time and a velocity, with an acceleration
        // last. The ball's second section goes from 0.4 at 3 a second for two seconds, reaching
        // 0.4 + 6 = 6.4, where the third begins. It keeps 0.4 ahead of the runner, who has the
        // same speed. Changing one time or speed means working out the next start again.
        scenario = new MatchMiniScenarioEditorController
        {
            m_BallTimeline = new MatchMiniScenarioEditorController.BallTimeline
            {
                BallObject = ball,
                Movements =
                [
                    new EntityMovementSection(new Vector3(-8, 0.11f, 0), 0, 0, new Vector3(8, 0, 0), default),
                    new EntityMovementSection(new Vector3(0.4f, 0.11f, 0), 1, 0, new Vector3(3, 0, 0), default),
                    new EntityMovementSection(new Vector3(6.4f, 0.11f, 0), 3, 0, new Vector3(20, 3, 2), new Vector3(0, -9.8f, 0)),
                ],
            },
            m_PlayerTimelines =
            [
                new PlayerTimeline
                {
                    // The number is the one the figure was added with, and the transform is that
                    // same figure.
                    PlayerDescription = new PlayerDescription { PlayerTransform = runner, PlayerID = 11 },
                    Movements =
                    [
                        new EntityMovementSection(default, 0, MathF.PI / 2, default, default),
                        new EntityMovementSection(default, 1, MathF.PI / 2, new Vector3(3, 0, 0), default),
                    ],
                    Actions =
                    [
                        new PlayerAction(1, PlayerActionType.Receive), new PlayerAction(1.5f, PlayerActionType.Dribble),
                        new PlayerAction(3, PlayerActionType.Shot), new PlayerAction(4, PlayerActionType.Shot),
                    ],
                },
            ],
        };
        SceneObject holder = scene.Add(new SceneObject("Scenario"));
        holder.Add(scenario);
        scene.Add(new Widget { Content = [new Inspector(holder)] });
    }
}
