namespace Zavo;

/// <summary>Waits in the splash, and is shown when the server doesn't take this version of the game any more.</summary>
public sealed class VersionControlModal : Component
{
    /// <summary>Where a newer version is to be had.</summary>
    private const string StorePageSetting = "storePage";

    private readonly Text wantedVersion = new() { Name = "ContentText2", MaxLines = 4 };

    public static Dialog Make()
    {
        var modal = new VersionControlModal();
        var dialog = new Dialog(Translation.GetText("zavo-versioncontrol-title"))
        {
            Name = "VersionControlModal", Back = null,
            Body =
            [
                new Text(Translation.GetText("zavo-versioncontrol-content-0")) { Name = "ContentText", MaxLines = 4 },
                modal.wantedVersion
            ],
            Buttons = [new Button(Translation.GetText("zavo-versioncontrol-buttontext"), ButtonKind.Main, clicked: OpenStorePage)
            {
                Name = "Primary"
            }],
        };
        dialog.SetActive(false);
        return modal.On(dialog);
    }

    /// <summary>When it is first shown, the server has said what it takes.</summary>
    protected override void OnCreated() => wantedVersion.Value = Translation.GetText("zavo-versioncontrol-content-1")
        .Replace("{Version}", CustomerDataController.Instance.CustomerDataHolder.Metadata.Version.Android.FirstOrDefault());

    private static void OpenStorePage()
    {
        string page = Settings.GetText(StorePageSetting);
        if (page.Length > 0)
            WebPage.Open(page);
        else
            Application.Quit();
    }
}
