using VisualEngine;

namespace Assets.Character;

/// <summary>A linesman's flag: held furled and still, except while he signals.</summary>
public sealed class LinesmanFlag : Component
{
    public readonly record struct FlagSegment(float startTime, float endTime, float causedAt)
    {
        public bool IsTimeInRange(float t) => startTime <= t && t <= endTime;
    }

    private readonly List<FlagSegment> flagSegments = [];
    private bool init;

    public bool IKActive { get; private set; }

    // The figure stands in a scene with others, so its top is the object that bears the model.
    private SceneObject Linesman => Object.GetInParents<PlayerModelBase>()?.Object ?? Object;

    /// <param name="causedAt">When the event that he signals starts.</param>
    public void AddSegment(float start, float end, float causedAt = float.NegativeInfinity) =>
        flagSegments.Add(new FlagSegment(start, end, causedAt));

    /// <summary>What he was to signal may never happen now; a signal that is seen already is given to its end.</summary>
    public void Rollback(float time)
    {
        float shown = VisualEngineManager.ShownTime;
        flagSegments.RemoveAll(segment => segment.causedAt >= time && segment.startTime > shown);
    }

    public void SetTime(float time)
    {
        if (!init)
            EnableLinesmanIK();
        init = true;
        foreach (FlagSegment segment in flagSegments)
        {
            if (!segment.IsTimeInRange(time))
                continue;
            DisableLinesmanIK();
            return;
        }
        if (flagSegments.Count > 0 && !IKActive)
            EnableLinesmanIK();
    }

    public void EnableLinesmanIK()
    {
        SwitchArm(true);
        Linesman.GetInChildren<LinesmanFlagVisual>()?.SetStaticFlag();
    }

    public void DisableLinesmanIK()
    {
        SwitchArm(false);
        Linesman.GetInChildren<LinesmanFlagVisual>()!.SetClothFlag();
    }

    protected override void OnStart() => VisualEngineManager.instance?.AddLinesmanFlag(this);

    protected override void OnDestroyed()
    {
        VisualEngineManager.instance?.RemoveLinesmanFlag(this);
        SwitchArm(false);
    }

    private void SwitchArm(bool isHeld)
    {
        IKActive = isHeld;
        Linesman.GetInChildren<LimbSolver>()?.Enabled = isHeld;
    }
}
