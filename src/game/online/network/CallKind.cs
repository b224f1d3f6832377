namespace VelderSpace;

public enum CallKind
{
    /// <summary>From the host to every client.</summary>
    ToAll,

    /// <summary>From the host to one client, who is named first.</summary>
    ToOne,

    /// <summary>From the host to the client that owns the object.</summary>
    ToOwner,

    /// <summary>From the client that owns the object to the host.</summary>
    Command,
}
