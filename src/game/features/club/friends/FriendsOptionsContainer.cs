namespace Zavo;

public sealed class FriendsOptionsContainer : FriendsUIContainer
{
    private readonly Button createGroupBtn = new(icon: Icons.Plus) { Name = "CreateGroupButton", Height = 140 };
    private readonly Button joinGroupBtn = new(kind: ButtonKind.Main, icon: Icons.People)
    {
        Name = "JoinGroupButton", Height = 140
    };

    protected override void InitReferences()
    {
        View.Padding = (120, 0);
        View.Replace(joinGroupBtn, createGroupBtn);
    }

    protected override void InitButtonOnclicks()
    {
        createGroupBtn.Clicked = () => modalBase.ChangeView(FriendsHomeModal.GroupContainer.Create);
        joinGroupBtn.Clicked = () => modalBase.ChangeView(FriendsHomeModal.GroupContainer.Join);
    }

    protected override void UpdateTranslations() =>
        (createGroupBtn.Text, joinGroupBtn.Text) =
            (Translation.GetText("qev-create-group"), Translation.GetText("qev-join-group"));
}
