/*
 * Asks for one type of notification blob to be refreshed.
 */
namespace Zavo;

public sealed class UpdateNotificationBlob(ZavoConstants.NotificationBlobType blobType) : EventBase
{
    public readonly ZavoConstants.NotificationBlobType BlobType = blobType;
}
