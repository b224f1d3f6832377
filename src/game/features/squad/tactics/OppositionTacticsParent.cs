/*
 * Shows and hides the panel through its opacity, which also tells whether it is open; closing
 * leaves the parent and pitchPlayers active.
 */
namespace Zavo;

/// <summary>The opponent's line-up as a panel over a tactics layout.</summary>
public sealed class OppositionTacticsParent : Component
{
    public static OppositionTacticsParent? Instance => Scenes.FindFirst<OppositionTacticsParent>();

    public Button? openButton { get; init; }

    public Button? closeButton { get; init; }

    public Widget? substitutes { get; init; }

    public Widget? pitchPlayers { get; init; }

    public Text? formationName { get; init; }

    /// <summary>
    /// Exactly 1 counts as open, the value that OpenOppositionTactics sets.
    /// </summary>
    public bool IsOppositionOpen => Group.Opacity == 1;

    private Widget Group => (Widget)Object;

    public void OpenOppositionTactics()
    {
        // Under an inactive parent the panel would stay unseen whatever its opacity.
        Group.Parent?.SetActive(true);
        pitchPlayers?.SetActive(true);
        (Group.Opacity, Group.IgnoresPointer) = (1, false);
    }

    public void CloseOppositionTactics() => (Group.Opacity, Group.IgnoresPointer) = (0, true);
}
