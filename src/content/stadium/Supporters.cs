using System.Numerics;
using ME.Crowds;
using Platform;

namespace Content;

/// <summary>
/// What the supporters bring along: banners for the railings, flags on sticks, sheets over their heads, flares.
/// </summary>
internal static class Supporters
{
    public static SceneObject Make()
    {
        var supporters = new SceneObject("Supporters");
        supporters.Add(new CrowdPyroEffects(Flare) { flaresPerSection = 2 });
        supporters.Add(new FlagPlacementController
        {
            m_flagTemplates =
            [
                new(Flag(3.4f, 1, wave: 0.03f, design: 0), FlagPositioning.TierEdge)
                {
                    m_width = 7, m_forwardsOffset = 1.42f, m_verticalOffset = 0.2f, m_limitedNumber = true, m_maxCanSpawn = 12,
                },
                new(Flag(2, 1, wave: 0.03f, design: 1), FlagPositioning.TierEdge)
                {
                    m_width = 5, m_forwardsOffset = 1.42f, m_verticalOffset = 0.2f, m_limitedNumber = true, m_maxCanSpawn = 12,
                },
                new(Flag(1.9f, 1.25f, wave: 0.3f, design: 2, hasStick: true), FlagPositioning.Random)
                {
                    m_verticalOffset = 3, m_limitedNumber = true, m_maxCanSpawn = 34, m_distanceCheck = true,
                },
                new(OverHeads(Flag(5.5f, 4, wave: 0.14f, design: 1)), FlagPositioning.Random)
                {
                    m_width = 4, m_height = 4, m_verticalOffset = 2.7f, m_limitedNumber = true, m_maxCanSpawn = 4,
                    m_distanceCheck = true,
                },
            ],
        });
        return supporters;
    }

    /// <summary>It looks along z. The shader moves it by metres of wave and paints its design, but not on the stick.</summary>
    private static Func<SceneObject> Flag(float width, float height, float wave, int design, bool hasStick = false)
    {
        MeshBuilder builder = new MeshBuilder().Surface(10, 3, (u, v) => new Vector3((0.5f - u) * width, (v - 0.5f) * height, 0));
        if (hasStick)
        {
            builder.Tint = 0;
            float left = width / 2, right = left + 0.05f, top = height / 2 + 0.06f;
            builder.Quad(new(left, -1.7f, 0), new(left, top, 0), new(right, top, 0), new(right, -1.7f, 0), Vector4.Zero);
        }
        Mesh cloth = builder.Build("flag");
        Material material = new Material("Flag") { IsTwoSided = true }.Set("_Cut", new Vector4(width / height, wave, design, 0));
        return () =>
        {
            var flag = new SceneObject("Flag");
            flag.Add(new MeshModel(cloth, material) { CastsShadow = false });
            flag.Add(new CrowdFlag());
            return flag;
        };
    }

    private static Func<SceneObject> OverHeads(Func<SceneObject> make) => () => make().Add(new MultiRowFlag()).Object;

    private static SceneObject Flare()
    {
        var flare = new SceneObject("Flare");
        flare.Add(new ParticleModel
        {
            Maximum = 26, PerSecond = 7, LifetimeSeconds = 3.2f, Size = 1.7f, Gravity = 0.12f,
            Velocity = new Vector3(0.35f, 1.7f, 0), Spread = new Vector3(0.3f, 0.35f, 0.3f),
            Material = new Material("Flare") { Queue = Material.TransparentQueue, IsTwoSided = true },
        });
        return flare;
    }
}
