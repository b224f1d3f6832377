/*
 * Decides what becomes of the changes made in the club modal. CheckOnConfirm trims the name, lets
 * LogChanges look for differences, has the name checked and then starts Save. That hands the
 * values to ClubLook and closes the modal on success; before this, the choices stay in
 * editCosmetics and nameField.
 */
namespace Zavo;

/// <summary>The club's record, and the place to change its name and what it wears.</summary>
public sealed partial class EditClubModal : BaseModalUI
{
    public enum Tabs { Profile, Trophies, Collection, Challenges }

    /// <summary>
    /// Must exist before the constructor's body, which builds the three buttons from it.
    /// </summary>
    private readonly EditCosmetics editCosmetics = new(Account);
    /// <summary>
    /// True while a save is under way; a second press then returns without another request.
    /// </summary>
    private bool isSaving;

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-club-info"));
        record.SetClubStatsValues();
    }

    private void CheckOnConfirm()
    {
        // Written back first, so that the text compared, checked, saved and shown is the same.
        nameField.Value = nameField.Value.Trim();
        // Changes are logged here, before the name is checked and the server has answered.
        if (!LogChanges(nameField.Value))
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-club-changes"));
        else if (CheckNameValidilty())
            Save(nameField.Value);
        else
            nameField.Focus();
    }

    /// <summary>Gives whether there were any.</summary>
    private bool LogChanges(string newName)
    {
        (int badge, int kit, int nameplate) =
            (editCosmetics.NewBadge.ItemID, editCosmetics.NewKit.ItemID, editCosmetics.NewNamePlate.ItemID);
        (bool IsChanged, string Event, string Parameter, object Value)[] choices =
        [
            (Validator.BannerIsDifferent(nameplate), "selectNameplate", "namePlateID", nameplate),
            (Validator.KitIsDifferent(kit), "selectKit", "kitID", $"Kit_{kit}"),
            (Validator.BadgeIsDifferent(badge), "selectBadge", "badgeID", $"Badge_{badge}"),
            (Validator.NameIsDifferent(newName, UserNameType.ClubName), "selectName", "name", newName),
        ];
        // Each changed choice is an event of its own: if just the kit changes to 57, selectKit
        // goes out with Kit_57 and the result is true.
        foreach ((_, string name, string parameter, object value) in choices.Where(static choice => choice.IsChanged))
            AnalyticsEventLogger.LogEvent(name, [(parameter, value)]);
        return choices.Any(static choice => choice.IsChanged);
    }

    private bool CheckNameValidilty() =>
        Validator.CheckBannedWordFromInputField(nameField, "zavo-club-name", nameField.Value)
        && Validator.NameIsValid(ZavoConstants.ClubName, nameField.Value);

    private async void Save(string name)
    {
        if (isSaving)
            return;
        isSaving = true;
        try
        {
            bool isSaved = await ClubLook.Save(
                editCosmetics.NewBadge.ItemID, editCosmetics.NewKit.ItemID, editCosmetics.NewNamePlate.ItemID, name);
            // If the save did not succeed, the modal stays open with the choices still in it for
            // another try.
            if (isSaved)
                CloseModalSafely();
        }
        finally
        {
            isSaving = false;
        }
    }
}
