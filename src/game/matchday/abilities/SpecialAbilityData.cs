/*
 * Builds the table of match abilities and answers lookups in it. Create makes every entry through
 * Row, which takes the name and pictures from the ability's number and the duration from
 * AbilityLedger, and then adds settings that only some abilities have. GetData finds an entry by
 * type and gives null when there is none. LoadChargeSprites must run before GetChargeSprite can
 * find a picture.
 */
using static ME.Qev_SpecialAbilitiesData;
using static Zavo.AbilityControlType;
using Ability = ME.Qev_SpecialAbilitiesData.SpecialAbilityType;
using Sound = Zavo.SpecialAbilitySound;

namespace Zavo;

/// <summary>The table of the abilities that do something in a match.</summary>
public sealed class SpecialAbilityData
{
    public const string SpecialAbilitiesData = "SpecialAbilitiesData";

    private const string ChargeSheet = "drillchevronspritesheetupdated";

    public List<SpecialAbilityDataObj> _SpecialAbilityData = [];
    public Dictionary<string, Picture?> ChargeSprites = [];

    public static SpecialAbilityData Create()
    {
        SpecialAbilityData table = new()
        {
            _SpecialAbilityData =
            [
                Row(Ability.PowerShot,       Offensive, "MoltenBall",    Fire,  Sound.CannonShot, Sound.FireBurning),
                Row(Ability.DribbleBoost,    Offensive, "GreenKit",      Light, Sound.DribbleBoost),
                Row(Ability.SuperSprint,     Offensive, "BlueKit",       Light, Sound.SuperSpeed),
                Row(Ability.DrilledPass,     Offensive, null,            Fire,  Sound.DrilledPass),
                Row(Ability.WhippedCross,    Offensive, null,            Fire,  Sound.WhippedCross),
                Row(Ability.CrunchingTackle, Defensive, "RedKit",        Light, Sound.CrunchingTackle),
                Row(Ability.CurledShot,      Offensive, null,            Fire,  Sound.CurledShot),
                Row(Ability.AcrobatPass,     Offensive, null,            Fire,  Sound.AcrobatPass),
                Row(Ability.FarThrow,        Keeper,    "GlowingGloves", Fire,  Sound.FarThrow),
                Row(Ability.AerialShot,      Offensive, null,            Fire,  Sound.AerialShot),
                Row(Ability.AcrobatShot,     Offensive, null,            Fire,  Sound.AcrobatShot),
                Row(Ability.HollywoodBall,   Offensive, null,            Fire,  Sound.HollywoodBall),
                Row(Ability.SuperKeeper,     Passive,   "BlueKit",       Light, Sound.SuperKeeper),
                Row(Ability.SuperTackle,     Defensive, "RedKit",        Light, Sound.SuperTackle),
            ],
        };
        // The explosion is placed ahead of the fire with a time of its own. The entry's Duration
        // stays that of the fire, because Row has already set it.
        table.GetData(Ability.PowerShot)!.SpecialEffectsPrefabs.Insert(0, new BallVFX_Explosion { ActiveTime = 0.8f });
        // Entries not given a percentage here keep 0, which PercentageOf then returns for them.
        table.GetData(Ability.PowerShot)!.PercentageIncrease = 30;
        table.GetData(Ability.SuperSprint)!.PercentageIncrease = 50;
        // Other entries keep None, so this is the one that a KeeperSave check can match.
        table.GetData(Ability.SuperKeeper)!.PassiveTypeCheck = PassiveCheckType.KeeperSave;
        return table;

        // These are factories because Row writes ActiveTime on the effect it gets; with one shared
        // effect, the last entry's time would overwrite all the others.
        static SpecialEffectPrefab Fire() => new BallVFX_Fire();
        static SpecialEffectPrefab Light() => new Player_PointLight();
    }

    public SpecialAbilityDataObj? GetData(SpecialAbilityType type)
    {
        foreach (SpecialAbilityDataObj entry in _SpecialAbilityData)
        {
            if (entry.AbilityType == type)
                return entry;
        }
        return null;
    }

    /// <summary>
    /// Each enum name is both the dictionary key and the name inside the sheet's path: _half is
    /// loaded from "drillchevronspritesheetupdated[_half]". Renaming a member therefore changes
    /// which picture is asked for.
    /// </summary>
    public void LoadChargeSprites() => ChargeSprites =
        Enum.GetNames<ChargeSprite>()
            .ToDictionary(name => name, static name => Resources.Load<Picture>($"{ChargeSheet}[{name}]"));

    public Picture? GetChargeSprite(string name) => ChargeSprites.GetValueOrDefault(name);

    /// <summary>
    /// The enum's number indexes AbilityInfoLists and completes the picture paths, so changing a
    /// number changes the title and both pictures. For number 3 the pressed picture's path ends in
    /// "3_Pressed]". A null material gives an empty list, not a list holding null.
    /// </summary>
    private static SpecialAbilityDataObj Row(
        Ability type, AbilityControlType control, string? material, Func<SpecialEffectPrefab> makeEffect, params Sound[] sounds)
    {
        SpecialEffectPrefab effect = makeEffect();
        // The effect takes its time from the ledger, and Duration below copies it, so the two
        // agree for the effect made here.
        effect.ActiveTime = AbilityLedger.SecondsOf(type);
        return new SpecialAbilityDataObj
        {
            Name = Translation.GetText(ZavoConstants.AbilityInfoLists[(int)type].Title),
            AbilityType = type,
            ControlType = control,
            Duration = effect.ActiveTime,
            ButtonImage = Resources.Load<Picture>($"{AddressableData.SpecialAbilitiesKey}{(int)type}]"),
            PressedButtonImage = Resources.Load<Picture>($"{AddressableData.SpecialAbilitiesKey}{(int)type}_Pressed]"),
            SpecialEffectMaterials = material == null ? [] : [Resources.Load<Material>("Effects/" + material)!],
            SpecialEffectsPrefabs = [effect],
            _Sounds = [.. sounds],
        };
    }
}
