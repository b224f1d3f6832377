namespace Zavo;

/// <summary>Stands where an advert service would: it shows a few seconds for one of the firms on the hoardings.</summary>
public sealed class SponsorService
{
    public const string Name = "SponsorBreaks";

    private SponsorBreak? shown;
    private int turn = Chance.Range(0, 100);

    public event Action<Advert>? Opened, Closed, ShowFailed;
    public event Action? Rewarded;

    /// <summary>With it the firms take turns, so that none comes twice; without it nothing is remembered.</summary>
    public bool Consent { get; set; }

    /// <summary>Who watches; another may have signed in since the last advert.</summary>
    public string UserId { get; set; } = "";

    public bool IsShowing => shown.Exists();

    /// <summary>The server says how many it will still reward today. The spotlight counts its renewals itself.</summary>
    public static bool Offers(RewardVideoType type) =>
        type is RewardVideoType.RV_SpotlightRefresh or RewardVideoType.DefaultRewardedVideo or RewardVideoType.None
        || CustomerDataController.Instance.CustomerDataHolder.AdvertsLeft.GetValueOrDefault(
            SaveUserProfileAfterAds.IsTrainingReward(type) ? "RV_TrainingSlot" : $"{type}") > 0;

    public void ShowRewardedVideo(RewardVideoType placement) => Show(placement);

    public void ShowInterstitial() => Show(null);

    private void Show(RewardVideoType? placement)
    {
        if (Resources.Load<(string Name, Colour Ground, Colour Ink)[]>("Sponsors") is not { Length: > 0 } firms)
        {
            ShowFailed?.Invoke(new Advert("", placement));
            return;
        }
        (string name, Colour ground, Colour ink) = Consent ? firms[turn++ % firms.Length] : Chance.Pick(firms);
        var advert = new Advert(name, placement);
        shown = new SponsorBreak(name, ground, ink, advert.IsRewarded, hasEnded =>
        {
            if (hasEnded && advert.IsRewarded)
                Rewarded?.Invoke();
            Closed?.Invoke(advert);
        });
        Scenes.Persistent.Add(shown);
        Opened?.Invoke(advert);
    }

    /// <param name="Placement">None for one that nobody asked for.</param>
    public sealed record Advert(string Sponsor, RewardVideoType? Placement)
    {
        public string ImpressionID { get; } = $"{Guid.NewGuid():N}";
        public bool IsRewarded => Placement != null;
        public string Format => IsRewarded ? "rewarded_video" : "interstitial";

        /// <summary>In dollars. The firms are invented, and so pay nothing.</summary>
        public double Revenue => 0;
    }
}
