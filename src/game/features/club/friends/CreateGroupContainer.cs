namespace Zavo;

public sealed class CreateGroupContainer : FriendsUIContainer
{
    private readonly Text title = new("", Look.Section) { Name = "Title" };
    private readonly Text info = new("", SeasonWidgets.QuietBody) { Name = "Info", MaxLines = 5 };
    private readonly CostButton createGroupButton = new(ButtonKind.Main) { Name = "CreateButton", Grow = 2 };
    private readonly Button backBtn = new(icon: Icons.Back) { Name = "BackToOptions", Grow = 1 };

    private static int Cost => ZavoMetaData.MetaData.CreateGroupCashCost;

    public void OnCreate()
    {
        if (Validator.ValidateUserCash(Cost))
            ZavoController.Instance.ServerCallController.RequestServerCall(new CreateGroup(modalBase.SetGroupData));
    }

    protected override void InitReferences()
    {
        (View.Padding, View.Back) = ((120, 0), ShowOptions);
        View.Replace(title, info, new Row { Content = [backBtn, createGroupButton] });
    }

    protected override void InitButtonOnclicks() => (createGroupButton.Clicked, backBtn.Clicked) = (OnCreate, ShowOptions);

    protected override void UpdateTranslations()
    {
        (title.Value, info.Value) = (Translation.GetText("qev-create-group"), Translation.GetText("qev-group-info"));
        backBtn.Text = Translation.GetText("zavo-back");
        createGroupButton.ShowCost(Cost, ZavoController.PurchaseTypeZavo.FreeCurrency);
    }
}
