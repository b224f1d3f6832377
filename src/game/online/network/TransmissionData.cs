namespace VelderSpace;

/// <summary>Bytes under way in pieces.</summary>
public sealed class TransmissionData(byte[] data)
{
    /// <summary>How many have gone or come so far.</summary>
    public int curDataIndex;

    public byte[] data = data;
}
