namespace VelderSpace;

/// <summary>
/// The one connection manager of a process. It holds the match object, which host and clients know under the same identity.
/// </summary>
public sealed partial class QuonNetworkManager : NetworkManager
{
    private const uint MatchObject = 1;
    private const int IdLength = 8;

    /// <summary>None until this process plays online or hosts a match.</summary>
    public static QuonNetworkManager? instance { get => field.Exists() ? field : null; internal set; }

    public ClientPlug clientPlug { get; private set; } = null!;

    /// <summary>Names this process in requests that are not about a signed-in user.</summary>
    public string randomId { get; } = Random.Shared.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789", IdLength);

    public override string Version => PlayVersion.Hashes;

    public static QuonNetworkManager GetOrCreate() =>
        instance ?? Scenes.Persistent.Add(new SceneObject(nameof(QuonNetworkManager))).Add<QuonNetworkManager>();

    protected override void OnCreated()
    {
        if (instance != null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        clientPlug = Object.Add<ClientPlug>();
        clientPlug.LNTState = Object.Add<LargeNetworkTransmitter>();
        clientPlug.LNTFixture = Object.Add<LargeNetworkTransmitter>();
        Share(MatchObject, clientPlug, clientPlug.LNTState, clientPlug.LNTFixture);
        clientPlug.InitializeInstance();
    }

    /// <summary>Outlives the scenes, as the connection does.</summary>
    protected override NetworkBehaviour CreatePlayer() =>
        Scenes.Persistent.Add(new SceneObject(nameof(QuonPlayer))).Add<QuonPlayer>();
}
