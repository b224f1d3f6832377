namespace VisualEngine;

/// <summary>One scored clip. It belongs to its store, whose next query uses it again.</summary>
public sealed class QueryPotentialResult(AnimationMetaData metadata, QueryWeights weights)
{
    public AnimationMetaData m_metadata = metadata;
    public QueryWeights Weights = weights;
    public float m_weight;
    public bool m_mirrorResult;
    public RootMotionPath? PlayerRootMotionPath;
    public BallPath? BallMotionPath;
    public Vector3 AnimationPathOffset;
    public BallContactData? BallContact;

    /// <summary>The place in the catalogue, a mirror right behind its clip.</summary>
    internal int Order;

    /// <summary>The answer when nothing fits.</summary>
    public static QueryPotentialResult Empty() => new(default, new QueryWeights());

    public bool HasClip => m_metadata.Clip != null;

    public BallContactData? GetIntoContactData() => AsPlayed(m_metadata.InputContact);

    public BallContactData? GetOutofContactData() => AsPlayed(m_metadata.OutputContact);

    public string GetDecisionMakingData() => "";

    private BallContactData? AsPlayed(BallContactDataSO? contact) =>
        m_mirrorResult ? contact?.contactData?.MirroredContactData : contact?.contactData;

    /// <summary>
    /// The clip's path, placed at the contact (Anim), beside the player's own (Char). Each list holds one point.
    /// </summary>
    public sealed class RootMotionPath
    {
        public const int k_TotalPoints = 1;
        public const int k_LastPointIndex = 0;

        public Vector3 AnimPositionAtContact, CharPositionAtContact;
        public readonly List<Vector3> AnimPositionsBefore = new(k_TotalPoints), AnimPositionsAfter = new(k_TotalPoints);
        public readonly List<Vector3> CharPositionsBefore = new(k_TotalPoints), CharPositionsAfter = new(k_TotalPoints);
        public Quaternion AnimRotationAtContact, CharRotationAtContact;
        public readonly List<Quaternion> AnimRotationsBefore = new(k_TotalPoints), AnimRotationsAfter = new(k_TotalPoints);
        public readonly List<Quaternion> CharRotationsBefore = new(k_TotalPoints), CharRotationsAfter = new(k_TotalPoints);
    }

    public sealed class BallPath
    {
        public Vector3 BallPositionAtContact;
        public readonly List<Vector3> BallPositionsBefore = new(1), BallPositionsAfter = new(1);
    }
}
