namespace ME;

/// <summary>How fast sprinting empties a player, how fast he recovers, and when his bar is shown.</summary>
public partial class Vorn_PlayerEnergy
{
    private const float BaseEnergyRechargeLength = 4f;

    /// <summary>Seconds that a full bar lasts at the lowest and at the highest stamina.</summary>
    public float lowStaminaDepleteTime = 3.33f, highStaminaDepleteTime = 4.5f;

    private static SeController scene => SeController.instance;

    public bool CanDoubleTap() => scene.GetCurrentPlayerOnBall(false) is { } player && CanUseEnergy(player);

    public bool CanUseEnergy(cPlayer player) => player.Energy_Qev_Start > 0f;

    public bool CanUseEnergy(cPlayer player, float time) =>
        cMatch.instance.GetStateFromHistory(time) is { } state
            && cMatch.GetPlayerFromStateByIndex(state.teams[player.team.homeAway].players, player.playerNum) is
            { Energy_Qev_Start: > 0f };

    public bool AreWeUsingEnergy(cPlayer player, float time) => false;
    public float GetCurrentEnergy(cPlayer player) => player.Energy_Qev_Start;

    /// <summary>Energy used up by sprinting so many seconds.</summary>
    public float GetStaminaUsage(cPlayer player, float time)
    {
        float lasts = lowStaminaDepleteTime + (highStaminaDepleteTime - lowStaminaDepleteTime) * player.attributes.stamina.value;
        return time / (lasts * GetBaseEnergy(player.playerSetup.rating));
    }

    /// <summary>Energy regained per second.</summary>
    public float GetRechargeRate(cPlayer player) => player.attributes.stamina.value / BaseEnergyRechargeLength;

    /// <summary>The fourth step is lower than the third. It is settled so, and sprints are balanced with it.</summary>
    public float GetBaseEnergy(float rating) => rating switch
    {
        < 65f => 1f,
        < 70f => 1.125f,
        < 75f => 1.25f,
        < 80f => 1.135f,
        _ => 1.5f,
    };

    public bool DoWeNeedToDrawUIForAttacker(cPlayer player) =>
        scene.GetCurrentPlayerOnBall(false) == player && !IsFull(player) && !player.IsUsingPower
        && scene.PlayerObjectBridge.GetPlayerNameShowing?.Invoke(player) == true;

    public bool DoWeNeedToDrawUIForDefender(cPlayer player) =>
        cPlayer.currentQevDefensive == player && player.team.homeAway != cMatch.instance.teamVal && !IsFull(player);

    private static bool IsFull(cPlayer player) => player.Energy_Qev_Start >= 1f && player.Energy_Qev_End >= 1f;

    /// <summary>Once per frame: shows, hides and sets a player's bar.</summary>
    public void UpdatePlayer(cPlayer player, float time)
    {
        cMatch match = cMatch.instance;
        bool show = !scene.IsGoalCelebrated && (match.teamVal == match.managedTeam
            ? DoWeNeedToDrawUIForAttacker(player)
            : DoWeNeedToDrawUIForDefender(player));
        player.ShowEnergyIndicator(show);
        if (!show)
            return;
        float length = match.nextStateTime - match.time;
        float passed = length > 0f ? Math.Clamp((time - match.time) / length, 0f, 1f) : 0f;
        player.SetEnergyIndicator(player.Energy_Qev_Start + passed * (player.Energy_Qev_End - player.Energy_Qev_Start));
    }
}
