using VelderSpace;

namespace Zavo;

/// <summary>Starts a match against another player: whoever the game server finds, or at a host whose address is known.</summary>
public sealed class LocalMatchIPInputModal : BaseModalUI
{
    private readonly TextField ipInput;

    private LocalMatchIPInputModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(760)
            {
                Content =
                [
                    new Widget
                    {
                        Name = "Content",
                        Content =
                        [
                            new Column
                            {
                                Name = "IPEntry", Gap = 16,
                                Content =
                                [
                                    new QuonButton(
                                        Translation.GetText("online-find"), ButtonKind.Main, clicked: static () => StartMatch(""))
                                    {
                                        Name = "FindButton", Height = 112, Margin = (0, 0, 0, 24), IsFirstFocus = true,
                                    },
                                    new Text(Translation.GetText("online-address-words"), Look.Body with { Colour = Look.Quiet })
                                    {
                                        MaxLines = 4,
                                    },
                                    new Widget
                                    {
                                        Name = "IPInput",
                                        Content =
                                        [
                                            new TextField("", "192.168.1.20:1600")
                                            {
                                                Name = "IPInput", MaxLength = 100, Height = 80, Submitted = _ => StartMatch(),
                                            }.As(out ipInput),
                                        ],
                                    },
                                ],
                            },
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons", Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new QuonButton(Translation.GetText("online-join"), clicked: StartMatch)
                            {
                                Name = "ConfirmButton", Grow = 1,
                            },
                        ],
                    },
                ],
            },
        ],
    };

    private static ClientPlug Plug => QuonNetworkManager.GetOrCreate().clientPlug;

    /// <summary>No page leads back to it, so a slip of the hand must not close it.</summary>
    public static Widget Create() =>
        new LocalMatchIPInputModal(out Widget page) { ModalID = UIConstants.Modal.LocalMatchIPInput, CanClick = false }.On(page);

    public void StartMatch()
    {
        string address = ipInput.Value.Trim();
        if (QuonNetworkManager.IsNetworkAddress(address))
        {
            StartMatch(address);
            return;
        }
        UIController.Instance.ShowToast(Translation.GetText("online-address-invalid"));
        ipInput.Focus();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle("Enter IP");
        ipInput.Value = Plug.GetIPAddress();
    }

    /// <summary>Without an address the game server finds opponent and host.</summary>
    private static void StartMatch(string address)
    {
        Plug.SetForceLANGame(address != "", address);
        ModalController.Instance.CloseModal();
        MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Division);
    }
}
