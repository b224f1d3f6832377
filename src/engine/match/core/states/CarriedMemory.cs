namespace ME;

/// <summary>
/// Keeps what a match carries from each state into the next. Once no rollback can lead to a state any more, its memory
/// serves the next one.
/// </summary>
internal sealed class CarriedMemory(cMatch match)
{
    /// <summary>About as many as are planned beyond the shown one; the match is built with the memory for them.</summary>
    private const int StatesAhead = 8;

    private Stack<CarriedValues> spare = new();

    public void Prepare() => spare = new Stack<CarriedValues>(Enumerable.Range(0, StatesAhead).Select(_ => Keep()));

    public void Forget(cState state)
    {
        if (state.carried != null)
            spare.Push(state.carried);
        state.carried = null;
    }

    /// <summary>No rollback leads to a state that is over.</summary>
    public void ForgetBefore(int index)
    {
        for (int i = index - 1; i >= 0 && match.stateHistory[i].carried != null; i--)
            Forget(match.stateHistory[i]);
    }

    public void GiveBack(CarriedValues values) => spare.Push(values);

    public CarriedValues Keep()
    {
        CarriedValues carried = spare.Count > 0 ? spare.Pop() : new CarriedValues();
        carried.Clear();
        KeepOfficials(carried);
        carried.Keep(match.m_botAI);
        carried.Keep(match.ball);
        carried.Keep(match.DribbleInfo);
        // They are those of the player who planned last, and his plan is still carried out by them.
        foreach (DecisionWeight weight in cMatchSetup.PlanWeights)
            carried.Keep(weight);
        if (match.plan != null)
        {
            foreach (cAction step in match.plan.actions)
                carried.Keep(step);
        }
        foreach (cTeam team in match.teams)
        {
            KeepTeam(carried.Of(team), team);
            foreach ((_, cPlayer player) in team.playerCache)
                KeepPlayer(carried.Of(player), player, match.nextStateTime);
        }
        foreach (cSquad squad in match.squads)
            KeepSquad(carried, squad);
        return carried;
    }

    /// <summary>
    /// With what they and the match will wake for. They wake between two states too, and must not do so again after a
    /// rollback: where they have run has been seen, and by now they might choose another way.
    /// </summary>
    public void KeepOfficials(CarriedValues carried)
    {
        carried.AnewOf(match.updater).Keep(match.updater.events);
        foreach (cPerson person in match.persons)
        {
            if (person is not cPlayer)
                KeepPerson(carried.AnewOf(person), person, match.time);
        }
    }

    /// <summary>
    /// A change takes effect at the end of its state, so its time alone does not tell whether it still holds.
    /// </summary>
    private static void KeepSquad(CarriedValues carried, cSquad squad)
    {
        carried.Keep(squad.timeline);
        foreach (cSquadPlayer? player in squad.starting)
        {
            if (player != null)
                carried.Keep(player);
        }
    }

    private static void KeepTeam(CarriedValues carried, cTeam team)
    {
        carried.Keep(team);
        carried.Keep(team.formationCounts);
        carried.Keep(team.formationReport);
        carried.Keep(team.formationReport.formationEdges);
        foreach (SetPieceValueStore store in team.SetPieceValueStores)
            carried.Keep(store);
    }

    /// <summary>A run is kept from the earliest time at which it may still be changed.</summary>
    private static void KeepPerson(CarriedValues carried, cPerson person, float runFrom)
    {
        carried.Keep(person);
        carried.Keep(person.newRun, runFrom);
    }

    public static void KeepPlayer(CarriedValues carried, cPlayer player, float runFrom)
    {
        KeepPerson(carried, player, runFrom);
        carried.Keep(player.onBallPlayerDecisions);
        carried.Keep(player.attackingPlayerDecisions);
        carried.Keep(player.defendingPlayerDecisions);
        carried.Keep(player.currentFormationData);
        carried.Keep(player.currentFormationData.markingOptions);
        carried.Keep(player.confidence);
        carried.Keep(player.decisionPersistentData.decisionLocks);
        carried.Keep(player.indyList.sections);
        foreach (cMatchSection section in player.indyList.sections)
            carried.Keep(section);
    }
}
