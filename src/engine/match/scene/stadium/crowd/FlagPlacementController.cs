namespace ME.Crowds;

/// <summary>Hangs the supporters' flags wherever it finds free seats, then has the flares laid out.</summary>
public sealed class FlagPlacementController : Component
{
    internal const float LowestPlace = -10;

    public static FlagPlacementController? instance;

    public List<FlagTemplate> m_flagTemplates = [];

    /// <summary>Attempts; most fail once the stands fill up.</summary>
    public int m_flagsToGenerate = 2000;
    public List<SceneObject> m_flagsInWorld = [];
    public bool m_generatedFlag;

    private readonly List<CrowdSegment> m_crowdSections = [];

    public static FlagPlacementController? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<FlagPlacementController>();

    public static void NullifyInstance() => instance = null;

    public void AddCrowdSection(CrowdSegment section) => m_crowdSections.Add(section);

    public List<CrowdSegment> GetCrowdSegments() => m_crowdSections;

    /// <summary>For every section that has spectators, once the stadium stands and the teams are known.</summary>
    public void DressStands()
    {
        foreach (CrowdSegment section in Scenes.FindAll<CrowdSegment>(includeHidden: false))
        {
            section.AssignCrowdPositions();
            if (section.m_crowdRows.Count > 0)
                AddCrowdSection(section);
        }
        GenerateFlags();
    }

    public void GenerateFlags()
    {
        (m_generatedFlag, m_flagsInWorld) = (true, []);
        for (int i = 0; i < m_flagsToGenerate && m_crowdSections.Count > 0 && m_flagTemplates.Count > 0; i++)
            TryToPlace(Chance.Pick(m_flagTemplates), Chance.Pick(m_crowdSections));
        CrowdPyroEffects.Instance?.GenerateFlares();
        foreach (CrowdSegment section in m_crowdSections)
            section.PostGenerateCleanup();
    }

    private void TryToPlace(FlagTemplate template, CrowdSegment section)
    {
        if (!template.CanSpawn())
            return;
        FlagArea? area = template.m_positionType == FlagPositioning.Random
            ? section.GetRandomArea(template.m_width, template.m_height)
            : section.GetAreaAtEdgeOfTier(template.m_width);
        if (area == null)
            return;
        Vector3 place = section.GetPositionForFlagFromArea(area);
        if (place.Y <= LowestPlace || template.m_distanceCheck && CrowdPyroEffects.IsPositionNearCamera(place))
            return;

        SceneObject flag = Object.AddChild(template.m_template());
        flag.Position = place + section.m_flagFaceDirection * template.m_forwardsOffset
            + Vector3.UnitY * template.m_verticalOffset;
        flag.Rotation = Rotations.Look(section.m_flagFaceDirection, Vector3.UnitY);
        flag.GetInChildren<CrowdFlag>()?.SetFlagDetails(section, template);
        m_flagsInWorld.Add(flag);
        section.SetFlagAreaOccupied(area);
        template.SetSpawn();
    }
}
