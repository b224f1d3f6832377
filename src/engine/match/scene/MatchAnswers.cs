namespace ME;

/// <summary>
/// The answers to the slots that steer the simulation. Window, headless match and match host all take them from here,
/// or the same seed would give each another match.
/// </summary>
public static class MatchAnswers
{
    /// <summary>Before the controller starts.</summary>
    public static void Give(float minutes)
    {
        MatchdayData hub = MatchdayData.instance;
        // Every match of the game runs so; it changes dribbles and tackles.
        hub.SetIsMultiplayerMatch(true);
        hub.FormationPosHandler.Register(CellOf);
        hub.GetMatchLengthHandler.Register(() => minutes);
        hub.GetTotalPlayerCount.Register(static () => 16);
        hub.GetOutfieldPlayerCount.Register(static () => 11);
        hub.GetSubstitutePlayerCount.Register(static () => 5);
        hub.GetTotalSubsAllowed.Register(static () => 3);
        hub.IsDesktopHandler.Register(static () => false);
        hub.GetMatchSimTimeHandler.Register(static () => Match.SimTime);
        hub.GetBestSubInMatch = SubstituteChoice.BringOn;
        cTimescale.MATCH_DURATION = minutes;
        ModularMatchLoader.LoadInMatchDelegates();
    }

    /// <summary>Who may use an ability, what it costs him and what it does meanwhile; a rollback takes all of it back.</summary>
    public static void GiveForAbilities(SeController controller)
    {
        AbilityLedger ledger = controller.Abilities;
        MatchdayData.instance.GetAbilityCondition = ledger.MayUse;
        MatchdayData.instance.BotAbilityHandler.Register(ledger.BookForBot);
        controller.CheckToOverrideFoul = ledger.ShouldStopFouls;
        controller.OnStateBegins += ledger.BeginState;
        controller.OnRollback += ledger.Rollback;
    }

    private static int[] CellOf(DelegateStructs.FormationPos place)
    {
        FormationPosData[][] layouts = FormationData.zavo_formations;
        // Some formations have a name but no layout.
        int formation = (uint)place.FormationID < layouts.Length ? place.FormationID : 0;
        return layouts[formation][place.PlayerID].pos;
    }
}
