using static Zavo.TrainingCutScene;

namespace Zavo;

/// <summary>The stages and sequences of the scenes around the club's facilities.</summary>
public static class FacilityCutscenes
{
    public const string Drill = "CutscenePrefabs/TrainingCutscene";
    public const string TrainingUpgrade = "CutscenePrefabs/TrainingUpgrade", StadiumUpgrade = "CutscenePrefabs/StadiumUpgrade";

    private const float Seconds = 4;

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
        return Direct(stage, new TrainingCutScene(), new TrackGroup(
            "TrainingAnimations", [.. Enum.GetNames<TrainingType>().Select(type => new ActionTrack(type, Seconds, time => Show(type, time)))]));

        void Show(string drill, float time)
        {
            if (time == 0)
                player.Get<ObjectClipPlayer>()!.Play(drill);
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
            levels.AddChild(new SceneObject($"TrainingLV{level}").Hidden()).AddChild(house);
        }

        return Direct(stage, new TrainingUpgradeAnimation(),
        [
            new TrackGroup("FullLevels", [.. numbers.Select(static level => new ActivationTrack($"Level{level}", 0, Seconds))]),
            .. numbers.Select(
                level => new TrackGroup($"UptoLevel{level}", closeIn(), Sparkles("Dust", stage), Rising("Parts", 1))),
        ]);
    }

    private static SceneObject MakeStadiumUpgrade()
    {
        const float Turn = 1.4f;
        SceneObject stage = MapStage(MapController.FacilityArea.Stadium, out Func<ActionTrack> closeIn);
        return Direct(
            stage, new StadiumUpgradeAnimation(), closeIn(),
            new TrackGroup(
                "StartingLevel", new ActivationTrack("Shown", 0, Turn),
                new ObjectTrack("Sinks", 0.6f, Turn, static (old, share) => Raise(old, 1 - share))),
            Rising("UpgradeLevel", Turn), Sparkles("LV8Sparkles", stage));
    }

    private static TrackGroup Rising(string name, float from) => new(
        name, new ActivationTrack("Shown", from, Seconds),
        new ObjectTrack("Rises", from, from + 1.5f, static (building, share) => Raise(building, Ease.Out.Apply(share))));

    private static void Raise(SceneObject building, float share) =>
        building.Get<Model>()!.Material!.Set(FacilityPrefabBase.HideThresholdReference, 5 * share);

    private static ActionTrack Sparkles(string name, SceneObject stage) =>
        new(name, Seconds, time => stage.Find("Sparkles")!.SetActive(time > 1.5f));

    /// <summary>The town by day, seen by a camera that comes closer to one of its plots.</summary>
    private static SceneObject MapStage(MapController.FacilityArea area, out Func<ActionTrack> closeIn)
    {
        var stage = new SceneObject($"{area}Upgrade");
        SceneObject map = stage.AddChild(Resources.Load<SceneObject>("ClubMap/Town")!), plot =
            map.Find($"Facilities/{area}Area")!;
        SceneObject camera = stage.AddChild(map.Find("Map_Camera")!.Hidden()), view = plot.Find("CameraPosition")!;
        map.Find("NighttimeLighting")!.SetActive(false);
        (camera.Name, camera.Position, camera.Rotation) = ("Main Camera", view.Position, view.Rotation);
        camera.Get<Camera>()!.GroundColour = Look.GroundBottom;
        stage.AddChild(new SceneObject("Sparkles") { LocalPosition = plot.Find("UpgradePosition")!.Position }.Hidden())
            .Add(new ParticleModel
        {
            Size = 0.22f, PerSecond = 90, Velocity = new Vector3(0, 11, 0), Spread = new Vector3(9, 3, 9),
            StartColours = [Look.Premium, Look.Ink],
        });
        closeIn =
            () => new ActionTrack("Camera", Seconds, time => camera.Get<Camera>()!.FlatSize = float.Lerp(19, 14, time / Seconds));
        return stage;
    }

    private static SceneObject Direct(SceneObject stage, FacilityCutscene cutscene, params SequenceTrack[] tracks)
    {
        stage.Add(new SequenceDirector { Sequence = new Sequence(tracks) });
        stage.Add(cutscene);
        return stage;
    }
}
