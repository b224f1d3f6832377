using static ME.Qev_SpecialAbilitiesData;

namespace ME;

/// <summary>The host's part in a computer player's special kick: it says where he may try one, and takes the charge.</summary>
internal sealed class KickAbilities
{
    private const float NearestToShoot = 10, NarrowestToCross = 10.88f;

    private readonly List<(cPlayer Player, int Ability, float Time)> spent = [];

    private static cMatch Match => cMatch.instance;

    public static void Grant(SeController scene)
    {
        var abilities = new KickAbilities();
        MatchdayData.Instance.GetAbilityCondition = MayUse;
        MatchdayData.Instance.BotAbilityHandler.Register(abilities.Spend);
        scene.OnRollback += abilities.Refund;
    }

    private static bool MayUse(DelegateStructs.BotAbilityCondition wanted)
    {
        cPlayer player = Match.teams[wanted.TeamID].teamPos[wanted.PlayerID];
        if (Match.engineStateVal != engineStates.PLAYER_IN_CONTROL || player.GetChargesForAbility(wanted.AbilityID) == 0)
            return false;
        v3d place = v3d.pitchPos(player.team.goalDirection, player.getPosition(0));
        return (SpecialAbilityType)wanted.AbilityID switch
        {
            SpecialAbilityType.DrilledPass => true,
            SpecialAbilityType.PowerShot or SpecialAbilityType.CurledShot => place.vx >= NearestToShoot,
            SpecialAbilityType.WhippedCross => place.vx >= NearestToShoot && MathF.Abs(place.vy) > NarrowestToCross,
            SpecialAbilityType.HollywoodBall => place.vx < 0,
            _ => false,
        };
    }

    /// <summary>At once, though ahead of the picture: the next state must not find the charge still there.</summary>
    private void Spend(DelegateStructs.BotAbilityAssignment use)
    {
        cPlayer player = Match.teams[use.TeamID].teamPos[use.PlayerID];
        if (SpecialAbilityDribbleIDs.Contains(use.AbilityID) || player.GetChargesForAbility(use.AbilityID) == 0)
            return;
        player.DecremmentAbility(use.AbilityID);
        spent.Add((player, use.AbilityID, Match.time));
    }

    /// <summary>A kick that a rollback undoes costs nothing.</summary>
    private void Refund(float from)
    {
        for (; spent.Count > 0 && spent[^1].Time >= from; spent.RemoveAt(spent.Count - 1))
            spent[^1].Player.RefundAbilityUse(spent[^1].Ability);
    }
}
