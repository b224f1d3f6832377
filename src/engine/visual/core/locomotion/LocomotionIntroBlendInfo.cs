namespace VisualEngine;

/// <summary>The foot fall at which a clip hands the body back to the run. A negative report time means none.</summary>
internal readonly record struct LocomotionIntroBlendInfo(float ReportTime, LocomotionFootBlendInfo FootBlendInfo)
{
    public bool IsOpenAt(float time) => ReportTime >= 0 && ReportTime < time && time < FootBlendInfo.Time;
}
