namespace Zavo;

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
