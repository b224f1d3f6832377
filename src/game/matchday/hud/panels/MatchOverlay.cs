namespace Zavo;

/// <summary>What others may ask of the layer over the pitch: its movements, and which of its parts show.</summary>
public sealed class MatchOverlay : Component
{
    public static MatchOverlay? Instance => MatchdayUIBase.matchOverlayObject?.Get<MatchOverlay>();

    public static bool HidePlayerCards => PageSlots.Instance.HidePlayerCards;

    public bool DestroyedLineupObject { get; private set; }

    private StateAnimator Animator => Get<StateAnimator>()!;

    public void SetMatchOverELementsVisibility(bool visible)
    {
        // The final score stands with the last scene, on the clubs' colours.
        Scenes.Find("OutroScores")?.SetActive(visible);
        if (visible)
            Animator.Play("MatchUIFadeOut");
    }

    public void TogglePlayerCardsVisibility(bool toggleState)
    {
        Object.Find("HomeMatchPlayerCard")?.SetActive(toggleState);
        Object.Find("AwayMatchPlayerCard")?.SetActive(toggleState);
        PageSlots.Instance.HidePlayerCards = !toggleState;
    }

    public void ShowClubLogos() => Animator.Play("MatchUIFadeIn");

    public void SkipClubLogos() => Animator.Play("MatchUIFadeIn", 1);

    public void ShowTeamLineUps() => Animator.Play("MatchLineUp");

    public void SkipTeamLineUps() => Animator.Play("MatchScoreShow", 1);

    public void OnIntroSkipped() => Animator.Play("Idle", 1);

    /// <summary>Their buttons stand with the other controls.</summary>
    public static void ToggleSpecialAbilities(bool active) =>
        SpecialAbilityController.Instance?.SpecialAbilitiesCanvas.SetActive(active);

    public void DestroyLineupObject()
    {
        if (DestroyedLineupObject)
            return;
        Object.Find("LineUps")?.Destroy();
        DestroyedLineupObject = true;
    }

    protected override void OnCreated() =>
        (PageSlots.Instance.ShowTeamLineUps, PageSlots.Instance.OnIntroSkipped) = (ShowTeamLineUps, OnIntroSkipped);
}
