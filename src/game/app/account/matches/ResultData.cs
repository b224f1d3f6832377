namespace Zavo;

/// <summary>What the server gives for a match.</summary>
public sealed class ResultData
{
    public MatchReward? matchReward;

    /// <summary>There when the match ended the division's season.</summary>
    public DivisionUpdate? divisionUpdate;

    public int momPlayerID = -1;

    /// <summary>Earned, not the new total.</summary>
    public int cashAmount, creditsAmount;

    public PlayerData? momPlayerData;
    public int staminaReward;
    public long packStaminaTime;
    public BattlePassData? battlePassData;

    public DivisionUpdate.PromotionType GetDivisionChange() => divisionUpdate!.promoType;

    public long GetDivisionCashReward() => divisionUpdate!.cash;

    public bool DivisionHasChanged() => divisionUpdate != null;

    public bool HasDivisionReward() => !string.IsNullOrEmpty(divisionUpdate?.reward);

    /// <summary>
    /// Whether the season pass goes up a level. Asked before the match's points are added to the pass, so it is mostly
    /// the server's word that counts.
    /// </summary>
    public bool HasLeveledUp()
    {
        if (battlePassData == null)
            return false;
        UsersBattlePass pass = ZavoController.Zavoaccount.battlePassData;
        List<BattlePassLevel> levels = StaticData.BattlePassData ?? [];
        long inLevel = pass.XP - (pass.Level == 0 ? 0 : levels.ElementAtOrDefault(pass.Level)?.XPAccumlated ?? 0);
        // Another server's table may end at the level that the pass has reached.
        if (levels.ElementAtOrDefault(pass.Level + 1) is not { } next || inLevel < next.XPRequired)
            return battlePassData.BPLevelUpAmt > 0;
        battlePassData.BPLevelUpAmt = 1;
        return true;
    }

    public override string ToString() => $"ResultData: matchReward: {matchReward} battlePassData: {battlePassData}";
}
