/*
 * Carries the distances and priority of one man who could be marked; FormationOffsetData lists
 * these as markingOptions. The attempt count starts at 0, and the constructor sets the rest.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>One candidate to mark.</summary>
    public class FormationMarking(cPlayer player, float distanceToRun, float distanceToFormation, float distanceToStart,
        FormationData.PosPriority priority)
    {
        public cPlayer player = player;
        public float distanceToRun = distanceToRun;
        public float distanceToFormation = distanceToFormation;
        public float distanceToStart = distanceToStart;
        public FormationData.PosPriority priority = priority;
        public int markingAttempts;
    }
}
