using System.Numerics;
using Platform;

public class PoseTests : Fresh
{
    private static Clip Raise(string name, Bone bone, float degrees) =>
        Clip.Make(name, 1, isLooping: false,
            (pose, share) => pose[bone] = Rotations.FromEulerDegrees(new Vector3(-degrees * share, 0, 0)));

    private static float Raised(Pose pose, Bone bone) => 360 - Rotations.ToEulerDegrees(pose[bone]).X;

    private readonly Skeleton skeleton;
    private readonly PoseGraph graph = new("test");

    public PoseTests() => skeleton = Scenes.Persistent.Add(new SceneObject("Figure")).Add(new Skeleton());

    private void Evaluate(PoseNode source)
    {
        graph.AddOutput("figure", skeleton).Source = source;
        graph.Evaluate();
    }

    [Fact]
    public void Mixes_by_weight_at_the_time_that_is_set()
    {
        var mixer = new Mixer();
        mixer.AddInput(new ClipPlayer(Raise("high", Bone.LeftUpperArm, 80)), 0.75f);
        mixer.AddInput(new ClipPlayer(Raise("low", Bone.LeftUpperArm, 40)), 0.25f);
        mixer.AddInput(new ClipPlayer(Raise("unheard", Bone.LeftUpperArm, 179)), 0);
        mixer.SetTime(0.5);
        Evaluate(mixer);
        Assert.Equal(35, Raised(skeleton.Pose, Bone.LeftUpperArm), 0.5f);
    }

    [Fact]
    public void A_layer_covers_only_the_bones_of_its_mask()
    {
        var both = Clip.Make("both", 1, isLooping: false, static (pose, _) =>
            pose[Bone.LeftUpperArm] = pose[Bone.LeftUpperLeg] = Rotations.FromEulerDegrees(new Vector3(-60, 0, 0)));
        var layers = new LayerMixer();
        layers.AddInput(new ClipPlayer(Raise("legs", Bone.LeftUpperLeg, 20)), 1);
        layers.SetMask(layers.AddInput(new ClipPlayer(both), 1), BodyMask.UpperBody);
        layers.SetTime(1);
        Evaluate(layers);
        Assert.Equal(60, Raised(skeleton.Pose, Bone.LeftUpperArm), 0.5f);
        Assert.Equal(20, Raised(skeleton.Pose, Bone.LeftUpperLeg), 0.5f);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        var mixer = new Mixer();
        for (int i = 0; i < 10; i++)
            mixer.AddInput(new ClipPlayer(Raise("arm", Bone.LeftUpperArm, i * 8)), i);
        Evaluate(mixer);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            graph.Evaluate();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_mirrored_clip_moves_the_other_side()
    {
        Clip left = Clip.Make("left", 1, isLooping: false, static (pose, share) =>
        {
            pose[Bone.LeftUpperArm] = Rotations.FromEulerDegrees(new Vector3(0, 0, -70));
            (pose.Travel, pose.TravelHeading) = (new Vector3(-2, 0, 3) * share, -share);
        });
        Clip right = left.Mirrored("right");
        var pose = new Pose();
        left.Sample(0.5f, pose);
        Vector3 leftHand = pose.PlaceOf(Bone.LeftHand).Position;
        right.Sample(0.5f, pose);
        Vector3 rightHand = pose.PlaceOf(Bone.RightHand).Position;
        Assert.True(leftHand.X < -0.5f, "the left hand is on the left");
        Assert.True(Vector3.Distance(leftHand * new Vector3(-1, 1, 1), rightHand) < 0.001f);
        Assert.Equal((new Vector3(2, 0, 3), 1f), right.TravelAt(1));
    }

    [Theory]
    [InlineData(0.1f, 0.3f, 0.5f)]
    [InlineData(-0.2f, 0.5f, -0.3f)]
    public void A_leg_reaches_for_a_point_with_the_knee_in_front(float x, float y, float z)
    {
        var pose = new Pose();
        var target = new Vector3(x, y, z);
        pose.Reach(Bone.RightUpperLeg, Bone.RightLowerLeg, Bone.RightFoot, target, Vector3.UnitZ);
        Vector3 hip = pose.PlaceOf(Bone.RightUpperLeg).Position, knee = pose.PlaceOf(Bone.RightLowerLeg).Position;
        Assert.True(Vector3.Distance(target, pose.PlaceOf(Bone.RightFoot).Position) < 0.002f);
        Assert.True(knee.Z > (hip.Z + target.Z) / 2, "the knee bends forward");
    }
}
