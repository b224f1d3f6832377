using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using static Zavo.ZavoController;

namespace Desktop;

/// <summary>Other names for the footballers: the catalogue, a pack of one's own, and one that is kept over a restart.</summary>
public sealed class DataPacksScene : ClubScene
{
    private string[] before = [], after = [];

    public DataPacksScene()
    {
        Step("open the catalogue while the server fails", driver =>
        {
            before = Names();
            FailAt("v1/RetrieveDatapackList");
            Open();
            WaitForToast(driver, "qev-something-went-wrong");
            FailAt();
        });
        Step("ask again", static driver =>
        {
            driver.Press("RefreshButton");
            WaitFor(driver, () => Rows(driver) == 20);
            driver.Expect(driver.Read("PageText") == "1/2" && !driver.Sees("RefreshButton"), "the first of two pages is shown");
        });
        Step("turn the page", static driver =>
        {
            driver.Press("NextButton");
            WaitFor(driver, () => Rows(driver) < 20);
            driver.Expect(!driver.Find("NextButton").CanInteract, "it is the last");
        });
        Step("search for what isn't there", static driver =>
        {
            Write(driver, "SearchField", "Mine");
            driver.Press("SearchButton");
            WaitFor(driver, () => Rows(driver) == 0);
            driver.Expect(driver.Read("PageText") == "1/1", "there is one empty page");
        });
        Step("read how to make a pack", static driver =>
        {
            Press(driver, "CreateButton", "MoreInfoButton", "CopyButton");
            driver.Expect(JObject.Parse(Clipboard.Text).Count == 5 && Clipboard.Text.Contains("\r\n\t\t{"),
                "the template is copied");
        });
        Step("enter an address that isn't secure", static driver =>
        {
            Press(driver, "CloseButton");
            Write(driver, "NameField", "Mine alone");
            Write(driver, "UrlField", "http://localhost:1/pack.json");
            Press(driver, "SubmitButton");
            driver.Expect(driver.Find<TextField>("UrlField").HasError, "it is refused");
        });
        Step("enter a secure one, where nobody answers", driver =>
        {
            driver.Find<TextField>("UrlField").Value = "https://localhost:1/pack.json";
            driver.Press("SubmitButton");
            WaitFor(driver, () => driver.Sees("Mine alone") && driver.Sees("Select"));
            driver.Press("Select");
            WaitFor(driver, () => driver.Find("Select").CanInteract);
            driver.Expect(Names().SequenceEqual(before) && StaticData.DataPackIDUsed == -1, "it is listed, and changes no name");
        });
        Step("take one of the server's, and leave while it comes", driver =>
        {
            driver.Press("ResetButton");
            WaitFor(driver, () => Rows(driver) == 20);
            ((Button)driver.Find("Pack2").FindAnywhere("Select")!).Clicked!();
            ModalController.Instance.CloseModalSafely();
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal") && driver.Sees("PlayMatchBtn"));
            after = Names();
            driver.Expect(!after.Intersect(before).Any(), "everybody has another name");
        });
        Step("start again", driver =>
        {
            StaticData.PlayerDataDict.Clear();
            StaticData.PlayerDataPackData.Clear();
            ComeBack(driver);
            driver.Expect(Names().SequenceEqual(after), "the names have stayed");
        });
    }

    private static void Open() => Instance.Events.Emit(new DataPackModalOpts(Instance.ReloadCurrentScene, canClose: true));

    private static int Rows(Driver driver) => driver.Find("Packs").Children.Count;

    private static string[] Names() =>
        [.. Zavoaccount.Players.Values.Select(
            static card => $"{card.PlayerID} {card.PlayerData.Forename} {card.PlayerData.Surname}")];

    private static void Write(Driver driver, string field, string text)
    {
        driver.Press(field);
        driver.Type(text);
    }
}
