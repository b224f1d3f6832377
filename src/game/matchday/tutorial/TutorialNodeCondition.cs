using Zavo;
using static ME.engineStates;

namespace MatchTutorial;

/// <summary>When a lesson fits the match, and which buttons it leaves to the user.</summary>
public abstract class TutorialNodeCondition
{
    public bool TutorialShown;
    public float highlightScaleFactor = 1;

    /// <summary>No lesson begins in these states, or before those of the second list.</summary>
    public int[] ConditionalEngineStates =
    [
        KICK_OFF, KICK_OFF_PREPARE, OUT_OF_PLAY, TACTICS_CHANCE, THROW_IN, THROW_IN_PREPARE, CORNER, CORNER_PREPARE,
        GOAL, GOAL_CELEBRATION, END_GOAL_CELEBRATION,
    ];
    public int[] ConditionalNextEngineStates = [GOAL, GOAL_CELEBRATION, END_GOAL_CELEBRATION];

    /// <summary>What is held to work must work as soon as it is pressed.</summary>
    public virtual bool EndsOnPress => false;

    protected static AnalogInputController Controls => AnalogInputController.Instance!;

    /// <summary>A lesson that this side can never meet is not counted.</summary>
    public virtual bool CanComeFor(cTeam team) => true;

    public abstract bool Condition(SeController seController, cPlayer player);

    public abstract Widget[] GetButtonsToProgress();

    public abstract Widget[] GetHighlightTransform();

    public abstract void ConfigureAnalogueButtons();

    public virtual void LetTaughtButtonsWork(bool mayWork) { }

    /// <param name="progress">What the tutorial has put on the buttons.</param>
    public virtual void OnNodeExit(Action progress)
    {
        foreach (Widget button in GetButtonsToProgress())
        {
            button.PointerPressed -= progress;
            button.PointerReleased -= progress;
        }
        ReenableButtonScripts();
    }

    protected static AnalogInputLayout.Type GetAnalogLayout() => Controls.CurrentLayoutType;

    protected static bool GetPLayerFiftyFiftyState(SeController seController, cPlayer player) =>
        seController.GetPlayersInUpcoming5050()?.Contains(player) == true;

    protected bool IsEngineStateValid(SeController seController) =>
        IsCurrentEngineStateValid(seController) && IsNextEngineStateValid(seController);

    private bool IsCurrentEngineStateValid(SeController seController) =>
        !ConditionalEngineStates.Contains(seController.match.engineStateVal);

    private bool IsNextEngineStateValid(SeController seController) =>
        !ConditionalNextEngineStates.Contains(seController.match.nextEngineStateVal);

    protected static void ReenableButtonScripts()
    {
        foreach (AnalogInputButton button in Controls.OffensiveButtons().Concat(Controls.DefensiveButtons()))
            button.Enabled = true;
    }

    protected static void LeaveOnly(AnalogInputButton[] all, params AnalogInputButton[] taught)
    {
        foreach (AnalogInputButton button in all)
            button.SetInteractable(button.Enabled = taught.Contains(button));
    }
}
