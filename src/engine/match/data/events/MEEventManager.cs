/*
 * Holds the static callbacks for raised events and for the match's end, null while nobody listens;
 * attach with +=, as plain assignment drops the other listeners.
 */
namespace ME;

public sealed class MEEventManager
{
    public static Action<MEEvent>? OnMEEventGenerated;
    public static Action? OnMatchEnded;
}
