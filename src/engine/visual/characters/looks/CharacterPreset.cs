namespace Assets.Character;

/// <summary>What the generator cannot work out of a face: its shape, its material and the tints of the skin.</summary>
public sealed class CharacterPreset
{
    public enum PresetID
    {
        Individual0, Individual1, Individual2, Individual3, Individual4, Individual5, Individual6, Individual7, Individual8,
        Individual9, Individual10, Individual11, White, Pale, Brown, DarkBrown, Black, Olive, Unknown, Default,
    }

    private const string HeadTexture = "Texture2D_0f17acb2594840778d4ea6e5ec795748";

    private static readonly int[] indexIncreases = [15, 25, 60];

    public PresetID ID;
    public List<BlendShape> BlendShapes = [];
    public Material? Material;
    public Picture? Texture;
    public string? HeadTint, BodyTint;
    public int RandomIndex;

    public CharacterPreset() { }

    /// <summary>All but the texture. The shapes are the copy's own, or varying one face would change all of its preset.</summary>
    public CharacterPreset(CharacterPreset other)
    {
        (ID, RandomIndex, HeadTint, BodyTint) = (other.ID, other.RandomIndex, other.HeadTint, other.BodyTint);
        (BlendShapes, Material) = ([.. other.BlendShapes], other.Material);
    }

    public List<BlendShape> GetBlendShapes() => BlendShapes;
    public Colour GetHeadColour() => ColorExtensions.HexToColour(HeadTint);
    public Colour GetBodyColour() => ColorExtensions.HexToColour(BodyTint);
    public Material? GetMaterial() => Material;
    public Picture? GetTexture() => Texture;
    public int GetAdditionalBlendValue() => RandomIndex;

    public void SetTexture(Picture? texture) => Texture = texture;

    public void SetTexture(Material material)
    {
        if (Texture != null)
            material.Set(HeadTexture, Texture);
    }

    public void RandomiseBlendshapes(int playerID)
    {
        int[] values = ShapeValuesOf(playerID, BlendShapes.Count);
        for (int i = 0; i < values.Length; i++)
            BlendShapes[i] = BlendShapes[i] with { Value = values[i] };
    }

    /// <summary>Faces have a generator of their own: seeding the shared one would make grass and flags repeat.</summary>
    public static int[] ShapeValuesOf(int playerID, int shapeCount)
    {
        var own = new Random(playerID);
        int[] values = new int[shapeCount];
        foreach (int increase in indexIncreases)
        {
            int shape = own.Next(-1, shapeCount);
            if (shape >= 0)
                values[shape] += increase;
        }
        return values;
    }
}
