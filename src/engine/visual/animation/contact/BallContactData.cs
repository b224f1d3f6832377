using System.Runtime.CompilerServices;
using ME;

namespace VisualEngine;

/// <summary>One touch of the ball in a clip: with which bone, where and when, and where the root stands then.</summary>
public sealed class BallContactData
{
    private static readonly ConditionalWeakTable<Clip, string> s_ReportedClips = [];

    /// <summary>The contact that the ball leaves from; the query runner marks it.</summary>
    public bool IsOutput;

    public Bone m_ContactBone;
    public Vector3 m_OffsetFromBone;
    public Vector3 m_BoneWorldPosition;
    public Vector3 m_BallDirection;
    public Vector3 m_BallPosition;
    public BallContactLimits m_MyLimits = new();

    /// <summary>Seconds into the clip at normal speed.</summary>
    public float m_ContactTime;

    private BallContactData? m_mirroredData;

    public bool IsMirrored;
    public float PreparationTime;
    public ContactMovementData m_contactMovementData;
    public bool UseRootmotionPath;

    /// <summary>Root minus contact point on the ground, in the frame in which the clip starts.</summary>
    public Vector3 m_CharacterRelativePosition;

    /// <summary>Degrees: the heading at the contact against the motion's.</summary>
    public float m_CharacterRelativeRotation;

    public float BallIdealHeight;
    public float BallEntryWeight;

    /// <summary>Its y is a heading in degrees.</summary>
    public Vector3 BallEntryDirection, BallExitDirection;

    public float BallExitSpeed, BallExitSpeedLower, BallExitSpeedUpper;
    public float PlaybackSpeed = 1;
    public Vector3 rightMirrorAxis = Vector3.UnitX, fwdMirrorAxis = Vector3.UnitZ, upMirrorAxis = Vector3.UnitY;

    public float ContactTime => m_ContactTime / PlaybackSpeed;

    public BallContactData MirroredContactData => m_mirroredData ??= GetMirroredContactPoint();

    public BallContactData GetFootContact(Foot foot) => DoWeNeedToReflectForFoot(foot) ? MirroredContactData : this;

    public BallContactData GetInverseOfFootContactData(Foot foot) => DoWeNeedToReflectForFoot(foot) ? this : MirroredContactData;

    public bool DoWeNeedToReflectForFoot(Foot foot) => foot switch
    {
        Foot.Left => m_ContactBone is Bone.RightFoot or Bone.RightToes,
        Foot.Right => m_ContactBone is Bone.LeftFoot or Bone.LeftToes,
        _ => false,
    };

    public Vector3 GetCombinedPosition() => m_BoneWorldPosition + m_OffsetFromBone;

    public Vector3 GetCombinedPosition(float playerScale) => GetCombinedPosition() * playerScale;

    public void UpdateBallInputDirection() => m_BallDirection = Rotations.Normalize(GetCombinedPosition() - m_BallPosition);

    public Vector3 GetBallDirection() =>
        m_BallDirection.LengthSquared() < 1e-10f ? m_MyLimits.GetCentralVectorForAngularLimits() : m_BallDirection;

    public static Bone ReflectBone(Bone bone) => bone.OtherSide();

    /// <summary>Where the root must be, some seconds from the contact, for the clip to meet the ball at a point.</summary>
    public static (Vector3 Position, Quaternion Rotation) GetWorldRootMotionPositionAtTime(
        float contactTime, float relativeTime, bool mirrored, Vector3 worldContactPoint, float baseRotation,
        in AnimationMetaData metaData, float playerScale, QueryInformation.FixedDirection fixedDirection)
    {
        if (metaData.InputContact?.contactData is not { } contact)
        {
            ReportMissingContact(metaData);
            return (worldContactPoint, new RootMotionMovementSection.Offset(default, baseRotation).Rotation);
        }
        Vector3 offset = contact.m_CharacterRelativePosition;
        float heading = contact.GetCharacterRelativeRotationOffsetForFixedDirection(fixedDirection);
        if (mirrored)
            (offset.X, heading) = (-offset.X, -heading);
        heading += baseRotation;
        RotationHelpers.Clamp180Deg(ref heading);
        RootMotionMovementSection.Offset placed = metaData.RootMotionMovement!.GetRelativeOffsetAtTime(
            contactTime, contactTime + relativeTime, mirrored, offset * playerScale, heading);
        return (worldContactPoint + placed.Position, placed.Rotation);
    }

    public float GetCharacterRelativeRotationOffsetForFixedDirection(QueryInformation.FixedDirection fixedDirection)
    {
        if (fixedDirection != QueryInformation.FixedDirection.BallOut)
            return m_CharacterRelativeRotation;
        float degrees = m_CharacterRelativeRotation - BallExitDirection.Y;
        RotationHelpers.Clamp180Deg(ref degrees);
        return degrees;
    }

    private static void ReportMissingContact(in AnimationMetaData metaData)
    {
        if (metaData.Clip is { } clip && !s_ReportedClips.TryAdd(clip, clip.Name))
            return;
        string missing = metaData.InputContact == null ? "Input Contact" : "Contact Data";
        Debug.LogError($"Missing {missing} For Animation: {metaData.Clip?.Name}");
    }

    private BallContactData GetMirroredContactPoint() => new()
    {
        m_BallDirection = Reflect(m_BallDirection),
        m_OffsetFromBone = Reflect(m_OffsetFromBone),
        m_BoneWorldPosition = Reflect(m_BoneWorldPosition),
        BallEntryDirection = Reflect(BallEntryDirection),
        BallExitDirection = Reflect(BallExitDirection),
        m_CharacterRelativePosition = Reflect(m_CharacterRelativePosition),
        m_ContactBone = ReflectBone(m_ContactBone),
        m_MyLimits = m_MyLimits.ReflectLimits(),
        m_ContactTime = m_ContactTime,
        BallEntryWeight = BallEntryWeight,
        BallIdealHeight = BallIdealHeight,
        UseRootmotionPath = UseRootmotionPath,
        BallExitSpeed = BallExitSpeed,
        BallExitSpeedLower = BallExitSpeedLower,
        BallExitSpeedUpper = BallExitSpeedUpper,
        PlaybackSpeed = PlaybackSpeed,
        IsMirrored = true,
        m_CharacterRelativeRotation = -m_CharacterRelativeRotation,
    };

    private Vector3 Reflect(Vector3 vector) => Vector3.Reflect(vector, rightMirrorAxis);
}
