using System.Numerics;

namespace Platform;

/// <summary>
/// The bones of one figure: its pose, and where that brings each bone. Meshes are made around <see cref="MeshPose"/>,
/// with the arms half raised, so that the skin of the shoulders has slack both ways.
/// </summary>
public sealed class Skeleton : Component
{
    public static readonly Pose MeshPose = MakeMeshPose();

    /// <summary>
    /// From a bone's frame to the one that props and the look at the ball expect: x up the bone, z to the right.
    /// </summary>
    public static readonly Quaternion AlongBone = Rotations.Look(Vector3.UnitX, Vector3.UnitZ);

    /// <summary>
    /// From the right wrist to the origin of its holder: so a held ball lies in the palm, a card in the fingers.
    /// </summary>
    public static readonly Vector3 Grip = new(-0.025f, -0.04f, 0.04f);

    private static readonly Matrix4x4[] toBone = MakeToBone();

    private readonly Vector3[] positions = new Vector3[Pose.BoneCount];
    private readonly Quaternion[] rotations = new Quaternion[Pose.BoneCount];
    private readonly Matrix4x4[] skin = new Matrix4x4[Pose.BoneCount];
    private readonly List<(Bone Bone, SceneObject Object)> attached = [];
    private bool isPlaced;

    public Pose Pose { get; } = new();

    /// <summary>Rises with each new pose.</summary>
    public int Version { get; private set; }

    /// <summary>To be called after the pose was changed by hand.</summary>
    public void MarkPosed()
    {
        isPlaced = false;
        Version++;
        foreach ((Bone bone, SceneObject item) in attached)
        {
            Place();
            item.LocalPosition = positions[(int)bone];
            item.LocalRotation = rotations[(int)bone];
        }
    }

    public Vector3 WorldPosition(Bone bone)
    {
        Place();
        return Vector3.Transform(positions[(int)bone], Object.WorldMatrix);
    }

    public Quaternion WorldRotation(Bone bone)
    {
        Place();
        return Object.Rotation * rotations[(int)bone];
    }

    /// <summary>An object that goes with the bone, for things that are held or worn.</summary>
    public SceneObject Attach(Bone bone)
    {
        foreach ((Bone Bone, SceneObject Object) entry in attached)
        {
            if (entry.Bone == bone && entry.Object.IsAlive)
                return entry.Object;
        }
        SceneObject item = Object.AddChild(new SceneObject(bone.ToString()));
        attached.Add((bone, item));
        MarkPosed();
        return item;
    }

    /// <summary>The bone as an object in the frame of <see cref="AlongBone"/>; a hand's lies at its grip.</summary>
    public SceneObject Holder(Bone bone)
    {
        SceneObject joint = Attach(bone);
        return joint.Find(nameof(Holder)) ?? joint.AddChild(new SceneObject(nameof(Holder))
        {
            LocalPosition = bone switch { Bone.RightHand => Grip, Bone.LeftHand => Grip with { X = -Grip.X }, _ => default },
            LocalRotation = AlongBone,
        });
    }

    /// <summary>The bone's turn against its parent in the frame of <see cref="AlongBone"/>, where x twists it.</summary>
    public Quaternion GetTurnAlong(Bone bone) => Quaternion.Conjugate(AlongBone) * Pose[bone] * AlongBone;

    public void SetTurnAlong(Bone bone, Quaternion turn)
    {
        Pose[bone] = AlongBone * turn * Quaternion.Conjugate(AlongBone);
        MarkPosed();
    }

    /// <summary>For each bone, from a corner of the mesh to its place in the figure's own space.</summary>
    public ReadOnlySpan<Matrix4x4> Skin
    {
        get
        {
            Place();
            return skin;
        }
    }

    private void Place()
    {
        if (isPlaced)
            return;
        isPlaced = true;
        Pose.PlaceAll(positions, rotations);
        for (int bone = 0; bone < Pose.BoneCount; bone++)
        {
            Matrix4x4 place = Matrix4x4.CreateFromQuaternion(rotations[bone]);
            place.Translation = positions[bone];
            skin[bone] = toBone[bone] * place;
        }
    }

    private static Pose MakeMeshPose()
    {
        var pose = new Pose();
        pose[Bone.LeftUpperArm] = Rotations.FromEulerDegrees(new Vector3(0, 0, -40));
        pose[Bone.RightUpperArm] = Rotations.FromEulerDegrees(new Vector3(0, 0, 40));
        return pose;
    }

    private static Matrix4x4[] MakeToBone()
    {
        var matrices = new Matrix4x4[Pose.BoneCount];
        for (int bone = 0; bone < Pose.BoneCount; bone++)
        {
            (Vector3 position, Quaternion rotation) = MeshPose.PlaceOf((Bone)bone);
            matrices[bone] =
                Matrix4x4.CreateTranslation(-position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(rotation));
        }
        return matrices;
    }
}
