namespace Zavo;

public sealed class RewardPackContentsModalOpts : BaseModalEvent
{
    public readonly RewardData PackContents;
    public readonly string PackType;
    public readonly bool animSkipped;
    public readonly bool showPackAnimation;

    /// <summary>From where the pack was opened, for the statistics.</summary>
    public readonly string Placement;

    public RewardPackContentsModalOpts(
        RewardData packContents, string packType, string placement = "", bool showPackAnimation = true, bool animSkipped = false)
    {
        ModalID = UIConstants.Modal.RewardPackContents;
        PackContents = packContents;
        PackType = packType;
        Placement = placement;
        this.showPackAnimation = showPackAnimation;
        this.animSkipped = animSkipped;
    }

    /// <summary>The user has seen it torn open on the stage, so only its burst is shown.</summary>
    public bool IsTorn { get; init; }
}
