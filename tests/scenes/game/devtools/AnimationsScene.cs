/*
 * Puts four developers' tools on one stage and checks them by where the figures' bodies and bones
 * are. Build makes a figure for the leaning runner, the stepper and the recorder, and hands the
 * tool for two people a function that makes its players. The tools are fields, so that the steps
 * can set their values directly and read the results, letting some time pass in between for the
 * change to reach the pose.
 */
using System.Numerics;
using Desktop;
using ME.Data;
using Platform;
using VisualEngine;

namespace Zavo;

/// <summary>Movements of two people together, a run that leans, and the recording of a clip's way over the ground.</summary>
public sealed class AnimationsScene : TestScene
{
    private readonly DebugMultiCharacterQuery together = new();
    private readonly PlayerTurnLeanPreviewer runner = new() { m_Speed = 6 };
    private readonly LocomotionTestController stepper = new() { ForwardSpeed = 4 };
    private readonly AnimRecorder recorder = new();
    /// <summary>
    /// Built with Enabled false, and nothing in this class turns it on: the recording step just
    /// presses Z and then reads the recorder.
    /// </summary>
    private readonly ClipAnimator animator = new() { Enabled = false };

    public AnimationsScene()
    {
        Step("play a movement of two", driver =>
        {
            together.PlayAnimation();
            driver.Expect(together.IsAnimationPlaying, "the library has one");
            driver.Wait(0.7);
            Vector3[] places = [.. together.Players.Select(static player => player.Position)];
            driver.Expect(Vector3.Distance(places[0], places[1]) < 8, "they are near each other");
            // Together with the wait above this is 6.7 seconds after the start, so a movement that
            // ran just once and was shorter than that would have ended.
            driver.Wait(6);
            driver.Expect(together.IsAnimationPlaying, "it goes on over and over");
        });
        Step("lean into a turn", driver =>
        {
            driver.Wait(0.3);
            float upright = Tilt();
            // The value goes from the slider to the runner through the EveryFrame in Build, so the
            // lean changes on a later frame and the step has to wait before it measures.
            driver.Find<Slider>("slider").Value = 1;
            driver.Wait(0.3);
            driver.Expect(driver.Read("display") == "Lean:1.00", "the slider tells its value");
            driver.Expect(MathF.Abs(Tilt() - upright) > 0.03f, "he tilts");
        });
        Step("choose a moment of a run", driver =>
        {
            Vector3 foot = Foot();
            stepper.CurrentTime = 0.3f;
            driver.Step(2);
            driver.Expect(Vector3.Distance(Foot(), foot) > 0.1f, "his feet are elsewhere");
        });
        Step("record a clip's way", driver =>
        {
            driver.Press(Key.Z);
            // The 0.3 seconds over the clip's length let the recorder get past the end, where it
            // marks its data as recorded.
            driver.Wait(animator.clip!.Length + 0.3);
            driver.Expect(recorder.clipData.hasRecordedData, "it is recorded to its end");
            Curve ahead = recorder.clipData.position.z;
            // Passes for 11 to 23 keys, so the exact number may vary a little with the timing of
            // the frames.
            driver.Expect(ahead.Keys.Count is > 10 and < 24, $"in some twenty samples, not {ahead.Keys.Count}");
            Vector3 end = animator.clip.TravelAt(animator.clip.Length).Position;
            // The recorded curve runs from 0 to 1 whatever the clip's length, while TravelAt takes
            // seconds; 1 and the clip's Length are therefore the same moment.
            float gap = Vector3.Distance(recorder.clipData.position.GetVector3(1), end);
            driver.Expect(gap < 0.05f, "it ends where the clip does");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        // The function below captures number and raises it before use: its first call makes
        // "Player 3" with (TeamID)1, the second "Player 4" with (TeamID)0, so that the sides
        // alternate.
        SceneObject ball = PlaybackStage.PutUp(scene);
        (StageCamera eye, int number) = (Scenes.FindFirst<StageCamera>()!, 2);
        (eye.Distance, eye.Height) = (12, 3);
        // Moves the ball off the line z = 0, on which the figures are set down.
        ball.Position = new Vector3(0, 0, -2);

        together.m_PlayerPrefab =
            () => PlaybackStage.AddFigure(scene, $"Player {++number}", (TeamID)(number % 2), number, default);
        scene.Add(new SceneObject("Together")).Add(together);

        SceneObject leaning = PlaybackStage.AddFigure(scene, "Runner", TeamID.HOME, 7, new Vector3(-3, 0, 0));
        runner.m_LocomotionBlendTree = leaning.GetInChildren<LocomotionBlendTree>()!;
        SceneObject lean = scene.Add(new SceneObject("Lean"));
        lean.Add(runner);
        SceneObject stepping = PlaybackStage.AddFigure(scene, "Stepper", TeamID.AWAY, 6, new Vector3(-4.5f, 0, 0));
        stepper.LocomotionBlendTree = stepping.GetInChildren<LocomotionBlendTree>()!;
        stepper.Animator = stepper.LocomotionBlendTree.Get<Skeleton>();
        scene.Add(new SceneObject("Step")).Add(stepper);

        scene.Add(new SceneObject("PlayerAnimationData")).Add<PlayerAnimationData>();
        SceneObject recorded = PlaybackStage.AddFigure(scene, "Recorded", TeamID.AWAY, 8, new Vector3(3, 0, 0));
        // Takes the first clip that has travelled more than 1 by its end, as one on the spot would
        // give the recorder no way to follow; First throws if the library has none.
        animator.clip = AnimationLibraryService.Instance!.GetMetaDataList()
            .First(static record => record.Clip!.TravelAt(record.Clip.Length).Position.Length() > 1).Clip;
        recorded.Add(animator);
        recorded.Add(recorder);
        Widget slider = DebugSlider.Build("Lean", 0, 1);
        (slider.Anchor, slider.Width, slider.Margin) = (Anchor.BottomLeft, 480, 32);
        slider.Add(new EveryFrame(() => runner.m_Lean = slider.Get<DebugSlider>()!.GetValue()));
        scene.Add(new Widget { Content = [slider, new Inspector(lean)] });
    }

    private Vector3 Foot() => stepper.Animator!.Pose.PlaceOf(Bone.LeftFoot).Position;

    /// <summary>
    /// Takes the X of the head as the measure of the lean, so a change counts whichever way he
    /// tilts once its size is taken.
    /// </summary>
    private float Tilt() => runner.m_LocomotionBlendTree.Get<Skeleton>()!.Pose.PlaceOf(Bone.Head).Position.X;
}
