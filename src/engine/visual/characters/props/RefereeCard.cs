namespace Assets.Character;

/// <summary>The card in the referee's hand, seen during the spans that his reactions have written ahead.</summary>
public sealed class RefereeCard : Component
{
    public readonly record struct RefereeCardSegment(float startTime, float endTime, bool isYellow = true,
        float causedAt = float.NegativeInfinity)
    {
        public bool IsTimeInRange(float t) => startTime <= t && t <= endTime;
    }

    private static readonly Colour yellow = new(1, 0.92156863f, 0.015686275f), red = new(1, 0, 0);

    private static RefereeCard? s_instance;

    private readonly List<RefereeCardSegment> cardSegments = [];

    public static RefereeCard? Instance => s_instance.Exists() ? s_instance : null;

    public RefereeCardSegment? m_currentSegment { get; private set; }

    public static void InitializeRefereeCard(SceneObject refParent) => s_instance = refParent.GetInChildren<RefereeCard>();

    /// <param name="causedAt">When the booking's event starts.</param>
    public void AddSegment(float start, float end, bool isYellow, float causedAt = float.NegativeInfinity) =>
        cardSegments.Add(new RefereeCardSegment(start, end, isYellow, causedAt));

    /// <summary>The foul may never happen now, and nobody is booked for nothing. A card that is up already was earned.</summary>
    public void Rollback(float time)
    {
        float shown = VisualEngine.VisualEngineManager.ShownTime;
        cardSegments.RemoveAll(segment => segment.causedAt >= time && segment.startTime > shown);
    }

    /// <summary>Of spans that overlap, the one that was added first decides.</summary>
    public void SetTime(float time)
    {
        if (cardSegments.Count == 0)
            return;
        foreach (RefereeCardSegment segment in cardSegments)
        {
            if (!segment.IsTimeInRange(time))
                continue;
            Object.SetActive(true);
            Get<MeshModel>()!.Material!.Set("_Color", segment.isYellow ? yellow : red);
            m_currentSegment = segment;
            return;
        }
        Object.SetActive(false);
    }
}
