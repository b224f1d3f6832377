using System.Numerics;
using Platform;

namespace Zavo.Tests;

public sealed class TownPartsTests : Fresh
{
    [Fact]
    public void Scaffolding_walls_in_all_four_sides_and_becomes_one_mesh_in_its_place()
    {
        SceneObject building = Box("Building", new Vector3(9, 12, 9)), piece = Box("Piece", new Vector3(2, 1, 0.5f));
        building.Position = new Vector3(100, 0, 50);
        SurroundBoundingBox scaffolding = building.Add(new SurroundBoundingBox { objectToSurround = piece });
        scaffolding.CreateSurround();

        // Along x a last piece stands over, along z none does, and ten layers are the most.
        Assert.Equal((5 + 4) * 2 * 10, scaffolding.objectsInstantiated.Count);
        Assert.Equal(new Vector3(100, 0, 49.75f), scaffolding.objectsInstantiated[0].Position);
        Assert.Equal(new Vector3(108, 9, 59.25f), scaffolding.objectsInstantiated[99].Position);

        building.Add<CombineMesh>().CombineMeshes();
        Assert.True(building.ActiveSelf);
        Assert.DoesNotContain(scaffolding.objectsInstantiated, static copy => copy.ActiveSelf);
        Vertex[] whole = building.Get<MeshModel>()!.Mesh.Vertices;
        Assert.Equal(2 * 181, whole.Length);
        Assert.Equal(new Vector3(0, 0, -0.25f), whole[2].Position);
        Assert.Equal(new Vector3(100, 0, 50), building.Position);
    }

    [Theory]
    [InlineData(0, 5, 0, true, 0)]
    [InlineData(0.3f, 0, 0.3f, true, 0)]
    [InlineData(10, 0, 0, false, 9)]
    [InlineData(0, 0, 10, false, 0)]
    public void A_car_turns_towards_its_goal_no_faster_than_it_can(float x, float y, float z, bool isThere, float degrees)
    {
        SceneObject car = Scenes.Persistent.Add(new SceneObject("Car"));
        CarNavigationController steering = car.Add(new CarNavigationController { stopDistance = 0.5f, rotationSpeed = 90 });
        steering.SetDestination(new Vector3(x, y, z));
        Step();

        Assert.Equal(isThere, steering.reachedDestination);
        Assert.Equal(isThere ? 0 : steering.movementSpeed * 0.1f, car.Position.Length(), 0.001f);
        Assert.Equal(degrees, float.RadiansToDegrees(MathF.Atan2(car.Forward.X, car.Forward.Z)), 0.01f);
    }

    private static SceneObject Box(string name, Vector3 size)
    {
        var mesh = new Mesh(name);
        mesh.Set([new Vertex { Position = Vector3.Zero }, new Vertex { Position = size }], [0, 1, 0]);
        SceneObject box = Scenes.Persistent.Add(new SceneObject(name));
        box.Add(new MeshModel(mesh));
        return box;
    }
}
