/*
 * Puts a loading picture and a LoginRetryModal on view, with Ask as the modal's callback; Ask adds
 * the LoginModal. The second step presses a button of that modal, so it needs the first.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>What a user sees when his account can't be opened at once.</summary>
public sealed class SignInScene : TestScene
{
    private Scene scene = null!;

    public SignInScene()
    {
        Step("try again", static driver =>
        {
            driver.Press("ConfirmButton");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("LoginModal"), "the game asks how to go on");
        });
        Step("play as a guest", static driver =>
        {
            driver.Press("AnonBtn");
            driver.Wait(0.5);
            driver.Expect(!driver.Sees("LoginModal"), "the question is gone");
        });
    }

    public override void Build(Scene scene)
    {
        // Ask runs after Build and has no scene passed to it, so the scene is kept here.
        this.scene = scene;
        GameStart.RegisterContent();
        scene.Add(new LoadingPicture("Text") { Fill = 0.3f });
        scene.Add(new LoginRetryModal("the scene says so", Ask));
    }

    private void Ask() => scene.Add(new LoginModal(static () => { }, static () => { }));
}
