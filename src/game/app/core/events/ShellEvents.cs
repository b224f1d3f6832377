/*
 * Declares the events of the frame around the pages: bars, notification blobs, translations and
 * the loading text. A class with no members only says that something happened or is wanted; the
 * others bring their details through the constructor.
 */
namespace Zavo;

public sealed class BottomBarTranslationUpdated : EventBase;

public sealed class LandingScreenTutorialContent(bool isTutorialScreen) : EventBase
{
    public readonly bool IsTutorialScreen = isTutorialScreen;
}

/// <summary>
/// The index comes with its screen group, so listeners needn't work out the group themselves.
/// </summary>
public sealed class NavbarScreenSwipe(int screenIndex, UIConstants.ScreenGroups screenGroup) : EventBase
{
    public int ScreenIndex { get; set; } = screenIndex;
    public UIConstants.ScreenGroups ScreenGroup { get; set; } = screenGroup;
}

public sealed class PlayerPossessionEvent(int playerID) : EventBase
{
    public readonly int playerID = playerID;
}

/// <summary>
/// Brings the new seen state along, whereas UpdateNotificationBlob only names the blob type.
/// </summary>
public sealed class SetNotificationBlobSeen(ZavoConstants.NotificationBlobType blobType, bool isSeen) : EventBase
{
    public readonly ZavoConstants.NotificationBlobType BlobType = blobType;
    public readonly bool IsSeen = isSeen;
}

public sealed class SetTopAndBottomBarInteractibility : EventBase;

public sealed class UpdateNavBar(UIConstants.Screen screenID) : EventBase
{
    public readonly UIConstants.Screen ScreenID = screenID;
}

public sealed class UpdateNotificationBlob(ZavoConstants.NotificationBlobType blobType) : EventBase
{
    public readonly ZavoConstants.NotificationBlobType BlobType = blobType;
}

/// <summary>The language changed: whoever shows a translated text reads it again.</summary>
public sealed class UpdateTranslations : EventBase;

/// <summary>What the loading page says now, already translated.</summary>
public sealed class UpdateLoadingText(string loadingText) : EventBase
{
    /// <summary>
    /// Shown as it stands: a listener needn't look up a translation key.
    /// </summary>
    public readonly string LoadingText = loadingText;
}
