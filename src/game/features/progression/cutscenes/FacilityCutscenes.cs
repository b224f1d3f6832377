/*
 * Builds the stages for the training drill, the training ground upgrade and the stadium upgrade,
 * each with a SequenceDirector and its cutscene component. Register ties each maker to its
 * resource key, so it must run before those keys are loaded. Both upgrade scenes start from
 * MapStage, which supplies the town, the camera and the camera track. The cutscene classes find
 * tracks by the names and the order given here, so both sides must change together.
 */
using static Zavo.TrainingCutScene;

namespace Zavo;

/// <summary>The stages and sequences of the scenes around the club's facilities.</summary>
public static class FacilityCutscenes
{
    public const string Drill = "CutscenePrefabs/TrainingCutscene";
    public const string TrainingUpgrade = "CutscenePrefabs/TrainingUpgrade", StadiumUpgrade = "CutscenePrefabs/StadiumUpgrade";

    private const float Seconds = 4;

    /// <summary>How far the camera goes round a plot to each side of its usual view.</summary>
    private const float SwingDegrees = 16;

    /// <summary>Half the height that the camera sees, from far and near.</summary>
    private const float FarView = 19, NearView = 14;

    public static void Register()
    {
        Resources.Register(Drill, MakeDrill);
        Resources.Register(TrainingUpgrade, MakeTrainingUpgrade);
        Resources.Register(StadiumUpgrade, MakeStadiumUpgrade);
    }

    private static SceneObject MakeDrill()
    {
        SceneObject stage = Resources.Load<SceneObject>("Drill/Stage")!, player = stage.Find("Player")!, camera =
            stage.Find("Main Camera")!;
        // One track for each TrainingType, in enum order, because TrainingCutScene uses the type
        // as an index. The type's name is also the name of the clip that Show plays.
        return Direct(stage, new TrainingCutScene(), new TrackGroup(
            "TrainingAnimations", [.. Enum.GetNames<TrainingType>().Select(type => new ActionTrack(type, Seconds, time => Show(type, time)))]));

        void Show(string drill, float time)
        {
            // The clip is started at time zero only, so later calls don't restart it.
            if (time == 0)
                player.Get<ObjectClipPlayer>()!.Play(drill);
            // The camera moves along x as time passes: its offset from the player goes from 4.5 to
            // 2.5 over the four seconds.
            camera.Position = player.Position + new Vector3(4.5f - 0.5f * time, 1.9f, 3);
            camera.LookAt(player.Position + Vector3.UnitY, Vector3.UnitY);
        }
    }

    private static SceneObject MakeTrainingUpgrade()
    {
        SceneObject stage = MapStage(MapController.FacilityArea.Training, out Func<ActionTrack> closeIn);
        SceneObject levels = stage.Find("Map")!.AddChild(new SceneObject("TrainingLevels"));
        int[] numbers = [.. Enumerable.Range(1, ZavoConstants.MaxClubLevel)];
        foreach (int level in numbers)
        {
            SceneObject house = Resources.Load<Func<string, int, SceneObject>>("ClubMap/Facility")!("Annex", level).Children[0];
            // Each house gets a hidden parent of its own. TrainingUpgradeAnimation finds the
            // parents both by name and by child order, so level 1 must come first.
            levels.AddChild(new SceneObject($"TrainingLV{level}").Hidden()).AddChild(house);
        }

        // Each level's group holds the camera at index 0, the dust at 1 and the parts at 2;
        // PartsTrack in TrainingUpgradeAnimation depends on that order.
        return Direct(stage, new TrainingUpgradeAnimation(),
        [
            new TrackGroup("FullLevels", [.. numbers.Select(static level => new ActivationTrack($"Level{level}", 0, Seconds))]),
            .. numbers.Select(
                level => new TrackGroup($"UptoLevel{level}", closeIn(), Sparkles("Dust", stage), Rising("Parts", 1))),
        ]);
    }

    private static SceneObject MakeStadiumUpgrade()
    {
        // The second at which the old stadium's tracks end and those of the new one begin.
        const float Turn = 1.4f;
        SceneObject stage = MapStage(MapController.FacilityArea.Stadium, out Func<ActionTrack> closeIn);
        // The old stadium sinks between 0.6 and 1.4 seconds, its share running from 1 down to 0,
        // before the new one rises.
        return Direct(
            stage, new StadiumUpgradeAnimation(), closeIn(),
            new TrackGroup(
                "StartingLevel", new ActivationTrack("Shown", 0, Turn),
                new ObjectTrack("Sinks", 0.6f, Turn, static (old, share) => Raise(old, 1 - share))),
            Rising("UpgradeLevel", Turn), Sparkles("LV8Sparkles", stage));
    }

    /// <summary>
    /// With a start of 1.4, the building is shown until second 4 and rises from 1.4 to 2.9. The
    /// activation track must come before the object track, since BindTracks moves on to the next
    /// object only after an object track.
    /// </summary>
    private static TrackGroup Rising(string name, float from) => new(
        name, new ActivationTrack("Shown", from, Seconds),
        new ObjectTrack("Rises", from, from + 1.5f, static (building, share) => Raise(building, Ease.Out.Apply(share))));

    /// <summary>
    /// A share of 0 sets the threshold to 0 and a share of 1 sets it to 5; sinking uses the same
    /// formula with the share reversed.
    /// </summary>
    private static void Raise(SceneObject building, float share) =>
        building.Get<Model>()!.Material!.Set(FacilityPrefabBase.HideThresholdReference, 5 * share);

    private static ActionTrack Sparkles(string name, SceneObject stage) =>
        new(name, Seconds, time => stage.Find("Sparkles")!.SetActive(time > 1.5f));

    /// <summary>The town by day, seen by a camera that goes round one of its plots and comes closer.</summary>
    private static SceneObject MapStage(MapController.FacilityArea area, out Func<ActionTrack> closeIn)
    {
        var stage = new SceneObject($"{area}Upgrade");
        SceneObject map = stage.AddChild(Resources.Load<SceneObject>("ClubMap/Town")!), plot =
            map.Find($"Facilities/{area}Area")!;
        // Hidden until FacilityCutscene.Play switches it on, which finds it by the name "Main
        // Camera" given below.
        SceneObject camera = stage.AddChild(map.Find("Map_Camera")!.Hidden());
        SceneObject anchors = map.AddChild(new SceneObject("CameraPositions"));
        SceneObject first = Anchor($"{area}", -SwingDegrees), last = Anchor($"{area}Upgrade", SwingDegrees);
        map.Find("NighttimeLighting")!.SetActive(false);
        (camera.Name, camera.Position, camera.Rotation) = ("Main Camera", first.Position, first.Rotation);
        // Just inside the far plane, so the sky lies behind the town and is still drawn.
        var behindAll = new Vector3(0, 0, 0.98f * camera.Get<Camera>()!.Far);
        // Sized for FarView, the widest view: 38 units high and as wide as the window's
        // proportions ask, so it also fills the closer view.
        camera.AddChild(new SceneObject("Sky") { LocalPosition = behindAll }).Add(new SpriteModel
        {
            Material = Resources.Load<Material>("ClubMap/DaySky"),
            Size = 2 * FarView * new Vector2((float)InterfaceHost.Width / InterfaceHost.Height, 1),
        });
        stage.AddChild(new SceneObject("Sparkles") { LocalPosition = plot.Find("UpgradePosition")!.Position }.Hidden())
            .Add(new ParticleModel
            {
                Size = 0.22f, PerSecond = 90, Velocity = new Vector3(0, 11, 0), Spread = new Vector3(9, 3, 9),
                StartColours = [Look.Premium, Look.Ink],
            });
        // Handed out as a factory because the training scene needs a separate camera track in each
        // level's group.
        closeIn = () => new ActionTrack("Camera", Seconds, time => Travel(Ease.InOut.Apply(time / Seconds)));
        return stage;

        void Travel(float share)
        {
            camera.Position = Vector3.Lerp(first.Position, last.Position, share);
            camera.Rotation = Rotations.Blend(first.Rotation, last.Rotation, share);
            // The view narrows while the camera swings: half-way it sees 16.5 to each side of the
            // middle.
            camera.Get<Camera>()!.FlatSize = float.Lerp(FarView, NearView, share);
        }

        SceneObject Anchor(string name, float degrees)
        {
            Vector3 middle = plot.Find("UpgradePosition")!.Position;
            var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
            // Only the direction from the plot's middle is turned, about the vertical axis, so
            // both ends of the swing keep the distance and height of the plot's own camera
            // position.
            Vector3 away = Vector3.Transform(plot.Find("CameraPosition")!.Position - middle, turn);
            SceneObject anchor = anchors.AddChild(new SceneObject(name) { LocalPosition = middle + away });
            anchor.LookAt(middle, Vector3.UnitY);
            return anchor;
        }
    }

    private static SceneObject Direct(SceneObject stage, FacilityCutscene cutscene, params SequenceTrack[] tracks)
    {
        // The cutscene fetches the director from the object it sits on, so both go on the stage.
        stage.Add(new SequenceDirector { Sequence = new Sequence(tracks) });
        return cutscene.On(stage);
    }
}
