/*
 * Swaps a player's kit or gloves for a glowing copy of the ability's material and puts the old one
 * back later. The first material met for a player is cached under his id, kits and gloves apart,
 * and the revert methods read it from there. A kit also gets a light from the pool and a routine
 * that fades its emission over the ability's duration, while gloves only change material.
 */
namespace Zavo;

/// <summary>Kits and gloves that glow for a while.</summary>
public sealed partial class SpecialEffectsController
{
    private const string Emission = "_Color";

    private readonly Dictionary<uint, Material> SpecialEffectsKitCache = [], SpecialEffectMaterialCache = [];

    /// <param name="intensityOverride">Dims the glow; below 0 it does not.</param>
    public void SwapKitTexure(cPlayer player, SpecialAbilityDataObj data, float lerpStartIntensity, float lerpEndIntensity,
        Colour lightColour, float lightIntensity, float intensityOverride = -1)
    {
        if (player.GetPlayerBody() is not { } body)
            return;
        // Only the first call for a player stores anything. A second swap while the kit still
        // glows therefore does not record the glowing material as his own.
        AddKitMaterial(body.GetKitMaterial(), player.Id.GetIDVal());
        Material glowing = Glowing(GetSpecialEffectMaterial(player.Id.GetIDVal())!, data);
        Colour emission = glowing.GetColour(Emission);
        // With 0.5 the three channels are halved and alpha becomes 0.5.
        if (intensityOverride >= 0)
            emission = Times(emission, intensityOverride).WithAlpha(intensityOverride);
        body.SetKitMaterial(glowing.Set(Emission, emission));
        Scene.StartRoutine(LerpIntensity(glowing, emission, lerpStartIntensity, lerpEndIntensity, data.Duration));

        // The first prefab of the ability must be a Player_PointLight, or the cast throws. Its
        // ActiveTime, not data.Duration, decides how long the light stays.
        var light = (Player_PointLight)SpecialAbilityController.Instance!.SpecialEffectsPool.Get(data.SpecialEffectsPrefabs[0])!;
        light.SetPointlightColour(lightColour, Scene.PlayerObjectBridge.TryAndGetTarget(player)!, lightIntensity);
        light.Initialise();
    }

    /// <summary>Name and number belong to every kit's material, so a keeper's needs no other care than the others'.</summary>
    public void SwapKeeperKitMaterial(cPlayer player, SpecialAbilityDataObj data, float lerpStartIntensity,
        float lerpEndIntensity, Colour lightColour, float lightIntensity, float intensityOverride) =>
        SwapKitTexure(player, data, lerpStartIntensity, lerpEndIntensity, lightColour, lightIntensity, intensityOverride);

    public void RevertKitTexture(cPlayer player)
    {
        // Without an earlier swap nothing is cached, and the kit stays as it is.
        if (GetSpecialEffectMaterial(player.Id.GetIDVal()) is { } own)
            player.GetPlayerBody()?.SetKitMaterial(own);
    }

    public void SwapGlovesMaterial(cPlayer player, SpecialAbilityDataObj data)
    {
        if (player.GetPlayerGloves() is not { } gloves)
            return;
        SpecialEffectMaterialCache.TryAdd(player.Id.GetIDVal(), gloves.GetGlovesMaterial());
        gloves.SetGlovesMaterial(Glowing(SpecialEffectMaterialCache[player.Id.GetIDVal()], data));
    }

    public void RevertGlovesTexture(cPlayer player)
    {
        if (SpecialEffectMaterialCache.TryGetValue(player.Id.GetIDVal(), out Material? own))
            player.GetPlayerGloves()?.SetGlovesMaterial(own);
    }

    public void AddKitMaterial(Material material, uint key) => SpecialEffectsKitCache.TryAdd(key, material);

    public Material? GetSpecialEffectMaterial(uint key) => SpecialEffectsKitCache.GetValueOrDefault(key);

    /// <summary>Intensities are powers of two.</summary>
    public static IEnumerable<Wait> LerpIntensity(
        Material material, Colour _emissionColor, float startIntensity, float endIntensity, float duration)
    {
        // With 8, 3 and a duration of 5 the rate is 1, so the factor starts near 2^8 = 256 and
        // heads for 2^3 = 8.
        float intensity = startIntensity, end = Scene.time + duration, rate = MathF.Abs(endIntensity - startIntensity) / duration;
        // Once the scene is gone the left side is null and the comparison false, which ends the
        // routine.
        while (Scene?.time < end)
        {
            intensity -= rate * Clock.Delta;
            material.Set(Emission, Times(_emissionColor, MathF.Pow(2, intensity)));
            yield return Wait.NextFrame;
        }
        // Ends on the plain emission, a factor of 1, whatever endIntensity was.
        material.Set(Emission, _emissionColor);
    }

    private static Material Glowing(Material worn, SpecialAbilityDataObj data)
    {
        // Copied because the ability's material serves every use, while the emission is changed on
        // this one alone.
        Material glowing = data.SpecialEffectMaterials[0].Copy();
        glowing.TakeFrom(worn);
        return glowing;
    }

    private static Colour Times(Colour colour, float factor) =>
        new(colour.R * factor, colour.G * factor, colour.B * factor, colour.A);
}
