using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>The plain pass fades and leaves the gold one.</summary>
public sealed class SeasonPassUpgradeModal : BaseModalUI
{
    private const float FadeSeconds = 2.5f, DelaySeconds = 1.3f;

    private readonly Image freePass;

    private SeasonPassUpgradeModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(900)
            {
                Content =
                [
                    new Floodlit(Look.Premium)
                    {
                        Name = "Content", Horizon = 0.6f, Gap = 4,
                        Content =
                        [
                            new Widget
                            {
                                Content =
                                [
                                    Drawn(SeasonPassRules.PremiumPicture, 400),
                                    Drawn(SeasonPassRules.FreePicture, 400).As(out freePass),
                                ],
                            },
                            Centred("DoubleXP", Translation.GetText("double-xp"), Look.BodyStrong),
                            Centred("MoreRewards", Translation.GetText("more-rewards"), Look.BodyStrong),
                        ],
                    },
                    new QuonButton(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: CloseModalSafely)
                    {
                        Name = "ContinueButton", IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new SeasonPassUpgradeModal(out Widget page) { ModalID = UIConstants.Modal.SeasonPassUpgrade }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("zavo-seasonpass-unlocked"));
        freePass.FadeTo(0, FadeSeconds, DelaySeconds);
    }
}
