namespace Zavo;

public enum FeatureUnlockScreenCategory { Training, Exchange, Clan, Tournaments }

public class FeatureUnlocks<T> : FeatureUnlocksBase where T : new()
{
    public T FeatureObject = new();
}

/// <summary>What a feature offers from a club level on.</summary>
public class FeatureUnlocksBase
{
    public int levelRequired;
    public FeatureUnlockScreenCategory featureCategory;
}

public sealed class TrainingFeatureUnlock : FeatureUnlocks<TrainingFeature>;

public sealed class TrainingFeature
{
    /// <summary>The training places, counted from 1, that are still closed.</summary>
    public List<int> LockedTrainingSlots = [];

    public bool UpgradeAvailable;

    /// <summary>For how many matches an ability lasts.</summary>
    public long AbilityDuration;
}

public sealed class ExchangeFeatureUnlock : FeatureUnlocks<ExchangeFeature>;

public sealed class ExchangeFeature
{
    /// <summary>The card types that an exchange can't yield yet.</summary>
    public List<int> LockedExchangeUpgradeOptionsIndex = [];

    public int ModelVisualUpgradesLevel;
}

public sealed class ClansFeatureUnlock : FeatureUnlocks<ClansFeature>;

public sealed class ClansFeature
{
    public List<int> LockedExchangeUpgradeOptionsIndex = [];
    public int ModelVisualUpgradesLevel;
}

/// <summary>Reads a member declared as any feature's unlock; only training has a form of its own so far.</summary>
public sealed class FeaturesUnlocksConverter : JsonCreationConverter<FeatureUnlocksBase>
{
    [OutlivesMatch]
    private static readonly JsonSerializer reader = new() { ContractResolver = new GenericContractResolver<object>() };

    public override FeatureUnlocksBase? Create(Type objectType, JObject jObject) =>
        (FeatureUnlockScreenCategory?)(int?)jObject["featureCategory"] == FeatureUnlockScreenCategory.Training
            ? jObject.ToObject<TrainingFeatureUnlock>(reader)
            : null;
}
