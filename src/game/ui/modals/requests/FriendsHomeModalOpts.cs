/*
 * Asks for the friends dialog, with or without a group.
 */
namespace Zavo;

public sealed class FriendsHomeModalOpts : BaseModalEvent
{
    /// <summary>The user's group, or nothing.</summary>
    public readonly object? Data;

    public FriendsHomeModalOpts(object? data = null)
    {
        ModalID = UIConstants.Modal.FriendsHome;
        Data = data;
    }

    /// <summary>
    /// Tests for null alone, so any object counts as a group.
    /// </summary>
    public bool UserHasGroup() => Data != null;
}
