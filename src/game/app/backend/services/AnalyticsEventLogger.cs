/*
 * Brings events of different shapes into one list of named values and passes them to AnalyticsLog
 * and, if asked, to Attribution. The overloads with a forwarding flag wrap their values and meet
 * in the private LogEvent, which calls the public one that takes a list; that one checks readiness
 * and adds the division. The rest turns dictionaries into other forms, names the division and
 * counts purchases in the settings.
 */
namespace Zavo;

/// <summary>
/// The one way to report that something happened. Events before the services are ready are dropped, but for what goes on
/// to <see cref="Attribution"/>.
/// </summary>
public static class AnalyticsEventLogger
{
    private const string PurchasesSetting = "PURCHASE_TRACKING";
    /// <summary>
    /// The stored count goes 1, 2, 3, 4 and then stays at 4, however many purchases follow.
    /// </summary>
    private const int MostPurchases = 4;

    public static void LogEvent(string eventName, bool forwardToAttribution) => LogEvent(eventName, [], forwardToAttribution);

    public static void LogEvent(string eventName, string paramName, string value, bool forwardToAttribution) =>
        LogEvent(eventName, [(paramName, value)], forwardToAttribution);

    /// <summary>
    /// Widened to long, so that whole numbers reach the log as one type whichever overload was
    /// called.
    /// </summary>
    public static void LogEvent(string eventName, string paramName, int value, bool forwardToAttribution) =>
        LogEvent(eventName, [(paramName, (long)value)], forwardToAttribution);

    public static void LogEvent(string eventName, string paramName, double value, bool forwardToAttribution) =>
        LogEvent(eventName, [(paramName, value)], forwardToAttribution);

    public static void LogEvent(string eventName, string paramName, long value, bool forwardToAttribution) =>
        LogEvent(eventName, [(paramName, value)], forwardToAttribution);

    public static void LogEvent(string eventName, IReadOnlyDictionary<string, string> parameters, bool forwardToAttribution) =>
        LogEvent(eventName, ParamDictToList(parameters), forwardToAttribution);

    /// <summary>Adds the division in which the user plays, once that is known.</summary>
    public static void LogEvent(string eventName, List<(string Name, object Value)> parameters)
    {
        if (!ShouldLog(eventName) || !BackendServicesController.ServicesReady)
            return;
        // The entry goes into the caller's own list, so a list that is used for two events would
        // carry it twice.
        if (IsDivisionKnown())
            parameters.Add(("currentDivision", (long)ZavoController.Zavoaccount.DivisionNumberNormalised));
        AnalyticsLog.Write(eventName, parameters);
    }

    private static void LogEvent(string eventName, List<(string Name, object Value)> parameters, bool forwardToAttribution)
    {
        (string, object)[] attributes = [.. parameters];
        // This may add currentDivision to the list. The attributes were copied before, so what is
        // forwarded doesn't contain it.
        LogEvent(eventName, parameters);
        if (forwardToAttribution && ShouldLog(eventName))
            Attribution.LogEvent(eventName, attributes);
    }

    public static bool ShouldLog(string eventName) => !string.IsNullOrEmpty(eventName);

    public static List<(string Name, object Value)> ParamDictToList(IReadOnlyDictionary<string, string> parameters) =>
        [.. parameters.Select(static entry => (entry.Key, (object)entry.Value))];

    /// <summary>
    /// Keys and values alternate: a = 1 and b = 2 become "a", "1", "b", "2".
    /// </summary>
    public static string[] FlattenDict(IReadOnlyDictionary<string, string> parameters) =>
        [.. parameters.SelectMany(static entry => new[] { entry.Key, entry.Value })];

    /// <summary>
    /// Gives "{ a = 1 } { b = 2 } " with a space at the end, and an empty text for an empty
    /// dictionary.
    /// </summary>
    public static string DictToString(IReadOnlyDictionary<string, string> parameters) =>
        string.Concat(parameters.Select(static entry => $"{{ {entry.Key} = {entry.Value} }} "));

    public static string GetDivisionFromCustomerData() =>
        IsDivisionKnown() ? $"{ZavoController.Zavoaccount.DivisionNumberNormalised}" : "Unknown";

    /// <summary>Only the first few purchases are told apart.</summary>
    public static void LogPurchase() =>
        Settings.Set(PurchasesSetting, Math.Min(Settings.GetInt(PurchasesSetting) + 1, MostPurchases));

    /// <summary>
    /// Guards each read of DivisionNumberNormalised: the division data, an account and the
    /// controller must all be there first.
    /// </summary>
    private static bool IsDivisionKnown() =>
        ZavoMetaData.MetaData.DivisionData != null
        && CustomerDataController.Instance is { HasAccount: true }
        && ZavoController.Instance != null;
}
