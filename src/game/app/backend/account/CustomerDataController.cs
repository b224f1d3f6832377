namespace Zavo;

/// <summary>
/// Holds the account as the server last sent it, and the server's clock, by which everything with a time limit runs.
/// </summary>
public sealed partial class CustomerDataController : Component
{
    public static CustomerDataController Instance { get; private set; } = null!;

    /// <summary>Shows the dialog that asks for an update of the game.</summary>
    public SceneObject? versionControlPopupModal;

    /// <summary>Empty until the first download.</summary>
    public CustomerData CustomerDataHolder { get; private set; } = new();

    public bool HasAccount { get; private set; }
    public SeasonEndData? seasonEndData;

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnUpdate()
    {
        ServerTime += TimeSpan.FromSeconds(Clock.RealDelta);
        if (ServerTime >= outOfDateAt)
            BringUpToDate();
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null!;
    }

    /// <summary>Whether the server did what it was asked for.</summary>
    public static bool JsonDataGetSuccess(JObject reply) =>
        reply.ContainsKey("success") ? reply["success"] is JValue { Value: true } : reply["code"] is JValue { Value: 200L };

    /// <summary>From the server's count of milliseconds.</summary>
    public static DateTime ToTime(long milliseconds) => Constants.UnixEpochTime.AddMilliseconds(milliseconds);

    /// <summary>Negative once that time is over.</summary>
    public TimeSpan TimeUntil(long milliseconds) => ToTime(milliseconds) - ServerTime;

    public bool IsValidApplicationVersion() => CustomerDataHolder.Metadata.Version.Android.Contains(Application.Version);

    /// <summary>Replaces the whole account by the one in a reply.</summary>
    public void UpdateCustomerData(JObject reply) => Keep(reply.Read<CustomerData>());

    /// <summary>Takes the server's news about itself, once there is an account to keep them with.</summary>
    public void UpdateMetaData(JObject metaData)
    {
        if (!HasAccount)
            return;
        CustomerDataHolder.Metadata = metaData.Read<CustomerData.MetaDataContainer>();
        ServerTime = ToTime(CustomerDataHolder.Metadata.ServerTime);
    }

    private void Keep(CustomerData account)
    {
        CustomerDataHolder = account;
        HasAccount = true;
    }
}
