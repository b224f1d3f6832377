namespace Zavo;

public sealed class JoinGroupContainer : FriendsUIContainer
{
    private readonly Text title = new("", Look.Section) { Name = "Title" };
    private readonly Text openGroups = new("", Look.Small with { Size = 24 }) { Name = "OpenGroups", MaxLines = 3 };
    private readonly TextField joinGroupInput = new() { Name = "CodeField", MaxLength = 16 };
    private readonly Button searchGroupBtn = new QuonButton(kind: ButtonKind.Main, icon: Icons.Search)
    {
        Name = "SearchButton", Grow = 2
    };
    private readonly Button backBtn = new(icon: Icons.Back) { Name = "BackToOptions", Grow = 1 };

    public override void Init(FriendsHomeModal modal)
    {
        base.Init(modal);
        joinGroupInput.Focus();
    }

    public void OnJoin(string code) =>
        ZavoController.Instance.ServerCallController.RequestServerCall(new JoinGroup(code, modalBase.SetGroupData));

    protected override void InitReferences()
    {
        (View.Padding, View.Back) = ((120, 0), ShowOptions);
        View.Replace(
            title, joinGroupInput, openGroups.Hidden(StaticData.OpenGroupCodes.Count == 0),
            new Row { Content = [backBtn, searchGroupBtn] });
    }

    protected override void InitButtonOnclicks() =>
        (searchGroupBtn.Clicked, joinGroupInput.Submitted, backBtn.Clicked) =
            (() => OnJoin(joinGroupInput.Value), OnJoin, ShowOptions);

    protected override void UpdateTranslations()
    {
        (title.Value, joinGroupInput.Placeholder) =
            (Translation.GetText("qev-join-group"), Translation.GetText("qev-enter-code"));
        (searchGroupBtn.Text, backBtn.Text) = (Translation.GetText("friends-join"), Translation.GetText("zavo-back"));
        openGroups.Value = Translation.GetText("friends-open-groups")
            .Replace("{Codes}", string.Join(", ", StaticData.OpenGroupCodes));
    }
}
