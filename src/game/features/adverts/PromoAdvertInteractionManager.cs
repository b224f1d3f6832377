/*
 * Keeps a record per promotion ID, loaded from the settings on construction and written back whole
 * after each change. Questions about an unknown ID get 0 or false and add nothing, while changes
 * go through RecordOf, which creates the record when needed.
 */
namespace Zavo;

/// <summary>How often each promotion was seen on this machine, and which the user wants no more of.</summary>
public sealed class PromoAdvertInteractionManager
{
    private const string Setting = "prefpromoadverts";

    private Dictionary<short, PromoAdvertInteraction> promoAdvertInteractions = [];

    public PromoAdvertInteractionManager() => RestoreFromSettings();

    public bool IsAdDisabledByUser(short promoId) => promoAdvertInteractions.GetValueOrDefault(promoId)?.DoNotShowAgain == true;

    public int GetNumberOfAdViews(short promoId) => promoAdvertInteractions.GetValueOrDefault(promoId)?.ViewCount ?? 0;

    public void DontShowAdvertAgain(short promoId)
    {
        RecordOf(promoId).DoNotShowAgain = true;
        PersistToSettings();
    }

    public void IncrementNumberOfAdViews(short promoId)
    {
        RecordOf(promoId).IncrementViewCount();
        PersistToSettings();
    }

    /// <summary>
    /// Replaces the records in memory; when nothing is stored the dictionary starts empty rather
    /// than null.
    /// </summary>
    public void RestoreFromSettings() =>
        promoAdvertInteractions = SettingsStoreSerializer.Load<Dictionary<short, PromoAdvertInteraction>>(Setting) ?? [];

    public void PersistToSettings() => SettingsStoreSerializer.Save(Setting, promoAdvertInteractions);

    private PromoAdvertInteraction RecordOf(short promoId)
    {
        // TryAdd leaves an existing record alone, so its count and refusal survive.
        promoAdvertInteractions.TryAdd(promoId, new PromoAdvertInteraction());
        return promoAdvertInteractions[promoId];
    }
}
