namespace Zavo;

public sealed class PostMatchCutsceneData
{
    public DivisionUpdate.PromotionType PromotionType;
}
