using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The strip above the pages: the club or the way back, what the user owns, and the ways to the small dialogs.</summary>
public sealed partial class TopBar : MenuPart
{
    private static readonly Screen[] backBtnDisabledScreens =
        [Screen.Landing, Screen.OnboardingLanding, Screen.None, Screen.LaunchLoading];

    public bool IsInitialised { get; private set; }

    /// <summary>Between the name of the club or page and the first button after it.</summary>
    internal Rect FreePlace
    {
        get
        {
            Rect strip = editClubPanel.AreaOnCanvas;
            float end = (screenName.ActiveSelf ? screenName : clubName).AreaOnCanvas.Right;
            return new Rect(end, strip.Y, strip.Right - end, strip.Height);
        }
    }

    /// <summary>Switches between the way back with the page's name, and the club.</summary>
    public void EnableBackButton(bool enabled)
    {
        if (!IsInitialised)
            return;
        backButton.SetActive(enabled);
        screenName.SetActive(enabled);
        clubName.SetActive(!enabled);
        clubBadge.SetActive(!enabled);
        editClubPanel.Interactable = !enabled;
        topRightButtons.SetActive(UIController.CurrentScreen != Screen.ClubUpgrade);
        if (enabled)
            screenName.Value = GetScreenName();
    }

    public string GetScreenName() => UIController.Instance.CurrentPage?.ScreenName ?? "";

    public void SetInteractable(SetTopAndBottomBarInteractibility _) => ((Widget)Object).Interactable = true;

    public void UpdateClubBadge(UpdateBadgeKit _)
    {
        Club club = ZavoController.Zavoaccount.Club;
        UIController.Instance.PopulateEmblem(clubBadge, club.BadgeID, ZavoConstants.CosmeticType.Badge);
        clubName.Value = ClubNames.Shown(club);
    }

    public void UpdateTranslationLanguage(UpdateTranslations _)
    {
        betaButton.Text = Translation.GetText("zavo-beta-feedback");
        if (screenName.ActiveSelf)
            screenName.Value = GetScreenName();
    }

    public void TriggerParticlesAnimation(string triggerName) => Get<StateAnimator>()?.SetTrigger(triggerName);

    protected override void OnStart()
    {
        Hear<SetTopAndBottomBarInteractibility>(SetInteractable);
        Hear<UpdateBadgeKit>(UpdateClubBadge);
        Hear<UpdateTranslations>(UpdateTranslationLanguage);
        IsInitialised = true;
        UpdateTranslationLanguage(new UpdateTranslations());
        EnableBackButton(!backBtnDisabledScreens.Contains(UIController.CurrentScreen));
        Events.Emit(new UpdateBadgeKit());
        Events.Emit(new UpdateDivisionInfo());
        Events.Emit(new UpdateSeasonPass());
    }

    protected override void OnEnabled()
    {
        if (!IsInitialised || TutorialController.Instance?.activeTutorialScreenID == Screen.OnboardingLanding)
            return;
        Events.Emit(new ClubNameChanged());
        Events.Emit(new UpdateBadgeKit());
        Events.Emit(new UpdateDivisionInfo());
    }

    private static void ShowFriends()
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (account.UserHasGroup())
            ZavoController.Instance.ServerCallController.RequestServerCall(new GetGroupByID(
                account.GroupID!, group => Events.Emit(new FriendsHomeModalOpts(group))));
        else
            Events.Emit(new FriendsHomeModalOpts());
    }
}
