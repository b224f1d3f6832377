/*
 * Sets up an unparented effect for the ball, offset by 0.25 upwards, and bursts every particle
 * system to its maximum.
 */
namespace Zavo;

public sealed class BallVFX_Explosion() : SpecialEffectPrefab("Effects/BallExplosion")
{
    public override void Initialise()
    {
        (parented, offset, parent) = (false, new Vector3(0, 0.25f, 0), SeController.instance?.ball);
        base.Initialise();
        _particleSystems.ForEach(static sparks => sparks.Burst(sparks.Maximum));
    }

    protected override SpecialEffectPrefab Create() => new BallVFX_Explosion();
}
