/*
 * Holds the clip catalogue for a match and answers searches by tag or name, leaving the matching
 * itself to AnimationLibraryUtils. Create builds a scene object with the companion stores and this
 * component, whose creation hook registers it as the single instance. Others reach it through
 * Instance, which may be null, or Required, which throws instead. After Cleanup the catalogue is
 * gone, and a search on a reference still held throws.
 */
namespace VisualEngine;

/// <summary>The match's way to the clip catalogue.</summary>
public sealed class AnimationLibraryService(AnimationMetaDataCollectionStandalone collection) : Component
{
    /// <summary>
    /// Static and kept beyond the match, so it is emptied only when the registered component
    /// unregisters itself.
    /// </summary>
    [ME.OutlivesMatch]
    private static AnimationLibraryService? s_Instance;

    /// <summary>
    /// Null only after Cleanup; read it through Catalogue, which turns that state into a clear
    /// error.
    /// </summary>
    private AnimationMetaDataCollectionStandalone? m_AnimationMetaDataCollectionStandalone = collection;

    public static AnimationLibraryService? Instance => s_Instance;

    /// <summary>The library for those who cannot work without one.</summary>
    internal static AnimationLibraryService Required =>
        s_Instance ?? throw new InvalidOperationException("The scene has no animation library; create one before the match.");

    private AnimationMetaDataCollectionStandalone Catalogue => m_AnimationMetaDataCollectionStandalone
        ?? throw new InvalidOperationException("The animation library was searched after its clean-up.");

    /// <summary>Puts the library into a scene, together with the stores of turns, ball paths and body masks.</summary>
    public static AnimationLibraryService Create(SceneObject parent, MovementAssets assets)
    {
        // All four components share one holder, so they live and go together. The turns and ball
        // paths are copied into new collections, while the catalogue is passed on as it is.
        SceneObject holder = parent.AddChild(new SceneObject("AnimationLibrary"));
        holder.Add(new TurnAnimationStore { Turns = [.. assets.Turns] });
        holder.Add(new AnimatedBallPathManager { AllBallPath = [.. assets.BallPaths] });
        holder.Add<AvatarMaskStore>();
        return holder.Add(new AnimationLibraryService(assets.Catalogue));
    }

    public static void RegisterSingleton(AnimationLibraryService instance)
    {
        // The first instance stays registered; a later one only logs an error and is not reachable
        // through Instance.
        if (s_Instance.Exists())
            Debug.LogError("Trying to register more than one instance of AnimationLibraryService");
        else
            s_Instance = instance;
    }

    public static void UnregisterSingleton(AnimationLibraryService instance)
    {
        // The comparison matters when a rejected second instance is destroyed: it must not take
        // the registered one with it.
        if (s_Instance == instance)
            s_Instance = null;
    }

    /// <summary>
    /// This is the catalogue's own list, not a copy, so a caller that changed it would change later
    /// searches and the indices that the multi-character groups hold.
    /// </summary>
    public List<AnimationMetaData> GetMetaDataList() => Catalogue.AnimationMetaDataList;

    public List<MultiCharacterAnimationMetaData> GetMultiCharacterAnimations() => Catalogue.MultiCharacterAnimationMetaDataList;

    /// <summary>
    /// Each call walks the whole catalogue and returns a new list, which the caller may keep or
    /// alter.
    /// </summary>
    public List<AnimationMetaData> FindMatchingAnimations(
        AnimationLibraryTag mandatoryTags, AnimationLibraryTag optionalTags = 0, AnimationLibraryTag excludedTags = 0) =>
        AnimationLibraryUtils.FindMatchingAnimations(GetMetaDataList(), mandatoryTags, optionalTags, excludedTags);

    /// <summary>The first with all of these tags, or the empty record.</summary>
    public AnimationMetaData GetFirstAnimationWithTags(AnimationLibraryTag tags) =>
        GetMetaDataList().Find(record => record.TagContainer.DoesQueryMatch(tags));

    /// <summary>
    /// As with tags, a name that is not found gives the empty record, so the caller has to look at
    /// its Clip.
    /// </summary>
    public AnimationMetaData GetAnimationWithName(string name) =>
        AnimationLibraryUtils.FindAnimationWithName(GetMetaDataList(), name);

    public List<T> FindMatchingMultiCharacterAnimations<T>(AnimationLibraryTag mandatoryTags, AnimationLibraryTag optionalTags)
        where T : struct, IMultiCharacterQueryMatch =>
        AnimationLibraryUtils.FindMatchingMultiCharacterAnimations<T>(
            GetMetaDataList(), GetMultiCharacterAnimations(), mandatoryTags, optionalTags);

    /// <summary>
    /// The reference is dropped before the object is destroyed, so that searches fail from here on
    /// even through a reference kept elsewhere.
    /// </summary>
    public void Cleanup()
    {
        // The lists stay whole, for the next match plays the same clips.
        m_AnimationMetaDataCollectionStandalone = null;
        Object.Destroy();
    }

    protected override void OnCreated() => RegisterSingleton(this);

    protected override void OnDestroyed() => UnregisterSingleton(this);
}
