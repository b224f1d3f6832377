namespace ME.Data;

/// <summary>A seam that the host fills with one function that answers; unset it gives the type's default.</summary>
public sealed class DelegateHandlerOut<ReturnType>
{
    public delegate ReturnType Delegate();

    private Delegate? handler;

    public DelegateHandlerOut() { }

    public DelegateHandlerOut(Delegate? del) => Register(del);

    public bool IsSet => handler != null;

    public void Register(Delegate? del) => handler = del;

    public ReturnType Execute()
    {
        if (handler != null)
            return handler();
        Log.Error(DelegateHandlerVoid.Unset);
        return default!;
    }
}
