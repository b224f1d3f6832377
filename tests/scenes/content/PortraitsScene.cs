/*
 * Fills a grid of eight columns with 32 portraits of made-up players, giving four rows.
 */
using Platform;

namespace Content;

/// <summary>Every way of wearing hair and beard, as portraits.</summary>
public sealed class PortraitsScene : TestScene
{
    public override void Build(Scene scene)
    {
        var faces = new Grid { Columns = 8, Gap = 16 };
        for (int i = 0; i < 32; i++)
        {
            // Remainders run through the looks at different paces, each plus one so that numbering
            // starts at 1. For i = 7: skin 2, hair colour 8, style 8, facial hair 35 % 6 + 1 = 6.
            var player = new ME.Data.PlayerData
            {
                id = i * 31 + 5, skinColour = i % 6 + 1, hairColour = i % 8 + 1, hairStyle = i % 12 + 1,
                facialHair = i * 5 % 6 + 1,
            };
            faces.AddChild(new Panel
            {
                Content = [new Image(Portrait.Make(player, Colour.Hex("#B3202C"), Colour.White)) { Height = 224 }],
            });
        }
        scene.Add(new Widget { Content = [new Ground(), new Widget { Margin = 32, Content = [faces] }] });
    }
}
