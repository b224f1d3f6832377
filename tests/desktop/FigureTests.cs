/*
 * Makes a crowd of 10,000 and checks its count and its stands' meshes, whose 40,000 vertices are
 * four for each seat.
 */
using Content;
using Platform;

public class FigureTests
{
    [Fact]
    public void ExactlyTheWantedNumberFindsASeat()
    {
        SceneObject crowd = Crowd.Make(10_000, [Colour.White], [Colour.Black]);
        Assert.Equal(10_000, crowd.Get<Crowd>()!.Count);
        List<MeshModel> stands = [];
        crowd.CollectInChildren(stands);
        Assert.Equal(40_000, stands.Sum(static stand => stand.Mesh.Vertices.Length));
    }
}
