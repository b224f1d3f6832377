using System.Numerics;
using Assets.Character;
using ME;
using Platform;
using Root = ME.CutsceneBase.TimelineTrackRoot;

namespace Content;

/// <summary>Puts a cutscene together: its place on the pitch, its cast, its shots and its captions.</summary>
internal sealed class Stage
{
    private const int RootTracks = 12, CastRoot = 0, PropsRoot = 6, CaptionsRoot = 7;

    private readonly List<SequenceTrack>[] roots =
        [.. Enumerable.Range(0, RootTracks).Select(static _ => new List<SequenceTrack>())];
    private readonly SequenceDirector director = new();
    private readonly List<Skeleton> figures = [];
    private readonly float seconds;

    public Stage(float seconds, float x, float z, float degrees = 0)
    {
        this.seconds = seconds;
        Object = new SceneObject { LocalPosition = new Vector3(x, 0, z), LocalEulerDegrees = new Vector3(0, degrees, 0) };
        Cameras = Object.AddChild(new SceneObject("Camera"));
        Characters = Object.AddChild(new SceneObject("Characters"));
        Object.AddChild(new SceneObject("Timeline")).AddChild(new SceneObject("Director")).Add(director);
    }

    public SceneObject Object { get; }
    public SceneObject Cameras { get; }
    public SceneObject Characters { get; }

    /// <summary>
    /// Moves a camera evenly from one place to another. A camera that was given nobody to look at looks at the aim.
    /// </summary>
    public CameraTrack.Shot Dolly(SceneObject parent, float seconds, View from, View to)
    {
        SceneObject lens = parent.AddChild(new SceneObject("VirtualCamera"));
        var camera = lens.Add<VirtualCamera>();
        return new CameraTrack.Shot(camera, seconds, share =>
        {
            Vector3 aim = Vector3.Lerp(from.Aim, to.Aim, share);
            lens.LocalPosition = Vector3.Lerp(from.Place, to.Place, share);
            lens.LocalRotation = Rotations.Look(aim - lens.LocalPosition, Vector3.UnitY);
            (camera.LookOffset, camera.FieldOfViewDegrees) = (aim, float.Lerp(from.Degrees, to.Degrees, share));
            camera.FocusMetres = MetresToSubject(lens, camera.FieldOfViewDegrees) ?? Vector3.Distance(aim, lens.LocalPosition);
        });
    }

    /// <summary>To the figure in the middle of the picture: he may still be on his way to where the camera aims.</summary>
    private float? MetresToSubject(SceneObject lens, float degrees)
    {
        (float? metres, float least) = (null, MathF.Tan(float.DegreesToRadians(degrees)));
        Vector3 ahead = lens.Forward;
        figures.Clear();
        Characters.CollectInChildren(figures);
        foreach (Skeleton figure in figures)
        {
            if (!figure.Object.IsActive)
                continue;
            Vector3 way = figure.WorldPosition(Bone.Chest) - lens.Position;
            float depth = Vector3.Dot(way, ahead), aside = (way - ahead * depth).Length() / MathF.Max(depth, 0.5f);
            if (depth > 0.5f && aside < least)
                (metres, least) = (depth, aside);
        }
        return metres;
    }

    public CameraTrack.Shot Dolly(float seconds, View from, View to) => Dolly(Cameras, seconds, from, to);

    /// <summary>Figures for the set-up to dress, below a node of "Characters".</summary>
    public SceneObject[] Figures(string node, int count)
    {
        SceneObject group = Characters.AddChild(new SceneObject(node));
        return
        [
            .. Enumerable.Range(0, count).Select(_ => Resources.Instantiate(PlayerModelController.CutScenePlayerLoadPath, group)!)
        ];
    }

    public void Cast(SceneObject[] figures, Func<int, Act> actOf, Root root = CastRoot)
    {
        for (int i = 0; i < figures.Length; i++)
        {
            FigureTrack track = actOf(i).ToTrack($"{figures[i].Parent!.Name} {i + 1}", seconds);
            director.Bind(track, figures[i]);
            Add(root, track);
        }
    }

    public void Add(Root root, params SequenceTrack[] tracks) => roots[(int)root].AddRange(tracks);

    /// <summary>Moved after the people, so that it can follow their hands.</summary>
    public void Prop(string name, Action<float> show) => roots[PropsRoot].Add(new ActionTrack(name, seconds, show));

    /// <summary>What the faces show at each second, by their place in the cast.</summary>
    public void Faces(IReadOnlyList<SceneObject> figures, Func<int, float, Mood> moodOf) => Prop("Faces", now =>
    {
        for (int i = 0; i < figures.Count; i++)
            figures[i].GetInChildren<Expression>()?.Show(moodOf(i, now));
    });

    /// <summary>Worded when the scene begins, by which time its set-up knows whom it is about.</summary>
    public void Caption(float from, float to, Func<Caption> word) => roots[CaptionsRoot].Add(CaptionTrack(from, to, word));

    public ActionTrack CaptionTrack(float from, float to, Func<Caption> word)
    {
        Caption? caption = null;
        return new ActionTrack("Caption", to, now =>
        {
            if (now == 0 || caption == null)
            {
                caption?.Destroy();
                caption = Object.AddChild(word());
            }
            caption.ShowAt(now, from, to);
        });
    }

    public SceneObject Finish(CutsceneBase? setup, bool playsWhenShown = false, params Root[] muted)
    {
        director.Sequence = new Sequence(
            [.. roots.Select(
                (tracks, index) => new TrackGroup($"Root {index}", [.. tracks]) { Muted = muted.Contains((Root)index) })]);
        director.PlaysWhenShown = playsWhenShown;
        if (setup != null)
            Object.Add(setup);
        // It would begin as soon as it is placed, before its set-up has chosen a camera.
        Object.SetActive(!playsWhenShown);
        return Object;
    }
}
