/*
 * Finds the nested scene objects of a match character and scales the player to the height in its
 * data.
 */
namespace Assets.Character;

public sealed class PlayerModelMatch : PlayerModelBase
{
    private const float BaseHeight = 1.8f, LeastHeight = 1.626f, GreatestHeight = 2.04f;

    public SceneObject visualContainer = null!, player = null!;

    public override void InitReferences()
    {
        visualContainer = Object.Find("PlayerPivot/Player/VisualContainer")!;
        player = Object.Find("PlayerPivot/Player")!;
        Rig = visualContainer.Find("Rig")!;
        Mesh = visualContainer.Find("Mesh")!;
        BoneReferences = Rig.Get<BoneReferences>()!;
        SetPlayerHeight();
    }

    /// <summary>
    /// Needs player and the data to be set. A height of 1.9 gives a scale of about 1.056; the
    /// limits keep it between about 0.903 and 1.133.
    /// </summary>
    public void SetPlayerHeight() =>
        player.LocalScale = new Vector3(Math.Clamp(playerGenerationData.Height, LeastHeight, GreatestHeight) / BaseHeight);
}
