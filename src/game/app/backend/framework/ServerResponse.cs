/*
 * Wraps a reply whose outer level holds the success flag and timer data, with the payload under
 * "data". Derived classes extend ValidateResponse and implement UpdateUsersAccount, which
 * SetResponseData starts. Reading currency changes nothing until the caller applies the returned
 * UpdatedCurrency.
 */
namespace Zavo;

/// <summary>A larger reply: checked first, then read, then applied to the account.</summary>
public abstract class ServerResponse(JObject jsonData)
{
    public const string MetaDataKey = "timerData";
    public const string CurrencyDataKey = "updatedCurrency";

    private const string Placement = "serverResponse";

    public readonly JObject jsonData = jsonData;
    public ServerResponseMetaData? ServerResponseMetaData;

    /// <summary>
    /// Throws if "data" is missing or is not an object, so users need no null check.
    /// </summary>
    protected JObject Data => jsonData["data"] as JObject ?? throw new ServerResponseException("The reply has no data");

    public abstract void UpdateUsersAccount(string placement);

    public virtual void SetResponseData() => UpdateUsersAccount(Placement);

    public virtual void ValidateResponse()
    {
        // Only the JSON boolean true passes; the text "true", the number 1 or a missing flag is
        // refused.
        if (jsonData["success"] is not JValue { Value: true })
            throw new ServerResponseException("Server Response returned unsuccessfull");
    }

    public virtual void SetMetaData() => ServerResponseMetaData = jsonData[MetaDataKey]?.ToObject<ServerResponseMetaData>();

    public UpdatedCurrency SetCurrencyValues() => ReadCurrency(jsonData);

    public UpdatedCurrency SetCurrencyValuesWithData() => ReadCurrency(Data);

    /// <summary>
    /// Without the key both amounts stay null, and applying them leaves the account as it is.
    /// </summary>
    private static UpdatedCurrency ReadCurrency(JObject data) =>
        data[CurrencyDataKey]?.ToObject<UpdatedCurrency>() ?? new UpdatedCurrency();
}
