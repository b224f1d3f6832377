using Platform;
using Modal = Zavo.UIConstants.Modal;

namespace Zavo.Tests;

public sealed class EditClubTests : PlayingTest
{
    [Fact]
    public void What_the_server_refuses_is_not_worn_and_the_editor_stays_open()
    {
        const int Stolen = 9;
        BeMainThread();
        WaitFor(static () => ZavoController.Instance.InternetHandler.pingSentResult);
        (string name, int kit) = (Account.Club.Name, Account.Club.Kit.HomeID);
        Account.Cosmetics_Kits.Add(Stolen);
        ModalController.Instance.ShowModal(Modal.EditClub);
        ((TextField)Find("InputField")).Value = "Saltmarsh";
        using var held = new ManualResetEventSlim();
        server.Running.FailsAt = _ => !held.Wait(TimeSpan.FromMinutes(1));
        foreach (string button in (string[])["ChooseKit", $"Kit{Stolen}", "ConfirmButton", "SaveButton"])
            Assert.True(Find(button).Press());
        Assert.Equal(Stolen, Account.Club.Kit.HomeID);
        held.Set();

        WaitFor(() => Account.Club.Kit.HomeID == kit);
        Assert.Equal(name, Account.Club.Name);
        Assert.Contains(Modal.EditClub, ModalController.Instance.ActiveModals);
    }

    private static Widget Find(string name) => (Widget)UIController.Instance.ModalPanel.Children[^1].FindAnywhere(name)!;
}
