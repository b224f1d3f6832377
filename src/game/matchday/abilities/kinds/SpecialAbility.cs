/*
 * Carries what abilities have in common, and Create picks the class for a type. OnApply marks the
 * player as active, performs the use through Apply and counts it. AddVisualEffect queues an event
 * that calls OnInitialisation when the picture reaches its start, where the charge is spent, and
 * OnTermination at its end, where the activation is cleared. Subclasses that override these two
 * have to call the base, or charges and activation go wrong.
 */
using ME.MatchdayEvent;
using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

/// <summary>
/// One ability, shared by all who hold it: when the user may use it, what a use does, and what is seen and heard of it.
/// A charge leaves the gauge when the effect is first shown.
/// </summary>
public class SpecialAbility
{
    public readonly SpecialAbilityDataObj Data;
    /// <summary>
    /// Worked out once, so later changes to the data do not reach it.
    /// </summary>
    public readonly float duration;
    public readonly AbilityActivationEvent ActivationContainer = new();

    public SpecialAbility(SpecialAbilityDataObj data)
    {
        // Has to be set before GetDuration, which reads it. That call is virtual and runs before
        // the constructor body of a subclass, so an override may use Data but nothing set in such
        // a body.
        Data = data;
        duration = GetDuration();
    }

    public event Action<cPlayer, int>? UpdateAbilityUI;

    protected static SeController Scene => SeController.instance;
    protected static SpecialEffectsController Effects => SpecialEffectsController.Instance!;
    /// <summary>
    /// Looks at the coming state, so abilities are already closed while the ball is still on its
    /// way out.
    /// </summary>
    protected static bool IsGoingOut => Scene.match.nextEngineStateVal == engineStates.OUT_OF_PLAY;

    private int TypeID => (int)Data.AbilityType;

    /// <summary>
    /// A type without a class here gets the plain ability, which has conditions, charges and
    /// effects but does nothing in Apply.
    /// </summary>
    public static SpecialAbility Create(SpecialAbilityDataObj data) => data.AbilityType switch
    {
        SpecialAbilityType.PowerShot => new PowerShot(data),
        SpecialAbilityType.DribbleBoost => new DribbleBoost(data),
        SpecialAbilityType.SuperSprint => new SuperSprint(data),
        SpecialAbilityType.DrilledPass => new DrilledPass(data),
        SpecialAbilityType.WhippedCross => new WhippedCross(data),
        SpecialAbilityType.CrunchingTackle => new CrunchingTackle(data),
        SpecialAbilityType.CurledShot => new CurledShot(data),
        SpecialAbilityType.AcrobatPass => new AcrobatPass(data),
        SpecialAbilityType.FarThrow => new FarThrow(data),
        SpecialAbilityType.AerialShot => new AerialShot(data),
        SpecialAbilityType.AcrobatShot => new AcrobatShot(data),
        SpecialAbilityType.HollywoodBall => new HollywoodBall(data),
        SpecialAbilityType.SuperKeeper => new SuperKeeper(data),
        SpecialAbilityType.SuperTackle => new SuperTackle(data),
        _ => new SpecialAbility(data),
    };

    public virtual void AddVisualEffect(cPlayer player, float time)
    {
        // With a time of 30 and a duration of 4 the effect ends at 34.
        var effect = new VisualEffectEvent { Player = player, StartTime = time, EndTime = time + duration };
        effect.SetInitialisationDelegate(OnInitialisation);
        effect.SetTerminationDelegate(OnTermination);
        Effects.AddEvent(time, effect);
    }

    public virtual void AddSoundEffect(cPlayer player, float time) => AddSound(player, time, Data._Sounds[0]);

    /// <summary>
    /// Charges alone would not do: one is spent only when the effect is shown, so until then the
    /// activation is what stops a second use. Keeper and passive abilities need no player in
    /// control of the ball.
    /// </summary>
    public virtual bool ConditionForUse(cPlayer player) => !IsGoingOut
        && (Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL
            || Data.ControlType is AbilityControlType.Keeper or AbilityControlType.Passive)
        && DoWeHaveRemainigCharges(player) && !IsAbilitAreadyActive(player)
        && AbilityLedger.IsInPlaceFor(Data.AbilityType, player, Scene.liveTime);

    public virtual void Apply(cPlayer player, float initTime) { }

    public virtual void ApplyOnBot(cPlayer player, float initTime)
    {
        // A bot that does not hold the ability is not marked as active.
        if (player.SpecialAbilityDictionary().ContainsKey(TypeID))
            Activate(player);
    }

    /// <summary>
    /// The longest prefab decides: 2 and 3.5 give 3.5. Without prefabs the result is 0, where Max
    /// on its own would throw.
    /// </summary>
    public virtual float GetDuration() =>
        Data.SpecialEffectsPrefabs.Select(static effect => effect.ActiveTime).DefaultIfEmpty().Max();

    public virtual void OnInitialisation(cPlayer? player, float time, bool isReplay) => Spend(player, time, isReplay);

    public virtual void OnTermination(cPlayer player) => ActivationContainer.Reset();

    public virtual void OnSoundPlayed(cPlayer player, float time, bool isReplay) { }

    public void OnApply(cPlayer player, float initTime)
    {
        // Comes first, so that the charges are noted as they stand before Apply.
        Activate(player);
        Apply(player, initTime);
        SpecialAbilityController.Instance!.IncrementAbilitiesTriggered();
    }

    public bool DoWeHaveRemainigCharges(cPlayer player) => player.GetChargesForAbility(TypeID) > 0;

    public bool IsAbilitAreadyActive(cPlayer player) => ActivationContainer.HasPlayerActivated((int)player.Id.GetIDVal());

    public void DecrementAbilityCharge(cPlayer player)
    {
        player.DecremmentAbility(TypeID);
        // After the decrement, so that listeners who ask for the charges get the new count.
        UpdateAbilityUI?.Invoke(player, TypeID);
    }

    public void RecordAbilityTriggered(cPlayer player, float time) => player.RecordAbilityUsed(TypeID, time);

    public DelegateStructs.SpecialEffectAssignment GetSpecialEffectAssignment(cPlayer player, float startTime) =>
        new(player.Id.GetIDVal(), startTime, TypeID, player.team.homeAway);

    public static void ExecuteVisualEffects(DelegateStructs.SpecialEffectAssignment assignment) =>
        MatchdayData.instance.VisualEventHandler.Execute(assignment);

    public static void ExecuteSoundEffects(DelegateStructs.SpecialEffectAssignment assignment) =>
        MatchdayData.instance.SoundEventHandler.Execute(assignment);

    /// <summary>For a use that was undone before it had an effect whose end would do this.</summary>
    internal void Deactivate(cPlayer player)
    {
        // The container is shared by all who hold the ability, so undoing one player's use must
        // not clear another's.
        if (IsAbilitAreadyActive(player))
            ActivationContainer.Reset();
    }

    protected void Spend(cPlayer? player, float time, bool isReplay)
    {
        // A replay shows a use that has been paid for, so it costs no charge and is not recorded
        // again.
        if (player == null || isReplay)
            return;
        DecrementAbilityCharge(player);
        RecordAbilityTriggered(player, time);
    }

    protected void AddSound(cPlayer player, float time, SpecialAbilitySound sound)
    {
        // StartTime and the time passed on below must be the same, as the controller sorts by one
        // and searches by the other.
        var effect = new SoundEffectEvent { Player = player, StartTime = time, Sound = sound };
        effect.SetInitialisationDelegate(OnSoundPlayed);
        Effects.AddSoundEffect(time, effect);
    }

    protected void ExecuteEffects(cPlayer player, float time)
    {
        ExecuteSoundEffects(GetSpecialEffectAssignment(player, time));
        ExecuteVisualEffects(GetSpecialEffectAssignment(player, time));
    }

    /// <summary>
    /// Stores the charge count along with the player's id, taken at the moment of use and so before
    /// Spend lowers it.
    /// </summary>
    private void Activate(cPlayer player) =>
        ActivationContainer.SetData((int)player.Id.GetIDVal(), true, player.GetChargesForAbility(TypeID));
}
