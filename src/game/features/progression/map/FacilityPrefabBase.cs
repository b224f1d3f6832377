namespace Zavo;

/// <summary>A building of the club's map, which rises inside its scaffolding as the time of the work passes.</summary>
public abstract class FacilityPrefabBase : Component
{
    public const string HideThresholdReference = "_Reveal_Dissolve_Threshold", GroundBlendValue = "_Blend_Ground_Plane";
    public const string EmissionFlagReference = "Boolean_19cfcd0109ae40fdb9a35bcbed7e2e9f";
    public const string ColourReference = "Color_8d692324eca64d38beb925b5809eeed0";

    private const float LookSeconds = 5, RevealStep = 0.3f, RevealStepSeconds = 0.1f;

    private Routine? revelation;

    /// <summary>At this value all of it is shown.</summary>
    public float threshold { get; init; } = 5;

    public float currentThresholdValue { get; private set; }
    public bool upgradeCompleted { get; private set; } = true;
    public SceneObject constructionAssets { get; private set; } = null!;

    protected Model meshRenderer { get; private set; } = null!;
    protected Material groundMaterial { get; set; } = null!;

    protected static Colour ClubColour => Helpers.HexToColour(ZavoController.Zavoaccount.Club.Kit.HomePrimaryColour);

    public abstract void SetupPrefab(bool isDayTime);

    public abstract void SetEmission(bool isDayTime);

    public abstract void SetHideThreshold(float value);

    public void SetGroundBlend(float value) => groundMaterial.Set(GroundBlendValue, value);

    public bool IsMidAnimation() => currentThresholdValue < threshold;

    public void ToggleConstruction(bool enabled)
    {
        constructionAssets.SetActive(enabled);
        if (!enabled)
            return;

        StartConstructionAnimation();
        constructionAssets.GetInChildren<SurroundBoundingBox>()?.CreateSurround();
        List<CombineMesh> combiners = [];
        constructionAssets.CollectInChildren(combiners);
        combiners.ForEach(static combiner => combiner.CombineMeshes());
    }

    public void StartConstructionAnimation()
    {
        upgradeCompleted = false;
        Run(FollowTheWork());
    }

    public void StopConstructionCoroutine() => revelation?.Stop();

    /// <summary>Also work that ended in its time is shown to its end: an advert may have cut the last half hour.</summary>
    public void OnUpgradeFinished(bool finishedEarly)
    {
        SetGroundBlend(1);
        ToggleConstruction(false);
        Run(Reveal());
    }

    protected abstract void InitReferences();

    protected override void OnCreated()
    {
        (meshRenderer, constructionAssets) = (Object.Children[0].Get<Model>()!, Object.Find("Construction")!);
        InitReferences();
        Show(threshold);
        SetGroundBlend(1);
        constructionAssets.SetActive(false);
    }

    /// <summary>Routines end when the map is hidden, as it is behind every dialog.</summary>
    protected override void OnEnabled()
    {
        if (constructionAssets.ActiveSelf)
            Run(FollowTheWork());
    }

    private void Run(IEnumerable<Wait> steps)
    {
        StopConstructionCoroutine();
        revelation = StartRoutine(steps);
    }

    private IEnumerable<Wait> FollowTheWork()
    {
        while (MapController.FacilitiesUpgardeInProgress())
        {
            double minutes = ZavoMetaData.MetaData.ClubLevelUpgradeTimes[ZavoController.Zavoaccount.ClubLevel + 1];
            float blend = (float)Math.Clamp(1 - MapController.RemainingFacilityTimeSpan().TotalMinutes / minutes, 0, 1);
            Show(threshold * blend);
            SetGroundBlend(blend);
            yield return Wait.Seconds(LookSeconds);
        }

        constructionAssets.SetActive(false);
    }

    private IEnumerable<Wait> Reveal()
    {
        while (IsMidAnimation())
        {
            Show(currentThresholdValue + RevealStep);
            yield return Wait.Seconds(RevealStepSeconds);
        }

        upgradeCompleted = true;
    }

    /// <summary>The sun knows nothing of the threshold, so half a building would cast a whole shadow.</summary>
    private void Show(float value)
    {
        SetHideThreshold(currentThresholdValue = value);
        meshRenderer.CastsShadow = !IsMidAnimation();
    }
}
