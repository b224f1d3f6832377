using Platform;

namespace Zavo.Tests;

/// <summary>A signed-in user in front of a built-in server that says what the test wants.</summary>
public abstract class ServerTest : Fresh
{
    /// <summary>Made once, because that takes a while.</summary>
    private static string matchKey = "";

    protected static readonly BuiltInServer BuiltIn = new(static () => null, static _ => { });

    protected readonly Answerer server = new();

    protected ServerTest()
    {
        GameStatics.Reset();
        if (matchKey != "")
            Settings.Set("matchKey", matchKey);
        AjaxRequest.ServerAddress = server.Address;
        Scenes.Persistent.Add(new SceneObject("Store")).Add<CustomerDataController>();
        Scenes.Persistent.Add(new SceneObject("SignIn")).Add<SignInController>();
        SignInService.Instance.BuiltIn = BuiltIn;
        server.Say("""{"success": true, "uid": "u1", "login": "l1", "token": "t1"}""");
        SignInController.Instance.TokenStorage.Keep(Finish(SignInService.Instance.RequestToken), DateTime.UtcNow);
        matchKey = Settings.GetText("matchKey");
        server.Requests.Clear();
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    /// <summary>Begins something and lets frames pass until it has ended.</summary>
    protected T Finish<T>(Func<Task<T>> begin)
    {
        BeMainThread();
        Task<T> task = begin();
        WaitFor(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }
}
