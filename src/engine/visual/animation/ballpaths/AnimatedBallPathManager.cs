namespace VisualEngine;

public sealed class AnimatedBallPathManager : Component
{
    [ME.OutlivesMatch]
    private static AnimatedBallPathManager? instance;

    public List<AnimatedBallPathSO?> AllBallPath = [];
    public readonly Dictionary<string, int> NameToIndexDict = [];

    public static AnimatedBallPathManager? Instance =>
        instance.Exists() ? instance : instance = Scenes.FindFirst<AnimatedBallPathManager>();

    public AnimatedBallPathData? GetBallPathForAnimation(string animName) =>
        NameToIndexDict.TryGetValue(animName, out int index) ? AllBallPath.ElementAtOrDefault(index)?.ToData() : null;

    /// <summary>The path is found by its name only after <see cref="CreateNameToIndexDictionary"/>.</summary>
    public void AddPath(AnimatedBallPathSO toAdd)
    {
        if (!AllBallPath.Contains(toAdd))
            AllBallPath.Add(toAdd);
    }

    public void RefreshList() => AllBallPath.RemoveAll(path => path == null);

    public void CreateNameToIndexDictionary()
    {
        NameToIndexDict.Clear();
        for (int i = 0; i < AllBallPath.Count; i++)
        {
            if (AllBallPath[i] is { } path)
                NameToIndexDict.TryAdd(path.AnimationBallPathName, i);
        }
    }

    protected override void OnCreated() => CreateNameToIndexDictionary();
}
