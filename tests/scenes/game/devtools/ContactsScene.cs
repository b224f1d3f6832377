/*
 * Checks three tools that place things by hand: the editor of a clip's contact, the marks for a
 * touch's height and direction, and the turning of a man about a point. Build fills a clip's
 * record itself instead of recording one, so that the steps can work out the right answer from the
 * same data. The contact steps go through the editor's buttons, while the others call the tools or
 * set their fields. Figure and ball are kept as fields because the steps compare places with them.
 */
using System.Numerics;
using Desktop;
using ME.Data;
using Platform;
using VisualEngine;
using VisualEngine.StandalonePlayer;

namespace Zavo;

/// <summary>Where the ball is at a recorded clip's contact, and the marks for the height and the way of a touch.</summary>
public sealed class ContactsScene : TestScene
{
    /// <summary>
    /// A share of the clip from 0 to 1, not seconds. At 0.5 it falls on one of the keys that Build
    /// writes.
    /// </summary>
    private const float ContactTime = 0.5f;

    private readonly ContactEditor editor = new();
    private readonly AnimationLibraryBallData height = new();
    private readonly AnimationLibraryDirectionData way = new();
    private readonly PositioningTester turner = new();
    private SceneObject figure = null!, ball = null!;

    public ContactsScene()
    {
        Step("measure the contact", driver =>
        {
            driver.Press("Measure");
            Vector3 recorded = editor.clipData!.position.GetVector3(ContactTime);
            // The keys have a height of 0.2 but the figure is expected on the ground, so Y is set
            // to 0 before the two are compared.
            driver.Expect(Vector3.Distance(figure.Position, recorded with { Y = 0 }) < 0.001f, "the figure is where it was then");
            VESP_Vector3 contact = editor.clipData.contactPoint!.contactPos;
            // The contact is kept relative to the recorded place and rounded to four digits: with
            // a recorded X of 0, 0.123456 would become 0.1235. The ball's odd X in Build is there
            // to make the rounding show.
            driver.Expect(contact.x == MathF.Round(0.123456f - recorded.X, 4) && contact.y == 0.4f, "the ball's place is kept");
        });
        Step("look at another moment", driver =>
        {
            editor.isPreview = true;
            // Time 1 is the end of the clip, so the figure must stand elsewhere than at the
            // contact.
            editor.clipData!.previewTime = 1;
            driver.Press("Measure");
            // Read between the two presses, so that the difference is the work of Preview alone.
            Vector3 before = figure.Position;
            driver.Press("Preview");
            driver.Expect(figure.Position != before && editor.yOffsetVisual!.LocalPosition.Y > 0, "the figure has run on");
        });
        Step("set the height and the way of a touch", driver =>
        {
            height.SetHeight(0);
            // Children[0] is the ball mark that Build puts under this object. Its radius is 0.11,
            // so at height 0 its centre has to be 0.11 up.
            driver.Expect(height.Object.Children[0].LocalPosition.Y == 0.11f, "a ball on the ground lies on its skin");
            height.SetHeight(1.2f);
            way.SetDirection(new Vector3(0, 90, 0), 1.5f);
            driver.Expect(way.Object.LocalScale == new Vector3(1.5f), "a heavier way has a longer arrow");
        });
        Step("turn a man about a mark", driver =>
        {
            turner.rotationAngle = 90;
            driver.Step();
            // Both arms are measured from the pivot, and their product on the ground is 0 at a
            // right angle. In Build's layout from is (1.5, 0, 0), so to lies along Z with a length
            // of 1.5. The check of the length is needed because a man standing on the pivot would
            // give 0 as well.
            Vector3 pivot = turner.obj1!.Position, from = turner.obj2!.Position - pivot, to = turner.player!.Position - pivot;
            driver.Expect(MathF.Abs(from.X * to.X + from.Z * to.Z) < 0.001f && to.Length() > 1, "he has gone a quarter round it");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        ball = PlaybackStage.PutUp(scene);
        ball.Position = new Vector3(0.123456f, 0.4f, 0.6f);
        StageCamera eye = Scenes.FindFirst<StageCamera>()!;
        (eye.Distance, eye.Height) = (12, 3);

        figure = PlaybackStage.AddFigure(scene, "Recorded", TeamID.HOME, 8, default);
        // The clip must travel more than 1 by its end, or the figure would hardly move between the
        // contact and the preview; First throws if there is none.
        Clip clip = AnimationLibraryService.Instance!.GetMetaDataList()
            .First(static record => record.Clip!.TravelAt(record.Clip.Length).Position.Length() > 1).Clip!;
        PlayerAnimationData store = scene.Add(new SceneObject("PlayerAnimationData")).Add<PlayerAnimationData>();
        PlayerAnimationData.ClipData record = store.clipStorage.CreateEmptyClip();
        (record.clipReference, record.contactPoint) = (clip, new PlayerAnimationData.ContactPoint { contactTime = ContactTime });
        // Writes nine keys, from 0 to 1. Steps of 0.125 are exact in a float, so the loop really
        // reaches 1 and the end of the clip gets its key.
        for (float time = 0; time <= 1; time += 0.125f)
        {
            Vector3 place = clip.TravelAt(time * clip.Length).Position;
            store.AddKeyframeToClip(record, time, place with { Y = 0.2f }, default, default, 0);
        }
        editor.playerAnimator = figure.Add(new ClipAnimator { clip = clip });
        (editor.clipData, editor.contactObject) = (record, ball);
        editor.yOffsetVisual = Mark(scene, "Height", Look.Accent);
        SceneObject tools = scene.Add(new SceneObject("Contact"));
        tools.Add(editor);

        SceneObject heights = scene.Add(new SceneObject("Ball height") { LocalPosition = new Vector3(-2.5f, 0, 0) });
        // Mark puts the ball into the scene itself; this moves it under its parent, where the
        // height step looks for it as the first child.
        heights.AddChild(Mark(scene, "Ball", Colour.White));
        heights.Add(height);
        SceneObject arrow = Mark(scene, "Way", Look.Good, length: 0.5f);
        arrow.LocalPosition = new Vector3(-4, 0.5f, 0);
        arrow.Add(way);

        (turner.obj1, turner.obj2) = (heights, Mark(scene, "Moving", Look.Bad));
        turner.obj2.LocalPosition = new Vector3(-1, 0, 0);
        turner.player = PlaybackStage.AddFigure(scene, "Turned", TeamID.AWAY, 4, default);
        tools.Add(turner);
        scene.Add(new Widget
        {
            Content =
            [
                new Row
                {
                    Anchor = Anchor.BottomLeft, Margin = 24, Gap = 12,
                    Content =
                    [
                        new Button("Measure", clicked: editor.UpdateContact),
                        new Button("Preview", clicked: editor.UpdatePreview),
                    ],
                },
                new Inspector(tools),
            ],
        });
    }

    /// <summary>
    /// The length is the ball's size along Z: left at 0.11 the mark is round, and at 0.5 it's drawn
    /// out enough to show a direction.
    /// </summary>
    private static SceneObject Mark(Scene scene, string name, Colour colour, float length = 0.11f)
    {
        SceneObject mark = scene.Add(new SceneObject(name));
        mark.Add(new MeshModel(new MeshBuilder().Ball(Vector3.Zero, new Vector3(0.11f, 0.11f, length), 16, 10).Build("mark"),
            new Material("Plain").Set("_Color", colour)));
        return mark;
    }
}
