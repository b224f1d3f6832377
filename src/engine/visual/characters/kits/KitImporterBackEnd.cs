using System.Globalization;
using ME;

namespace Assets.Character;

/// <summary>The clubs' own kits, read once from the kit file.</summary>
public static partial class KitImporterBackEnd
{
    [OutlivesMatch] public static readonly Dictionary<int, ClubCustomKits> Kits = [];
    [OutlivesMatch] public static bool LoadedKitsIngame;

    public static KitImporterKit? GetKitMatForMatch(int id, bool isHome, bool isKeeper)
    {
        if (!LoadedKitsIngame)
            OnStart();
        LoadedKitsIngame = true;
        return Kits.GetValueOrDefault(id)?.Slot(isHome, isKeeper);
    }

    public static void OnStart()
    {
        string text = IsAuthoring ? ReadEditorData() : Resources.Load<string>("KitImporterData") ?? "";
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (KitImporterKit.Deserialize(line.TrimEnd('\r')) is not { } kit)
                continue;
            if (int.TryParse(kit.ClubID, CultureInfo.InvariantCulture, out int id)
                && bool.TryParse(kit.IsHome, out bool isHome) && bool.TryParse(kit.IsKeeper, out bool isKeeper))
                (Kits[id] = Kits.GetValueOrDefault(id) ?? new ClubCustomKits(id)).Slot(isHome, isKeeper) = kit;
            else
                Log.Error($"The kit \"{line}\" names no club or no slot; it was left out.");
        }
    }

    public static bool DoesIDExist(int id) => Kits.ContainsKey(id);

    public static bool DoesKitExistForClub(int id, bool isHome) =>
        Kits.GetValueOrDefault(id)?.Slot(isHome, isKeeper: false) != null;

    public static Material? GetMaterialFromResources(string texturePath) => Resources.Load<Material>(MaterialNameOf(texturePath));

    public static void CopyKitValuesToMaterial(KitImporterKit kit, Material kitMat) => kitMat
        .Set("_NameYOffset", Decimal(kit.NameYOffset, 0.0198f))
        .Set("_NameXScale", 0.866f)
        .Set("_NameYScale", Decimal(kit.NameYScale, 2))
        .Set("_NumberOffset", Decimal(kit.NumberYOffset, 0.026f))
        .Set("_NumberXScale", Decimal(kit.NumberXScale, 1.3f))
        .Set("_NumberYScale", Decimal(kit.NumberYScale, 1.194f))
        .Set("_NumberXOffsetShorts", Decimal(kit.NumberXOffsetShorts, -0.015f))
        .Set("_NumberYOffsetShorts", Decimal(kit.NumberYOffsetShorts, -0.015f))
        .Set("_NumberXScaleShorts", Decimal(kit.NumberXScaleShorts, 1.1f))
        .Set("_NumberYScaleShorts", Decimal(kit.NumberYScaleShorts, 0.8f));

    /// <summary>The texture's path without its ending.</summary>
    internal static string MaterialNameOf(string texturePath) => texturePath[..Math.Max(0, texturePath.Length - ".png".Length)];

    private static float Decimal(string text, float otherwise) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value : otherwise;
}
