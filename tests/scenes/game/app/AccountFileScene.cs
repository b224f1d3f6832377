using Platform;
using Zavo;

namespace Desktop;

/// <summary>What a player reads when the file with his club can't be used.</summary>
public sealed class AccountFileScene : TestScene
{
    private const string Folder = "/home/a-player-with-a-long-name/.local/share/games-that-keep-their-files-far-down/brisvale";

    private readonly Queue<string> troubles = new(["account-file-damaged", "account-file-unwritable", "account-file-newer"]);
    private bool wasSetAside;

    public AccountFileScene()
    {
        Step("set a damaged file aside", driver =>
        {
            driver.Press("SetAsideButton");
            driver.Wait(0.5);
            driver.Expect(wasSetAside && !driver.Sees("SetAsideButton"), "only a damaged file can be set aside");
        });
        Step("try again with Enter", driver =>
        {
            driver.Press(Key.Enter);
            driver.Wait(0.5);
            driver.Expect(driver.Read("ContentText") == Translation.GetText("account-file-newer"), "the next trouble is named");
        });
    }

    public override void Build(Scene scene)
    {
        MenuStage.ResetGame();
        GameStart.RegisterContent();
        SplashScene.FindServer = () =>
        {
            string key = troubles.Count > 1 ? troubles.Dequeue() : troubles.Peek();
            throw new AccountFileTrouble(key, Folder, wasSetAside ? null : () => wasSetAside = true, new IOException(key));
        };
        SplashScene.Build(scene);
    }
}
