/*
 * Offers the available languages in a list whose entries are known by country ID, which also picks
 * the flag. OnConfirm turns the chosen ID back into a language code, and Choose stores it, loads
 * the texts and tells the open pages.
 */
namespace Zavo;

/// <summary>The languages by their own names. A confirmed one holds at once, on every open page.</summary>
public sealed class LanguageSelectModal : FilterSelectModal
{
    private LanguageSelectModal(out Widget page) : base(out page) { }

    /// <summary>
    /// LanguageOf takes the first match for an ID, so each language needs a country ID of its own.
    /// </summary>
    protected override IReadOnlyList<int> DataIDs { get; } = [.. ZavoConstants.AvailableLangs.Select(static language =>
        language.CountryID)];

    public static Widget Create() =>
        new LanguageSelectModal(out Widget page) { ModalID = UIConstants.Modal.LanguageSelect }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-language-select"));
    }

    protected override ListRow MakeButton(int id)
    {
        var flag = new Image { Name = "Icon", Width = 54, Height = 36 };
        CardData.SetFlag(id, flag);
        return new ListRow(LanguageOf(id).Name, lead: flag) { Name = LanguageOf(id).KeyCode };
    }

    protected override void OnConfirm()
    {
        // 0 stands for no choice: the modal closes and the language stays as it is.
        if (selectedID != 0)
            Choose(LanguageOf(selectedID).KeyCode);
        CloseModalSafely();
    }

    private static void Choose(string language)
    {
        Settings.Set(Constants.PREF_LANG, language);
        Account.userLanguage = language;
        AnalyticsEventLogger.LogEvent("language", "gameLanguage", language, false);
        // The texts must be loaded before the events go out, because listeners such as
        // SettingsModal fetch their words at once.
        Translation.LoadTranslationFromFile();
        Events.Emit(new UpdateTranslations());
        Events.Emit(new BottomBarTranslationUpdated());
        // While the game loads there is no account yet, and its start plans them anyway.
        if (UIController.CurrentScreen != UIConstants.Screen.LaunchLoading)
            NotificationController.CheckForStartupNotifications();
    }

    /// <summary>
    /// Throws for an ID that no language has, so it is only for IDs taken from DataIDs.
    /// </summary>
    private static TranslationObject LanguageOf(int countryID) =>
        ZavoConstants.AvailableLangs.First(language => language.CountryID == countryID);
}
