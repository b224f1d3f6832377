using VelderSpace;

namespace Zavo;

/// <summary>Asks for the address of a match host and starts a match there.</summary>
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
                            new QuonButton(Translation.GetText("play-match"), ButtonKind.Main, clicked: StartMatch)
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

    public static Widget Create() =>
        new LocalMatchIPInputModal(out Widget page) { ModalID = UIConstants.Modal.LocalMatchIPInput }.On(page);

    /// <summary>Without an address the game server finds opponent and host.</summary>
    public void StartMatch()
    {
        string address = ipInput.Value.Trim();
        if (address != "" && !QuonNetworkManager.IsNetworkAddress(address))
        {
            UIController.Instance.ShowToast(Translation.GetText("online-address-invalid"));
            return;
        }
        Plug.SetForceLANGame(address != "", address);
        ModalController.Instance.CloseModal();
        MatchDayFlow.StartMatchFlowForType(ZavoConstants.MatchType.Division);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("online-enter-address"));
        ipInput.Value = Plug.GetIPAddress();
    }
}
