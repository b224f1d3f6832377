/*
 * Sets up a playback manager without a real scene and gives derived tests the tools to fill and
 * question it. The constructor resets the shared statics, registers a clock that reads Shown, and
 * creates the manager. Tests then add players, ball flights and plans, and either call Show to run
 * a frame or set Shown alone to move the clock without one. Dispose resets the statics again, so
 * no test inherits another's state.
 */
using VisualEngine;

namespace Engine.Tests.Playback;

/// <summary>A manager with a shown time that the test sets, and figures that stand for ever in one pose.</summary>
public abstract class PlaybackTest : IDisposable
{
    protected const PlayerMovementLogicSourceType Test = PlayerMovementLogicSourceType.UnitTest;

    /// <summary>
    /// Its pose function does nothing, so bones stay put whichever clips are blended.
    /// </summary>
    protected static readonly Clip Still = Clip.Make("Still", 1, isLooping: true, (_, _) => { });

    private readonly Team home;

    protected PlaybackTest()
    {
        MatchStatics.Reset();
        // The clock is a closure, so a later change of Shown is seen without registering again.
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => Shown);
        VisualEngineVariables.Instance.IdleAnimations = [Still];
        Manager = new VisualEngineManager();
        home = new Team(new Match(), TeamID.HOME);
    }

    protected VisualEngineManager Manager { get; }
    protected float Shown { get; set; }
    protected ActionEventTimeline Events => Manager.ActionEventTimeline;
    protected BallTimeline Ball => Manager.GetBallTimeline();
    protected PhysicsBallPathTimeline Path => Ball.PhysicsBallPathTimeline;

    public void Dispose()
    {
        MatchStatics.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Near(Vector3 expected, Vector3 actual, float metres = 0.002f) =>
        Assert.True(Vector3.Distance(expected, actual) <= metres, $"Expected {expected}, but it was {actual}.");

    /// <summary>
    /// Measures the turn between the headings and not their difference, so that 190 and -170 mean
    /// the same.
    /// </summary>
    protected static void Faces(float degrees, Quaternion rotation, float within = 0.1f) =>
        Assert.InRange(Headings.Turn(degrees, Headings.Of(rotation)), -within, within);

    protected static Vector3 X(float metres) => new(metres, 0, 0);

    /// <summary>
    /// Shown is assigned while the arguments are evaluated, so the clock already gives the new time
    /// when the step runs.
    /// </summary>
    protected void Show(float time) => Manager.UpdateStep(Shown = time, time + 4, updateEvents: true);

    /// <summary>He runs at one speed from time 0 on.</summary>
    protected Somebody AddPlayer(Vector3 from = default, Vector3 velocity = default, Clip? pose = null)
    {
        pose ??= Still;
        var root = new SceneObject("Player");
        SceneObject rig = root.AddChild(new SceneObject("Pivot")).AddChild(new SceneObject("Rig"));
        Skeleton skeleton = rig.Add<Skeleton>();
        rig.Add(new TurnLeanConfiguration
        {
            LeftLeanClip = Still, RightLeanClip = Still, LeanMask = BodyMask.Trunk, LeanLimitBySpeed = Curve.Line,
        });
        // Ten entries at positions 9 down to 0 share one pose, so the choice between them never
        // changes how he looks.
        rig.Add(new LocomotionBlendTree
        {
            Clips = [.. Enumerable.Range(0, 10)
                .Select(i => new BlendTreeClip { motion = pose, position = new(0, 9 - i), timeScale = 1 })],
        });

        var person = new Player(home, home.Players.Count + 1, EntityId.CreateInstance());
        AnimationPlayerNode node = Manager.AnimationPlayer.CreateNode(root, skeleton, "Player");
        Manager.AnimationPlayer.AddNode(person.Id, node);
        node.RunTimeline.AddSection(Test, null, new RunEntry(0, from, velocity, default));
        // Ends the path far beyond the times that tests use, so that he does not stop on the way.
        node.RunTimeline.Stop = 1000;
        var visuals = new PlayerVisuals { playerObject = root, playerAnimator = skeleton, animationPlayerNode = node };
        PlayerVisualStore.SetPlayerVisuals(person, visuals);
        return new Somebody(SubjectManager.GetAESubject(person), node, visuals);
    }

    protected static CurveSection Piece(float time, Vector3 from, Vector3 velocity, Vector3 force = default,
        float friction = 0.1f) =>
        new(time, from, velocity, force, Quaternion.Identity, friction, 0, false, false, null);

    /// <summary>
    /// The kick takes its time from the first piece, so at least one piece is needed.
    /// </summary>
    protected void AddFlight(params CurveSection[] pieces)
    {
        var kick = new BallActionEvent(pieces[0].StartTime);
        kick.TravelSection.Curves.AddRange(pieces);
        Events.AddEvent(kick);
    }

    /// <summary>
    /// Each ball lies still at an x equal to its time, which gives every flight a place of its own.
    /// </summary>
    protected void AddRestingBalls(params float[] times)
    {
        foreach (float time in times)
            AddFlight(Piece(time, X(time), default));
    }

    /// <summary>As an interpreter would: a clip, and a run that stands at one place.</summary>
    protected OverrideRunTimeline.Run Plan(ActionEvent action, Somebody who, float start, float end, Vector3 place)
    {
        var clip = new PlayableGraphClipInstruction(
            0, new AnimationMetaData { Clip = Still }, start, 0, end - start, 1, 1, action, false, 1, null);
        // Clip, run and previous event are each entered where a rollback looks for them; a plan
        // that misses one of these would not be taken back whole.
        Manager.m_AnimationData.AddPlayerAnimation(action, who.Id, clip, TorsoOnly: false);
        OverrideRunTimeline.Run run = who.Node.OverrideRunTimeline.AddRun(start, end, action.StartTime, Test);
        run.AddSection(Test, start, place, default, default);
        action.AnimationData.AddAnimationRun(who.Id, run);
        who.Node.PreviousActionEvents.Add(action);
        // The plan is complete, so the event must not count as still waiting for interpretation.
        action.Interpreted = true;
        return run;
    }

    protected sealed record Somebody(ActionEventSubject Subject, AnimationPlayerNode Node, PlayerVisuals Visuals)
    {
        public EntityId Id => Subject.EntityID;
    }
}
