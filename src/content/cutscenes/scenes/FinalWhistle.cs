using ME;
using Platform;
using static Content.Gestures;
using Root = ME.CutsceneBase.TimelineTrackRoot;

namespace Content;

/// <summary>
/// Winners who jump and losers who stand apart, or handshakes after a draw. The camera stays with the user's side.
/// </summary>
internal static class FinalWhistle
{
    private const float Seconds = 6, WinnersX = -6, LosersX = 7;

    /// <summary>By shirt, the keeper first: a loose group with three men in front.</summary>
    private static readonly (float X, float Z)[] places =
    [
        (-3.4f, 5), (2.9f, 4.2f), (-2.2f, 2.6f), (0.6f, 5.4f), (-0.9f, 3.6f), (4, 6.5f),
        (2, 2.2f), (-4.6f, 7), (-1.2f, 0.6f), (0, 0), (1.1f, 0.8f),
    ];

    private static readonly Act.Gesture[] joy = [ArmsUp, Applauds, PumpsFists, ArmsUp, FistUp];
    private static readonly Act.Gesture[] sorrow = [HandsOnHips, HandsOnKnees, HangsHead, HandsOnHips, HandsOnHead];

    public static SceneObject Make()
    {
        var stage = new Stage(Seconds, 0, -16);
        SceneObject[] winners = stage.Figures("WinningTeam", places.Length), losers = stage.Figures("LoosingTeam", places.Length);
        stage.Cast(winners, Winner, Root.WinlossPostMatch);
        stage.Cast(losers, Loser, Root.WinlossPostMatch);
        stage.Cast(winners, static man => Shaker(man, -1), Root.DrawPostMatch);
        stage.Cast(losers, static man => Shaker(man, 1), Root.DrawPostMatch);
        stage.Add(Root.PostMatch, Cameras(stage, "Win", WinnersX), Cameras(stage, "Loss", LosersX), Cameras(stage, "Draw", 0));
        var setup = new PostMatchCutsceneSetup();
        stage.Faces(winners, (man, now) => IsDrawn(setup) ? Mood.Calm : Expression.Joy(man, now));
        stage.Faces(losers, (_, _) => IsDrawn(setup) ? Mood.Calm : Mood.Downcast);
        stage.Caption(0.4f, Seconds, static () => Caption.Score("broadcast-full-time").Named("OutroScores"));
        return stage.Finish(setup, muted: [Root.WinlossPostMatch, Root.DrawPostMatch]);
    }

    private static bool IsDrawn(PostMatchCutsceneSetup setup) => setup.matchResult == PostMatchCutsceneSetup.MatchResult.Draw;

    private static Act Winner(int man)
    {
        float offbeat = -1 - 0.17f * man;
        Act act = Act.Standing(WinnersX + places[man].X, places[man].Z, 180 + 5 * places[man].X)
            .Doing(joy[(man + 1) % joy.Length], offbeat);
        return man % 3 == 1 ? act : act.Doing(Bounces, offbeat);
    }

    private static Act Loser(int man)
    {
        Act act = Act.Standing(LosersX + 1.3f * places[man].X, 1.5f * places[man].Z, 180 + 40 * MathF.Sin(man * 2.1f));
        act.Doing(sorrow[man % sorrow.Length], -1 - man);
        return man % 5 == 3 ? act.Doing(HangsHead) : act;
    }

    private static Act Shaker(int man, int side)
    {
        (float x, float z, float meets) = (2.2f * places[man].X, 2 * places[man].Z, 1.2f + 0.3f * ((man + 1) % 5));
        return new Act((-1, x + side * 2, z), (meets, x + side * 0.42f, z), (meets + 1.9f, x + side * 0.42f, z),
                (meets + 3.2f, x + side * 0.8f, z + side * 0.4f))
            .InStep().Facing(-1, -90 * side)
            .Doing(ShakesHands, meets - 0.4f, meets + 2)
            .Facing(meets + 2, 180).Doing(Applauds, meets + 2.4f);
    }

    private static TrackGroup Cameras(Stage stage, string name, float x)
    {
        CameraTrack Arc(int side) => new($"{name} from {side}", stage.Dolly(Seconds,
            new View(new(x + side * 2.6f, 0.8f, -5), new(x, 1.2f, 0.5f), 32),
            new View(new(x - side * 0.6f, 1.1f, -4.2f), new(x, 1.25f, 0.5f), 32)))
        {
            Muted = true,
        };
        return new TrackGroup(name, Arc(-1), Arc(1)) { Muted = true };
    }
}
