using System.Globalization;
using System.Runtime.InteropServices;

namespace Zavo;

// What the server is told of this machine.
public sealed partial class CustomerDataController
{
    public SessionData GenerateSessionData() => new(
        RuntimeInformation.OSDescription, OperatingSystem.IsLinux() ? "Linux" : RuntimeInformation.RuntimeIdentifier,
        GetSignInProvider(), RuntimeInformation.OSArchitecture.ToString(), Application.Version);

    public CustomerDeviceData GenerateNewDeviceData(bool isOver18) => new()
    {
        CountryCode = GetCountryCode(),
        Language = CultureInfo.CurrentUICulture.Parent.EnglishName,
        AdvertisingID = GetAdvertisingID(),
        Email = SignInService.Instance.CurrentUser?.Email ?? "",
        IsOver18 = isOver18,
    };

    public string GetSignInProvider() => SignInService.Instance.CurrentUser?.ProviderId ?? "";

    public string GetCountryCode() => RegionInfo.CurrentRegion.TwoLetterISORegionName;

    /// <summary>This machine has none.</summary>
    public string GetAdvertisingID() => "0";

    public string GetCurUserID()
    {
        if (SignInService.Instance.CurrentUser is { } user)
            return user.UserId;
        Debug.LogError("###GetCurUserID### Attempted to get ID, but current user is null for some reason.");
        return "";
    }

    public sealed record SessionData(
        string SessionAuthOperatingSystem, string SessionAuthLocation, string SessionAuthType, string SessionAuthDevice,
        string SessionAppVersion);
}
