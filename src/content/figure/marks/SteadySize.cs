using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>Keeps a billboard as large on the screen as it is in the usual view of a match, from near and from afar.</summary>
internal sealed class SteadySize(CamFacingBillboard billboard) : Component
{
    private const float UsualViewMetres = 17;

    protected override void OnLateUpdate()
    {
        if (billboard.renderCam is { } camera)
            Object.LocalScale = new Vector3(camera.SeenHeightAt(Object.Position) / UsualViewMetres);
    }
}
