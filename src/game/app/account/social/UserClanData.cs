/*
 * Answers questions about the group's current and previous contests. Time questions compare a
 * contest's end with the server's clock, read anew on each call, while the others read the stored
 * flags and numbers.
 */
namespace Zavo;

/// <summary>The contests of the user's group. Without a current one, every question is answered with no, 0 or no time.</summary>
public sealed class UserClanData
{
    public ClanEventData? CurrentClanEvent { get; set; }
    public ClanEventData? PreviousClanEvent { get; set; }

    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    /// <summary>
    /// Strictly before the end; at the exact end this is already false.
    /// </summary>
    public bool HasCurrentActiveClanEvent() => CurrentClanEvent != null && Now < EndOf(CurrentClanEvent);

    public bool HasCurrentEventFinished() => CurrentClanEvent != null && Now > EndOf(CurrentClanEvent);

    public bool HasPreviousClanEvent() => PreviousClanEvent != null && Now >= EndOf(PreviousClanEvent);

    /// <summary>Negative while the contest runs.</summary>
    public TimeSpan GetClanEventEndTime() => CurrentClanEvent == null ? TimeSpan.Zero : Now - EndOf(CurrentClanEvent);

    /// <summary>
    /// Looks only at the two flags, so it can be true while the contest still runs;
    /// HasCurrentEventFinished tells whether it is over.
    /// </summary>
    public bool CanClaimClanEventReward() => CurrentClanEvent is { Participating: true, ClaimedReward: false };

    public bool ParticipatedInEvent() => CurrentClanEvent?.Participating ?? false;

    public bool ClaimedClanEventReward() => CurrentClanEvent?.ClaimedReward ?? false;

    public int GetCurrentGoals() => CurrentClanEvent?.Goals ?? 0;

    /// <summary>
    /// 0 also stands for no current contest, so it is not proof of a real id.
    /// </summary>
    public int GetClanIDForCurrentEvent() => CurrentClanEvent?.ClanID ?? 0;

    public int GetEventIDForCurrentEvent() => CurrentClanEvent?.EventID ?? 0;

    /// <summary>
    /// Replaces the current contest only; the old one is not moved to PreviousClanEvent.
    /// </summary>
    public void SetClanEvent(ClanEventData newEvent) => CurrentClanEvent = newEvent;

    private static DateTime EndOf(ClanEventData contest) => CustomerDataController.ToTime(contest.EndTime);
}
