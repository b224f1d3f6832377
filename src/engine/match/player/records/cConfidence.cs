/*
 * Stores confidence as a list of sections, each a deviation from baseLevel that decays
 * exponentially from its start. The get method evaluates the section in force and caches the
 * result for one moment, while set reads the present value through get and replaces everything
 * from now on with a new section.
 */
namespace ME;

/// <summary>A player's confidence: it jumps when something goes well or badly and fades back within about a minute.</summary>
public class cConfidence
{
    public cMatchList matchList;
    public float baseLevel = cConfidenceConstants.baseLevel;
    public float halfLife = cConfidenceConstants.halfLife;
    public float currentLevel = 1;
    public float currentTime;
    public cPlayer player;

    public cConfidence(cPlayer player)
    {
        this.player = player;
        matchList = new cMatchList(new cConfidenceSection(0, 1, 0));
    }

    /// <param name="time">Seconds from the current simulation time.</param>
    public float get(float time)
    {
        float at = Match.SimTime + time;
        if (at == currentTime)
            return currentLevel;

        var section = (cConfidenceSection)matchList.getSection(time);
        float leadership = player.attributes.leadership.value;
        // Serves as a time constant: after fade seconds about 37% of the deviation is left, not
        // half.
        float fade = section.level > baseLevel ? halfLife + 5 * leadership : halfLife - 5 * leadership;
        currentLevel = baseLevel + section.sign * section.level * Maths.Exp(-(at - section.t) / fade);
        currentTime = at;
        return currentLevel;
    }

    public void set(float deltaLevel)
    {
        // A level 0.2 above base with a delta of -0.9 gives -0.7, clamped to -0.5 and stored as
        // level 0.5 with sign -1.
        float deviation = Math.Clamp(get(0) - baseLevel + deltaLevel, -0.5f, 1.5f);
        matchList.chopEnd(0);
        matchList.sections.Add(new cConfidenceSection(MathF.Abs(deviation), deviation < 0 ? -1 : 1, 0));
        // Drops the cache; otherwise get would return the value from before the change for the
        // same moment.
        currentTime = -1;
    }
}
