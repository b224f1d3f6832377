using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Newtonsoft.Json;

namespace Server;

/// <summary>
/// The game server, with the accounts in one file of the given folder. It is heard on this machine only, unless it is given
/// another address too; there it speaks HTTPS.
/// </summary>
public sealed class GameServer(TimeProvider? clock = null)
{
    public const string HostFile = "match-host.json";

    private const int LargestRequest = 256 * 1024;

    private readonly TimeProvider clock = clock ?? TimeProvider.System;
    private WebApplication? application;
    private Store? store;

    /// <summary>Where it answers, with a slash at the end; paths are appended to it.</summary>
    public string Address { get; private set; } = "";

    /// <summary>
    /// The address as players enter it. With HTTPS the fingerprint of the certificate follows, so that nobody else can pass
    /// for this server.
    /// </summary>
    public string AddressForPlayers { get; private set; } = "";

    /// <summary>News, sales, gift and adverts; without any the server only keeps the game going.</summary>
    public Announcements Announcements { get; init; } = Announcements.None;

    /// <summary>Lets the folder's own player use the developers' tools.</summary>
    public bool HasDeveloper { get; init; }

    /// <summary>Nobody plays in its folder; all its players are visitors.</summary>
    public bool IsShared { get; init; }

    /// <summary>Draws cards, packs and opponents. One with a seed draws the same again.</summary>
    public Random Chance { get; init; } = Random.Shared;

    /// <summary>The paths at which it answers as if it had made a mistake, to see how the game takes that.</summary>
    public Predicate<string>? FailsAt { get; set; }

    /// <summary>
    /// Port 0 takes a free one. Throws <see cref="AccountFileException"/> when the folder's file can't be used.
    /// </summary>
    public void Start(string folder, int port = 0, IPAddress? address = null)
    {
        Requests requests = OpenAccounts(folder);
        address ??= IPAddress.Loopback;
        X509Certificate2? certificate = IPAddress.IsLoopback(address) ? null : Certificate.Open(folder, address);
        string fingerprint = certificate?.GetCertHashString(HashAlgorithmName.SHA256) ?? "";
        if (certificate != null)
        {
            requests.Fingerprint = fingerprint;
            requests.IsOwnName = name => name == "localhost" || certificate.MatchesHostname(name);
            port = port == 0 ? FreePort() : port;
        }
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
        {
            options.AddServerHeader = false;
            options.Limits.MaxRequestBodySize = LargestRequest;
            // Whoever plays on this machine keeps his way in when the server opens to others.
            options.Listen(certificate == null ? address : IPAddress.Loopback, port);
            if (certificate != null)
                options.Listen(address, port, endpoint => endpoint.UseHttps(certificate));
        });
        builder.Services.AddSingleton<IHostLifetime, LifetimeOfTheGame>();
        application = builder.Build();
        application.Run(context =>
            FailsAt?.Invoke(context.Request.Path.Value!.Trim('/')) == true ? Fail(context) : requests.Answer(context));
        WaitFor(() => application.StartAsync());
        Address = application.Urls.Single(
            url => url.StartsWith("https:", StringComparison.Ordinal) == (certificate != null)) + "/";
        AddressForPlayers = certificate == null ? Address : $"{Address}#{fingerprint}";
    }

    /// <summary>
    /// What a match host needs to work for this server. One that is started on the same folder finds it there; for another
    /// machine the file is copied.
    /// </summary>
    public void WriteHostFile(string folder)
    {
        var file = new { server = AddressForPlayers, secret = HostSecret(store!) };
        PrivateFiles.Write(Path.Combine(folder, HostFile), JsonConvert.SerializeObject(file, Formatting.Indented));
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

    /// <summary>There were no accounts in the folder before this start.</summary>
    public bool HasNewFile => store!.IsNew;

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
            var world = new World(store.Footballers, store.KeepFootballers)
            {
                Announcements = Announcements, HasDeveloper = HasDeveloper, IsShared = IsShared, Chance = Chance,
            };
            var calendar = new Calendar(world.Rules.Season, clock);
            Privacy.DeleteWhatIsDue(store, calendar);
            var tokens = new Tokens(store.Secret("tokens", Tokens.NewSecret), clock);
            if (IsShared)
                store.Change(store.GiveNewFolderToNobody);
            // Damage to the one account that matters here is found now, while it can be named.
            if (store.OwnGuest is { } guest)
                store.Read(guest);
            var onlinePlay = new OnlinePlay(new Matchmaking(clock), tokens, HostSecret(store), clock);
            store.WaitLonger();
            return new Requests(world, store, calendar, tokens, onlinePlay);
        }
        catch (Exception fault) when (Store.TroubleOf(fault) is { } trouble)
        {
            store?.Dispose();
            throw new AccountFileException(trouble, folder, fault);
        }
    }

    private static string HostSecret(Store store) => store.Secret("match hosts", Tokens.NewSecret);

    /// <summary>Both addresses need the same one. It is looked for on loopback, where most are taken.</summary>
    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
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
