namespace Zavo;

public sealed class GDPRRemoveTrackingConsent(GdprServerCalls name, Action postCallBack) : GdprCall(name, null, postCallBack);
