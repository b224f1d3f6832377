/*
 * Plays the growth of the training ground to a given level. InitAnimation mutes the root tracks
 * that belong to other levels, binds the houses and starts the director; when it stops, the menus
 * return and the stage is destroyed.
 */
namespace Zavo;

/// <summary>The training ground grows by the house of its new level.</summary>
public sealed class TrainingUpgradeAnimation : FacilityCutscene
{
    /// <summary>Of the tracks of one level, those that bring its parts.</summary>
    private const int PartsTrack = 2;

    public void InitAnimation(int levelToUpgradeTo)
    {
        SceneObject levels = Object.Find("Map/TrainingLevels")!, reached = levels.Find($"TrainingLV{levelToUpgradeTo}")!;
        SequenceTrack full = Root("FullLevels"), growth = Root($"UptoLevel{levelToUpgradeTo}");
        foreach (SequenceTrack track in playableDirector.Sequence!.RootTracks)
            track.Muted = track != full && track != growth;
        foreach ((int i, SequenceTrack track) in full.Children.Index())
        {
            // Child i stands for level i + 1: for level 3, tracks 0 to 2 stay on and show levels 1
            // to 3.
            track.Muted = i >= levelToUpgradeTo;
            if (!track.Muted)
                playableDirector.Bind(track, levels.Children[i]);
        }

        // The loop above binds the new level's parent object; this binds the house inside it,
        // which is what rises.
        BindTracks(playableDirector, growth.Children[PartsTrack].Children, [.. reached.Children]);
        reached.SetActive(true);
        Play(PlayableDirectorStopped);
    }

    private void PlayableDirectorStopped()
    {
        SetRunning(false);
        Object.Destroy();
    }
}
