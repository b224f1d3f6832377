namespace Zavo;

public sealed class GDPRRequestAccountData(string emailAddress, Action postCallBack)
    : GdprCall(GdprServerCalls.REQUEST_DATA, emailAddress, postCallBack);
