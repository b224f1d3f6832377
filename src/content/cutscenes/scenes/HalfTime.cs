using ME;
using Platform;
using static Content.Gestures;

namespace Content;

/// <summary>Men of both sides walk past the camera to the tunnel.</summary>
internal static class HalfTime
{
    private const float Seconds = 5, Pace = 1.3f;

    private static readonly (float X, float Z)[] home = [(-2.6f, 10), (-0.9f, 6), (-1.7f, 6.4f), (0.4f, 11)];
    private static readonly (float X, float Z)[] away = [(3.2f, 12), (1.1f, 7.4f), (1.9f, 8), (-1.2f, 13)];

    public static SceneObject Make()
    {
        var stage = new Stage(Seconds, 0, -27);
        stage.Cast(stage.Figures("HomeTeam", home.Length),
            static man => Walk(home[man]).Doing(man == 1 ? Claps : LooksAbout, -1 - man));
        stage.Cast(stage.Figures("AwayTeam", away.Length),
            static man => Walk(away[man]).Doing(man == 1 ? HandsOnHips : LooksAbout, -3 - man));
        stage.Add(CutsceneBase.TimelineTrackRoot.HalfTime, new CameraTrack("Shots",
            stage.Dolly(Seconds, new View(new(1.5f, 1.1f, 0), new(0, 1.15f, 7), 27),
                new View(new(1, 1.2f, -4.6f), new(0, 1.2f, 1), 30))));
        stage.Caption(0.4f, Seconds, static () => Caption.Score("broadcast-half-time"));
        return stage.Finish(new HalfTimeCutsceneSetup(), playsWhenShown: true);
    }

    private static Act Walk((float X, float Z) start)
    {
        (float, float, float) At(float seconds) => (seconds, start.X, start.Z - Pace * seconds);
        return new Act(At(-2), At(-1), At(Seconds + 1), At(Seconds + 2));
    }
}
