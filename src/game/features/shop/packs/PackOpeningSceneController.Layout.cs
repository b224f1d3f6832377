using static Zavo.AudioController;

namespace Zavo;

public sealed partial class PackOpeningSceneController
{
    // Seconds into the opening.
    private const float Arrives = 2.1f, Tears = 3, Greeted = 5.3f, Ends = 8.4f;

    private readonly SceneObject cameraRig, packContainer, playerModel;
    private readonly Widget country, position, attribute, cardContainer, flash, curtain;
    private readonly Text countryText, positionText, attributeName, attributeValue, ratingText;
    private readonly Image flag, ratingImage;
    private readonly Button skipButton;

    private PackOpeningSceneController(SceneObject stage)
    {
        (cameraRig, packContainer) = (stage.Find("CameraRig")!, stage.Find("PackContainer")!);
        playerModel = stage.Find("PlayerModel")!.Hidden();
        TextStyle large = Look.Title with { Figures = true };
        stage.Find("StageProps")!.AddChild(new Widget
        {
            Name = "Showcase", IsModal = true, Back = SkipAnimation,
            Content =
            [
                new Column
                {
                    Name = "Clues", Width = 400, Anchor = Anchor.Centre, Offset = new Vector2(-600, 0), Gap = 16,
                    Content =
                    [
                        Clue("Country", new Image { Name = "Flag", Width = 108, Height = 72, Corner = 8, WaitsForPicture = true }
                            .As(out flag),
                            new Text("", large).As(out countryText)).As(out country),
                        Clue("Position", new Icon(Icons.Shirt, Look.Quiet) { Width = 64, Height = 64 },
                            new Text("", large).As(out positionText)).As(out position),
                        Clue("BestAttribute", new Text("", Look.Section with { Colour = Look.Quiet }).As(out attributeName),
                            new Text("", large).As(out attributeValue)).As(out attribute),
                        new Image
                        {
                            Name = "Rating", Width = 220, Height = 220, Anchor = Anchor.TopCentre,
                            WaitsForPicture = true, Margin = (0, 16, 0, 0),
                            Content = [new Text("", Look.BigNumber) { Name = "Text", Anchor = Anchor.Centre }.As(out ratingText)],
                        }.As(out ratingImage),
                    ],
                },
                new Widget { Name = "CardContainer", Anchor = Anchor.Centre, Offset = new Vector2(600, 0), Interactable = false }
                    .As(out cardContainer),
                new Panel(Colour.White) { Name = "Flash", Corner = 0, IgnoresPointer = true, Opacity = 0 }.As(out flash),
                new Panel(Look.GroundTop) { Name = "Curtain", Corner = 0, IgnoresPointer = true }.As(out curtain),
                PackWidgets.SkipButton(SkipAnimation).As(out skipButton).Hidden(),
            ],
        });
    }

    public static void Build(Scene scene)
    {
        SceneObject stage = Resources.Load<SceneObject>("PackOpening/Stage")!;
        stage.Add(new PackOpeningSceneController(stage));
        scene.Add(stage);
    }

    private static Panel Clue(string name, Widget sign, Text value)
    {
        (sign.Anchor, value.Name, value.Grow) = (Anchor.Centre, "Text", 1);
        return new Panel(Look.GroundBottom)
        {
            Name = name, Height = 120, Edge = Look.Line, Padding = (32, 0),
            Content = [new Row { Gap = 32, Content = [new Widget { Width = 108, Content = [sign] }, value] }],
        };
    }

    /// <summary>
    /// The camera chases the spinning pack through the tunnel; on the stage it trembles and tears; what is known of the
    /// player comes piece by piece while he walks out; his card turns over as he cheers.
    /// </summary>
    private ObjectClip OpeningSequence(SceneObject pack)
    {
        SceneObject seal = pack.Find("Seal")!;
        return new ObjectClip("Opening", Ends)
            .Change(0, Ends, time => Fly(pack, time), Ease.Line)
            .Keys(share =>
                (seal.LocalPosition, seal.LocalEulerDegrees) = (new Vector3(1, 1, 0) * share, new Vector3(0, 0, 40 * share)),
                (Tears - 0.15f, 0), (Tears + 0.6f, 1.6f))
            .Keys(opacity => curtain.Opacity = opacity, (0, 1), (0.3f, 0), (Ends - 0.25f, 0), (Ends, 1))
            .Keys(opacity => flash.Opacity = opacity, (Tears, 0), (Tears + 0.15f, 0.9f), (Tears + 0.5f, 0))
            .Pops(country, Tears + 0.6f).Pops(position, Tears + 1).Pops(attribute, Tears + 1.4f).Pops(ratingImage, Tears + 1.8f)
            .Keys(opacity => cardContainer.Opacity = opacity, (Tears + 0.4f, 0), (Tears + 0.7f, 1))
            .Keys(scale => cardContainer.Scale = scale, (Greeted - 0.3f, 1), (Greeted + 0.1f, 1.3f), (Greeted + 0.4f, 1.2f))
            .Flips(cardContainer, Greeted - 0.3f)
            .Sounds(0, SoundEffect.PACK_OPENING_WHOOSH).Sounds(Tears, SoundEffect.PACK_OPENING)
            .Sounds(Greeted, SoundEffect.FIREWORKS).Sounds(Greeted, SoundEffect.CROWD_CHEER)
            .Call(Tears, () => Burst("Sparks", 200))
            .Call(Tears + 0.15f, () => playerModel.SetActive(true))
            .Call(Greeted, () => Burst("SpecialEffects/Confetti", 400))
            .Call(Ends, EndOpening);
    }

    private void Fly(SceneObject pack, float time)
    {
        float left = 1 - Ease.Sine.Apply(0.3f + 0.7f * Share(0, Arrives)), tension = Share(Arrives, Tears);
        float closer = Ease.Sine.Apply(Share(Tears, Greeted)), fallen = Ease.In.Apply(Share(Tears - 0.1f, Tears + 0.4f));
        pack.LocalPosition = new Vector3(0, 1.3f - 3.5f * fallen, -1 - 30 * left);
        pack.LocalEulerDegrees = new Vector3(0, 720 * left + 9 * tension * MathF.Sin(time * 23),
            14 * left + 4 * tension * MathF.Sin(time * 47));
        pack.LocalScale = new Vector3(fallen < 1 ? 1 + 0.12f * tension : 0);
        cameraRig.LocalPosition = new Vector3(0.25f * MathF.Sin(closer * MathF.PI), 1.3f,
            -4.6f - 32 * left + 0.4f * tension - 0.5f * closer);
        cameraRig.LookAt(new Vector3(0, 1.3f - 0.18f * closer, 0.5f), Vector3.UnitY);

        float Share(float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
    }

    private void Burst(string path, int count)
    {
        ParticleModel particles = Object.Find(path)!.Get<ParticleModel>()!;
        Colour light = stageMaterial?.GetColour("_Color") ?? Colour.White;
        particles.StartColours = [light, light, Colour.White];
        particles.Burst(count);
    }
}
