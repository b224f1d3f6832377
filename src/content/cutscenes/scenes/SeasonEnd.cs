using System.Numerics;
using ME.Data;
using Platform;
using static Content.Gestures;
using Root = ME.CutsceneBase.TimelineTrackRoot;

namespace Content;

/// <summary>The two scenes that end a season in a division. They bring their own camera, for no match is around them.</summary>
internal static class SeasonEnd
{
    private const float Seconds = 8, LiftsAt = TrophyLift.LiftsAt;
    private const int Outfield = 10, Bench = 5, Divisions = 10;
    private const Root Cups = (Root)4, Captions = (Root)11;

    private static readonly Colour[] metals = [Colour.Hex("#C98B55"), Colour.Hex("#D5DEEC"), Look.Premium];
    private static readonly Act.Gesture[] sorrow = [HandsOnHead, HandsOnKnees, HangsHead, HandsOnHips];

    public static SceneObject Champions()
    {
        var stage = new Stage(Seconds, 0, -14);
        SceneObject[] winners = stage.Figures("WinningTeam", Outfield);
        stage.Cast(winners, TrophyLift.Winner);
        stage.Cast(stage.Figures("WinningBench", Bench), static man =>
            Act.Standing(1.05f * (man - 2), 2).Doing(Claps, -1 - man, LiftsAt).Doing(ArmsUp, LiftsAt + 0.1f * man)
                .Doing(Bounces, LiftsAt));
        stage.Cast(stage.Figures("LosingTeam", 3), static man => Act.Standing(7 + 1.6f * man, 9 + man % 2).Doing(Applauds, -man));
        TrophyLift.Confetti(stage);

        Skeleton bearer = winners[TrophyLift.Bearer].GetInChildren<Skeleton>()!;
        SceneObject hands = stage.Object.AddChild(new SceneObject("Hands"));
        stage.Prop("Hands", _ => hands.Position = TrophyLift.BetweenHands(bearer));
        stage.Add(Cups,
            new TrackGroup("Cups", [.. Common(), .. Enumerable.Range(0, Divisions).Select(division => Cup(hands, division))]));
        stage.Add(Captions,
            [.. Common(), .. Enumerable.Range(0, Divisions).Select(division => stage.CaptionTrack(LiftsAt + 0.6f, Seconds,
            () => Own(Broadcast.Words("broadcast-champions").Replace("{Number}", $"{Divisions - division}"))))]);
        return Finish(stage, TrophyLift.Shots(stage, Seconds));

        static SequenceTrack[] Common() => [new TrackGroup("Opening"), new TrackGroup("Closing")];
    }

    public static SceneObject Relegation()
    {
        var stage = new Stage(Seconds, 0, -14);
        SceneObject[] keeper = stage.Figures("LosingGK", 1);
        keeper[0].Name = "GoalKeeper";
        stage.Cast(keeper,
            static _ => Act.Standing(0, 0, 195).Doing(Kneels, -3).Doing(HandsOnHead, -1, 4).Doing(HangsHead, 3.7f));
        stage.Cast(stage.Figures("LosingTeam", Outfield),
            static man => Beaten(man, (man % 2 * 2 - 1) * (1.3f + 0.55f * man), 1.5f + man * 7 % 5));
        stage.Cast(stage.Figures("LosingBench", 2), static man => Beaten(man + 2, 2.5f * man - 1.5f, 8));
        stage.Cast(stage.Figures("WinningTeam", 3), static man => Act.Standing(9 + man, 14, 140).Doing(Applauds, -man));
        stage.Caption(1.5f, Seconds, static () => Own(Broadcast.Words("broadcast-relegated")));
        return Finish(stage,
            stage.Dolly(Seconds / 2, new View(1.1f, 0.9f, -3.2f, 28, 0.9f), new View(0.5f, 0.9f, -2.8f, 28, 0.9f)),
            stage.Dolly(Seconds / 2, new View(-1.5f, 1.3f, -4.5f, 36, 1), new View(-0.5f, 2.6f, -8, 36, 0.9f)));
    }

    private static Act Beaten(int man, float x, float z) =>
        Act.Standing(x, z, 180 + 45 * MathF.Sin(man * 2.1f)).Doing(sorrow[man % sorrow.Length], -1 - man);

    private static Caption Own(string over)
    {
        var side = (TeamID)MatchdayData.instance.GetUserTeamID();
        return new Caption(over, Broadcast.Side(side).name, side);
    }

    /// <summary>The higher the division, the larger its cup and the nobler its metal.</summary>
    private static ActionTrack Cup(SceneObject hands, int division)
    {
        SceneObject? cup = null;
        return new ActionTrack($"Cup {division + 1}", Seconds, _ =>
        {
            cup ??= hands.AddChild(TrophyLift.Cup(metals[division * metals.Length / Divisions]));
            cup.LocalScale = new Vector3(0.9f + 0.03f * division);
        });
    }

    private static SceneObject Finish(Stage stage, params CameraTrack.Shot[] shots)
    {
        SceneObject lens = stage.Cameras.AddChild(new SceneObject("CutseneCamera") { LocalPosition = new Vector3(0, 1.2f, -4) });
        lens.Add(new Camera { Far = CameraRigs.Far });
        var track = new CameraTrack("Shots", shots);
        stage.Add(Root.Trophy, track);
        stage.Object.GetInChildren<SequenceDirector>()!.Bind(track, lens.Add<CameraBrain>());
        return stage.Finish(setup: null);
    }
}
