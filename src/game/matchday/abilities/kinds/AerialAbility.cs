namespace Zavo;

/// <summary>An ability for a ball that comes through the air. It is used before the ball arrives.</summary>
public abstract class AerialAbility(SpecialAbilityDataObj data) : BallAbility(data)
{
    protected const float ShotRange = 25;

    private const float HeightCheckIncrement = 0.1f;

    protected virtual float MinHeight => 2;

    /// <summary>How far into the other half the player must be.</summary>
    protected virtual float Range => float.NegativeInfinity;

    public override bool ConditionForUse(cPlayer player)
    {
        if (IsGoingOut || !ComesHigh() || player.getPosition(Scene.liveTime).vx * player.team.goalDirection < Range)
            return false;
        if (Scene.InStatePriorTo5050())
            return Scene.CanPerform5050Input() && Scene.GetPlayersInUpcoming5050()?.Contains(player) == true;
        return Scene.GetNextPlayerOnBall() == player && DoWeHaveRemainigCharges(player) && !IsAbilitAreadyActive(player);
    }

    private bool ComesHigh()
    {
        for (float time = Scene.time; time < Scene.match.nextStateTime; time += HeightCheckIncrement)
        {
            if (Scene.match.ball.getPositionAbs(time).vz > MinHeight)
                return true;
        }
        return false;
    }
}
