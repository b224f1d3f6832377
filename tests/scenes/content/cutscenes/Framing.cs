using System.Numerics;
using Content;
using ME;
using Platform;

namespace Desktop;

/// <summary>How well a camera shows open play in a picture of 1280 × 720.</summary>
public sealed class Framing
{
    private const float Aspect = 16f / 9, Pixels = 720, BodyHeight = 1.8f;

    private readonly List<float> heights = [], stands = [];
    private int seen, goals, goalsSeen;

    public float BallInPicture => (float)seen / stands.Count;

    /// <summary>The share of goals with the ball and both posts in the picture as it crosses the line.</summary>
    public float GoalsInPicture => (float)goalsSeen / goals;

    public static bool SeesBall(Camera camera) => Sees(camera, SeController.instance.ballVisual!.Position);

    /// <summary>The pixels of the man on the ball that a share of the frames stays below.</summary>
    public float ManPixels(float share) => Below(heights, share);

    /// <summary>The same for the part of the picture beyond the hoardings.</summary>
    public float Stands(float share) => Below(stands, share);

    /// <summary>Plays the loaded match to its end, skipping what can be skipped.</summary>
    public void Watch(float frameSeconds)
    {
        SeController scene = SeController.instance;
        bool isBehindKicker = false, wasInside = false;
        while (!scene.matchOutroStarted)
        {
            if (scene.skipButtonShown)
                scene.SkipButtonPressed();
            GameLoop.Step(frameSeconds);
            bool isOpenPlay = scene.match.engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
                or engineStates.FREE_BALL or engineStates.SLIDING_TACKLE or engineStates.KEEPER_MAKING_SAVE
                or engineStates.HITTING_POST;
            // What comes of a free kick is watched from behind its taker, until somebody has the ball.
            bool wasBehindKicker = isBehindKicker;
            isBehindKicker = VornCameraController2.Instance?.IsBehindKicker == true
                || scene.match.prevEngineState == engineStates.FREE_KICK_PREPARE
                && scene.match.engineStateVal != engineStates.PLAYER_IN_CONTROL;
            if (isOpenPlay && !scene.IsInReplay && !isBehindKicker && !wasBehindKicker)
                Note(scene, Camera.Main!);
            Vector3 ball = scene.ballVisual!.Position;
            if (wasInside && !scene.IsInReplay && IsInNet(ball))
                NoteGoal(Camera.Main!, MathF.Sign(ball.X) * PitchMeasures.HalfLength);
            wasInside = !scene.IsInReplay && MathF.Abs(ball.X) < PitchMeasures.HalfLength;
        }
    }

    public override string ToString() =>
        $"ball {BallInPicture:P2}, {goalsSeen} of {goals} goals, man {ManPixels(0.5f):0} px (5 % below {ManPixels(0.05f):0}), "
        + $"stands {Stands(0.5f):P0} (5 % above {Stands(0.95f):P0}, most {Stands(1):P0})";

    private static bool Sees(Camera camera, Vector3 place) =>
        camera.ToScreen(place, Aspect) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    private static bool IsInNet(Vector3 ball) => MathF.Abs(ball.X) is >= PitchMeasures.HalfLength
        and < PitchMeasures.HalfLength + PitchMeasures.GoalDepth
        && MathF.Abs(ball.Z) < PitchMeasures.GoalHalfWidth && ball.Y < PitchMeasures.GoalHeight;

    private static float Below(List<float> values, float share) => values.Order().ElementAt((int)(share * (values.Count - 1)));

    private static float StandsIn(Camera camera)
    {
        const int columns = 8, rows = 24;
        int beyond = 0;
        for (int cell = 0; cell < columns * rows; cell++)
        {
            (Vector3 from, Vector3 way) =
                camera.RayThrough(new((cell % columns + 0.5f) / columns, (cell / columns + 0.5f) / rows), Aspect);
            // At the height of the hoardings' upper edge.
            Vector3 at = from + way * (1 - from.Y) / way.Y;
            bool isInside = MathF.Abs(at.X) < PitchMeasures.HalfLength + PitchMeasures.EndMargin
                && MathF.Abs(at.Z) < PitchMeasures.HalfWidth + PitchMeasures.SideMargin;
            beyond += way.Y < 0 && isInside ? 0 : 1;
        }
        return (float)beyond / (columns * rows);
    }

    private void NoteGoal(Camera camera, float line)
    {
        goals++;
        bool seesPosts = Sees(camera, new Vector3(line, 0, -PitchMeasures.GoalHalfWidth))
            && Sees(camera, new Vector3(line, PitchMeasures.GoalHeight, PitchMeasures.GoalHalfWidth));
        goalsSeen += seesPosts && SeesBall(camera) ? 1 : 0;
    }

    private void Note(SeController scene, Camera camera)
    {
        seen += SeesBall(camera) ? 1 : 0;
        stands.Add(StandsIn(camera));
        Vector3 feet = scene.GetCurrentPlayerOnBall()?.GetPositionAbs(scene.time).ToScreen() ?? new Vector3(float.NaN);
        if (Vector3.Distance(feet, scene.ballVisual!.Position) < 2.5f)
            heights.Add(
                (camera.ToScreen(feet, Aspect).Y - camera.ToScreen(feet + Vector3.UnitY * BodyHeight, Aspect).Y) * Pixels);
    }
}
