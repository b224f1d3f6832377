using Assets.Character;
using Platform;
using VisualEngine;

namespace Content;

/// <summary>People, and what they wear and carry, by the names under which the engine asks for them.</summary>
public static class Characters
{
    public const string Tools = "CharacterTools";

    public static void Register()
    {
        Resources.Register(Tools, MakeTools);
        Resources.Register("GameObjects/Match/QevPlayerCircle", Marker.Make);
        Resources.Register("RefCard", Props.Card);
        Resources.Register("LinesmanFlag", Props.Flag);
        Resources.Register("physioBag", Props.Bag);
        Resources.Register("MatchBall", Ball.Make);
    }

    /// <summary>What a scene needs in order to make characters.</summary>
    public static SceneObject MakeTools()
    {
        var tools = new SceneObject(Tools);
        tools.Add(new KitTextCreator
        {
            nameGenerator = tools.Add(new RenderTextureGenerator { TypeShare = 0.8f }),
            numberGenerator = tools.Add(new RenderTextureGenerator { TypeShare = 1.02f }),
            shortsNumberGenerator = tools.Add(new RenderTextureGenerator { TypeShare = 1.02f }),
        });
        tools.Add(new PlayerModelGenerator { quickPlayer = "QuickPlayer" });
        tools.Add(new PlayerModelController());
        return tools;
    }
}
