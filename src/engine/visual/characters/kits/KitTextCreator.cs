namespace Assets.Character;

/// <summary>Names and numbers for shirts. Each is drawn once and shared by all who wear it.</summary>
public sealed class KitTextCreator : Component
{
    public enum TextType { Name, Number, ShortsNumber }

    public const int DEFAULT_DIMENSION = 4;

    public static readonly Vector2 KIT_NAME_DIMENSIONS = new(256, 64);
    public static readonly Vector2 KIT_NUMBER_DIMENSIONS = new(128, 128);
    public static readonly Vector2 KIT_SHORTS_NUMBER_DIMENSIONS = new(64, 64);

    /// <summary>What a text looks like until it is drawn: nothing, or a coloured square would stand on the shirt.</summary>
    public static readonly Colour zero = Colour.Clear;

    public static bool DisplayPlayerNames = true;

    private static KitTextCreator? instance;

    public RenderTextureGenerator? nameGenerator, numberGenerator, shortsNumberGenerator;

    private readonly Dictionary<string, Picture> nameCache = [], numberCache = [];

    public static KitTextCreator? Instance => instance.Exists() ? instance : instance = Scenes.FindFirst<KitTextCreator>();

    public void RequestName(string name, Material destination)
    {
        string text = DisplayPlayerNames ? name : "";
        destination.Set("_PlayerName", Cached(nameCache, text, nameGenerator!, TextType.Name, text, Colour.White, Colour.Black));
    }

    public void RequestNumber(int number, Material destination)
    {
        string text = number.ToString();
        Picture texture = Cached(numberCache, text, numberGenerator!, TextType.Number, text, Colour.White, Colour.Black);
        destination.Set("_PlayerNumber", texture).Set("_PlayerShortsNumber", texture);
    }

    public void RequestName(string name, Material destination, string materialKeyword, Colour textColour, Colour outlineColor)
    {
        if (nameGenerator == null)
        {
            Log.Error($"Failed to generate: {name}. No name generator has been assigned to {Object.Name}!");
            return;
        }
        string text = DisplayPlayerNames ? name : "", key = $"{text}{textColour}{outlineColor}";
        destination.Set(materialKeyword, Cached(nameCache, key, nameGenerator, TextType.Name, text, textColour, outlineColor));
    }

    public void RequestNumber(
        RenderTextureGenerator? generator, TextType type, int number, Material destination, string materialKeyword,
        Colour textColour, Colour outlineColor)
    {
        if (generator == null || generator != numberGenerator && shortsNumberGenerator == null)
        {
            Log.Error($"Failed to generate: {number}. No number generator has been assigned to {Object.Name}!");
            return;
        }
        string key = $"{type}{number}{textColour}{outlineColor}";
        destination.Set(materialKeyword, Cached(numberCache, key, generator, type, number.ToString(), textColour, outlineColor));
    }

    /// <summary>Gives the texture at once; the generator fills it in a later frame.</summary>
    public Picture RequestTexture(RenderTextureGenerator generator, TextType type, string text,
        Colour textColour, Colour outlineColour)
    {
        var texture = new DrawnPicture(
            DEFAULT_DIMENSION, DEFAULT_DIMENSION,
            static painter => painter.Box(new Rect(0, 0, DEFAULT_DIMENSION, DEFAULT_DIMENSION), zero));
        bool useOutline = Vector4.DistanceSquared(Channels(textColour), Channels(outlineColour)) >= 1e-10f;
        generator.RequestTexture(text, GetTextureDimensions(type), texture, textColour, useOutline, outlineColour);
        return texture;

        static Vector4 Channels(Colour colour) => new(colour.R, colour.G, colour.B, colour.A);
    }

    public static Vector2 GetTextureDimensions(TextType type) => type switch
    {
        TextType.Name => KIT_NAME_DIMENSIONS,
        TextType.Number => KIT_NUMBER_DIMENSIONS,
        _ => KIT_SHORTS_NUMBER_DIMENSIONS,
    };

    public static void CleanupGeneratedTextures()
    {
        Instance?.numberCache.Clear();
        Instance?.nameCache.Clear();
    }

    private Picture Cached(
        Dictionary<string, Picture> cache, string key, RenderTextureGenerator generator, TextType type,
        string text, Colour colour,
        Colour outline) =>
        cache.TryGetValue(key, out Picture? known) ? known : cache[key] = RequestTexture(generator, type, text, colour, outline);
}
