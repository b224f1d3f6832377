/*
 * Prepares a scene in which figures and a ball can be shown with no match running. PutUp resets
 * the match statics, loads the scenery and the movement library, registers its own handlers for
 * time and kits, and adds a camera that follows the ball. AddFigure makes one dressed player with
 * locomotion on his rig.
 */
using Assets.Character;
using static Assets.Character.PlayerModelStaticData;

namespace VisualEngine;

/// <summary>A ground without a match, on which the developers' tools show figures and a ball.</summary>
public static class PlaybackStage
{
    /// <summary>Gives the ball.</summary>
    public static SceneObject PutUp(Scene scene)
    {
        MatchStatics.Reset();
        foreach (string piece in (string[])["Stadium", "PitchExtras", "CharacterTools"])
            Resources.Instantiate(piece, scene.Root)!.Name = piece;
        AnimationLibraryService.Create(scene.Root, MovementAssets.Load()!);
        // With no match to supply a time, it is fixed at 0.
        MatchdayData.instance.GetMatchSimTimeHandler.Register(static () => 0);
        MatchdayData.instance.GetTeamKitLogoHandler.Register(static player => ((Material)player.Material).TakeFrom(
            player.Team == TeamID.HOME ? Kit("#B3202C", "#F4F6FA") : Kit("#1D4ED8", "#FFC857")));
        SceneObject ball = Resources.Instantiate("MatchBall", scene.Root)!;
        SceneObject eye = scene.Add(new SceneObject("Camera"));
        eye.Add(new StageCamera { Ball = ball });
        eye.Add(new Camera { FieldOfViewDegrees = 32 });
        return ball;
    }

    /// <summary>A figure that playback can move. Its clips are played on the rig inside it.</summary>
    public static SceneObject AddFigure(Scene scene, string name, TeamID side, int number, Vector3 place)
    {
        CharacterData.Type kind = side == TeamID.HOME ? CharacterData.Type.HOME_PLAYER : CharacterData.Type.AWAY_PLAYER;
        // The number also picks the looks, so they can be repeated: 11 gives skin colour 2, hair
        // style 1 and hair colour 5.
        SceneObject figure = PlayerModelController.Instance.GenerateMatchPlayer(new Appearance(kind)
        {
            KitName = name, KitNumber = number,
            SkinColour = number % 5 + 1, HairStyle = number % 11 + 1, HairColour = number % 7 + 1,
        });
        SceneObject rig = PlayerVisuals.Generate(figure, 1.8f).playerAnimObject;
        // M22 is the rig's vertical scale as long as the rig is not tilted.
        MovementAssets.Load()!.AddLocomotion(rig, size: rig.WorldMatrix.M22);
        figure.Name = name;
        figure.SetParent(scene.Root);
        // Set after the parent, so that the figure ends up at the given place whatever the new
        // parent did to it.
        figure.Position = place;
        return figure;
    }

    /// <summary>
    /// Two colours make a whole kit: the socks repeat the shirt, and the second shirt colour
    /// repeats the shorts.
    /// </summary>
    public static Material Kit(string shirt, string shorts) =>
        new Material("Kit").Set(KitTexId, Resources.Load<Makers.MakeKit>(Makers.Kit)!(new KitLook
        {
            Shirt = Colour.Hex(shirt), SecondShirt = Colour.Hex(shorts), Socks = Colour.Hex(shirt), Shorts = Colour.Hex(shorts),
        }));
}
