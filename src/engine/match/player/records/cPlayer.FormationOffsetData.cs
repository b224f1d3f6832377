/*
 * Collects the formation step's order for one player: an action, an optional target player and the
 * candidates to mark. Clear takes the order back so that the object can be reused. IsSet looks at
 * the action alone, so a target player without an action does not count.
 */
namespace ME;

public partial class cPlayer
{
    /// <summary>What the formation step asks of one player.</summary>
    public class FormationOffsetData
    {
        public formationActions formationAction;
        public cPlayer? formationActionTargetPlayer;
        public v3d runDestination;
        public float markingDistanceScore;
        public FormationData.PosPriority markingPriority;
        public List<FormationMarking> markingOptions = [];
        public bool secondaryMarker;

        public bool IsSet => formationAction != formationActions.NONE;
        public bool HasTargetPlayer => formationActionTargetPlayer != null;

        /// <summary>
        /// Leaves runDestination as it was, so that value means something only while IsSet holds.
        /// </summary>
        public void Clear()
        {
            formationAction = formationActions.NONE;
            formationActionTargetPlayer = null;
            markingDistanceScore = 0;
            markingPriority = FormationData.PosPriority.NONE;
            markingOptions.Clear();
            secondaryMarker = false;
        }
    }
}
