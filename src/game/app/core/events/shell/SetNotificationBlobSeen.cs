/*
 * Sets the seen state of one blob type; false marks it unseen.
 */
namespace Zavo;

public sealed class SetNotificationBlobSeen(ZavoConstants.NotificationBlobType blobType, bool isSeen) : EventBase
{
    public readonly ZavoConstants.NotificationBlobType BlobType = blobType;
    public readonly bool IsSeen = isSeen;
}
