/*
 * Play chooses the clip, and OnUpdate then advances it frame by frame, moves the object, turns its
 * pivot and evaluates the graph. Each clip keeps one player, found again when that clip returns,
 * and all players feed one mixer whose weights Blend shifts towards the current one. OnCreated
 * must find a first child to turn and a Skeleton to pose.
 */
using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// Plays one movement after another on a figure, with short passages between them, and moves it as its feet do.
/// </summary>
public sealed class Mover : Component
{
    private const float PassageSeconds = 0.14f;

    private readonly Mixer mixer = new();
    private readonly List<ClipPlayer> players = [];
    private readonly PoseGraph graph = new("Mover");
    private SceneObject pivot = null!;
    private int current = -1;
    private float time;
    private Vector3 startPlace;
    private float startHeading;

    public Clip? Clip => current < 0 ? null : players[current].Clip;

    public float Seconds => time;

    /// <summary>Radians; 0 looks along z, a quarter turn along x.</summary>
    public float Heading { get; set; }

    /// <summary>Radians per second while a looping movement plays.</summary>
    public float Steering { get; set; }

    public void Play(Clip clip)
    {
        current = players.FindIndex(player => player.Clip == clip);
        if (current < 0)
        {
            players.Add(new ClipPlayer(clip));
            // The first player enters with full weight, since there is nothing to pass from; later
            // ones enter at 0 and are raised by Blend.
            current = mixer.AddInput(players[^1], players.Count == 1 ? 1 : 0);
        }
        // Playing the current clip again also restarts it from here, while its weight stays as it
        // was.
        time = 0;
        (startPlace, startHeading) = (Object.Position, Heading);
    }

    protected override void OnCreated()
    {
        pivot = Object.Children[0];
        graph.AddOutput(Object.Name, Object.GetInChildren<Skeleton>()!).Source = mixer;
    }

    protected override void OnUpdate()
    {
        if (Clip is not { } clip)
            return;
        float before = time;
        time += Clock.Delta;
        players[current].SetTime(time);
        if (clip.IsLooping)
        {
            Heading += Steering * Clock.Delta;
            // Only this frame's travel is added, so steering bends the way ahead and leaves the
            // ground already covered alone.
            Object.Position += Turned(clip.TravelAt(time).Position - clip.TravelAt(before).Position, Heading);
        }
        else
        {
            (Vector3 travel, float turn) = clip.TravelAt(time);
            // Place and heading are computed from the start, so whatever else moves the object
            // during such a clip is overwritten.
            Object.Position = startPlace + Turned(travel, startHeading);
            Heading = startHeading + turn;
        }
        pivot.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Heading);
        Blend();
        graph.Evaluate();
    }

    private void Blend()
    {
        // A frame of 0.014 s shifts each weight by 0.1, so a full passage takes ten such frames.
        float step = Clock.Delta / PassageSeconds;
        for (int i = 0; i < players.Count; i++)
        {
            float weight = mixer.GetInputWeight(i);
            mixer.SetInputWeight(i, Math.Clamp(weight + (i == current ? step : -step), 0, 1));
        }
    }

    private static Vector3 Turned(Vector3 way, float heading) =>
        Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading));
}
