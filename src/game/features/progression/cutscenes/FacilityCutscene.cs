namespace Zavo;

/// <summary>A short scene that takes the place of the menus while it plays.</summary>
public abstract class FacilityCutscene : Component
{
    public SequenceDirector playableDirector => Get<SequenceDirector>()!;

    protected SceneObject mainCamera => Object.Find("Main Camera")!;

    /// <summary>Each track that moves takes the next object; one that only shows shares it with the track after it.</summary>
    public static void BindTracks(SequenceDirector director, IEnumerable<SequenceTrack> tracks,
        IReadOnlyList<SceneObject> objects)
    {
        int next = 0;
        foreach (SequenceTrack track in tracks.Where(static track => track is ActivationTrack or ObjectTrack))
        {
            if (next < objects.Count)
                director.Bind(track, objects[next]);
            if (track is ObjectTrack)
                next++;
        }
    }

    protected SequenceTrack Root(string name) => playableDirector.Sequence!.RootTracks.First(track => track.Name == name);

    protected static void SetRunning(bool isRunning)
    {
        SceneController.Instance.ToggleSceneCamera(!isRunning);
        SceneController.Instance.SetEventsEnabled(!isRunning);
        UIController.Instance.CutScenePlaying = isRunning;
        UIController.Instance.TopBar.SetActive(!isRunning && UIController.Instance.PageHasTopBar);
    }

    protected void Play(Action ended)
    {
        playableDirector.Stopped += _ => ended();
        mainCamera.SetActive(true);
        playableDirector.Play();
        SetRunning(true);
    }
}
