namespace VelderSpace;

/// <summary>The first byte of every message between host and client.</summary>
internal enum MessageKind : byte
{
    Call = 1,

    /// <summary>Tells a client under which identity the host knows its player, and the host's version.</summary>
    OwnPlayer = 2,

    /// <summary>A client's answer to that, before anything else: its own version.</summary>
    Version = 3,
}
