namespace ME.Data;

/// <summary>A seam that the host fills with one function; registering again replaces it.</summary>
public sealed class DelegateHandlerVoid
{
    internal const string Unset = "Handler not set! Ensure Register() is called first.";

    public delegate void Delegate();

    private Delegate? handler;

    public DelegateHandlerVoid() { }

    public DelegateHandlerVoid(Delegate? del) => Register(del);

    public void Register(Delegate? del) => handler = del;

    public void Execute()
    {
        if (handler == null)
            Log.Error(Unset);
        else
            handler();
    }
}
