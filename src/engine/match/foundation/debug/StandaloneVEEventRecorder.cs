namespace ME;

public static partial class StandaloneVEEventRecorder
{
    /// <summary>While on, shown events are kept 90 seconds instead of 20.</summary>
    public static bool IsRippingEvents;
}
