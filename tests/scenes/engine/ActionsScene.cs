using System.Numerics;
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>A real match, stopped at one action after the other and seen from close by.</summary>
public sealed class ActionsScene : TestScene
{
    private SceneObject? closeCamera;

    public ActionsScene()
    {
        Step("a pass leaves the foot", driver => StopAt<PassActionEvent>(driver, isAtBall: true));
        Step("the receiver stops it", driver => StopAt<ControlActionEvent>(driver, isAtBall: true));
        Step("a dribbler touches the ball on", driver => StopAt<DribbleActionEvent>(driver, isAtBall: true));
        Step("a tackle moves two men", driver => StopAt<TackleActionEvent>(driver, isAtBall: false));
        Step("a shot leaves the foot", driver => StopAt<ShotActionEvent>(driver, isAtBall: true));
        Step("the keeper goes for it", driver => StopAt<KeeperActionEventBase>(driver, isAtBall: false));
    }

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, seed: 1, minutes: 20);

    private static T? JustBegun<T>() where T : ActionEvent
    {
        if (SeController.instance is not { MatchLoadersComplete: true } scene)
            return null;
        ActionEventTimeline events = VisualEngineManager.instance!.ActionEventTimeline;
        return Enumerable.Range(0, events.EventCount).Select(events.GetEvent).OfType<T>()
            .FirstOrDefault(action => MathF.Abs(scene.time - action.StartTime) <= 1 / 120f);
    }

    private void StopAt<T>(Driver driver, bool isAtBall) where T : ActionEvent
    {
        closeCamera?.Destroy();
        driver.SkipUntil(typeof(T).Name, () => JustBegun<T>() != null);
        T action = JustBegun<T>()!;
        AnimationPlayerNode node =
            VisualEngineManager.AnimationPlayerNodeRepository!.GetPlayerAnimationNode(action.Subject!.EntityID)!;
        driver.Expect(node.PlayableGraphController.LocomotionWeight < 0.5f, "a clip has his body");

        Vector3 ball = VisualEngineManager.instance!.GetBallTimeline().GetPosition(action.StartTime);
        Skeleton skeleton = node.PlayableGraphController.LegacyAnimatorController;
        float nearest = Enum.GetValues<Bone>().Min(bone => Vector3.Distance(skeleton.WorldPosition(bone), ball));
        driver.Expect(!isAtBall || nearest < 0.35f, $"he is at the ball, not {nearest:0.00} m from it");

        SceneObject facing = node.PlayerTransform.Children[0];
        closeCamera = Scenes.Active!.Add(new SceneObject("CloseCamera"));
        closeCamera.Position = facing.Position + 3.5f * facing.Right + 2 * facing.Forward + 2.6f * Vector3.UnitY;
        closeCamera.LookAt(facing.Position + 0.8f * Vector3.UnitY, Vector3.UnitY);
        closeCamera.Add(new Camera { Order = 100, ReadyWith = Camera.Main!.ReadyWith ?? Camera.Main });
    }
}
