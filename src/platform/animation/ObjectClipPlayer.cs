namespace Platform;

/// <summary>Plays an object's clips by name, one at a time, in game time.</summary>
public sealed class ObjectClipPlayer : Component
{
    private readonly Dictionary<string, ObjectClip> clips = [];
    private readonly Queue<ObjectClip> queue = new();
    private Playhead? head;

    public ObjectClipPlayer() { }

    /// <summary>The first clip is the default one.</summary>
    public ObjectClipPlayer(params ObjectClip[] clips)
    {
        foreach (ObjectClip clip in clips)
            Add(clip);
    }

    public bool IsPlaying => head != null;

    public ObjectClip? Default { get; private set; }

    public void Add(ObjectClip clip)
    {
        clips[clip.Name] = clip;
        Default ??= clip;
    }

    public ObjectClip? Named(string name) => clips.GetValueOrDefault(name);

    /// <summary>Starts a clip, or the default one, from its beginning. Gives whether there is one.</summary>
    public bool Play(string? name = null)
    {
        Stop();
        return PlayQueued(name);
    }

    /// <summary>The object stays as the clip leaves it.</summary>
    public void Stop()
    {
        queue.Clear();
        head = null;
    }

    /// <summary>Starts it when those before it have ended.</summary>
    public bool PlayQueued(string? name = null)
    {
        if ((name == null ? Default : Named(name)) is not { } clip)
        {
            Log.Error($"There is no clip \"{name}\"; nothing is played.", this);
            return false;
        }
        if (head == null)
            head = new Playhead(clip);
        else
            queue.Enqueue(clip);
        return true;
    }

    protected override void OnUpdate()
    {
        if (head is not { } now)
            return;
        now.Advance(Clock.Delta);
        // A call of the clip may have started another one.
        if (head == now && now.IsAtEnd)
            head = queue.TryDequeue(out ObjectClip? next) ? new Playhead(next) : null;
    }
}
