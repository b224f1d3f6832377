namespace Zavo;

/// <summary>The members by their points, with the code that lets others in.</summary>
public sealed class FriendsListContainer : FriendsUIContainer
{
    private readonly List<ClubRow> rows = [];
    private readonly Column memberPanel = new() { Name = "Members", Gap = 8 };
    private readonly Text groupCodeText = new("", Look.Section with { Colour = Look.Accent }) { Name = "GroupCode", Grow = 1 };
    private readonly Button shareCodeButton = new QuonButton { Name = "ShareButton" }, leaveGroupButton = new QuonButton
    {
        Name = "LeaveButton"
    };
    private GroupData? groupData;
    private bool userIsAdmin;

    public override void Init(FriendsHomeModal modal)
    {
        base.Init(modal);
        groupData = modal.GroupData;
        groupCodeText.Value = groupData?.GroupID ?? "";
        PopulateMembers();
        Hear<OnGroupMemberRemoved>(OnMemberRemoved);
    }

    public void PopulateMembers()
    {
        foreach ((int i, GroupMember member) in (groupData?.Users ?? []).OrderByDescending(static one => one.TotalPoints).Index())
        {
            if (IsUser(member))
                userIsAdmin = member.IsAdmin;
            if (i == rows.Count)
                rows.Add(memberPanel.AddChild(new ClubRow { Name = $"Member{i + 1}" }));

            PopulateUserRow(member, rows[i], i + 1);
        }
    }

    public void OnShare()
    {
        Clipboard.Text = groupCodeText.Value;
        UIController.Instance.ShowToast(Translation.GetText("qev-group-code-copied"));
    }

    public void OnLeave() => Events.Emit(new ConfirmLeaveGroupOpts(() =>
    {
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new LeaveGroup(static _ => ZavoController.Zavoaccount.GroupID = ""));
        modalBase.CloseModal();
    }, isLastMember: groupData?.Users is [_]));

    public void OnMemberRemoved(OnGroupMemberRemoved removal)
    {
        rows.ForEach(static row => row.SetActive(false));
        groupData = removal.GroupData;
        PopulateMembers();
    }

    protected override void InitReferences() => View.Replace(
        new ScrollView { Grow = 1, Scrolled = memberPanel },
        new Row { Gap = 16, ContentAnchor = Anchor.MiddleLeft, Content = [groupCodeText, shareCodeButton, leaveGroupButton] });

    protected override void InitButtonOnclicks() => (leaveGroupButton.Clicked, shareCodeButton.Clicked) = (OnLeave, OnShare);

    protected override void UpdateTranslations()
    {
        shareCodeButton.Text = Translation.GetText("qev-share-group-code");
        leaveGroupButton.Text = Translation.GetText("qev-leave-friend-group");
    }

    private static bool IsUser(GroupMember member) => member.UID == CustomerDataController.Instance.GetCurUserID();

    private void PopulateUserRow(GroupMember member, ClubRow row, int position)
    {
        row.Show(position, member.ClubName, member.BadgeID, member.NameplateID, member.TotalPoints);
        row.IsHighlighted = IsUser(member);
        row.Clicked = () => Events.Emit(new GroupMemberProfileOpts(member, userIsAdmin));
    }
}
