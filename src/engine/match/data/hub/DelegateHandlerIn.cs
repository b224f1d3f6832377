namespace ME.Data;

/// <summary>A seam that the host fills with one function that takes a value.</summary>
public sealed class DelegateHandlerIn<ParameterType>
{
    public delegate void Delegate(ParameterType param);

    private Delegate? handler;

    public DelegateHandlerIn() { }

    public DelegateHandlerIn(Delegate? del) => Register(del);

    public bool IsSet => handler != null;

    public void Register(Delegate? del) => handler = del;

    public void Execute(ParameterType param)
    {
        if (handler == null)
            Log.Error(DelegateHandlerVoid.Unset);
        else
            handler(param);
    }
}
