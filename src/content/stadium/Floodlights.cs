using System.Numerics;
using Platform;

namespace Content;

/// <summary>Four masts behind the corners, their lamps towards the middle.</summary>
public static class Floodlights
{
    private const float Height = 38;

    public static SceneObject Make()
    {
        var masts = new MeshBuilder { Colour = Colour.Hex("#8E98A8") };
        var lamps = new MeshBuilder { Colour = new Colour(1, 0.99f, 0.94f) };
        foreach ((int x, int z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
        {
            Vector3 foot = new(x * (StandPlan.HalfX + 20), 0, z * (StandPlan.HalfZ + 20)), top = foot + new Vector3(0, Height, 0);
            Quaternion turn = Rotations.Look(new Vector3(0, 4, 0) - top, Vector3.UnitY);
            masts.Place = Matrix4x4.Identity;
            masts.Bar([foot, top], 0.45f, 8);
            masts.Place = lamps.Place = Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(top);
            masts.Box(new Vector3(0, 0, -0.3f), new Vector3(7.6f, 4.4f, 0.4f));
            for (int row = 0; row < 4; row++)
            {
                for (int column = 0; column < 7; column++)
                    lamps.Box(new Vector3((column - 3) * 1.05f, (row - 1.5f) * 1.05f, 0), new Vector3(0.78f, 0.78f, 0.2f));
            }
        }
        var floodlights = new SceneObject("Floodlights");
        floodlights.Add(new MeshModel(masts.Build("masts"), new Material("Matte")) { CastsShadow = false });
        floodlights.Add(new MeshModel(lamps.Build("lamps"), new Material("Plain")) { CastsShadow = false });
        return floodlights;
    }
}
