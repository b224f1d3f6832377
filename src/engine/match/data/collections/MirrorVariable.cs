namespace ME;

/// <summary>A value that tells a listener each time it is set.</summary>
public sealed class MirrorVariable<T>(T initialValue)
{
    private T variableValue = initialValue;
    public Action? OnValueSet;

    public T GetVariable() => variableValue;

    public void SetValue(T newValue)
    {
        variableValue = newValue;
        OnValueSet?.Invoke();
    }
}
