/*
 * Puts a new badge, kit, nameplate and name into the account and has the server keep them. Save
 * notes the old values, makes the change, sends the request and waits for it; success means that
 * PostEditClubEvent arrived meanwhile. Announce then tells the listeners, while without success
 * the old values return.
 */
namespace Zavo;

/// <summary>What the club wears, and its name: changed at once, and kept by the server.</summary>
internal static class ClubLook
{
    private static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>What the server did not take is undone; else a second try would find nothing to save.</summary>
    public static async Task<bool> Save(int badge, int kit, int nameplate, string name)
    {
        EventManager events = ZavoController.Instance.Events;
        Club club = Account.Club;
        (int oldBadge, int oldKit, int oldNameplate, string oldName, string oldStadium) =
            (club.BadgeID, club.Kit.HomeID, club.BannerID, club.Name, Account.Stadium.Name);
        // The stadium takes the club's name, hence the name twice. The request is given none of
        // these values, so the account must hold them before it is sent.
        Change(badge, kit, nameplate, name, name);
        bool isSaved = false;
        // Listens before the request is sent, so that a quick answer is not missed.
        events.AddListener<PostEditClubEvent>(NoteSuccess);
        try
        {
            var save = new SaveUserProfile(new PostEditClubEvent());
            ZavoController.Instance.ServerCallController.RequestServerCall(save);
            await save.Running;
        }
        finally
        {
            // Runs even if the wait throws, so the listener does not outlive the call and an
            // unsaved change is undone before the exception goes on.
            events.RemoveListener<PostEditClubEvent>(NoteSuccess);
            if (!isSaved)
                Change(oldBadge, oldKit, oldNameplate, oldName, oldStadium);
        }
        if (isSaved)
            Announce(events);
        return isSaved;

        void NoteSuccess(PostEditClubEvent _) => isSaved = true;
    }

    private static void Change(int badge, int kit, int nameplate, string name, string stadium)
    {
        Club club = Account.Club;
        (club.BadgeID, club.BannerID, club.Name, Account.Stadium.Name) = (badge, nameplate, name, stadium);
        club.Kit.UpdateKit(kit);
    }

    private static void Announce(EventManager events)
    {
        events.Emit(new ClubNameChanged());
        events.Emit(new UpdateBadgeKit());
        events.Emit(new UpdateNameplate());
        events.Emit(new UpdateMapCrests());
    }
}
