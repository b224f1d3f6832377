using System.Numerics;
using Platform;

public sealed class SequenceTests : Fresh
{
    private readonly SceneObject stage;

    public SequenceTests() => stage = Scenes.Persistent.Add(new SceneObject("Stage"));

    [Fact]
    public void A_muted_group_neither_plays_nor_counts_and_the_end_is_told_once()
    {
        (float heard, float silent, int stops) = (-1, -1, 0);
        var director = stage.Add(new SequenceDirector
        {
            Sequence = new Sequence(
                new TrackGroup("On", new ActionTrack("Short", 1, seconds => heard = seconds)),
                new TrackGroup("Off", new ActionTrack("Long", 5, seconds => silent = seconds)) { Muted = true }),
        });
        director.Stopped += _ => stops++;

        director.Play();
        Step(30);

        Assert.Equal((1f, 1f, -1f, 1), (director.Duration, heard, silent, stops));
    }

    [Fact]
    public void What_must_be_seen_waits_for_whoever_looks_away()
    {
        var director = stage.Add(new SequenceDirector { Sequence = new Sequence(new ActionTrack("Cup", 5, static _ => { })) });
        stage.Add(new StandsWhileAway());

        director.Play();
        Application.SetFocus(false);
        Step();
        float seen = director.Time;
        Step(10);

        Assert.Equal((seen, true), (director.Time, director.IsPlaying));
        Application.SetFocus(true);
        Step(10);
        Assert.True(director.Time > seen);

        Application.SetFocus(false);
        Step();
        stage.SetActive(false);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void The_camera_cuts_from_shot_to_shot_and_goes_with_whom_it_follows()
    {
        SceneObject runner = stage.AddChild(new SceneObject { LocalPosition = new Vector3(10, 0, 0) });
        VirtualCamera wide = stage.AddChild(new SceneObject()).Add(new VirtualCamera { FieldOfViewDegrees = 50 });
        VirtualCamera near = stage.AddChild(new SceneObject { LocalPosition = new Vector3(0, 0, -3) })
            .Add(new VirtualCamera { FieldOfViewDegrees = 20, Follow = runner, LookAt = runner });
        Camera camera = stage.AddChild(new SceneObject()).Add<Camera>();
        var shots = new CameraTrack("Shots", new CameraTrack.Shot(wide, 1), new CameraTrack.Shot(near, 1));
        var director = stage.Add(new SequenceDirector { Sequence = new Sequence(shots) });
        director.Bind(shots, camera.Object.Add<CameraBrain>());

        director.Play();
        Step(5);
        Assert.Equal(50, camera.FieldOfViewDegrees);
        Step(10);

        Assert.Equal((20f, new Vector3(10, 0, -3)), (camera.FieldOfViewDegrees, camera.Object.Position));
        Assert.Equal(0.5f, camera.ToScreen(runner.Position, 1).X, 3);
    }

    [Theory]
    [InlineData(350, 10, 370)]
    [InlineData(10, 350, -10)]
    public void An_angle_is_smoothed_the_short_way_and_never_beyond_its_target(float from, float to, float end)
    {
        (float angle, float speed) = (from, 0);
        for (int frame = 0; frame < 200; frame++)
        {
            angle = Smoothing.DampAngle(angle, to, ref speed, 0.3f, 1 / 30f);
            Assert.InRange(angle, MathF.Min(from, end), MathF.Max(from, end));
        }
        Assert.Equal(end, angle, 2);
    }
}
