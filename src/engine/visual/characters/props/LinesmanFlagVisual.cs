/*
 * Swaps a cloth flag for a static one and back; each method shows one object and hides the other.
 */
namespace Assets.Character;

public sealed class LinesmanFlagVisual : Component
{
    public required SceneObject ClothFlag, StaticFlag;

    public void SetClothFlag()
    {
        ClothFlag.SetActive(true);
        StaticFlag.SetActive(false);
    }

    public void SetStaticFlag()
    {
        ClothFlag.SetActive(false);
        StaticFlag.SetActive(true);
    }
}
