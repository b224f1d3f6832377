using System.Numerics;
using Content;
using Platform;

public class FigureTests
{
    private const float FrameSeconds = 1f / 120;

    public static TheoryData<string> Names => ["walk", "jog", "sprint", "stop", "turn right", "turn left", "turn round", "kick"];

    private static Clip Named(string name) => new[]
    {
        Movements.Walk, Movements.Jog, Movements.Sprint, Movements.Stop, Movements.TurnRight,
        Movements.TurnLeft, Movements.TurnRound, Movements.Kick,
    }.First(clip => clip.Name == name);

    /// <summary>Where the ball of a foot is over the ground, with the way that the whole figure has gone.</summary>
    private static Vector3 Toes(Clip clip, float seconds, Bone toes)
    {
        var pose = new Pose();
        clip.Sample(seconds, pose);
        (Vector3 travel, float heading) = clip.TravelAt(seconds);
        return travel + Vector3.Transform(pose.PlaceOf(toes).Position, Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void FeetHoldTheGround(string name)
    {
        Clip clip = Named(name);
        int standing = 0;
        foreach (Bone toes in new[] { Bone.LeftToes, Bone.RightToes })
        {
            for (float time = 0; time + FrameSeconds < clip.Length; time += FrameSeconds)
            {
                Vector3 now = Toes(clip, time, toes), next = Toes(clip, time + FrameSeconds, toes);
                Assert.True(now.Y > Footing.Ground - 0.02f, $"{toes} sinks to {now.Y:0.000} m at {time:0.00} s");
                if (now.Y > Footing.Ground + 0.004f || next.Y > Footing.Ground + 0.004f)
                    continue;
                standing++;
                float slide = Vector2.Distance(new Vector2(now.X, now.Z), new Vector2(next.X, next.Z)) / FrameSeconds;
                // A foot that lands in a sprint has still a little of its way to go.
                Assert.True(slide < 0.6f + clip.GroundSpeed * 0.1f, $"{toes} slides at {slide:0.00} m/s at {time:0.00} s");
            }
        }
        Assert.True(standing > 10, "the feet are on the ground for a time");
    }

    [Fact]
    public void TheRightFootIsAtTheBallWhenItIsKicked()
    {
        Vector3 right = Toes(Movements.Kick, KickMovement.ContactSeconds, Bone.RightToes), left =
            Toes(Movements.Kick, KickMovement.ContactSeconds, Bone.LeftToes);
        Assert.True(Vector3.Distance(right, KickMovement.BallPlace) < Ball.Radius + 0.06f);
        Assert.True(left.X < KickMovement.BallPlace.X - Ball.Radius, "the standing foot is on the left of the ball");
    }

    [Fact]
    public void ExactlyTheWantedNumberFindsASeat()
    {
        SceneObject crowd = Crowd.Make(10_000, [Colour.White], [Colour.Black]);
        Assert.Equal(10_000, crowd.Get<Crowd>()!.Count);
        List<MeshModel> stands = [];
        crowd.CollectInChildren(stands);
        Assert.Equal(40_000, stands.Sum(static stand => stand.Mesh.Vertices.Length));
    }
}
