/*
 * Dresses what surrounds the stands, reached through the parent of the generator's object.
 * GenerateStadium calls SetPitchPattern itself. CreateBackdrop and the shorter
 * SetSubBenchAppearance read currentPieces, so they need a generated stadium. Of the dugouts, one
 * kind is shown on both sides, chosen by the level of a stand.
 */
namespace ME;

// The grass, the benches and the town, which stand beside the generator's object.
public sealed partial class StadiumGenerator
{
    public const string RESOURCE_PITCH_PATTERN_PREFIX = "Patterns/GrassAlpha";
    public const string DugoutColour = "Color_FD4BD081";

    private const int GrassCuts = 3, LowestLevelThatHidesTheTown = 3;

    public Material? dugoutMaterial;
    public bool initialisedDugouts;

    public bool createdDugoutMaterial => dugoutMaterial != null;

    public void SetPitchPattern(int grassCutID)
    {
        MeshModel floor = Object.Parent!.Find<MeshModel>("PitchFloor")!;
        Material grass = floor.Material!.Copy();
        // A negative number draws a cut at random; any other is used as it is.
        LoadPitchCut(grassCutID < 0 ? Chance.Range(0, GrassCuts) : grassCutID, grass);
        floor.Material = grass;
    }

    public void LoadPitchCut(int patternIndex, Material newPitchMaterial) =>
        newPitchMaterial.Set("_PatternTex", Resources.Load<Picture>(RESOURCE_PITCH_PATTERN_PREFIX + patternIndex));

    public Task LoadPitchCutAsync(int patternIndex, Material newPitchMaterial) => Task.CompletedTask;

    public void CreateBackdrop()
    {
        foreach (StadiumPiece piece in currentPieces)
        {
            string? side = piece.pieceLocation switch
            {
                StadiumPos.EAST => "E",
                StadiumPos.SOUTH_EAST => "SE",
                StadiumPos.SOUTH => "S",
                StadiumPos.SOUTH_WEST => "SW",
                StadiumPos.WEST => "W",
                _ => null,
            };
            // The three northern positions have no backdrop.
            if (side == null)
                continue;
            // Levels 0 to 2 leave the town in view, and a stand of level 3 or more hides it.
            Object.Parent!.Find("StadiumTownBackground/Background" + side)!
                .SetActive(piece.pieceLevel < LowestLevelThatHidesTheTown);
        }
    }

    public void SetSubBenchAppearance(Colour seatColour, bool hasSubs) =>
        SetSubBenchAppearance(seatColour, currentPieces[0].pieceLevel, false);

    public void SetSubBenchAppearance(Colour seatColour, int level, bool hasSubs)
    {
        // Levels 0 to 2 give the first kind, 7 and 8 the third, and all others the second, so a
        // match ground of level 5 gets the second.
        int chosen = level switch { >= 0 and <= 2 => 0, 7 or 8 => 2, _ => 1 };
        SceneObject home = Object.Parent!.Find("Benches/HomeDugout")!, away = Object.Parent.Find("Benches/AwayDugout")!;
        // One copy serves both sides, taken from the second kind of home dugout.
        dugoutMaterial ??= home.Children[1].Get<MeshModel>()!.Material!.Copy().Set(DugoutColour, seatColour);
        for (int i = 0; i < home.Children.Count; i++)
        {
            foreach (SceneObject dugout in (ReadOnlySpan<SceneObject>)[home.Children[i], away.Children[i]])
            {
                // A dugout is painted as it comes into view. The first run also paints one that
                // the scene already shows, which would otherwise keep its old material.
                if (i == chosen && (!dugout.ActiveSelf || !initialisedDugouts))
                    PaintDugout(dugout, i);
                dugout.SetActive(i == chosen);
            }
        }
        initialisedDugouts = true;
    }

    private void PaintDugout(SceneObject dugout, int kind)
    {
        // The first kind has only its cover painted, the third only its body, and the second both.
        if (kind != 0)
            dugout.Get<MeshModel>()!.Material = dugoutMaterial;
        if (kind != 2)
            dugout.Find<MeshModel>("Cover")!.Material = dugoutMaterial;
    }
}
