/*
 * Declares the events about the club, its clan members and its stadium, raised through
 * EventManager. Many are bare signals whose class is the whole message, so their listeners must
 * get any details elsewhere. The others carry an ID, a level or a flag handed to the constructor.
 */
namespace Zavo;

public sealed class ClubLevelChangedEvent : EventBase;
public sealed class ClubNameChanged : EventBase;
public sealed class DisableStadiumScreenUI : EventBase;
public sealed class EnableStadiumScreenUI : EventBase;
public sealed class ForceUpgradeUIStadiumTutorial : EventBase;
public sealed class InitStadiumUpgradeTimer : EventBase;

public sealed class OnClanMemberLogIn(string memberUID) : EventBase
{
    public readonly string ClamMemberUID = memberUID;
}

public sealed class OnClanMemberLogOut(string memberUID) : EventBase
{
    public readonly string ClanMemberUID = memberUID;
}

public sealed class OnPostStadiumSave : EventBase;
public sealed class PostEditClubEvent : EventBase;
public sealed class ResetStadiumCosmetics : EventBase;
public sealed class ReturnToOverviewCoroutine : EventBase;
public sealed class RevertStadiumData : EventBase;

/// <summary>Has every list of stadium goods write its choice into the club.</summary>
public sealed class SetCosmeticToAccount : EventBase;

public sealed class SetStadiumColourID(int colourID) : EventBase
{
    /// <summary>
    /// Settable, and listeners are called one after another with the same object, so a change made
    /// by one is seen by the next.
    /// </summary>
    public int ColourID { get; set; } = colourID;
}

/// <summary>
/// The ID comes with its cosmetic type, so a listener can tell which kind is meant.
/// </summary>
public sealed class SetStadiumCosmeticChanges(ZavoConstants.CosmeticType cosmeticType, int costemitcID) : EventBase
{
    public ZavoConstants.CosmeticType CosmeticType { get; set; } = cosmeticType;
    public int CostemitcID { get; set; } = costemitcID;
}

public sealed class StadiumUpgradeComplete(bool finishedEarly, int newLevel) : EventBase
{
    public bool FinishedEarly { get; set; } = finishedEarly;
    public int NewLevel { get; set; } = newLevel;
}

public sealed class UpdateBadgeKit : EventBase;
public sealed class UpdateClubLevelPanel : EventBase;
public sealed class UpdateMapCrests : EventBase;
public sealed class UpdateNameplate : EventBase;
public sealed class UpdateStadiumData : EventBase;
