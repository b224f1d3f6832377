namespace ME.Data;

/// <summary>A seam that the host fills with one function from a value to an answer; unset it gives the type's default.</summary>
public sealed class DelegateHandlerInOut<ParameterType, ReturnType>
{
    public delegate ReturnType Delegate(ParameterType param);

    private Delegate? handler;

    public DelegateHandlerInOut() { }

    public DelegateHandlerInOut(Delegate? del) => Register(del);

    public bool IsSet => handler != null;

    public void Register(Delegate? del) => handler = del;

    public ReturnType Execute(ParameterType param)
    {
        if (handler != null)
            return handler(param);
        Log.Error(DelegateHandlerVoid.Unset);
        return default!;
    }
}
