using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// The light that things keep from the lawn: their shadows, and the soft dark below people that holds them to the ground where
/// the sun doesn't reach. Shadows are looked for only where some can lie, which is much cheaper than all over the lawn.
/// </summary>
internal sealed class LawnShade : FacingModel
{
    private const float Height = 0.012f;
    private const int Columns = (int)(2 * Grass.HalfX), Rows = (int)(2 * Grass.HalfZ);

    /// <summary>The cosine of the widest angle from the middle of a view at which something may still be seen.</summary>
    private const float WidestView = 0.55f;

    private static readonly Colour shadow = new(1, 0, 0, 0);

    private readonly List<Skeleton> people = [];
    private readonly Dictionary<Model, int[]> still = [];
    private readonly int[] marked = new int[Columns * Rows];
    private readonly Action<int> mark;
    private Vector3 sun, eye, ahead;
    private int round;

    public LawnShade()
    {
        Material = new Material("Shade") { Queue = Material.BackdropQueue, IsTwoSided = true, Darkens = true };
        mark = Mark;
    }

    public override (Vector3 Centre, float Radius) Bounds => (Object.Position, Grass.HalfX + Grass.HalfZ);

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        (this.eye, ahead) = (eye, Vector3.Cross(right, up));
        round++;
        people.Clear();
        Daylight light = Daylight.Current;
        if (sun != light.TowardsSun)
            still.Clear();
        sun = light.TowardsSun;
        for (int i = 0; i < Model.Shown.Count; i++)
        {
            Model model = Model.Shown[i];
            if (!model.CastsShadow)
                continue;
            if (model is SkinnedModel { Skeleton: { } person })
            {
                if (!people.Contains(person))
                    people.Add(person);
            }
            else if (model is MeshModel thing && light.ShadowReach > 0)
                Darken(thing);
        }
        foreach (Skeleton person in people)
        {
            if (IsInView(person.Object.Position))
                Darken(person, light.ShadowReach > 0);
        }
    }

    private bool IsInView(Vector3 place)
    {
        Vector3 way = place - eye;
        return Vector3.Dot(way, ahead) > WidestView * way.Length() - 4;
    }

    private void Darken(Skeleton person, bool hasShadow)
    {
        Vector3 hips = person.WorldPosition(Bone.Hips), chest = person.WorldPosition(Bone.Chest);
        Spot(hips, chest - hips, 0.62f, 0.62f, 0.34f * Shaping.Rise(2.6f, 0.4f, hips.Y));
        Vector3 left = person.WorldPosition(Bone.LeftToes), right = person.WorldPosition(Bone.RightToes);
        DarkenUnder(person.WorldPosition(Bone.LeftFoot), left);
        DarkenUnder(person.WorldPosition(Bone.RightFoot), right);
        if (!hasShadow)
            return;
        Vector3 head = person.WorldPosition(Bone.Head);
        Find(hips, head + Rotations.Normalize(head - chest) * 0.2f, mark);
        Find(hips, left, mark);
        Find(hips, right, mark);
        Find(chest, person.WorldPosition(Bone.LeftHand), mark);
        Find(chest, person.WorldPosition(Bone.RightHand), mark);
    }

    private void DarkenUnder(Vector3 heel, Vector3 toes) =>
        Spot((heel + toes) / 2, toes - heel, 0.3f, 0.19f, 0.6f * Shaping.Rise(0.5f, 0.05f, toes.Y));

    private void Spot(Vector3 at, Vector3 along, float halfLength, float halfWidth, float strength)
    {
        Vector3 way = Rotations.Normalize(along with { Y = 0 }), middle = at with { Y = Height };
        if (way == Vector3.Zero)
            way = Vector3.UnitZ;
        Vector3 side = new Vector3(way.Z, 0, -way.X) * halfWidth;
        way *= halfLength;
        var colour = new Colour(0, 0, 0, strength);
        Add(middle - way - side, middle + way - side, middle + way + side, middle - way + side, colour, colour);
    }

    /// <summary>What stands still has its places worked out once.</summary>
    private void Darken(MeshModel thing)
    {
        if (!still.TryGetValue(thing, out int[]? places))
        {
            var found = new HashSet<int>();
            Matrix4x4 world = thing.Object.WorldMatrix;
            int[] triangles = thing.Mesh.Triangles;
            for (int i = 0; i < triangles.Length; i++)
            {
                int next = i % 3 == 2 ? i - 2 : i + 1;
                Find(Vector3.Transform(thing.Mesh.Vertices[triangles[i]].Position, world),
                    Vector3.Transform(thing.Mesh.Vertices[triangles[next]].Position, world), place => found.Add(place));
            }
            still.Add(thing, places = [.. found.Order()]);
        }
        foreach (int place in places)
            Mark(place);
    }

    /// <summary>The places on which the shadow of a limb between two points can fall.</summary>
    private void Find(Vector3 from, Vector3 to, Action<int> found)
    {
        const float reach = 0.3f + 0.71f;
        Vector2 a = OnLawn(from), b = OnLawn(to), way = b - a;
        float length = MathF.Max(way.LengthSquared(), 1e-6f);
        Vector2 low = Vector2.Min(a, b) - new Vector2(reach), high = Vector2.Max(a, b) + new Vector2(reach);
        for (int row = Math.Max((int)low.Y, 0); row <= Math.Min(high.Y, Rows - 1); row++)
        {
            for (int column = Math.Max((int)low.X, 0); column <= Math.Min(high.X, Columns - 1); column++)
            {
                Vector2 middle = new Vector2(column + 0.5f, row + 0.5f) - a;
                if ((middle - way * Math.Clamp(Vector2.Dot(middle, way) / length, 0, 1)).LengthSquared() < reach * reach)
                    found(row * Columns + column);
            }
        }
    }

    private Vector2 OnLawn(Vector3 at)
    {
        Vector3 fallen = at - sun * (at.Y / sun.Y);
        return new Vector2(fallen.X + Grass.HalfX, fallen.Z + Grass.HalfZ);
    }

    private void Mark(int place)
    {
        if (marked[place] == round)
            return;
        marked[place] = round;
        var corner = new Vector3(place % Columns - Grass.HalfX, Height, place / Columns - Grass.HalfZ);
        if (IsInView(corner))
            Add(corner, corner + Vector3.UnitZ, corner + new Vector3(1, 0, 1), corner + Vector3.UnitX, shadow, shadow);
    }
}
