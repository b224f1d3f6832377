using ME.MatchdayEvent;

namespace ME;

/// <summary>What drives a match from outside: it loads the scene, starts the controller and hears the match's events.</summary>
public partial class MatchDayLoaderBase
{
    public const float MaxPlayerAttribute = 20;

    public MatchdayData matchdayData { get; set; } = MatchdayData.instance;
    public MatchdayEventManager events { get; set; } = MatchdayData.instance.events;
    public MatchdayEventManager uiEvents { get; set; } = MatchdayData.instance.uiEvents;
    protected SceneObject? matchCanvas;
    protected bool eventsRegistered;

    public SeController? seController => SeController.instance;

    public virtual void LoadMatchSceneObjects() { }

    public virtual void CreateStadiumObjects() { }

    public virtual bool HasSeController() => SeController.instance != null;

    /// <summary>A host checks its match here and throws <see cref="MatchdayNotValidException"/>.</summary>
    public virtual void Validator() { }

    /// <summary>Opens the match scene, unless the match is missing what it cannot be played without.</summary>
    public virtual void LoadMatchScene()
    {
        if (IsMatchScene())
            return;
        Validate();
        if (HasTeams())
            Scenes.Load(MatchdayConstants.MATCH_SCENE);
    }

    public void RegisterMatchdayEvents()
    {
        if (eventsRegistered)
            return;
        Subscribe(add: true);
        eventsRegistered = true;
    }

    public virtual void Destroy()
    {
        if (eventsRegistered)
            matchdayData.ReleaseMatch();
        Subscribe(add: false);
        eventsRegistered = false;
    }

    public void EnableFeature(MatchdayFeature feature) => MatchdayFeatures.Instance.AddFeature(feature);

    public void Validate()
    {
        try
        {
            Validator();
        }
        catch (MatchdayNotValidException e)
        {
            MatchdayData.instance.events.Emit(new MatchdayDataInvalid(e.Message));
            Debug.LogError(e.Message);
        }
    }

    public bool IsMatchScene(string? currentSceneName = null) =>
        (currentSceneName ?? Scenes.Active?.Name) is MatchdayConstants.MATCH_SCENE or MatchdayConstants.MATCH_NIGHT_SCENE;

    public void StoreController(SoccerEngineEvents.ControllerInitialised e) { }

    private static bool HasTeams() =>
        MatchdayData.matchFixture?.CurrentFixture?.Data is { home: not null, away: not null };
}
