using System.Numerics;
using ME;
using ME.Data;
using Platform;
using static Content.Gestures;

namespace Content;

/// <summary>The two elevens in one row before the main stand, the officials between them.</summary>
internal static class Lineup
{
    private const float SideSeconds = 4, Seconds = CutScenesController.LineupSeconds, Apart = 0.82f, FirstMan = 2.3f;

    private static readonly Act.Gesture?[] manners =
        [HandsBehindBack, null, HandsBehindBack, HandsOnHips, HandsInFront, HandsBehindBack, null];

    public static SceneObject Make()
    {
        var stage = new Stage(Seconds, 0, -18);
        stage.Cast(stage.Figures("HomeTeam", CutsceneBase.NumberOfPlayers), static man => Player(-1, man));
        stage.Cast(stage.Figures("AwayTeam", CutsceneBase.NumberOfPlayers), static man => Player(1, man));
        stage.Cast(stage.Figures("Referees", 3), Official);

        stage.Add(CutsceneBase.TimelineTrackRoot.PreMatch,
            Shots("Along the rows", Along(stage, -7.4f, -3.8f, -1.9f), Along(stage, 3.8f, 7.4f, -1.9f), Whole(stage, 0)),
            Shots("From the middle", Along(stage, -3.2f, -6.6f, 2.2f), Along(stage, 3.2f, 6.6f, -2.2f), Whole(stage, -5)),
            Shots("From the ends", Along(stage, -9.4f, -6, -2.2f), Along(stage, 9.4f, 6, 2.2f), Whole(stage, 5)));

        stage.Caption(0.5f, SideSeconds, static () => Side("broadcast-home", TeamID.HOME));
        stage.Caption(SideSeconds + 0.2f, 2 * SideSeconds, static () => Side("broadcast-away", TeamID.AWAY));
        stage.Caption(2 * SideSeconds + 0.2f, Seconds, static () => new Caption(Broadcast.Words("broadcast-kick-off"),
            $"{Broadcast.Side(TeamID.HOME).name}  –  {Broadcast.Side(TeamID.AWAY).name}", TeamID.HOME, TeamID.AWAY));
        return stage.Finish(new PrematchCutsceneSetup { randomise = true }, playsWhenShown: true);
    }

    private static Act Official(int man)
    {
        Act act = Act.Standing((man - 1) * Apart, man == 1 ? -0.12f : 0, 180 + 5 * (man - 1)).Doing(LooksAbout, -3 * man);
        return man == 1 ? act.Doing(HandsInFront) : act.Doing(HandsBehindBack, -man, 2 * SideSeconds + man);
    }

    private static Act Player(int side, int man)
    {
        Act act = Act.Standing(side * (FirstMan + man * Apart), 0.06f * MathF.Sin(man * 5), 180 + 6 * MathF.Sin(man * 3 + side));
        float greetsAt = 2 * SideSeconds + 0.2f + 0.13f * (man * 3 % 7);
        if (manners[(man + side + 1) % manners.Length] is { } manner)
            act.Doing(manner, -1 - man, greetsAt + 0.3f);
        return act.Doing(LooksAbout, -1 - 2.3f * man).Doing(man % 3 == 0 ? Waves : Applauds, greetsAt);
    }

    private static CameraTrack Shots(string name, params CameraTrack.Shot[] shots) => new(name, shots) { Muted = true };

    private static CameraTrack.Shot Along(Stage stage, float fromX, float toX, float aside)
    {
        View At(float x) => new(new Vector3(x + aside, 1.35f, -2.9f), new Vector3(x, 1.25f, 0), 27);
        return stage.Dolly(SideSeconds, At(fromX), At(toX));
    }

    private static CameraTrack.Shot Whole(Stage stage, float x) => stage.Dolly(Seconds - 2 * SideSeconds,
        new View(new(x, 0.9f, -8), new(x / 5, 1.2f, 0), 38), new View(new(x * 0.8f, 1.7f, -12), new(x / 8, 1.2f, 0), 42));

    private static Caption Side(string key, TeamID side) => new(Broadcast.Words(key), Broadcast.Side(side).name, side);
}
