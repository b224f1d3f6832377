namespace Zavo;

/// <summary>The user's group of friends, or the ways into one.</summary>
public sealed class FriendsHomeModal : BaseModalUI
{
    public enum GroupContainer { Options, Join, Create, List }

    /// <summary>In the order of <see cref="GroupContainer"/>.</summary>
    private readonly FriendsUIContainer[] views =
        [new FriendsOptionsContainer(), new JoinGroupContainer(), new CreateGroupContainer(), new FriendsListContainer()];

    private GroupContainer groupContainer;

    private FriendsHomeModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1640, 860)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Grow = 1, Gap = 32,
                        Content =
                        [
                            new Floodlit(Look.Information)
                            {
                                Width = 520, Horizon = 0.55f,
                                Content =
                                [
                                    new Spacer(), SeasonWidgets.Drawn("TeamMates", 456), new Spacer(),
                                    SeasonWidgets.Centred("Words", Translation.GetText("friends-words"), Look.Body, lines: 3),
                                ],
                            },
                            new Widget
                            {
                                Name = "Container", Grow = 1, Content = [.. views.Select(static view => view.View.Hidden())]
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public GroupData? GroupData { get; private set; }

    public static Widget Create() => new FriendsHomeModal(out Widget page) { ModalID = UIConstants.Modal.FriendsHome }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        SetModalTitle(Translation.GetText("qev-friend-group-title"));
        GroupData = ((FriendsHomeModalOpts)opts).Data as GroupData;
        bool isMember = GroupData?.GetAllUserUIDs().Contains(CustomerDataController.Instance.GetCurUserID()) == true;
        if (GroupData != null && !isMember)
        {
            UIController.Instance.ShowToast(Translation.GetText("zavo-kicked-alert"));
            ZavoController.Zavoaccount.GroupID = "";
        }

        groupContainer = isMember ? GroupContainer.List : GroupContainer.Options;
        ChangeView(groupContainer);
    }

    public void ChangeView(GroupContainer view)
    {
        InterfaceHost.Settle();
        foreach ((int i, FriendsUIContainer one) in views.Index())
            one.View.SetActive(i == (int)view);

        views[(int)view].Init(this);
    }

    public void SetGroupData(object? data)
    {
        if (!IsAlive)
            return;

        GroupData = data as GroupData;
        ChangeView(GroupContainer.List);
    }
}
