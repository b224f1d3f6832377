/*
 * Makes a tackle from the tackler, the ball and the flags that steer how it looks and ends. The
 * tackler may be any person, the dribbler only a footballer, and a purely visual tackle names no
 * dribbler, even if the event has one.
 */
using VisualEngine;

namespace ME;

internal sealed class TackleConverter() : METoAEConverter<TackleMEEvent>(MEEventType.Tackle)
{
    protected override ActionEvent Convert(TackleMEEvent e) =>
        new TackleActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e))
        {
            // Whom nobody reaches goes on as if nothing had happened.
            Dribbler = e.PurelyVisual ? null : PlayerOf(e.TackledSubject),
            TackleLoss = e.TackleLoss,
            ForceSlide = e.ForceSlide,
            PurelyVisual = e.PurelyVisual,
            UnderWayFrom = e.UnderWayFrom,
            AllowTackledPlayerReaction = e.AllowTackledPlayerReaction,
            ForceFall = e.ForceFall,
            IsFromManualInput = e.IsFromUserInput,
            KeeperCharge = e.IsKeeperCharge,
            SpecialAbilityIndex = e.SpecialAbilityID,
        };
}
