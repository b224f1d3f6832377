namespace Zavo;

/// <summary>The way from a card to its training.</summary>
public static class TrainingShortcut
{
    /// <summary>Writes the words on the button: a drill that runs is named with the time it still takes.</summary>
    public static void Name(Button button, int playerID)
    {
        button.Text = Translation.GetText("profile-train");
        if (ZavoController.Zavoaccount.Training.TrainingSlots.Find(
            slot => slot.PlayerID == playerID && slot.DrillState != 0) is { } drill)
        {
            // Its width goes by its words, and would else change a little with every second.
            button.Style = button.Style with { Figures = true };
            button.Add(new Countdown(drill.TimeLeft, time => button.Text = drill.TimeLeft() <= TimeSpan.Zero
                ? Translation.GetText("zavo-drill-completed")
                : Translation.GetText("profile-in-training").Replace("{Time}", time)));
        }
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
        // On the first visit the assistant explains the page before a drill is chosen.
        bool choosesDrill = !account.IsPlayerInTraining(playerID)
            && TutorialController.HasShownFirstTimeTutoForScreen(UIConstants.Screen.Facilities);
        UIController.Instance.ChangeScreen(UIConstants.Screen.Facilities, backFunc: false, choosesDrill ? ChooseDrill : null);

        void ChooseDrill() => ZavoController.Instance.Events.Emit(new TrainingDrillsSelectionModalOpts(playerID, slot));
    }
}
