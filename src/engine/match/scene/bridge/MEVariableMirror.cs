namespace ME;

/// <summary>Named outcomes that the engine announces ahead of the picture, such as "IsNextGoal".</summary>
public class MEVariableMirror
{
    private readonly Dictionary<string, MirrorVariable<object?>> variablesToMirror = [];
    private readonly Dictionary<string, Type> mirrorVarTypeDict = [];
    private bool init;

    public void SetupMirror()
    {
        foreach (string id in (string[])["IsNextSave", "IsNextPost", "IsNextMiss", "IsNextGoal", "IsNextSet"])
            AddMirrorVariable(id, false, typeof(bool));
        init = true;
    }

    /// <summary>A variable that exists keeps its value and type.</summary>
    public void AddMirrorVariable(string id, object? value, Type valueType)
    {
        if (mirrorVarTypeDict.TryAdd(id, valueType))
            variablesToMirror.Add(id, new MirrorVariable<object?>(value));
    }

    public MirrorVariable<object?> GetMirrorVariable(string id)
    {
        if (!init)
            SetupMirror();
        return variablesToMirror[id];
    }

    public Type GetTypeofMirror(string id)
    {
        if (!init)
            SetupMirror();
        return mirrorVarTypeDict[id];
    }
}
