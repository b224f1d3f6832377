/*
 * Ties abilities to their buttons, the match scene and the effects through one live instance.
 * AddTo builds the canvas, the pool and the components; InitController must follow, as it loads
 * the table and hooks the scene's events. CreateAbilities, run from OnStart or a frame update,
 * then fills SpecialAbilities and the canvas. From there Follow decides every frame whether
 * buttons may show, for which player, and which can be pressed. State changes reset abilities
 * through CheckToReset, while PassiveAbilityController and VisualEngineLink handle effects that
 * wait for the picture.
 */
using static ME.Qev_SpecialAbilitiesData;

namespace Zavo;

/// <summary>
/// Owns the abilities of a match as the user meets them: which buttons he sees, which of them he may press, and the effects.
/// What the engine asks about abilities is answered by the <see cref="AbilityLedger"/>.
/// </summary>
public sealed class SpecialAbilityController : Component
{
    private static SpecialAbilityController? instance;

    public static SpecialAbilityData? SpecialAbilitiesData;

    public SpecialAbilityObjectPool SpecialEffectsPool = null!;
    public SpecialAbilityVisualEngineLink VisualEngineLink = null!;
    public PassiveSpecialAbilityController PassiveAbilityController = null!;
    public SpecialAbilitiesCanvas SpecialAbilitiesCanvas = null!;
    public int AbilityUsedCounter;
    public AbilitiesState CurrentAbilitiesState;
    public readonly Dictionary<int, SpecialAbility> SpecialAbilities = [];

    /// <summary>
    /// The value -1 means that no player's buttons are up, so the next player counts as a change.
    /// </summary>
    private int _currentPlayerID = -1;
    private bool _abilitiesInUse;
    private AbilityControlType abilityControlType;
    /// <summary>
    /// Number of the ability whose button a lesson controls, or null outside such a lesson.
    /// </summary>
    private int? taught;
    /// <summary>
    /// Set by DisplayAbilities, and read when a refund arrives to tell whether it concerns the
    /// buttons on screen.
    /// </summary>
    private cPlayer? lastPlayerShown;

    public static SpecialAbilityController? Instance => instance.Exists() ? instance : null;

    internal static bool IsAttacking => AnalogInputController.Instance?.CurrentLayoutType == AnalogInputLayout.Type.Offensive;

    private static SeController Scene => SeController.instance;

    /// <param name="place">The layer of the on-screen controls that is kept free for the buttons.</param>
    public static SpecialAbilityController AddTo(SceneObject place)
    {
        // InitController finds the canvas and the pool by the names given here, so a rename must
        // be made in both places.
        place.AddChild(new SpecialAbilitiesCanvas { Name = "Canvas" });
        place.AddChild(new SceneObject("Pool")).Add<SpecialAbilityObjectPool>();
        place.Add<SpecialEffectsController>();
        return place.Add<SpecialAbilityController>();
    }

    /// <summary>
    /// Gives 0 for an ability without a row, and also while no table is loaded.
    /// </summary>
    public static int PercentageOf(SpecialAbilityType type) => SpecialAbilitiesData?.GetData(type)?.PercentageIncrease ?? 0;

    public void InitController()
    {
        // A second controller destroys its object and returns before it hooks any event, or each
        // event would be handled twice.
        if (Instance != null && Instance != this)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        SpecialAbilitiesData = Resources.Load<SpecialAbilityData>(SpecialAbilityData.SpecialAbilitiesData)!;
        cPlayer.OnAbilityRefund += OnAbilityRefresh;
        VisualEngineLink = new SpecialAbilityVisualEngineLink();
        PassiveAbilityController = new PassiveSpecialAbilityController();
        Scene.OnStateShown += CheckToReset;
        Scene.OnFrameUpdate += Follow;
        // These come in the middle of the simulation's step, which a fault of the picture must not break off.
        Scene.Abilities.BotUsed += use => Guard.Run(this, () => GetAbilityFromType(use.Type)?.ApplyOnBot(use.Player, use.Time));
        Scene.Abilities.Undone += use => GetAbilityFromType(use.Type)?.Deactivate(use.Player);
        SpecialAbilitiesCanvas = Object.Find<SpecialAbilitiesCanvas>("Canvas")!;
        SpecialEffectsPool = Object.Find<SpecialAbilityObjectPool>("Pool")!;
        Get<SpecialEffectsController>()!.Initialise();
        SpecialAbilitiesData.LoadChargeSprites();
        foreach (SpecialAbilityDataObj entry in SpecialAbilitiesData._SpecialAbilityData)
            entry.SpecialEffectsPrefabs.ForEach(template => SpecialEffectsPool.Serve(template, 1));
        SpecialEffectsPool.Initialise();
        // A tutorial starts with the buttons barred: Follow shows none until SetAbilitiesState
        // sets another state.
        CurrentAbilitiesState = MatchdayData.instance.isTutorialMatch ? AbilitiesState.Prevent : AbilitiesState.Allow;
    }

    public SpecialAbility? GetAbilityFromType(SpecialAbilityType type) => SpecialAbilities.GetValueOrDefault((int)type);

    public void GetVisualEffect(cPlayer player, float time, int abilityID) =>
        SpecialAbilities.GetValueOrDefault(abilityID)?.AddVisualEffect(player, time);

    public void GetSoundEffect(cPlayer player, float time, int abilityID) =>
        SpecialAbilities.GetValueOrDefault(abilityID)?.AddSoundEffect(player, time);

    public void ToggleAbilitiesOff()
    {
        SpecialAbilitiesCanvas.ToggleAllAbilities(false);
        // Forgotten, or the same player would have no buttons after a stoppage.
        (_abilitiesInUse, _currentPlayerID) = (false, -1);
    }

    /// <summary>
    /// Sets the flag alone. Tiles become active in SetAbilitiesToDisplay, which runs when the
    /// player or the control type changes.
    /// </summary>
    public void ToggleAbilitiesOn() => _abilitiesInUse = true;

    /// <summary>
    /// The button that a lesson speaks of stays lit, though nobody runs while it is read. The lesson says when it answers.
    /// </summary>
    public void Teach(int? ability)
    {
        if (taught is { } before)
            SpecialAbilitiesCanvas.SetButtonInteractable(before, false);
        // While this is set, DisplayAbilities leaves that button to the lesson; null hands it back
        // to the check made every frame.
        taught = ability;
        if (ability is { } type)
            SpecialAbilitiesCanvas.LightUp(type);
    }

    public void SetAbilitiesState(AbilitiesState state) => CurrentAbilitiesState = state;

    public void IncrementAbilitiesTriggered() => AbilityUsedCounter++;

    /// <summary>
    /// IsAttacking is true only when an input controller exists, so Instance can be used without a
    /// check in that branch. Without a controller, the defensive player is returned.
    /// </summary>
    public cPlayer? GetPlayerType() => IsAttacking ? AnalogInputController.Instance!.CurrentPlayer : cPlayer.qevDefensive;

    /// <summary>
    /// Keeper needs both a keeper or goal kick in preparation and the scene's own side in play. In
    /// a goal kick of the other side the test fails, and the layout decides: Offensive when
    /// attacking, otherwise Defensive.
    /// </summary>
    public AbilityControlType GetControlType() =>
        Scene.match.currentState is { engineStateVal: engineStates.KEEPER_KICK_PREPARE or engineStates.GOAL_KICK_PREPARE } state
        && state.teamInPlay == Scene.homeAway
        ? AbilityControlType.Keeper
        : IsAttacking ? AbilityControlType.Offensive : AbilityControlType.Defensive;

    public bool ControlTypeUpdated(cPlayer player, AbilityControlType type) =>
        player.playerNum != _currentPlayerID || type != abilityControlType;

    /// <summary>
    /// A restart resets every ability. Then, if the state names a player who can be found on the
    /// ball, ball abilities that are not active for him are reset too; abilities of other kinds are
    /// left running.
    /// </summary>
    public void CheckToReset(cState newState)
    {
        if (AbilityLedger.IsRestart(newState.engineStateVal))
            ResetAllPlayerAbilities();
        if (Scene.GetSpecificPlayer(newState.playerOnBall, newState.teamInPlay) is not { } holder)
            return;
        // Once another man has the ball, a kick has been made or never will be.
        foreach (SpecialAbility ability in SpecialAbilities.Values)
        {
            if (ability is BallAbility && !ability.IsAbilitAreadyActive(holder))
                ability.ActivationContainer.Reset();
        }
    }

    public void ResetAllPlayerAbilities()
    {
        foreach (SpecialAbility ability in SpecialAbilities.Values)
            ability.ActivationContainer.Reset();
    }

    /// <summary>
    /// Redoes both the pressable state and the gauge, since the frame update redoes only the first.
    /// An ability without an entry in SpecialAbilities compares as not true, so its button is
    /// switched off.
    /// </summary>
    public void OnAbilityRefresh(cPlayer player)
    {
        if (player != lastPlayerShown)
            return;
        foreach (int type in player.SpecialAbilityDictionary().Keys)
        {
            SpecialAbilitiesCanvas.SetButtonInteractable(
                type, SpecialAbilities.GetValueOrDefault(type)?.ConditionForUse(player) == true);
            SpecialAbilitiesCanvas.RefreshButtons(type, player);
        }
    }

    protected override void OnStart() => CreateAbilities();

    protected override void OnDestroyed()
    {
        // Only the live instance clears the shared fields; a rejected second controller must leave
        // them to the first.
        if (instance == this)
            (instance, SpecialAbilitiesData) = (null, null);
    }

    /// <summary>
    /// Compares person IDs among the cached players of one side, and gives null when none matches.
    /// </summary>
    internal static cPlayer? PlayerOf(uint personID, TeamID side) =>
        Scene.match.teams[side].playerCache.Values.FirstOrDefault(player => player.Id.GetIDVal() == personID);

    /// <summary>Not before the ball is there, and at the latest in the match's first frame: the controls may be hidden.</summary>
    private void CreateAbilities()
    {
        // Follow calls this every frame, so the count makes it run once; the second test stops a
        // controller that is not the live instance.
        if (SpecialAbilities.Count > 0 || instance != this)
            return;
        foreach (SpecialAbilityDataObj entry in SpecialAbilitiesData!._SpecialAbilityData)
        {
            SpecialAbility ability = SpecialAbilities[(int)entry.AbilityType] = SpecialAbility.Create(entry);
            // Lets an ability report a change to its button; the canvas ignores reports about a
            // player who is not the steered one.
            ability.UpdateAbilityUI += SpecialAbilitiesCanvas.UpdateAbilityTypeUI;
        }
        SpecialAbilitiesCanvas.SetAbilitiesData(SpecialAbilities.Values);
    }

    private void Follow(float time)
    {
        CreateAbilities();
        // All of these must hold together. A missing cutscene controller counts as no cutscene,
        // while a missing input controller or match keeps the buttons hidden.
        bool mayShow = CutScenesController.instance?.IsCutscenePlaying != true && !Scene.ShouldControlsBeHidden()
            && AnalogInputController.Instance != null
            && Scene.match is { teamVal: not TeamID.UNDEFINED, playerOnBall: not 0, UserTeam.isBot: false }
            && CurrentAbilitiesState != AbilitiesState.Prevent;
        // Switching off clears _abilitiesInUse, so it happens once and not in every hidden frame.
        if (mayShow && GetPlayerType() is { } player)
            SetupPlayerAbilities(player, GetControlType());
        else if (_abilitiesInUse)
            ToggleAbilitiesOff();
    }

    private void SetupPlayerAbilities(cPlayer player, AbilityControlType type)
    {
        // Tiles are laid out anew only for another player number or control type. A player without
        // abilities leaves _abilitiesInUse false, and the step below is skipped for him.
        if (ControlTypeUpdated(player, type))
        {
            SpecialAbilitiesCanvas.SetAbilitiesToDisplay(player, type);
            (_currentPlayerID, abilityControlType, _abilitiesInUse) = (player.playerNum, type, player.PlayerHasAbilities());
        }
        if (_abilitiesInUse)
            DisplayAbilities(player, type);
    }

    private void DisplayAbilities(cPlayer player, AbilityControlType type)
    {
        lastPlayerShown = player;
        foreach (int held in player.SpecialAbilityDictionary().Keys)
        {
            // Abilities of another control type have no visible tile now, so only those that match
            // are asked for their condition.
            if (held != taught && SpecialAbilities.TryGetValue(held, out SpecialAbility? ability)
                && ability.Data.ControlType == type)
                SpecialAbilitiesCanvas.SetButtonInteractable(held, ability.ConditionForUse(player));
        }
    }
}
