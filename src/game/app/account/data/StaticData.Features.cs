namespace Zavo;

public static partial class StaticData
{
    /// <summary>Text keys; the one named twice is meant to come up twice as often.</summary>
    public static readonly List<string> toolTipStrings =
    [
        "zavo-tut-shoot-1", "zavo-tut-pass-1", "zavo-tut-dribble-2", "zavo-tut-clublevelup-welcome-1",
        "qev-tutorial-pre-playmatch-2", "zavo-tut-matchpack", "qev-exchange-tut-2", "qev-packprompt-description",
        "qev-cashprompt-description", "qev-seasonpassprompt-description", "zavo-tut-tackle-3", "qev-firsttimepass-1",
        "qev-firsttimepass-2", "qev-firsttimeshot-1", "qev-firsttimeshot-2", "zavo-tut-clublevel-fasttrack-button",
        "qev-exchange-tut-4", "qev-training-tut-3", "qev-tutorial-pre-playmatch-2",
    ];

    public static string GetRandomToolTip() => Translation.GetText(Chance.Pick(toolTipStrings));

    public static FeatureUnlocksBase? GetFeatureFor(FeatureUnlockScreenCategory feature, int clubLevel)
    {
        switch (feature)
        {
            case FeatureUnlockScreenCategory.Training:
                return TrainingFeatureUnlocks![clubLevel];
            case FeatureUnlockScreenCategory.Exchange:
                return ExchangeFeatureUnlocks![clubLevel];
            default:
                Debug.LogError($"Feature for {feature}not found");
                return null;
        }
    }

    /// <summary>The exchanges that the next club level opens.</summary>
    public static List<int> GetExchangeReward(int level) =>
    [
        .. ExchangeFeatureUnlocks![level].FeatureObject.LockedExchangeUpgradeOptionsIndex
            .Except(ExchangeFeatureUnlocks[level + 1].FeatureObject.LockedExchangeUpgradeOptionsIndex),
    ];

    /// <summary>Puts the challenges that the user has not finished first.</summary>
    public static void GetUpdatedChallengeExchangeList() => PlayerExchangeChallengeData =
    [
        .. (PlayerExchangeChallengeData ?? []).OrderBy(static challenge =>
            ZavoController.Zavoaccount.CompletedExchangeChallenges.Contains(challenge.PK)),
    ];
}
