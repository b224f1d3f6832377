using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

/// <summary>One row of the table of abilities.</summary>
public sealed class SpecialAbilityDataObj
{
    public string Name = "";
    public SpecialAbilityType AbilityType;
    public AbilityControlType ControlType;
    public PassiveCheckType PassiveTypeCheck;

    /// <summary>Of the power shot's top speed and of the super sprint's pace.</summary>
    public int PercentageIncrease;

    /// <summary>Seconds.</summary>
    public float Duration;
    public Picture? ButtonImage, PressedButtonImage;
    public List<Material> SpecialEffectMaterials = [];
    public List<SpecialEffectPrefab> SpecialEffectsPrefabs = [];
    public List<SpecialAbilitySound> _Sounds = [];

    public SpecialAbilityType AbilityIndex => AbilityType;
}
