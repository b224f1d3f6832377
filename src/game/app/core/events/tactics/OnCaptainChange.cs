namespace Zavo;

public sealed class OnCaptainChange(int captainId) : EventBase
{
    public int CaptainId { get; set; } = captainId;
}
