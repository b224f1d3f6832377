namespace ME;

public class ME_SpecialAbilityData(Qev_SpecialAbilitiesData.SpecialAbilityType type)
{
    public Qev_SpecialAbilitiesData.SpecialAbilityType Type { get; set; } = type;
}
