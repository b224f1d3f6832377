/*
 * Sets up a complete visual engine for one test and offers helpers to fill it with clips, men,
 * ball flights and events. The constructor clears shared static state, builds the assets and the
 * stage, and only then creates the manager; Dispose clears the statics again for the next test.
 * Tests then add clips to the library, put men on the stage with AddMan, and lay the ball's way
 * with Fly. Fly and its two shorthands send their events through Interpret, as a test does with
 * events of its own.
 */
using VisualEngine;
using Tag = VisualEngine.AnimationLibraryTag;

namespace Engine.Tests.Visual.Animation;

/// <summary>A visual engine with a library that each test fills with just the clips it needs, and no match behind it.</summary>
public abstract class Rehearsal : IDisposable
{
    protected readonly LoggedLines logged = new();
    /// <summary>
    /// The constructor hands this list to the catalogue while it is still empty, and the clip
    /// helpers fill it afterwards, so tests must add to it rather than build another.
    /// </summary>
    protected readonly List<AnimationMetaData> clips = [];
    protected readonly MovementAssets assets;
    protected readonly VisualEngineManager manager;

    private readonly SceneObject stage;

    protected Rehearsal()
    {
        // Statics outlive a test, so they are reset before anything is built on them, and the
        // fixed seed makes draws from Chance repeat from run to run.
        GameLoop.Reset();
        MatchStatics.Reset();
        Chance.Seed(1);
        Clip still = Still("Still", 0.8f, isLooping: true);
        assets = new MovementAssets
        {
            Catalogue = new() { AnimationMetaDataList = clips }, Turns = [], BallPaths = [], IdleAnimations = [still],
            LeftLean = still, RightLean = still, LeanLimitBySpeed = Curve.Line,
            Cycles = [.. Enumerable.Range(0, 10).Select(i => new BlendTreeClip
            {
                motion = Clip.Make("Cycle", 0.8f, true, (pose, share) => pose.Hips.Z = share),
                position = new Vector2(0, 9 - i), timeScale = 1, locomotionMetaData = new(0.2f, 0.6f),
            })],
        };
        stage = Scenes.Persistent.Add(new SceneObject("Stage"));
        // The variables, the library, the audio and the time handler come before the manager,
        // whose constructor takes no arguments and so can reach them only through shared state.
        stage.Add(new VisualEngineVariables { IdleAnimations = assets.IdleAnimations });
        AnimationLibraryService.Create(stage, assets);
        AudioManager.Initialise();
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => 0);
        manager = new VisualEngineManager();
    }

    protected BallTimeline Ball => manager.GetBallTimeline();

    public void Dispose()
    {
        // The audio instance may be null here, hence the conditional call; the resets repeat those
        // of the constructor so that nothing of this test stays in the statics.
        logged.Dispose();
        AudioManager.Instance?.Release();
        GameLoop.Reset();
        MatchStatics.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// The pose function does nothing, so such a clip has a length and a name but moves no bone.
    /// </summary>
    protected static Clip Still(string name, float length, bool isLooping = false) =>
        Clip.Make(name, length, isLooping, (_, _) => { });

    /// <summary>
    /// A distance equal to the tolerance still passes, and a NaN position fails because its
    /// comparison is false.
    /// </summary>
    protected static void Near(Vector3 expected, Vector3 actual, float metres = 0.01f) =>
        Assert.True(Vector3.Distance(expected, actual) <= metres, $"{actual} is not {expected}");

    /// <summary>A clip without a path.</summary>
    protected AnimationMetaData Add(string name, Tag tags, float length = 2, BallContactData? input = null,
        BallContactData? output = null, (QueryDataType, QueryData)? data = null)
    {
        // The mirrored clip gets the same length as the plain one, and a contact left out stays
        // null instead of becoming an empty contact.
        clips.Add(new AnimationMetaData
        {
            Clip = Still(name, length), MirroredClip = Still(name + " mirrored", length), TagContainer = tags,
            InputContact = input == null ? null : new() { contactData = input },
            OutputContact = output == null ? null : new() { contactData = output },
            QueryData = data is { } entry ? QueryDataStore.Of(entry) : null,
            LocomotionEndMetaData = LocomotionMetaData.None,
        });
        return clips[^1];
    }

    /// <summary>0.8 s along a straight line; the right foot meets the ball after 0.3 s, half a metre before the root.</summary>
    protected AnimationMetaData AddWithPath(
        string name, Tag tags, Vector3 velocity, float height = 0.1f, (QueryDataType, QueryData)? data = null)
    {
        var contact = new BallContactData
        {
            m_ContactBone = Bone.RightFoot, m_ContactTime = 0.3f, UseRootmotionPath = true, BallIdealHeight = height,
            m_CharacterRelativePosition = new Vector3(0, 0, -0.5f), BallExitSpeedUpper = 40,
        };
        // Sixteen steps of 0.05 s, from 0.05 to 0.8 s, each holding the whole way since the start:
        // at 5 m/s frame 6 stands at 0.3 s and 1.5 m, which is the moment of the contact.
        var section = new RootMotionMovementSection(0, 0.8f, Enumerable.Range(1, 16).Select(frame =>
            new RootMotionMovementSection.RootMotionMovement(frame / 20f, velocity * frame / 20, Quaternion.Identity)));
        AnimationMetaData record = Add(name, tags, 0.8f, contact, data: data);
        // Add has already listed the record without its path, so the copy with the path must take
        // that last place; otherwise the library would keep the pathless one.
        return clips[^1] = record with { RootMotionMovement = new(section) { BlendInLength = 0.25f, BlendOutLength = 0.25f } };
    }

    /// <summary>A man who runs steadily and is at a place at second 10.</summary>
    protected Man AddMan(Vector3 placeAtTen = default, Vector3 velocity = default)
    {
        SceneObject root = stage.AddChild(new SceneObject("Player"));
        SceneObject rig = root.AddChild(new SceneObject("Facing")).AddChild(new SceneObject("Rig"));
        Skeleton skeleton = rig.Add<Skeleton>();
        assets.AddLocomotion(rig, 1);
        AnimationPlayerNode node = manager.AnimationPlayer.CreateNode(root, skeleton, "Player");
        var person = new Person(EntityId.CreateInstance());
        // Node, visuals and the returned subject all go by the same person, so the engine can find
        // the figure from an event's EntityID.
        manager.AnimationPlayer.AddNode(person.Id, node);
        var visuals = new PlayerVisuals { playerObject = root, playerAnimator = skeleton, animationPlayerNode = node };
        PlayerVisualStore.SetPlayerVisuals(person, visuals);
        // The run starts at second 0, so it is set back by ten seconds of running: for a man at
        // the origin with 5 m/s along z it starts at z = -50.
        node.RunTimeline.AddSection(
            PlayerMovementLogicSourceType.RunInterpreter, null,
            new RunEntry(0, placeAtTen - 10 * velocity, velocity, Vector3.Zero));
        // Far beyond second 60, the last touch that the flight helpers below use.
        node.RunTimeline.Stop = 1000;
        return new Man(new ActionEventSubject { Visual = root, EntityID = person.Id }, node, visuals);
    }

    /// <summary>The ball goes straight from each of these touches to the next.</summary>
    protected void Fly(params (float Time, Vector3 Place)[] touches)
    {
        for (int i = 0; i < touches.Length; i++)
        {
            (float time, Vector3 place) = touches[i];
            // The speed is the way to the next touch divided by the time to it, so the times must
            // rise from touch to touch. The last touch has no successor and gets no speed, which
            // leaves the ball lying there.
            Vector3 velocity = i + 1 < touches.Length ? (touches[i + 1].Place - place) / (touches[i + 1].Time - time) : default;
            var flight = new BallActionEvent(time);
            flight.TravelSection.AddCurve(
                new CurveSection(time, place, velocity, default, Quaternion.Identity, 0, 0, false, false, null));
            Interpret(flight);
        }
    }

    /// <summary>The ball comes along z, is at the origin at second 10, and goes on at a velocity.</summary>
    protected void FlyThroughOrigin(Vector3 leaving, float height = 0.11f)
    {
        var origin = new Vector3(0, height, 0);
        // From second 10 to 11 the ball covers exactly the given vector, so it reads as metres per
        // second. The touches at 11 and 60 share one place, so the ball rests between them.
        Fly((0, origin - 20 * Vector3.UnitZ), (9, origin - 5 * Vector3.UnitZ), (10, origin),
            (11, origin + leaving), (60, origin + leaving));
    }

    /// <summary>A shot along z that passes the origin at second 10.</summary>
    protected void ShootThroughOrigin() =>
        Fly((9, new(0, 0.11f, -20)), (11, new(0, 0.11f, 20)), (60, new(0, 0.11f, 20)));

    /// <summary>By the manager's own road, whatever the horizon.</summary>
    protected T Interpret<T>(T action) where T : ActionEvent
    {
        // Set before the event is added, so that the timeline already sees it while taking the
        // event in. The same action is returned for the test to inspect.
        action.ShouldInterpretImmediately = true;
        manager.ActionEventTimeline.AddEvent(action);
        return action;
    }

    /// <summary>
    /// Pieces copies the instructions at each call, so a kept array does not follow later changes.
    /// Plays takes the first piece of each GroupID, so a clip that is split into several pieces is
    /// named once.
    /// </summary>
    protected sealed record Man(ActionEventSubject Subject, AnimationPlayerNode Node, PlayerVisuals Visuals)
    {
        public PlayableGraphController Graph => Node.PlayableGraphController;
        public Skeleton Skeleton => Visuals.playerAnimator;
        public PlayableGraphClipInstruction[] Pieces => [.. Graph.m_ClipInstructions];
        public List<PlayableGraphClipInstruction> Gestures => Graph.m_UpperTorsoLayer.PlayQueue;

        /// <summary>The whole-body clips in the order in which they start.</summary>
        public string[] Plays => [.. Pieces.DistinctBy(piece => piece.GroupID).Select(piece => piece.GetClipToPlay()!.Name)];
    }
}
