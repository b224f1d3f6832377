namespace ME;

/// <summary>Named outcome variables that the engine announces ahead of the picture, such as "IsNextGoal".</summary>
public class MEVariableMirror
{
    private readonly Dictionary<string, MirrorVariable<object?>> variables = [];

    /// <summary>Creates the variable only when it is absent.</summary>
    public void AddMirrorVariable(string name, object? value, Type? type = null)
    {
        if (!variables.ContainsKey(name))
            variables.Add(name, new MirrorVariable<object?>(value));
    }

    public MirrorVariable<object?>? GetMirrorVariable(string name) => variables.GetValueOrDefault(name);

    public void Clear() => variables.Clear();
}
