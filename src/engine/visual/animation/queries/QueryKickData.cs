namespace VisualEngine;

/// <summary>The foot chooses between a clip and its mirror in every query, kick or not.</summary>
public readonly record struct QueryKickData(
    bool IsKick, Foot FootToUse, float PlayerSkill, float PlayerEffort, KickContext KickContext, float PreKickTime,
    float PostKickTime)
{
    public static QueryKickData NoKick(Foot foot) => new(false, foot, 0.5f, 0.5f, KickContext.OpenPlay, 0, 0);
}
