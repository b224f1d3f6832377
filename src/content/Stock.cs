using System.Runtime.CompilerServices;

namespace Content;

/// <summary>The meshes and movements that are worked out once and then kept.</summary>
public static class Stock
{
    private static readonly Type[] stores = [typeof(PackModel), typeof(Ball), typeof(Movements)];

    /// <summary>For an idle processor; else the first pack and the first match would wait for them.</summary>
    public static void Fill()
    {
        foreach (Type store in stores)
            RuntimeHelpers.RunClassConstructor(store.TypeHandle);
        Characters.Carve();
        Grass.Cut(0);
    }
}
