namespace Zavo;

public sealed class AppDelegates : BaseDelegates<AppDelegates>
{
    public Func<float, Colour>? GetFitnessTextColor;
}
