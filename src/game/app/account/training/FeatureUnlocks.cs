namespace Zavo;

public class FeatureUnlocks<T> : FeatureUnlocksBase where T : new()
{
    public T FeatureObject = new();
}
