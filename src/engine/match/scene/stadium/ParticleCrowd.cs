namespace ME;

/// <summary>
/// One block of spectators: a flat figure on each taken seat. Its four corners lie on the seat, and the shader spreads
/// them towards the camera.
/// </summary>
/// <param name="seats">A corner for each seat, the back row first, since the figures are blended in this order.</param>
public sealed class ParticleCrowd(MeshModel model, Mesh seats) : Component
{
    public Mesh Seats => seats;

    public Material? Material { get => model.Material; set => model.Material = value; }

    /// <summary>The empty seats are spread over the block.</summary>
    public int MaxParticles
    {
        get => model.Mesh.Vertices.Length / 4;
        set => Fill(Math.Clamp(value, 0, seats.Vertices.Length));
    }

    private void Fill(int count)
    {
        var corners = new Vertex[count * 4];
        int[] triangles = new int[count * 6];
        var random = new Random(seats.Vertices.Length);
        for (int seat = 0, taken = 0; taken < count; seat++)
        {
            if (random.Next(seats.Vertices.Length - seat) >= count - taken)
                continue;
            int first = taken * 4;
            for (int i = 0; i < 4; i++)
                corners[first + i] = seats.Vertices[seat] with { Uv = new Vector2(i < 2 ? 0 : 1, i is 1 or 2 ? 1 : 0) };
            ((ReadOnlySpan<int>)[first, first + 1, first + 2, first, first + 2, first + 3]).CopyTo(triangles.AsSpan(taken++ * 6));
        }
        model.Mesh.Set(corners, triangles);
    }
}
