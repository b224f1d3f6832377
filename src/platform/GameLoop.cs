namespace Platform;

/// <summary>
/// One frame of the game, in its fixed order. The window calls it with
/// the time passed, a test with any time it likes.
/// </summary>
public static class GameLoop
{
    private static readonly List<Component> running = [];
    private static readonly List<Component> starting = [];
    private static readonly List<Routine> routines = [];
    private static readonly List<SceneObject> ending = [];

    public static void Step(float seconds)
    {
        Clock.Advance(seconds);
        MainThread.RunQueued();
        Input.Advance();
        StartNew();
        for (int i = 0; i < running.Count; i++)
        {
            if (running[i].IsRunning)
                running[i].Update();
        }
        ResumeRoutines(endOfFrame: false);
        Tween.Advance(seconds);
        SoundMixer.PassInSilence(seconds);
        for (int i = 0; i < running.Count; i++)
        {
            if (running[i].IsRunning)
                running[i].LateUpdate();
        }
        InterfaceHost.Layout();
        InterfaceHost.FollowHover();
        InterfaceHost.KeepFocus();
        ResumeRoutines(endOfFrame: true);
        EndDestroyed();
        running.RemoveAll(static component => !(component.IsListed = component.IsRunning));
        Settings.Save();
    }

    /// <summary>Everything back to the state of a fresh start, for tests.</summary>
    public static void Reset()
    {
        Application.Reset();
        Guard.Reset();
        Scenes.Reset();
        running.Clear();
        starting.Clear();
        routines.Clear();
        ending.Clear();
        MainThread.Clear();
        Tween.Reset();
        Input.Reset();
        SoundMixer.Reset();
        InterfaceHost.Reset();
        Clock.Reset();
    }

    internal static void Add(Component component)
    {
        if (!component.IsListed)
            running.Add(component);
        component.IsListed = true;
        if (!component.WasStarted)
            starting.Add(component);
    }

    internal static Routine Start(Routine routine)
    {
        if (routine.IsRunning)
            routines.Add(routine);
        return routine;
    }

    internal static void StopRoutines(Component owner)
    {
        foreach (Routine routine in routines)
        {
            if (routine.Owner == owner)
                routine.Stop();
        }
    }

    internal static void DestroyAtFrameEnd(SceneObject item) => ending.Add(item);

    private static void StartNew()
    {
        // What a start creates is started in the same pass, still before its first update.
        for (int i = 0; i < starting.Count; i++)
            starting[i].Start();
        starting.Clear();
    }

    private static void ResumeRoutines(bool endOfFrame)
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            routines[i].Resume(endOfFrame);
        if (endOfFrame)
            routines.RemoveAll(static routine => !routine.IsRunning);
    }

    private static void EndDestroyed()
    {
        for (int i = 0; i < ending.Count; i++)
            ending[i].End();
        ending.Clear();
    }
}
