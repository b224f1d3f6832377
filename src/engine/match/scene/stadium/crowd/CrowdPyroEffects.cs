namespace ME.Crowds;

/// <summary>The flares that a side's supporters light at a goal.</summary>
public sealed class CrowdPyroEffects(Func<SceneObject> flareEffect) : Component
{
    public const float k_minDistFromCamera = 10;

    private const float BurningSeconds = 10;

    public static CrowdPyroEffects? s_instance;

    public int flaresPerSection = 5;
    public List<MatchPyroObject> homeFlares = [], awayFlares = [];

    private bool disabledFlares;
    private float lastMatchTime;

    public static CrowdPyroEffects? Instance =>
        s_instance.Exists() ? s_instance : s_instance = Scenes.FindFirst<CrowdPyroEffects>();

    public static void NullifyInstance() => s_instance = null;

    public static bool IsPositionNearCamera(Vector3 pos) =>
        MatchCameraController.instance?.IsPositionNearCamera(pos, k_minDistFromCamera) == true;

    public void GenerateFlares()
    {
        (homeFlares, awayFlares) = ([], []);
        foreach (CrowdSegment section in FlagPlacementController.Instance!.GetCrowdSegments())
        {
            for (int i = 0; i < flaresPerSection; i++)
                TryToPlace(section);
        }
    }

    public void SetOffFlares(TeamID team)
    {
        FlaresOf(team).ForEach(static flare => flare.Start());
        disabledFlares = false;
    }

    public void StopFlares()
    {
        homeFlares.ForEach(static flare => flare.Stop());
        awayFlares.ForEach(static flare => flare.Stop());
    }

    public bool AreFlaresActive(TeamID team) => false;

    public void PerformHighlightEventCheck(float time)
    {
        SeController scene = SeController.instance;
        cMatch match = scene.match;
        if (match.playerOnBall == 0 || match.teamVal == TeamID.UNDEFINED)
            return;
        // By the side that the goal counts for: nobody lights a flare for his own goal.
        if (match.time != lastMatchTime && match.engineStateVal == engineStates.GOAL && !scene.IsInReplay
            && match.currentState?.goal is { } goal)
            SetOffFlares(goal.side);
        lastMatchTime = match.time;
        if (!disabledFlares && (scene.IsInReplay || match.engineStateVal == engineStates.KICK_OFF_PREPARE))
            StartRoutine(PutOut());
    }

    protected override void OnUpdate()
    {
        homeFlares.ForEach(static flare => flare.OnUpdate(Clock.Delta));
        awayFlares.ForEach(static flare => flare.OnUpdate(Clock.Delta));
    }

    private List<MatchPyroObject> FlaresOf(TeamID team) => team == TeamID.HOME ? homeFlares : awayFlares;

    private void TryToPlace(CrowdSegment section)
    {
        if (section.GetAreaAtEdgeOfTier(1) is not { } area)
            return;
        Vector3 place = section.GetPositionForFlagFromArea(area);
        if (place.Y <= FlagPlacementController.LowestPlace || IsPositionNearCamera(place))
            return;
        SceneObject flare = flareEffect();
        flare.SetActive(false);
        Object.AddChild(flare).Position = place;
        Colour colour = CrowdFlag.GetTeamColor(section.teamForSegment);
        flare.Get<ParticleModel>()!.Material!.Set("_BaseColor", colour).Set("_EmissionColor", colour);
        FlaresOf(section.teamForSegment).Add(new MatchPyroObject(flare, BurningSeconds));
    }

    private IEnumerable<Wait> PutOut()
    {
        disabledFlares = true;
        yield return Wait.NextFrame;
        StopFlares();
    }
}
