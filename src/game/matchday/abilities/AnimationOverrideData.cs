namespace Zavo;

/// <summary>A special clip for the next event of one person.</summary>
public sealed record AnimationOverrideData(MESpecialAbilityAnimationOverride overrideType, float Time, uint PlayerID)
{
    public const float TimeRange = 3f;

    public bool ShouldApply(MEEvent toApplyTo) =>
        toApplyTo.Subject?.Id.GetIDVal() == PlayerID && toApplyTo.StartTime >= Time && toApplyTo.StartTime < Time + TimeRange;

    public void ApplyToEvent(MEEvent toApplyTo) => toApplyTo.AbilityAnimOverride = overrideType;
}
