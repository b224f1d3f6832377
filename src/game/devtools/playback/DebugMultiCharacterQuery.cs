/*
 * Lets a group of pooled figures loop one movement found by its tags. RefreshSpawnedPlayers has to
 * run after the wanted count changes, since it sizes both the used pool and the array of places.
 * PlayAnimation then looks up a match and picks the places, and OnUpdate poses each figure from
 * one shared time and moves that time on. Figures, places and match data belong together by index.
 */
namespace VisualEngine;

/// <summary>Plays the library's movements of two to four people together, over and over.</summary>
public sealed class DebugMultiCharacterQuery : Component
{
    public Func<SceneObject> m_PlayerPrefab = null!;
    public AnimationLibraryTag m_SearchedTags;
    public int m_WantedPlayerCount = 2;

    private readonly Stack<SceneObject> m_AvailablePlayerPool = [], m_UsedPlayerPool = [];
    private readonly List<SingleAnimationQueryMatchData> m_PlayedAnimationsData = [];
    private Vector3[] m_PlayerPositions = [];
    private float m_AnimationPosition;

    public bool IsAnimationPlaying { get; private set; }

    /// <summary>The one taken last comes first, here and in the movement.</summary>
    public IReadOnlyCollection<SceneObject> Players => m_UsedPlayerPool;

    public void RefreshSpawnedPlayers()
    {
        StopAnimation();
        // A negative count is taken as 0, so the loop ends with the pool empty and does not pop
        // from it.
        while (m_UsedPlayerPool.Count > Math.Max(m_WantedPlayerCount, 0))
        {
            m_AvailablePlayerPool.Push(m_UsedPlayerPool.Pop());
            m_AvailablePlayerPool.Peek().SetActive(false);
        }
        while (m_UsedPlayerPool.Count < m_WantedPlayerCount)
        {
            SceneObject player =
                m_AvailablePlayerPool.TryPop(out SceneObject? spare) ? spare : Object.AddChild(m_PlayerPrefab());
            player.SetActive(true);
            m_UsedPlayerPool.Push(player);
        }
        // The new places are all zero, so the figures stand at their parent's origin until places
        // are picked.
        m_PlayerPositions = new Vector3[m_UsedPlayerPool.Count];
    }

    public void PlayAnimation()
    {
        m_PlayedAnimationsData.Clear();
        switch (m_WantedPlayerCount)
        {
            case 2: Find<MultiCharacterQueryMatch2>(); break;
            case 3: Find<MultiCharacterQueryMatch3>(); break;
            case 4: Find<MultiCharacterQueryMatch4>(); break;
            default:
                Debug.LogErrorFormat(
                    "Invalid number of wanted characters in multi character animation: {0}.", m_WantedPlayerCount);
                break;
        }
        RandomizePlayerPositions();
    }

    public void StopAnimation() => IsAnimationPlaying = false;

    public void RandomizePlayerPositions()
    {
        // The counts differ when nothing was found, or when the wanted count changed without a
        // refresh; the places then stay as they were.
        if (m_PlayedAnimationsData.Count != m_PlayerPositions.Length)
            return;
        // Starts at 1 because the first figure stays at the origin and the others are placed
        // around it.
        for (int i = 1; i < m_PlayerPositions.Length; i++)
        {
            SingleAnimationQueryMatchData one = m_PlayedAnimationsData[i];
            // The width counts to each side: a centre of 90 and a width of 20 give an angle
            // between 70 and 110.
            float angle = one.AngleRangeCenter + Chance.Range(-one.AngleRangeWidth, one.AngleRangeWidth);
            m_PlayerPositions[i] = Chance.Range(one.MinDistance, one.MaxDistance)
                * Vector3.Transform(Vector3.UnitZ, Rotations.FromEulerDegrees(new Vector3(0, angle, 0)));
        }
    }

    protected override void OnStart() => RefreshSpawnedPlayers();

    protected override void OnUpdate()
    {
        float period = 0;
        foreach ((int i, SceneObject player) in m_UsedPlayerPool.Index())
        {
            // Set afresh on each update, because Show adds the clip's travel on top and it would
            // otherwise pile up.
            player.LocalPosition = m_PlayerPositions[i];
            if (!IsAnimationPlaying || m_PlayedAnimationsData.ElementAtOrDefault(i) is not { AnimationData.Clip: { } clip } one)
                continue;
            float offset = one.StartTimeOffset;
            // With an offset of 0.5 and a clip of 2 seconds, the figure holds its first frame
            // until 0.5 and its last from 2.5 until the longest clip ends.
            Show(player, clip, Math.Clamp(m_AnimationPosition - offset, 0, clip.Length));
            period = MathF.Max(period, offset + clip.Length);
        }
        if (IsAnimationPlaying)
            m_AnimationPosition = period > 0 ? (m_AnimationPosition + Clock.Delta) % period : 0;
    }

    private static void Show(SceneObject player, Clip clip, float seconds)
    {
        Skeleton skeleton = player.GetInChildren<Skeleton>()!;
        clip.Sample(seconds, skeleton.Pose);
        skeleton.MarkPosed();
        (Vector3 way, float heading) = clip.TravelAt(seconds);
        player.LocalPosition += way;
        player.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading);
    }

    private void Find<T>() where T : struct, IMultiCharacterQueryMatch
    {
        List<T> found = AnimationLibraryService.Instance!.FindMatchingMultiCharacterAnimations<T>(m_SearchedTags, 0);
        if (found.Count == 0)
        {
            Debug.LogError("Failed to find any multi character animations.");
            return;
        }
        // Only the first match is played, however many were found.
        for (int i = 0; i < found[0].AnimationCount; i++)
            m_PlayedAnimationsData.Add(found[0][i]);
        (m_AnimationPosition, IsAnimationPlaying) = (0, true);
    }
}
