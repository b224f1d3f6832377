using static Zavo.BattlePassConstants;
using static Zavo.SeasonPassRules;

namespace Zavo;

/// <summary>One level of the season pass with its reward.</summary>
public sealed partial class SeasonPassReward : Component
{
    private const string ShowClip = "SeasonPassRewardShow";

    private static readonly Colour lockedTint = new(0.5411765f, 0.5411765f, 0.5411765f, 1), claimedTint = new(1, 1, 1, 0.04f);

    private int rewardLevel;
    private bool isPremiumReward;
    private RewardItem? reward;
    private string animationClip = ShowClip;

    public RewardState State { get; private set; }

    public Action? Claimed { get; set; }

    public AnimationBase? Animation { get; private set; }

    private bool IsFinal => rewardLevel == ZavoConstants.MaxSeasonPassLevel;

    public void SetupRewardUI(int level, bool isPremium)
    {
        (rewardLevel, isPremiumReward) = (level, isPremium);
        UpdateReward();
    }

    public void UpdateReward()
    {
        (reward, State) = (RewardOf(rewardLevel, isPremiumReward), StateOf(rewardLevel, isPremiumReward));
        background.SetActive(reward != null);
        if (reward == null)
            return;

        DrawBackground((BattlePassRewardType)reward.ItemID);
        headerText.Value = isPremiumReward ? Translation.GetText("zavo-premium") : "";
        amountText.Value = State == RewardState.Claimed ? Translation.GetText("zavo-claimed") : SeasonWidgets.AmountOf(reward);
        rewardName.Value = SeasonWidgets.NameOf(reward);
        (levelText.Value, progressStrip.Value) = ($"{rewardLevel}", rewardLevel < Pass.Level ? 1 : 0);
        levelText.Colour = rewardLevel <= Pass.Level ? SeasonWidgets.ProgressGreen : Look.Quiet;
        rewardImage.Show(reward, IsFinal ? CardConstants.CardSize.Large : CardConstants.CardSize.Small);
        rewardImage.Opacity = State == RewardState.Claimed ? 0.4f : 1;
        SetAnimationClip(reward.GetAnimationClip());

        claimedIcon.SetActive(State == RewardState.Claimed);
        lockedIcon.SetActive(State == RewardState.Locked);
        ClaimButton.SetActive(State == RewardState.Available);
    }

    public void SetAnimationClip(string name) => animationClip = name;

    public void SetUpAnimation(AnimationBase animation)
    {
        Animation = animation;
        animation.SetData();
    }

    public void PlayShowAnimation() => Play(ShowClip);

    public void PlayIdleAnimation() => Play(animationClip);

    public IEnumerable<Wait> PlayAnimations()
    {
        PlayShowAnimation();
        yield return Wait.Seconds(0.5);
        PlayIdleAnimation();
    }

    protected override void OnCreated() => SetUpAnimation(new SeasonPassRewardAnimation());

    protected override void OnEnabled() => PlayShowAnimation();

    private static Colour BackgroundOf(BattlePassRewardType kind) => kind switch
    {
        BattlePassRewardType.FreeCurrency => Colour.Hex("#7A6330"),
        BattlePassRewardType.PremiumCurrency => Colour.Hex("#2F5F94"),
        BattlePassRewardType.UnopenedPack => Colour.Hex("#2C6E5E"),
        BattlePassRewardType.SelectedPlayer or BattlePassRewardType.RandomPlayer => Colour.Hex("#5E4699"),
        BattlePassRewardType.Cosmetic or BattlePassRewardType.BattlePassXP => Colour.Hex("#8A3F58"),
        _ => Look.Line,
    };

    private static Colour Tinted(Colour colour, Colour tint) =>
        new(colour.R * tint.R, colour.G * tint.G, colour.B * tint.B, tint.A);

    private void DrawBackground(BattlePassRewardType kind)
    {
        Colour tint = IsFinal || State == RewardState.Available ? Colour.White : State == RewardState.Locked ? lockedTint
            : claimedTint;
        background.Fill = Fill.Down(Tinted(BackgroundOf(kind), tint), Tinted(Look.Raised, tint));
        background.Edge = State == RewardState.Available ? Look.Accent : isPremiumReward ? Look.Premium.WithAlpha(0.45f)
            : Look.Line;
    }

    private void Play(string clip) =>
        AnimationController.Instance.FireAnimationEvent(new SeasonPassRewardAnimationEvent(clip, Object));

    private void Claim() => ZavoController.Instance.ServerCallController.RequestServerCall(
        new ClaimSeasonpassReward(rewardLevel, isPremiumReward, isOverflowReward: false, _ =>
        {
            if (!IsAlive)
                return;
            UpdateReward();
            Claimed?.Invoke();
        }));
}
