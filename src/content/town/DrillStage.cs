using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>A strip of grass with two rows of cones, and a footballer who knows one exercise for each kind of training.</summary>
internal static class DrillStage
{
    public static SceneObject Make()
    {
        var stage = new SceneObject("TrainingCutscene");
        var ground = new MeshBuilder();
        for (int z = -60; z < 90; z += 3)
        {
            ground.Colour = Colour.Hex(z % 2 == 0 ? "#48A85C" : "#3E9B53");
            ground.Quad(new(-120, 0, z), new(-120, 0, z + 3), new(40, 0, z + 3), new(40, 0, z));
            ground.Colour = Colour.Hex("#FF8A3C");
            foreach (int side in (int[])[-1, 1])
                ground.Ball(new Vector3(side * 1.3f, 0, z), new Vector3(0.14f, 0.2f, 0.14f), 8, 4);
        }

        stage.AddChild(new SceneObject("Ground"))
            .Add(new MeshModel(ground.Build("Drill"), new Material("Lit")) { CastsShadow = false });
        stage.Add(
            new Daylight { ShadowReach = 8, HazeDistance = 120, TowardsSun = Vector3.Normalize(new Vector3(0.5f, 0.6f, 0.5f)) });
        stage.AddChild(new SceneObject("Main Camera")).Add(new Camera());

        SceneObject player =
            stage.AddChild(Figure.Make(PersonLook.Of(new ME.Data.PlayerData { height = 1.8f }), new KitLook(), isNear: true));
        player.Name = "Player";
        Mover mover = player.Add(new Mover());
        player.Add(new ObjectClipPlayer(
            Exercise("Attacking", Movements.Kick), Exercise("Defending", Movements.Jog), Exercise("GoalKeeper", Movements.Cheer),
            Exercise("Technical", Movements.Walk), Exercise("Physical", Movements.Sprint)));
        return stage;

        ObjectClip Exercise(string name, Clip movement) => new ObjectClip(name, 1).Call(0, () => mover.Play(movement));
    }
}
