namespace VelderSpace;

/// <summary>The first byte of every message between host and client.</summary>
internal enum MessageKind : byte
{
    Call = 1,

    /// <summary>Tells a client under which identity the host knows its player.</summary>
    OwnPlayer = 2,
}
