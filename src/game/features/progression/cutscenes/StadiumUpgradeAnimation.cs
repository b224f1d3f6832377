/*
 * Plays the stadium upgrade on the stage built by FacilityCutscenes. InitAnimation adds both
 * stadium models, binds them to their tracks, decides on the sparkles and starts the director.
 * When that stops, the menus return, an event is emitted and the stage is destroyed.
 */
namespace Zavo;

/// <summary>The old stadium sinks and the new one rises in its place.</summary>
public sealed class StadiumUpgradeAnimation : FacilityCutscene
{
    private const int SparklingLevel = 8;

    private SceneObject[] startingLevelObjects = [], upgradeLevelObjects = [];

    public void InitAnimation(int fromLevel, int upgradeLevel, int stadiumColourID)
    {
        (startingLevelObjects, upgradeLevelObjects) = ([AddStadium(fromLevel)], [AddStadium(upgradeLevel)]);
        // Needs both arrays filled, and has to come before Play so that the tracks have objects to
        // move.
        CreateTrackAssetList();
        // An upgrade to 7 mutes the sparkles; one to 8 plays them.
        InitSparkles(muted: upgradeLevel < SparklingLevel);
        Play(PlayableDirectorStopped);

        SceneObject AddStadium(int level)
        {
            SceneObject stadium = MapTemplates.LoadModel(MapController.FacilityArea.Stadium, level).Children[0];
            stadium.Get<Model>()!.Material!.Set(FacilityPrefabBase.ColourReference,
                StadiumCosmetic.GetCosmeticColour(stadiumColourID));
            return Object.AddChild(stadium);
        }
    }

    public void CreateTrackAssetList()
    {
        // One object is enough for both tracks of a group, as the activation track shares it with
        // the object track.
        BindTracks(playableDirector, Root("StartingLevel").Children, startingLevelObjects);
        BindTracks(playableDirector, Root("UpgradeLevel").Children, upgradeLevelObjects);
    }

    public void InitSparkles(bool muted) => Root("LV8Sparkles").Muted = muted;

    public void PlayableDirectorStopped()
    {
        SetRunning(false);
        // The running state is cleared first, so listeners don't find CutScenePlaying still set.
        ZavoController.Instance.Events.Emit(new PostStadiumUpgradeAnimation());
        Object.Destroy();
    }
}
