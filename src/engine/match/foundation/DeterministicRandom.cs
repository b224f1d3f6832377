namespace ME;

/// <summary>
/// The seeded source of chance. Its whole state is <see cref="seed"/>, so the number of draws each operation takes
/// is as binding as its result.
/// </summary>
public class DeterministicRandom(int seed)
{
    public const int a = 16807;
    public const int m = 2147483647;
    public const int q = 127773;
    public const int r = 2836;

    public int seed = seed;
    public int frig;
    [NotCarried] public v3d singleUseV3D;
    [NotCarried] public float singleUseAng;
    public float[] randZoneTriangleAreas = new float[12];
    public float currentZoneTriangleArea;
    public float randZoneTotalZoneArea;
    public int randZoneTotalTris;
    public int randZoneTriIndex;

    public int Next()
    {
        int t = a * (seed % q) - r * (seed / q);
        if (t < 0)
            t += m;
        else if (t == 0)
            t = frig++;
        return seed = t;
    }

    public int getSeed() => seed;

    public void setSeed(int seed) => this.seed = seed;

    /// <summary>Below <paramref name="max"/>; 0 asks for the raw draw and -1 for 0, each at the price of one draw.</summary>
    public int Int(int max)
    {
        int n = Next();
        return max switch
        {
            0 => n,
            -1 => 0,
            _ => n % max,
        };
    }

    public float Float() => Next() % 999999 / 1000000.0f;

    public int Toss(float chance) => Float() < chance ? 1 : -1;

    /// <summary>One element; an empty list takes no draw.</summary>
    public T? list<T>(IReadOnlyList<T> list)
    {
        if (list.Count > 0)
            return list[Next() % list.Count];
        Log.Error("Zero length list in rand.list()?");
        return default;
    }

    public string list(IReadOnlyList<string> list) => list<string>(list) ?? "";

    public float minMax(float min, float max) => (max - min) * Float() + min;

    /// <summary>Around 0, the narrower the more draws.</summary>
    public float bellCurve(int n)
    {
        float sum = 0;
        for (int i = 0; i < n; i++)
            sum += Float();
        return sum / n - 0.5f;
    }

    public v3d randXY(float scale)
    {
        float angle = Float() * MathF.PI * 2;
        return new v3d(Maths.Cos(angle) * scale, Maths.Sin(angle) * scale, 0);
    }

    public v3d randXYSingleUse(float scale)
    {
        singleUseAng = Float() * MathF.PI * 2;
        singleUseV3D.vx = Maths.Cos(singleUseAng) * scale;
        singleUseV3D.vy = Maths.Sin(singleUseAng) * scale;
        return singleUseV3D;
    }

    public Vector2 randInTriangle(Vector2 vertA, Vector2 vertB, Vector2 vertC)
    {
        float u = Float();
        float v = Float();
        if (u + v > 1)
            (u, v) = (1 - u, 1 - v);
        return vertA * u + vertB * v + vertC * (1 - u - v);
    }

    /// <summary>A point of a surface given as a triangle strip of 3 to 14 vertices.</summary>
    public Vector2 randPointInMesh(Vector2[] verts, int vertCount)
    {
        randZoneTotalTris = vertCount - 2;
        randZoneTotalZoneArea = 0;
        for (int i = 0; i < randZoneTotalTris; i++)
        {
            randZoneTriangleAreas[i] = cGameutil.AreaOfTriangle(verts[i], verts[i + 1], verts[i + 2]);
            randZoneTotalZoneArea += randZoneTriangleAreas[i];
        }
        for (int i = 0; i < randZoneTotalTris; i++)
            randZoneTriangleAreas[i] /= randZoneTotalZoneArea;

        randZoneTotalZoneArea = Float();
        randZoneTriIndex = randZoneTotalTris - 1;
        for (int i = 0; i < randZoneTotalTris; i++)
        {
            currentZoneTriangleArea = randZoneTriangleAreas[i];
            if (!(randZoneTotalZoneArea >= currentZoneTriangleArea))
            {
                randZoneTriIndex = i;
                break;
            }
            randZoneTotalZoneArea -= currentZoneTriangleArea;
        }
        return randInTriangle(verts[randZoneTriIndex], verts[randZoneTriIndex + 1], verts[randZoneTriIndex + 2]);
    }
}
