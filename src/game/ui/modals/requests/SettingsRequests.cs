/*
 * Carries the requests for the dialogs on terms, data and consent, account deletion, help,
 * feedback, rating and data packs. Apart from DataPackModalOpts, each consists of a ModalID alone;
 * the one for account deletion, for instance, only asks for its dialog and deletes nothing itself.
 */
namespace Zavo;

public sealed class TermsAndConditionsModalOpts : BaseModalEvent
{
    public TermsAndConditionsModalOpts() => ModalID = UIConstants.Modal.TermsAndConditions;
}

public sealed class DataRequestModalOpts : BaseModalEvent
{
    public DataRequestModalOpts() => ModalID = UIConstants.Modal.DataRequest;
}

public sealed class RemoveTrackingConsentModalOpts : BaseModalEvent
{
    public RemoveTrackingConsentModalOpts() => ModalID = UIConstants.Modal.RemoveTrackingConsent;
}

public sealed class AccountDeletionModalOpts : BaseModalEvent
{
    public AccountDeletionModalOpts() => ModalID = UIConstants.Modal.AccountDeletion;
}

public sealed class GetHelpModalOpts : BaseModalEvent
{
    public GetHelpModalOpts() => ModalID = UIConstants.Modal.GetHelp;
}

public sealed class GameEnjoymentModalOpts : BaseModalEvent
{
    public GameEnjoymentModalOpts() => ModalID = UIConstants.Modal.GameEnjoyment;
}

public sealed class RateAppModalOpts : BaseModalEvent
{
    public RateAppModalOpts() => ModalID = UIConstants.Modal.RateApp;
}

public sealed class LeaveFeedbackModalOpts : BaseModalEvent
{
    public LeaveFeedbackModalOpts() => ModalID = UIConstants.Modal.LeaveFeedback;
}

public sealed class DataPackModalOpts : BaseModalEvent
{
    /// <summary>
    /// Has no default, so each asker must decide whether the dialog may be closed.
    /// </summary>
    public readonly bool canClose;
    /// <summary>
    /// Null when nothing is to run after closing; this type only stores the delegate and doesn't
    /// invoke it.
    /// </summary>
    public readonly Action? postCloseDelegate;

    public DataPackModalOpts(Action? postCloseDelegate, bool canClose)
    {
        ModalID = UIConstants.Modal.DataPack;
        this.postCloseDelegate = postCloseDelegate;
        this.canClose = canClose;
    }
}

public sealed class CreateDataPackModalOpts : BaseModalEvent
{
    public CreateDataPackModalOpts() => ModalID = UIConstants.Modal.DataPackCreate;
}
