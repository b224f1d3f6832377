using System.Numerics;
using Content;
using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>One player's card beside his figure, as the public values ask for them.</summary>
public sealed class ShowcaseScene : TestScene
{
    private PlayerShowcaseScreen showcase = null!;

    public ShowcaseScene()
    {
        Step("show a player", driver => Choose(driver, 3));
        Step("show another on blue, in gold and without his name", driver =>
        {
            (showcase.backgroundColour, showcase.playerCardType) = (Colour.Hex("#1E4F8F"), PlayerCardType.Gold);
            Choose(driver, 5);
            showcase.enableName = false;
            driver.Wait(0.5);
            driver.Expect(!driver.Sees("PlayerName"), "the name is hidden");
        });
        Step("save the picture", driver =>
        {
            Action<int, int, string>? save = ScreenPicture.Device;
            string saved = "";
            ScreenPicture.Device = (_, _, file) => saved = file;
            driver.Press(Key.Space);
            ScreenPicture.Device = save;
            driver.Expect(saved == $"Screenshots/Player9005_Gold_{InterfaceHost.Width}x{InterfaceHost.Height}.png",
                "the file is named after him");
        });
    }

    public override void Build(Scene scene)
    {
        MenuStage.Build(scene);
        foreach (SceneObject menu in scene.Root.Children.ToArray())
            menu.SetActive(false);
        for (int number = 0; number < 8; number++)
            MenuStage.MakePlayer(number, (PlayerCardType)(number % 5));
        scene.Add(Characters.MakeTools());
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 8 });
        scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(-0.9f, 1.05f, -5.2f) }).Add(new Camera
        {
            FieldOfViewDegrees = 26, Near = 1, Ground = CameraGround.Colour, GroundColour = Look.GroundBottom,
        });
        scene.Add(new SceneObject(PlayerShowcaseScreen.ModelParent) { LocalEulerDegrees = new Vector3(0, 180, 0) });
        Widget page = scene.Add(new Widget
        {
            Name = "PlayerShowcase",
            Content =
            [
                new Widget
                {
                    Name = PlayerShowcaseScreen.CardParent, Width = 480, Height = 720, Anchor = Anchor.At(0.3f, 0.5f),
                },
            ],
        });
        showcase = page.Add(new PlayerShowcaseScreen
        {
            backgroundColour = Look.GroundBottom,
            idleAnimation = static figure => figure.Add(new Mover()).Play(Movements.Idle),
        });
    }

    private void Choose(Driver driver, int number)
    {
        showcase.PlayerID = 9_000 + number;
        driver.Wait(1);
        driver.Expect(driver.Sees($"Player{showcase.PlayerID}"), "his card is there");
    }
}
