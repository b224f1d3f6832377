namespace Zavo;

/// <summary>The way from a card to its training.</summary>
public static class TrainingShortcut
{
    /// <summary>The words on the button: a drill that runs is named with the time it still takes.</summary>
    public static string NameFor(int playerID)
    {
        TrainingSlot? drill = ZavoController.Zavoaccount.Training.TrainingSlots.Find(
            slot => slot.PlayerID == playerID && slot.DrillState != 0);
        return drill == null ? Translation.GetText("profile-train")
            : drill.TimeLeft() <= TimeSpan.Zero ? Translation.GetText("zavo-drill-completed")
            : Translation.GetText("profile-in-training").Replace(
                "{Time}", Helpers.FormatTimeWithIdentifiers(drill.TimeLeft()));
    }

    public static void Open(int playerID)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        int slot = account.GetFirstAvailableTrainingSlotIndex();
        if (!account.IsPlayerInTraining(playerID) && slot == -1)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-training-slots-full"));
            return;
        }
        ModalController.Instance.CloseAllModal();
        if (account.IsPlayerInTraining(playerID))
            UIController.Instance.ChangeScreen(UIConstants.Screen.Facilities, false);
        else if (TutorialController.HasShownFirstTimeTutoForScreen(UIConstants.Screen.Facilities))
            UIController.Instance.ChangeScreen(UIConstants.Screen.Facilities, false, () =>
                ZavoController.Instance.Events.Emit(new TrainingDrillsSelectionModalOpts(playerID, slot)));
        else
            UIController.Instance.ChangeScreen(UIConstants.Screen.Facilities);
    }
}
