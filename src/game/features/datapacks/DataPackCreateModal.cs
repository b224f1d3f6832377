namespace Zavo;

/// <summary>Enters a pack that the user has put on the web into the catalogue.</summary>
public sealed class DataPackCreateModal : BaseModalUI
{
    private readonly TextField nameField, urlField;

    private DataPackCreateModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_000)
            {
                Content =
                [
                    new TextField(placeholder: Translation.GetText("Squad-Name"))
                    {
                        Name = "NameField", MaxLength = 40, IsFirstFocus = true
                    }
                        .As(out nameField),
                    new TextField(placeholder: Translation.GetText("qev-url")) { Name = "UrlField", MaxLength = 500 }
                        .As(out urlField),
                    new Row
                    {
                        Name = "Buttons", Gap = 16,
                        Content =
                        [
                            new QuonButton(Translation.GetText("qev-more-info"), icon: Icons.Information)
                            {
                                Name = "MoreInfoButton", Grow = 1, KeepsLetters = true,
                                Clicked = static () => ModalController.Instance.ShowModal(UIConstants.Modal.DataPackInfo),
                            },
                            new QuonButton(Translation.GetText("zavo-submit"), ButtonKind.Main, clicked: SubmitNewDataPack)
                            {
                                Name = "SubmitButton", Grow = 1, KeepsLetters = true,
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new DataPackCreateModal(out Widget page) { ModalID = UIConstants.Modal.DataPackCreate }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalName(Translation.GetText("qev-create-data-pack"));
    }

    private void SubmitNewDataPack()
    {
        if (ValidateDataPackName() && ValidateURL())
            Request(new UploadDataPackServerCall(urlField.Value, nameField.Value, null));
        else
            (nameField.HasError ? nameField : urlField).Focus();
    }

    private bool ValidateDataPackName()
    {
        int shortest = ZavoConstants.DataPackNameSearchMinLength;
        nameField.HasError = nameField.Value.Length < shortest;
        if (nameField.HasError)
            UIController.Instance.ShowToast(Translation.GetText("qev-enter-valid-name").Replace("{3}", $"{shortest}"));
        return !nameField.HasError;
    }

    private bool ValidateURL()
    {
        string? scheme = Uri.TryCreate(urlField.Value, UriKind.Absolute, out Uri? address) ? address.Scheme : null;
        urlField.HasError = scheme != Uri.UriSchemeHttps;
        if (urlField.HasError)
            UIController.Instance.ShowToast(
                scheme == Uri.UriSchemeHttp
                    ? Translation.GetText("enter-valid-url") + " (HTTPS)"
                    : Translation.GetText("qev-enter-valid-url"));
        return !urlField.HasError;
    }
}
