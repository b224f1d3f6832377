namespace VisualEngine;

/// <summary>What shots, passes and passes into space have in common.</summary>
internal readonly record struct KickEventData(float Time, float Skill, float Effort, bool IsShot, bool IsSetPiece)
{
    public static KickEventData? Extract(ActionEvent action) => (action, action.Subject?.Properties) switch
    {
        (ShotActionEvent shot, { } man) => new(shot.ShotTime, man.ShotSkill, man.Fitness, true, shot.IsSetPiece),
        (PassActionEvent pass, { } man) => new(pass.PassTime, man.PassSkill, man.Fitness, false, pass.IsSetPiece),
        (PassSpaceActionEvent pass, { } man) => new(pass.PassTime, man.PassSkill, man.Fitness, false, pass.IsSetPiece),
        _ => null,
    };
}
