/*
 * Lays out a grid of posed, unmoving figures, one row for each clip and eight moments across, with
 * the clip's name and the moment's number on the shirt. A derived scene changes the rows by
 * overriding Clips and keeps the rest of Build.
 */
using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Each movement as a row of moments, from its start on the left to its end on the right.</summary>
public class MovementsScene : TestScene
{
    private const int Moments = 8;

    protected virtual Clip[] Clips =>
        [Movements.Kick, Movements.Stop, Movements.TurnRound, Movements.Walk, Movements.Jog, Movements.Sprint];

    public override void Build(Scene scene)
    {
        scene.Add(Pitch.Make());
        Clip[] clips = Clips;
        for (int row = 0; row < clips.Length; row++)
        {
            for (int i = 0; i < Moments; i++)
            {
                SceneObject figure =
                    scene.Add(Figure.Make(new PersonLook(), new KitLook { Name = clips[row].Name, Number = i + 1 }));
                // A looping clip ends where it began, so its length is split by 8 and the end is
                // left out. Any other is split by 7, which puts the eighth figure exactly on the
                // end.
                float time = clips[row].Length * i / (clips[row].IsLooping ? Moments : Moments - 1);
                (Vector3 travel, float heading) = clips[row].TravelAt(time);
                // Clips that do not loop add their own forward travel to the even spacing along x.
                figure.LocalPosition =
                    new Vector3((i - (Moments - 1) / 2f) * 1.3f + (clips[row].IsLooping ? 0 : travel.Z), 0, row * 2.6f);
                figure.Children[0].LocalEulerDegrees = new Vector3(0, 90 + heading * 180 / MathF.PI, 0);
                var skeleton = figure.GetInChildren<Skeleton>()!;
                clips[row].Sample(time, skeleton.Pose);
                skeleton.MarkPosed();
            }
        }
        var eye = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 5.5f, -9) });
        eye.LookAt(new Vector3(0, 0.4f, 3), Vector3.UnitY);
        eye.Add(new Camera { FieldOfViewDegrees = 38, Near = 0.1f });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 12 });
    }
}
