/*
 * Carries requests for the club's modals as events. Each constructor sets the ModalID, and the
 * readonly fields hold what the modal is to work with. ColourSelectModal and BannedWordModal cast
 * the request to its own type in InitModal, so ID and type must stay a matching pair.
 */
namespace Zavo;

public sealed class EditClubModalOpts : BaseModalEvent
{
    public readonly EditClubModal.Tabs TabIndex;

    public EditClubModalOpts(EditClubModal.Tabs tabIndex)
    {
        ModalID = UIConstants.Modal.EditClub;
        TabIndex = tabIndex;
    }
}

public sealed class CreationModalOpts : BaseModalEvent
{
    /// <summary>
    /// Holds the whole cosmetic, not a value of the enum that has the same name.
    /// </summary>
    public readonly UserCosmetic CosmeticType;

    public CreationModalOpts(UserCosmetic cosmeticType)
    {
        ModalID = UIConstants.Modal.Selector;
        CosmeticType = cosmeticType;
    }
}

public sealed class ColourSelectModalOpts : BaseModalEvent
{
    public readonly ColourSelectModal.SelectionColourType Type;
    public readonly UserCosmetic CreationObject;

    public ColourSelectModalOpts(ColourSelectModal.SelectionColourType type, UserCosmetic creationObject)
    {
        ModalID = UIConstants.Modal.ColourSelect;
        Type = type;
        CreationObject = creationObject;
    }
}

public sealed class BannedWordModalOpts : BaseModalEvent
{
    /// <summary>
    /// A translation key, not finished text: BannedWordModal translates it and puts the result into
    /// its title and message.
    /// </summary>
    public readonly string InputTranslationID;

    public BannedWordModalOpts(string inputTranslationID)
    {
        ModalID = UIConstants.Modal.BannedWord;
        InputTranslationID = inputTranslationID;
    }
}

public sealed class CLubLevelInfoModalOpts : BaseModalEvent
{
    public CLubLevelInfoModalOpts() => ModalID = UIConstants.Modal.ClubLevelInfo;
}
