using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Server;

/// <summary>The local game server: HTTP on this machine only, and the accounts in one file of the given folder.</summary>
public sealed class GameServer(TimeProvider? clock = null)
{
    private const int LargestRequest = 256 * 1024;

    private readonly TimeProvider clock = clock ?? TimeProvider.System;
    private WebApplication? application;
    private Store? store;

    /// <summary>Where it answers, with a slash at the end; paths are appended to it.</summary>
    public string Address { get; private set; } = "";

    /// <summary>News, sales, gift and adverts; without any the server only keeps the game going.</summary>
    public Announcements Announcements { get; init; } = Announcements.None;

    /// <summary>The paths at which it answers as if it had made a mistake, to see how the game takes that.</summary>
    public Predicate<string>? FailsAt { get; set; }

    /// <summary>
    /// Port 0 takes a free one. Throws <see cref="AccountFileException"/> when the folder's file can't be used.
    /// </summary>
    public void Start(string folder, int port = 0)
    {
        Requests requests = OpenAccounts(folder);
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
        {
            options.AddServerHeader = false;
            options.Limits.MaxRequestBodySize = LargestRequest;
            options.Listen(IPAddress.Loopback, port);
        });
        builder.Services.AddSingleton<IHostLifetime, LifetimeOfTheGame>();
        application = builder.Build();
        application.Run(context =>
            FailsAt?.Invoke(context.Request.Path.Value!.Trim('/')) == true ? Fail(context) : requests.Answer(context));
        WaitFor(() => application.StartAsync());
        Address = application.Urls.Single() + "/";
    }

    /// <summary>
    /// A new login for the guest who plays in this folder and has lost his; none if there is no such guest. No request leads
    /// here: only the program that has opened the file can ask.
    /// </summary>
    public string? TakeUpOwnGuest() => store!.Change(() =>
    {
        if (store.OwnGuest is not { } guest)
            return null;
        string login = Tokens.NewSecret();
        store.ReplaceLogin(guest, Tokens.Hash(login));
        return login;
    });

    public void KeepOwnGuest(string user) => store!.Change(() => store.OwnGuest = user);

    /// <summary>Lets running requests end first.</summary>
    public void Stop()
    {
        if (application != null)
            WaitFor(() => application.StopAsync());
        store?.Dispose();
    }

    private Requests OpenAccounts(string folder)
    {
        try
        {
            store?.Dispose();
            store = new Store(folder);
            var world = new World(store.Footballers, store.KeepFootballers) { Announcements = Announcements };
            var calendar = new Calendar(world.Rules.Season, clock);
            store.Change(() => Privacy.DeleteWhatIsDue(store, calendar));
            var tokens = new Tokens(store.Secret("tokens", Tokens.NewSecret), clock);
            // Damage to the one account that matters here is found now, while it can be named.
            if (store.OwnGuest is { } guest)
                store.Read(guest);
            return new Requests(world, store, calendar, tokens);
        }
        catch (Exception fault) when (Store.TroubleOf(fault) is { } trouble)
        {
            store?.Dispose();
            throw new AccountFileException(trouble, folder, fault);
        }
    }

    private static Task Fail(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        return Task.CompletedTask;
    }

    /// <summary>
    /// A thread that has to run its own continuations, such as that of a window, must not be asked for them here.
    /// </summary>
    private static void WaitFor(Func<Task> work)
    {
        SynchronizationContext? context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        try
        {
            work().GetAwaiter().GetResult();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }

    /// <summary>Leaves the signals that end a program to the game around it.</summary>
    private sealed class LifetimeOfTheGame : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
