using System.Numerics;

namespace Content;

/// <summary>One end of a camera's move. With somebody to follow or to look at, place or aim count from his feet.</summary>
internal readonly record struct View(Vector3 Place, Vector3 Aim, float Degrees)
{
    /// <summary>Of a person, aimed at a height of his body.</summary>
    public View(float x, float y, float z, float degrees, float aimHeight = 1.15f)
        : this(new Vector3(x, y, z), new Vector3(0, aimHeight, 0), degrees) { }
}
