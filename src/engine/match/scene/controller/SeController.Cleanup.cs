using Assets.Character;
using VisualEngine;

namespace ME;

/// <summary>Takes the match scene apart, so that the next match starts clean.</summary>
public partial class SeController
{
    private const int MenuFrameRate = 60;

    public void LoadBackToMainMenu()
    {
        Widget? spinner = matchCanvas?.Find<Widget>("LoadSpinner");
        spinner?.Find<Text>("LoadingPanel/Text")?.Value = Hub.GetTranslation.Execute("loading");
        spinner?.Find("LoadingPanel/Logo")?.SetActive(true);
        spinner?.Opacity = 1;
        Hub.TriggerMatchCompleted(MatchdayData.matchFixture!, quon!.matchStats, 0);
        PostMatchCleanup();
    }

    public void LoadBackToMainScene() => PostMatchCleanup();

    public void PostMatchCleanup()
    {
        NullifyMatchdayStaticInstances();
        DebugQueryDisplay.instance?.Cleanup();
        KickActionInterpreterDebugRenderer.s_instance?.Cleanup();
        OnCleanup?.Invoke();
        MatchVisualCache.ResetCache();
        PlayerModelStaticData.CleanupStaticData();
        StaticCleanup?.Invoke();
        LicencedKitData.UnloadAllKitMaterials();
        MatchStatics.Reset();
        (Application.TargetFrameRate, Application.KeepsScreenAwake) = (MenuFrameRate, false);
        // The match may be left from a pause.
        Clock.Scale = 1;
    }

    /// <summary>A routine, for an owner that outlives the scene.</summary>
    public static IEnumerable<Wait> LoadSceneAsync(string scene)
    {
        if (Scenes.Active is { } old)
        {
            Scenes.Unload(old);
            yield return Wait.Until(() => !old.IsLoaded);
        }
        for (int pass = 0; pass < 2; pass++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        Scenes.Load(scene);
    }

    /// <summary>Plays another match in the same scene, for a soak test.</summary>
    public void debugMatchEnd()
    {
        (time, Match.SimTime) = (0, 0);
        Log.Info($"seed {++seed}");
        quon = new cSoccerEngine(seed, this);
    }

    private void NullifyMatchdayStaticInstances()
    {
        matchQuitting = true;
        VisualEngineManager.instance?.OnMatchCleanup();
        SubjectManager.OnMatchOver();
        PlayerVisualStore.Cleanup();
        quon?.match?.NullifyPointer();
        Pages.MatchQuitting?.Invoke();
        MatchCameraController.instance?.SignalMatchQuitting();
        CamFacingBillboard.matchQuitting = true;
        MatchBillboardController.instance?.matchQuitting = true;
        CutsceneBridge.Cleanup?.Invoke();
        MatchAudio.NullifyInstance();
        quon = null;
        Driver?.Object.Destroy();
    }
}
