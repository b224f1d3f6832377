/*
 * Keeps a list of instances for each template, with _Prefab, PoolSizes and _Pools matched by
 * index. Templates come in through Serve, Initialise then fills the pools, and Get lends an
 * instance by switching its object on. An instance counts as free while its object is inactive, so
 * switching it off is all it takes to return it.
 */
namespace Zavo;

/// <summary>Makes the objects of all effects before the match and lends them out.</summary>
public sealed class SpecialAbilityObjectPool : Component
{
    private static readonly Vector3 outOfSight = new(1000);

    private readonly List<SpecialEffectPrefab> _Prefab = [];
    private readonly List<int> PoolSizes = [];

    public readonly List<List<SpecialEffectPrefab>> _Pools = [];

    public void Serve(SpecialEffectPrefab template, int size)
    {
        _Prefab.Add(template);
        PoolSizes.Add(size);
    }

    public void Initialise()
    {
        for (int pool = 0; pool < _Prefab.Count; pool++)
        {
            _Pools.Add([]);
            for (int i = 0; i < PoolSizes[pool]; i++)
                IncreasePool(pool).OnSceneLoad();
        }
        // Each is drawn once where nobody looks, so that its first use does not stall.
        foreach (SpecialEffectPrefab template in _Prefab)
        {
            SceneObject shown = Get(template)!.Object;
            shown.Position = outOfSight;
            SeController.instance.RunafterTime(1, () => shown.SetActive(false));
        }
    }

    public SpecialEffectPrefab? Get(SpecialEffectPrefab obj)
    {
        int pool = _Prefab.IndexOf(obj);
        if (pool < 0)
            return null;
        // When all are lent out the pool grows by one, so only an unknown template yields null.
        SpecialEffectPrefab free = _Pools[pool].Find(static effect => !effect.Object.ActiveSelf) ?? IncreasePool(pool);
        // Set anew on each loan, since OverrideActiveTime may have changed it during the last one.
        free.ActiveTime = obj.ActiveTime;
        free.Object.SetActive(true);
        return free;
    }

    public SpecialEffectPrefab IncreasePool(int specifiedPool)
    {
        _Pools[specifiedPool].Add(_Prefab[specifiedPool].Instantiate(Object));
        return _Pools[specifiedPool][^1];
    }
}
