namespace VisualEngine;

public struct VECharacter
{
    public VEACharacterType Type;
    public int ID;
    public SceneObject? visual;
}
