namespace Zavo;

/// <summary>The club's record, and the place to change its name and what it wears.</summary>
public sealed partial class EditClubModal : BaseModalUI
{
    public enum Tabs { Profile, Trophies, Collection, Challenges }

    private readonly EditCosmetics editCosmetics = new(Account);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-club-info"));
        record.SetClubStatsValues();
    }

    private void CheckOnConfirm()
    {
        if (CheckForaDifference() && CheckNameValidilty())
            ConfirmBadgeAndKitEdits();
    }

    private bool CheckForaDifference()
    {
        (int badge, int kit, int nameplate) =
            (editCosmetics.NewBadge.ItemID, editCosmetics.NewKit.ItemID, editCosmetics.NewNamePlate.ItemID);
        nameField.Value = nameField.Value.Trim();
        (bool IsChanged, string Event, string Parameter, object Value)[] choices =
        [
            (Validator.BannerIsDifferent(nameplate), "selectNameplate", "namePlateID", nameplate),
            (Validator.KitIsDifferent(kit), "selectKit", "kitID", $"Kit_{kit}"),
            (Validator.BadgeIsDifferent(badge), "selectBadge", "badgeID", $"Badge_{badge}"),
            (Validator.NameIsDifferent(nameField.Value, UserNameType.ClubName), "selectName", "name", nameField.Value),
        ];
        foreach ((_, string name, string parameter, object value) in choices.Where(static choice => choice.IsChanged))
            AnalyticsEventLogger.LogEvent(name, [(parameter, value)]);
        if (choices.Any(static choice => choice.IsChanged))
            return true;
        UIController.Instance.ShowToast(Translation.GetText("zavo-no-club-changes"));
        return false;
    }

    private bool CheckNameValidilty() =>
        Validator.CheckBannedWordFromInputField(nameField, "zavo-club-name", nameField.Value)
        && Validator.NameIsValid(ZavoConstants.ClubName, nameField.Value);

    /// <summary>What the server did not take is undone; else a second try would find nothing to save.</summary>
    private async void ConfirmBadgeAndKitEdits()
    {
        Club club = Account.Club;
        (int badge, int kit, int nameplate, string name, string stadium) =
            (club.BadgeID, club.Kit.HomeID, club.BannerID, club.Name, Account.Stadium.Name);
        Wear(
            editCosmetics.NewBadge.ItemID, editCosmetics.NewKit.ItemID, editCosmetics.NewNamePlate.ItemID, nameField.Value,
            nameField.Value);
        bool isSaved = false;
        Events.AddListener<PostEditClubEvent>(NoteSuccess);
        try
        {
            var save = new SaveUserProfile(new PostEditClubEvent());
            Request(save);
            await save.Running;
        }
        finally
        {
            Events.RemoveListener<PostEditClubEvent>(NoteSuccess);
            if (isSaved)
                PostClubEditSuccess();
            else
                Wear(badge, kit, nameplate, name, stadium);
        }

        void NoteSuccess(PostEditClubEvent _) => isSaved = true;
    }

    private static void Wear(int badge, int kit, int nameplate, string name, string stadium)
    {
        Club club = Account.Club;
        (club.BadgeID, club.BannerID, club.Name, Account.Stadium.Name) = (badge, nameplate, name, stadium);
        club.Kit.UpdateKit(kit);
    }

    private void PostClubEditSuccess()
    {
        Events.Emit(new ClubNameChanged());
        Events.Emit(new UpdateBadgeKit());
        Events.Emit(new UpdateNameplate());
        Events.Emit(new UpdateMapCrests());
        CloseModalSafely();
    }
}
