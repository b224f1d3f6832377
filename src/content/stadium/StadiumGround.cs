/*
 * Registers makers for the pieces, materials and pictures of a ground under the names by which
 * they are requested, so Register has to run before any of them is asked for. The maker behind
 * "Stadium" lays out lawn, apron, dugouts, people, lights and town, but leaves the places of the
 * stands as eight empty anchors. Stands and corners are registered apart, one maker for each
 * level. Evening gives the light that goes with the ground and takes its roof opening from the
 * same StandPlan measures.
 */
using System.Numerics;
using ME;
using ME.Data;
using Platform;
using static Content.StandPlan;

namespace Content;

/// <summary>The place of a match before its stands are put up, and all that the generator asks for by name.</summary>
public static class StadiumGround
{
    /// <summary>
    /// The order matters: Anchor reads an even index as a stand, an odd one as a corner, and half
    /// the index as the number of quarter turns.
    /// </summary>
    private static readonly string[] anchors =
        ["StandN", "CornerNE", "StandE", "CornerSE", "StandS", "CornerSW", "StandW", "CornerNW"];

    public static void Register()
    {
        Resources.Register("Stadium", Make);
        Resources.Register("StadiumSeat", static () => new Material("Matte"));
        Resources.Register("ParticleCrowd",
            static () => new Material("Crowd") { Queue = Material.BackdropQueue, IsTwoSided = true });
        Resources.Register("QuonCrowd/CrowdTex", static () => Spectators.Poses);
        Resources.Register("QuonCrowd/CrowdMask", static () => Spectators.Colours);
        // Each pass of a foreach has its own variable, so every maker keeps its own number; the
        // counter of a for loop would be shared and stand at its last value.
        foreach (int cut in Enumerable.Range(0, 3))
            Resources.Register(StadiumGenerator.RESOURCE_PITCH_PATTERN_PREFIX + cut, () => Grass.Cut(cut));
        // StandPlan looks the level up in tables of nine entries, so the highest level may not
        // exceed 8.
        foreach (int level in Enumerable.Range(0, Stadium.MAX_STAND_LEVEL + 1))
        {
            Resources.Register($"StadiumPieces/CornerLevel{level}", () => Stands.Make(new StandPlan(true, level)));
            Resources.Register($"StadiumPieces/StandLevel{level}", () => Stands.Make(new StandPlan(false, level)));
            // The cameras hang where a second tier would be.
            if (level >= 2)
                Resources.Register($"StadiumPieces/StandLevel{level}T", () => Stands.Make(new StandPlan(false, level, true)));
        }
    }

    /// <summary>
    /// Late afternoon: the sun stands low behind the cameras' left shoulder, and the roofs there shade the grass.
    /// </summary>
    public static Daylight Evening() => new()
    {
        TowardsSun = Vector3.Normalize(new Vector3(-0.70f, 0.48f, -0.53f)),
        Sun = new Colour(1, 0.9f, 0.74f), SunStrength = 1.8f,
        SkyTop = Colour.Hex("#4276BE"), Horizon = Colour.Hex("#DCE2EA"), Bounce = Colour.Hex("#66705C"), SkyStrength = 0.85f,
        RoofOpening = new Vector4(HalfX + RoofFront, HalfZ + RoofFront, Rounding + RoofFront,
            new StandPlan(false, StadiumPiece.MatchLevel).RoofHeight),
    };

    private static SceneObject Make()
    {
        var stadium = new SceneObject("Stadium");
        SceneObject container = stadium.AddChild(new SceneObject("StadiumContainer"));
        for (int position = 0; position < anchors.Length; position++)
            container.AddChild(Anchor(position));
        stadium.AddChild(Pitch.Floor(Grass.Any));
        stadium.AddChild(Pitch.Flags());
        stadium.Part("Apron", Apron(), new Material("Matte"));
        stadium.AddChild(Dugouts.Make());
        stadium.AddChild(Manager.Before(TeamID.HOME));
        stadium.AddChild(Manager.Before(TeamID.AWAY));
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            stadium.Part("Photographers", Bystanders.Photographers(end), new Material("Matte")).CastsShadow = true;
        stadium.AddChild(Floodlights.Make());
        stadium.AddChild(Supporters.Make());
        SceneObject town = stadium.AddChild(new SceneObject("StadiumTownBackground"));
        // The index picks both the name and the eighth of the circle, so the order of these names
        // must follow the angles in Houses. The pieces start hidden.
        foreach ((int i, string side) in ((string[])["E", "SE", "S", "SW", "W"]).Index())
            town.Part("Background" + side, Houses(i), new Material("Matte")).Object.SetActive(false);
        return stadium;
    }

    /// <summary>A stand's lies in the middle of its front, a corner's in the middle of its curve.</summary>
    private static SceneObject Anchor(int position)
    {
        // Positions 2, 3, 6 and 7 have been turned an odd number of quarters, which swaps x and z,
        // so the two half lengths are swapped for them as well.
        bool isEnd = position / 2 % 2 == 1, isCorner = position % 2 == 1;
        float reach = isEnd ? HalfX : HalfZ, half = (isEnd ? HalfZ : HalfX) - Rounding;
        Quaternion turn = Rotations.FromEulerDegrees(new Vector3(0, 180 + position / 2 * 90, 0));
        // Placed as if in front and then turned about the pitch's centre: StandN goes from z =
        // HalfZ to z = -HalfZ. A stand is also stretched from StandLength to the straight part
        // between two roundings; a corner keeps its size.
        return new SceneObject(anchors[position])
        {
            LocalPosition = Vector3.Transform(isCorner ? new Vector3(half, 0, reach - Rounding) : new Vector3(0, 0, reach), turn),
            LocalRotation = turn,
            LocalScale = new Vector3(isCorner ? 1 : 2 * half / StandLength, 1, 1),
        };
    }

    /// <summary>The ground from the lawn's edge outwards; none lies under the lawn, where it would be drawn in vain.</summary>
    private static Mesh Apron()
    {
        var builder = new MeshBuilder();
        // The first corner is repeated at the end, so that the fourth side can also read corner
        // side + 1.
        Vector3[] corners = [new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1), new(-1, 0, -1), new(-1, 0, 1)];
        // Each ring begins where the one before ends; a gap between the figures would be a gap in
        // the ground.
        foreach ((float near, float far, string colour) in (ReadOnlySpan<(float, float, string)>)
            [(0, 2.2f, "#4A515C"), (2.2f, 30, "#454B55"), (30, 300, "#3F5A35")])
        {
            builder.Colour = Colour.Hex(colour);
            for (int side = 0; side < 4; side++)
            {
                // A corner's signs are multiplied by the lawn's half size plus the distance, which
                // gives rings of even width. The distance is added to y too, but the corners' zero
                // cancels it and the ground stays flat.
                builder.Surface(near == 0 ? 16 : 1, 1, (u, v) => Vector3.Lerp(corners[side], corners[side + 1], u)
                    * (new Vector3(Grass.HalfX, 0, Grass.HalfZ) + new Vector3(float.Lerp(near, far, v))));
            }
        }
        return builder.Build("apron");
    }

    /// <summary>An eighth of the town, from behind the guests' end clockwise.</summary>
    private static Mesh Houses(int eighth)
    {
        var builder = new MeshBuilder();
        // Seeded with the eighth, so a piece gets the same houses each time it is made.
        var random = new Random(eighth);
        // Nine houses 5 degrees apart fill the 45 degrees of an eighth.
        for (int i = 0; i < 9; i++)
        {
            float height = 6 + random.NextSingle() * 7;
            // Moved 88 to 102 metres out and only then turned, which swings the house round the
            // ground's centre; the other way about, it would merely turn before the move. Eighth 2
            // spans -20 to 20 degrees.
            builder.Place = Matrix4x4.CreateTranslation(0, 0, 88 + random.NextSingle() * 14)
                * Matrix4x4.CreateRotationY(float.DegreesToRadians(eighth * 45 - 110 + i * 5));
            builder.Colour = Colour.Hex("#3C5A38");
            builder.Ball(new Vector3(4, 4.5f, -7), new Vector3(3, 4.5f, 3) * (0.7f + 0.4f * random.NextSingle()), 7, 5);
            builder.Colour = Colour.Lerp(Colour.Hex("#9A6A55"), Colour.Hex("#C9BFAE"), random.NextSingle());
            builder.Box(new Vector3(0, height / 2, 0), new Vector3(7.5f, height, 8));
            builder.Colour = Colour.Hex("#3D4454");
            // Just the slope towards the ground is built, from the eaves at -4.3 to the ridge at
            // 0.
            builder.Quad(new(-4, height, -4.3f), new(-4, height + 3, 0), new(4, height + 3, 0), new(4, height, -4.3f));
            // Three windows to a floor and a floor for each full 3 metres: a height of 10 gives
            // nine. Window 4 is the middle one of the second floor, at x = 0 and a height of 4.8.
            for (int window = 0; window < (int)(height / 3) * 3; window++)
                builder.Box(new Vector3((window % 3 - 1) * 2.2f, 1.9f + window / 3 * 2.9f, -4), new Vector3(1, 1.3f, 0.2f));
        }
        return builder.Build("town");
    }
}
