using System.Numerics;
using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>Every restart and the keeper's charge with nothing but a mouse. The computer plays until each comes.</summary>
public sealed class MouseScene : TestScene
{
    private const float PassMetres = 14;

    private readonly List<MEEvent> deeds = [];
    private ClumsyOpponent? opponent;

    public MouseScene()
    {
        Step("reach the kick-off", driver =>
        {
            driver.ReachKickOff();
            MEEventManager.OnMEEventGenerated += deeds.Add;
            Scene.OnRollback += time => deeds.RemoveAll(deed => deed.StartTime >= time);
        });
        Step("send the keeper out", SendKeeperOut);
        foreach (FixedRollbackType restart in Enum.GetValues<FixedRollbackType>())
        {
            if (restart is not (FixedRollbackType.KickOff or FixedRollbackType.Unknown))
                Step($"{restart} by a swipe", driver => Take(driver, restart));
        }
    }

    private static SeController Scene => SeController.instance;

    private static cMatch Match => Scene.match;

    private static int Ahead => Match.HomeTeam.goalDirection;

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        scene.Add(new SceneObject("Rules")).Add(new Rule(static isOn => MatchFeaturePlaceholder.UseGoalWinCount = !isOn));
        MatchSceneBuilder.BuildFriendly(scene, seed: 5, minutes: 30);
    }

    private static void Await(Driver driver, string moment, Func<bool> hasCome)
    {
        MatchDriving.Handover.GiveBack();
        Scene.debugGameSpeed = 10;
        driver.SkipUntil(moment, () => !Scene.ShouldControlsBeHidden() && Hands.Controls.Object.IsActive && hasCome());
        Scene.debugGameSpeed = 1;
        MatchDriving.Handover.TakeOver();
    }

    private void Take(Driver driver, FixedRollbackType restart)
    {
        (opponent ??= new ClumsyOpponent()).Only = restart;
        Await(driver, $"a {restart}", () => Match.teamVal == TeamID.HOME && Match.IsInSetPieceInputState()
            && Match.Rollbacks.GetFixedInputMaxTime(restart) >= Match.time);
        // As somebody who saw the taker's marker come up for him.
        float takenOver = Scene.time;
        driver.SkipUntil("the taker", () => Hands.Restart == restart && Match.currentState!.time > takenOver
            && Match.IsInSetPieceInputState());
        opponent.Only = null;

        Vector3 taker = Hands.Steered!.GetPositionAbs(Scene.time).ToScreen();
        Vector3 goal = new v3d(45 * Ahead, 2.5f, 1.5f).ToScreen(true);
        Vector3 aim = restart == FixedRollbackType.Penalty
            ? goal
            : taker + PassMetres * Vector3.Normalize(new Vector3(Ahead * 20, 0, 0) - taker);
        float pressed = Scene.time;
        driver.Swipe(taker, aim);
        driver.SkipUntil("the kick", () => Kick()?.StartTime + 0.2f < Scene.time);
        v3d start = Match.ball.getPositionAbs(Kick()!.StartTime);
        v3d asked = v3d.flattenZ(new v3d(aim) - start);
        // A bent ball comes round to its aim, and a penalty may just miss the goal on the side that was asked for.
        float degrees = Enumerable.Range(2, 10).Min(tenth => v3d.radToDeg(v3d.angleTo(
            v3d.flattenZ(Match.ball.getPositionAbs(Kick()!.StartTime + tenth * 0.1f) - start), asked)));
        driver.Expect(degrees < 15, $"at a {restart} the ball goes the way of the swipe, and not {degrees:F0} degrees beside");

        MEEvent? Kick() => deeds.Find(deed => deed.StartTime > pressed && deed.EventType
            is MEEventType.Pass or MEEventType.PassSpace or MEEventType.Shot or MEEventType.ThrowIn or MEEventType.KeeperKick);
    }

    private void SendKeeperOut(Driver driver)
    {
        AnalogInputButton button = Hands.Controls.DefensiveButtons()[1];
        cPlayer keeper = Match.HomeTeam.teamPos[1];
        for (float beside = 0; beside < 0.5f;)
        {
            Await(driver, "an attack",
                () => Match is { teamVal: TeamID.AWAY, nextTeamInPlay: TeamID.AWAY, action: actions.DRIBBLE or actions.CONTROL }
                && Match.ball.getPositionAbs(Scene.time).vx * Ahead < AnalogInputButtonKeeperCharge.activateThresholdX);
            driver.Step(2);
            if (!button.Interactable || !button.Object.IsActive)
                continue;
            // Keepers also come out by themselves, and the match is reckoned further ahead than this.
            v3d unsent = keeper.GetPositionAbs(Scene.time + 1);
            Vector2 at = InterfaceHost.ToPixels(button.uiButton.AreaOnCanvas.Centre);
            Input.Feed(new InputEvent(InputKind.PointerMove, at));
            Input.Feed(new InputEvent(InputKind.PointerDown, at));
            driver.Wait(1);
            beside = v3d.distXY(unsent, keeper.GetPositionAbs(Scene.time));
            Input.Feed(new InputEvent(InputKind.PointerUp, at));
            driver.Step();
        }
    }
}
