/*
 * Keeps the crowd's pose, colours, speed and fill for both sides. LoadMaterials must run before
 * the setters, since they write to the two copies it makes. SetTeam hands a side's copy to the
 * blocks of a piece, and from then on a write to that copy reaches them all. Capacity works
 * differently: the generator reads it while it builds a piece, so it must be set first.
 */
namespace ME;

/// <summary>The two sides' spectators. Each side has one material, so all of a side change pose or colour in one write.</summary>
public sealed class StadiumCrowd : Component
{
    public enum Action { DISAPPOINTED = 0, SITTING = 1, STANDING = 2, CHEERING = 3 }

    public enum Team { HOME = 0, AWAY = 1 }

    public Material defaultMaterial = null!, homeCrowd = null!, awayCrowd = null!;
    public Vector4 homeOffsetVector, awayOffsetVector;

    private Action homeAction = Action.SITTING, awayAction = Action.SITTING;
    private float crowdSpeed = 1;
    private bool materialsLoaded;

    public Action HomeCurrentAction => homeAction;
    public Action AwayCurrentAction => awayAction;

    /// <summary>The share of the seats that is taken, in pieces made from now on.</summary>
    public float Capacity { get; private set; } = 1;

    public void LoadMaterials()
    {
        // A second load would make new copies and leave the blocks already built on the old ones.
        if (materialsLoaded)
            return;
        defaultMaterial = Resources.Load<Material>("ParticleCrowd")!;
        (homeCrowd, awayCrowd, materialsLoaded) = (defaultMaterial.Copy(), defaultMaterial.Copy(), true);
    }

    /// <summary>A ground whose size nobody gave is full.</summary>
    public void SetCrowdCapacity(int stadiumCapacity, int stadiumAttendance)
    {
        // The cast keeps the fraction: 30000 of 40000 gives 0.75, where whole numbers would give
        // 0. More visitors than seats still give 1.
        Capacity = stadiumCapacity == 0 ? 1 : Math.Clamp((float)stadiumAttendance / stadiumCapacity, 0, 1);
        foreach (Team team in Enum.GetValues<Team>())
        {
            MaterialOf(team).Set("_MainTex", Resources.Load<Picture>("QuonCrowd/CrowdTex"))
                .Set("_MaskTex", Resources.Load<Picture>("QuonCrowd/CrowdMask"));
            SetCrowdState(team, Action.STANDING);
        }
    }

    public void SetCrowdState(Team team, Action newAction)
    {
        // The reference lets the last line store the pose in the field of the chosen side.
        ref Action action = ref team == Team.HOME ? ref homeAction : ref awayAction;
        if (action == newAction)
            return;
        float column = newAction switch
        {
            Action.DISAPPOINTED => 0.25f,
            Action.STANDING => 0.5f,
            Action.CHEERING => 0.75f,
            _ => 0,
        };
        // Only X picks the pose; the rest of the side's offset is kept.
        MaterialOf(team).Set("ColumnOffset", (team == Team.HOME ? homeOffsetVector : awayOffsetVector) with { X = column });
        action = newAction;
    }

    /// <summary>
    /// The second colour is mixed with black, so a channel of 0.5 becomes 0.3.
    /// </summary>
    public void SetCrowdColours(Team team, Colour colour1, Colour colour2) =>
        MaterialOf(team).Set("TeamColour", colour1).Set("TeamColour3", Colour.Lerp(Colour.Black, colour2, 0.6f));

    public void SetCrowdSpeed(float speed)
    {
        // Both sides share one speed, and an unchanged value writes nothing to the materials.
        if (speed == crowdSpeed)
            return;
        homeCrowd.Set("_TimeSpeed", speed);
        awayCrowd.Set("_TimeSpeed", speed);
        crowdSpeed = speed;
    }

    public void SetTeam(Team team, StadiumPieceModel pieceModel, bool showCrowd)
    {
        foreach (ParticleCrowd block in pieceModel.crowd)
        {
            block.Material = MaterialOf(team);
            block.Object.SetActive(showCrowd);
        }
        // Stewards leave with a hidden crowd, but showing the crowd does not bring them back. A
        // piece without crowd blocks keeps them.
        if (!showCrowd && pieceModel.crowd.Length > 0)
            pieceModel.stewards?.SetActive(false);
    }

    protected override void OnCreated() => LoadMaterials();

    private Material MaterialOf(Team team) => team == Team.HOME ? homeCrowd : awayCrowd;
}
