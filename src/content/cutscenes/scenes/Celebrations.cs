/*
 * Builds the staged scene of a goal celebration, with all its variants side by side on one stage.
 * Make picks the end of the pitch from the ball, and Build runs one method for each variant. Each
 * of these calls Cast, which makes the variant's camera object and the players' tracks, and then
 * Shots, which adds its camera track. The order matters, because Dolly and Shots use the camera
 * object that the last Cast left in the field cameras.
 */
using ME;
using Platform;
using static Content.Gestures;
using Root = ME.CutsceneBase.TimelineTrackRoot;

namespace Content;

/// <summary>The ten ways to celebrate a goal. Each ends near the stage's middle, with the cameras at negative z.</summary>
internal sealed class Celebrations
{
    /// <summary>
    /// The shots of each celebration add up to this, such as 4.6 + 1.9 or 2.6 + 3.9. Whoever
    /// changes one shot must make up for it in the other.
    /// </summary>
    private const float Seconds = 6.5f;

    private readonly Stage stage;

    /// <summary>The sign of x at the goal that was scored in.</summary>
    private readonly int end;

    /// <summary>
    /// Null until the first Cast, and replaced by each one after it.
    /// </summary>
    private SceneObject cameras = null!;

    /// <summary>
    /// The stage is mirrored by the sign, to x = 26 or -26. The acts are not: apart from the
    /// keeper's place, their numbers are the same at both ends.
    /// </summary>
    private Celebrations(int end) => (this.end, stage) = (end, new Stage(Seconds, end * 26, -14, end * 18));

    /// <summary>
    /// The ball is read once, so this must run while it still lies on the side of the goal. An x of
    /// exactly 0 counts as the positive end.
    /// </summary>
    public static SceneObject Make() => new Celebrations(SeController.instance.ballPos.vx < 0 ? -1 : 1).Build();

    private SceneObject Build()
    {
        KeeperJoinsIn();
        Aeroplane();
        KneeSlide();
        LeapAndPunch();
        Cradle();
        Dance();
        NameOnTheShirt();
        ThanksToTheProvider();
        SaluteAndBow();
        OnHisKnees();
        stage.Faces(stage.Characters.Children, Expression.Joy);
        var setup = new GoalCelebrationSetup { randomise = true };
        return stage.Finish(setup);
    }

    private void KeeperJoinsIn()
    {
        float keeperX = -60 * end;
        // An act's points are time, x and z. They begin at -1, a second before the scene, so that
        // the players are already running in its first picture. A facing of 180 looks towards the
        // cameras.
        Cast<GoalCelebration_1>(
            new Act((-1, 13, 7), (2, 4, 2.5f), (3.8f, 0, 0)).Doing(FistUp, 1, 3.9f).Facing(3.6f, 185).Doing(PumpsFists, 3.6f),
            new Act((-1, 16, 11), (3, 5, 4), (5, 0.9f, 0.5f)).Facing(4.9f, 205).Doing(ArmsUp, 4.2f).Doing(Bounces, 5),
            Act.Standing(keeperX, -6, 160).Doing(PumpsFists, -1, 1).Doing(ArmsUp, 0.7f).Doing(Bounces, 0.7f));
        // Made first but shown last, from 4.6 s on. The keeper has been bouncing since 0.7 s, so
        // the cut finds him in full swing.
        CameraTrack.Shot keeper = Dolly(1.9f, new(keeperX + 2, 1.1f, -10.4f, 32), new(keeperX + 1.6f, 1.1f, -10, 32));
        // The scorer's name is on the picture from the start, and must not stand under the keeper.
        Shots(Dolly(4.6f, new(-3.8f, 1.1f, -2.2f, 34), new(-0.6f, 1, -3.6f, 30, 1.25f)), keeper);
    }

    private void Aeroplane()
    {
        // The scorer's z goes from 3 up to 6 and back by 4 to 0, which bends his run into a curve
        // like a plane's.
        Cast<GoalCelebration_2>(
            new Act((-1, 15, 3), (1, 8, 6), (3, 2, 4), (4.8f, 0, 0)).Doing(Wings, -1, 4.7f)
                .Facing(4.6f, 180).Doing(ArmsWide, 4.4f),
            new Act((-1, 19, 3), (1.5f, 11, 6.5f), (4, 3.5f, 4.5f), (5.8f, 1.1f, 0.7f)).Doing(FistUp, 2.5f));
        Shots(Dolly(2.6f, new(3.6f, 1.4f, -1.8f, 36), new(3.4f, 1.3f, -0.8f, 34)),
            Dolly(3.9f, new(-3, 1, -3, 34), new(-0.5f, 0.9f, -3.8f, 31, 1.25f)));
    }

    private void KneeSlide()
    {
        // He drops at 1.45 s, just before his second point, and covers the last 3.9 m or so on his
        // knees in about 1.5 s.
        Cast<GoalCelebration_3>(
            new Act((-1, 9, 13), (1.6f, 2.2f, 3.2f), (3.1f, 0, 0)).Doing(FistUp, -1, 1.5f).Doing(Kneels, 1.45f)
                .Doing(ArmsWide, 1.5f, 4.2f).Doing(PumpsFists, 3.9f),
            new Act((-1, 14, 16), (2.5f, 5.5f, 5.5f), (4.5f, 1.15f, 0.2f)).Facing(4.4f, 225)
                .Doing(ArmsUp, 3.4f).Doing(Bounces, 4.5f),
            new Act((-1, 7, 20), (3, 1.5f, 6.5f), (5, -0.6f, 1)).Facing(4.9f, 190).Doing(Applauds, 4.2f));
        Shots(Dolly(Seconds, new(-3.2f, 0.7f, -2.4f, 22, 1), new(-1.2f, 0.6f, -3.9f, 36, 1)));
    }

    private void LeapAndPunch()
    {
        // He turns to the cameras at 1.8 s, while the leap from 1.35 to 2.8 s is still going on.
        Cast<GoalCelebration_4>(
            new Act((-1, 11, 7), (1.5f, 2.6f, 1.6f), (2.5f, 0, 0)).Doing(Leaps, 1.35f, 2.8f).Doing(FistUp, 1.35f, 2.4f)
                .Facing(1.8f, 180).Doing(StandsWide, 2.5f, 5.2f).Doing(PumpsFists, 4.9f),
            new Act((-1, 16, 12), (3, 6, 5), (5.2f, 1.1f, 0.7f)).Facing(5.1f, 215).Doing(ArmsUp, 4.4f));
        Shots(Dolly(3.2f, new(-2.5f, 0.6f, -4.2f, 24, 1.3f), new(-1.9f, 0.6f, -4.4f, 36, 1.3f)),
            Dolly(3.3f, new(1.2f, 0.8f, -3.2f, 32, 1.2f), new(-0.3f, 0.9f, -2.9f, 30, 1.25f)));
    }

    private void Cradle()
    {
        // A father ends at x on the line z = 0; late makes him start further off, arrive later and
        // turn a little. With x = 1 and late = 0.8 he starts at (10.6, 6.4), arrives at 2.8 s and
        // faces 191.2 degrees. A negative value makes him early: -0.5 arrives at 2.15 s.
        static Act Father(float x, float late) =>
            new Act((-1, x + 8 + 2 * late, 4 + 3 * late), (1, x + 3.2f + late, 1.6f + late), (2.4f + late / 2, x, 0))
                .Facing(2.1f + late / 2, 180 + 14 * late).Doing(Cradles, 2.2f + 0.6f * late);
        Cast<GoalCelebration_5>(Father(0, 0).Doing(FistUp, -1, 2), Father(1, 0.8f), Father(-1, -0.5f));
        Shots(Dolly(Seconds, new(-3, 1.1f, -4.4f, 28), new(0.5f, 1, -4.2f, 30)));
    }

    private void Dance()
    {
        // The other two stop 1.25 to either side and 0.8 behind the scorer, turned 10 degrees
        // inwards, so that he hides neither from the cameras.
        Cast<GoalCelebration_6>(
            new Act((-1, 9, 5), (1, 3, 1.8f), (2.1f, 0, 0)).Doing(ArmsUp, -1, 2.5f).Facing(1.9f, 180).Doing(Dances, 2.2f),
            new Act((-1, 13, 8), (1.5f, 5, 3), (3, 1.25f, 0.8f)).Facing(2.9f, 190).Doing(Dances, 3.05f),
            new Act((-1, 8, 11), (1.5f, 2, 4.5f), (3, -1.25f, 0.8f)).Facing(2.9f, 170).Doing(Dances, 3.45f));
        Shots(Dolly(2.9f, new(-2.6f, 1.2f, -3.2f, 20), new(-2, 1.2f, -3.4f, 32)),
            Dolly(3.6f, new(1.8f, 0.6f, -4, 34, 1), new(-0.4f, 0.7f, -4.4f, 32, 1)));
    }

    private void NameOnTheShirt()
    {
        // The scorer ends at 0 degrees, with his back to the cameras, or the name could not be
        // read.
        Cast<GoalCelebration_7>(
            new Act((-1, -10, 6), (1, -3.4f, 2), (2.2f, 0, 0)).Doing(Points, 0.2f, 2.6f).Facing(2.1f, 20)
                .Facing(2.5f, 0).Doing(ShowsName, 2.3f),
            new Act((-1, -13, 15), (3, -4.5f, 6.5f), (5.6f, -1.1f, 1.5f)).Doing(ArmsWide, 4));
        Shots(Dolly(3, new(2.4f, 1.1f, -3.4f, 20), new(1.7f, 1.1f, -3.5f, 32)),
            Dolly(3.5f, new(0.5f, 1.3f, -3.2f, 28, 1.3f), new(0.1f, 1.3f, -2.6f, 26, 1.35f)));
    }

    private void ThanksToTheProvider()
    {
        // Two mirrored runs that must be changed together. The players stand 0.8 apart from 2.6 to
        // 3.6 s, which is why that point is given twice, and clap hands; by 4.2 s they have closed
        // to about 0.4 for the embrace.
        Cast<GoalCelebration_8>(
            new Act((-1, 8, 3), (1.2f, 2.6f, 0.8f), (2.6f, 0.4f, 0), (3.6f, 0.4f, 0), (4.2f, 0.17f, 0.1f)).Facing(2.3f, 270)
                .InStep().Doing(Points, 0, 2.6f).Doing(HighTen, 2.3f, 3.9f).Doing(Embraces, 3.5f),
            new Act((-1, -7, 4), (1.2f, -2.4f, 0.9f), (2.6f, -0.4f, 0), (3.6f, -0.4f, 0), (4.2f, -0.17f, -0.1f)).Facing(2.3f, 90)
                .InStep().Doing(ArmsWide, 0.4f, 2.6f).Doing(HighTen, 2.3f, 3.9f).Doing(Embraces, 3.5f));
        Shots(Dolly(Seconds, new(-2.6f, 1.2f, -4, 26, 1.25f), new(2.6f, 1.3f, -2.6f, 32, 1.3f)));
    }

    private void SaluteAndBow()
    {
        // Each of the scorer's gestures starts 0.3 s before the last one ends, so that no gap is
        // left between them.
        Cast<GoalCelebration_9>(
            new Act((-1, -8, 5), (1, -2.6f, 1.6f), (2.1f, 0, 0)).Doing(Listens, -1, 2.5f).Facing(1.9f, 180)
                .Doing(Salutes, 2.2f, 4).Doing(Bows, 3.7f, 6).Doing(ArmsFolded, 5.7f),
            new Act((-1, -13, 9), (2, -5.5f, 4), (4, -1.3f, 1)).Facing(3.9f, 150).Doing(Claps, 3.6f));
        Shots(Dolly(3.6f, new(1.8f, 1.3f, -2.8f, 18, 1.3f), new(1, 1.3f, -2.9f, 26, 1.35f)),
            Dolly(2.9f, new(2.6f, 0.8f, -3.4f, 32, 1), new(1.6f, 0.9f, -3.8f, 30, 1.1f)));
    }

    private void OnHisKnees()
    {
        // The only celebration with a single player. The crouch from 2.4 to 3.3 s bridges his run
        // and the kneeling, which starts at 2.75 s.
        Cast<GoalCelebration_10>(
            new Act((-1, -7, 6), (1, -2, 1.9f), (2.6f, 0, 0)).Doing(ArmsWide, -1, 3.5f).Facing(2, 165).Doing(Crouches, 2.4f, 3.3f)
                .Doing(Kneels, 2.75f).Doing(ThanksSky, 3.2f));
        Shots(Dolly(Seconds, new(3.4f, 1.2f, -2.6f, 24, 1.2f), new(-0.6f, 0.6f, -3, 34, 0.9f)));
    }

    /// <summary>The acts are in the order of the celebration's roles.</summary>
    private void Cast<T>(params Act[] acts) where T : GoalCelebrationBase, new()
    {
        // The type's name also becomes the name of both track groups, here and in Shots, which
        // keeps a variant's object and tracks together.
        cameras = stage.Cameras.AddChild(new SceneObject(typeof(T).Name));
        cameras.Add<T>();
        // The role is the act's index, so the first act becomes "Role 0", and an act put in
        // between renumbers those after it.
        stage.Add(Root.GoalWinningTeam,
            new TrackGroup(cameras.Name, [.. acts.Select((act, role) => act.ToTrack($"Role {role}", Seconds))]));
    }

    private void Shots(params CameraTrack.Shot[] shots) =>
        stage.Add(Root.CameraTracks, new TrackGroup(cameras.Name, new CameraTrack("Shots", shots)));

    private CameraTrack.Shot Dolly(float seconds, View from, View to) => stage.Dolly(cameras, seconds, from, to);
}
