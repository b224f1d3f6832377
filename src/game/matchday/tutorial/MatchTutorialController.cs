using Zavo;
using static ME.engineStates;

namespace MatchTutorial;

/// <summary>Stops the first match whenever a lesson fits it, and goes on once the taught button is pressed.</summary>
public sealed class MatchTutorialController : Component
{
    public const float delayBetweenPopups = 1.5f, buttonAssignmentDelay = 0.7f;

    private const int JoystickCircle = 2;

    /// <summary>The first is the start.</summary>
    public required TutorialNode[] tutorialNodes;
    public required Text tutorialTextTitle, tutorialTextContent, screenNumberText;
    public required Widget matchTutorialContainer, tutorialPopUp;
    public required Button nextButton;
    public required Func<Widget> MakeHighlight;

    private readonly List<Widget> highlightCircles = [];

    /// <summary>What each ring lies round. It doesn't hang there, or it would be dimmed with it.</summary>
    private readonly Dictionary<Widget, Widget> ringed = [];

    private List<TutorialNode> nodeSelection = [];
    private bool matchPaused, coolOffTriggered;
    private int screenCounter;
    private LessonPlace place = null!;

    /// <summary>From its fitting moment until it is answered.</summary>
    public TutorialNode? currentNode { get; private set; }

    private static SeController Scene => SeController.instance;

    private static AnalogInputController Controls => AnalogInputController.Instance!;

    /// <summary>Neither goal is in the picture at the kick-off.</summary>
    private static string Side => Translation.GetText(
        Scene.match.UserTeam.goalDirection < 0 ? "match-lesson-side-left" : "match-lesson-side-right");

    /// <summary>The whistle has ended a half, so nothing can be tried out.</summary>
    private static bool IsPlayOver => Scene.match.engineStateVal
        is >= MATCH_END and <= PENALTIES_END or >= MATCH_END_DEPART and <= PRE_PENALTIES;

    public cPlayer? GetUserPlayer() => Controls.SteeredPlayer;

    public void PauseResumeMatch(bool isPaused) => Scene.PauseResumeMatch(matchPaused = Controls.IsTaught = isPaused);

    public void QueueNextNode()
    {
        if (currentNode is not { } node)
            return;
        Controls.SetJoystickPosition(AnalogInputController.JoystickHome.X, AnalogInputController.JoystickHome.Y);
        matchTutorialContainer.SetActive(false);
        (node.seen, currentNode) = (true, null);
        node.TutorialNodeCondition.OnNodeExit(QueueNextNode);
        if (node.nextNodes.Count > 0)
            nodeSelection = [.. node.nextNodes];
        highlightCircles.ForEach(static circle => circle.SetActive(false));
        ringed.Clear();
        StopAllRoutines();
        StartRoutine(CoolOff());
        PauseResumeMatch(false);
    }

    public void EndTutorial()
    {
        Array.ForEach(tutorialNodes, static node => node.OnReset());
        highlightCircles.ForEach(static circle => circle.Destroy());
        Object.Destroy();
    }

    protected override void OnStart()
    {
        matchTutorialContainer.SetActive(false);
        place = new LessonPlace(tutorialPopUp);
        for (int i = 0; i <= JoystickCircle; i++)
        {
            highlightCircles.Add(Object.Parent!.AddChild(MakeHighlight().Hidden()));
            // Below the controls, whose keys it would strike through.
            highlightCircles[i].SiblingIndex = 0;
        }
        (nextButton.Text, nextButton.Clicked) = (Translation.GetText("zavo-continue"), QueueNextNode);
        tutorialNodes = Array.FindAll(tutorialNodes, static node => node.TutorialNodeCondition.CanComeFor(Scene.match.UserTeam));
        foreach (TutorialNode node in tutorialNodes)
        {
            node.OnReset();
            node.nextNodes.RemoveAll(next => !tutorialNodes.Contains(next));
        }
        nodeSelection = [tutorialNodes[0]];
    }

    protected override void OnUpdate()
    {
        // The other keys belong to the buttons that are being taught.
        if (matchTutorialContainer.ActiveSelf && Controls.TakesKeys && !InterfaceHost.IsSettling
            && (Input.WasPressed(Key.Enter) || Input.WasPressed(PadButton.Down)))
            QueueNextNode();
        if (matchPaused || coolOffTriggered || currentNode != null || Scene is not { started: true, MatchLoadersComplete: true }
            || Scene.ShouldControlsBeHidden() || IsPlayOver || !Controls.TakesKeys || GetUserPlayer() is not { } player)
            return;
        if (nodeSelection.Count == 0)
        {
            EndTutorial();
            return;
        }
        if (FindNext(player) is not { } next)
            return;
        if (next.seen)
            nodeSelection.Remove(next);
        else
            StartRoutine(ShowPopUp(currentNode = next));
    }

    protected override void OnLateUpdate()
    {
        if (!matchTutorialContainer.ActiveSelf || currentNode == null)
            return;
        place.Follow(ringed.Values);
        // It would show through between the parts of a pause's pages.
        float opacity = ((Widget)Object).Opacity = Scene.matchPaused ? 0 : 1;
        foreach ((Widget circle, Widget target) in ringed)
        {
            Rect area = target.AreaOnCanvas;
            (circle.Offset, circle.Width, circle.Height, circle.Opacity) = (area.Position, area.Width, area.Height, opacity);
        }
    }

    private TutorialNode? FindNext(cPlayer player)
    {
        foreach (TutorialNode node in nodeSelection)
        {
            if (node.seen || node.TutorialNodeCondition.Condition(Scene, player))
                return node;
        }
        return null;
    }

    private IEnumerable<Wait> ShowPopUp(TutorialNode node)
    {
        TutorialNodeCondition condition = node.TutorialNodeCondition;
        condition.ConfigureAnalogueButtons();
        // Whoever pressed it now would be taught what he has just done.
        condition.LetTaughtButtonsWork(node.PauseImmediate);
        if (node.PauseImmediate)
            PauseResumeMatch(true);
        yield return Wait.Seconds(node.delay);
        condition.LetTaughtButtonsWork(true);

        PauseResumeMatch(true);
        if (++screenCounter == tutorialNodes.Length)
            nextButton.Text = Translation.GetText("qev-match-tut-finish");
        screenNumberText.Value = $"{screenCounter}/{tutorialNodes.Length}";
        (tutorialTextTitle.Value, tutorialTextContent.Value) =
            (Translation.GetText(node.nodeTitle), Translation.GetText(node.nodeText).Replace("{Side}", Side));
        (tutorialPopUp.Anchor, tutorialPopUp.Opacity) = (node.popUpAnchor, 0);
        place.Choose(node.popUpPosition);
        foreach ((Widget circle, Widget target) in highlightCircles.Zip(condition.GetHighlightTransform()))
            Ring(circle, target, condition.highlightScaleFactor);
        if (node.highlightType == TutorialNode.HighlightType.ButtonAndJoystick)
            Ring(highlightCircles[JoystickCircle], Controls.JoystickTransform.Find<Widget>("Movement/Joystick Base")!, 1);
        matchTutorialContainer.SetActive(true);
        // How much it hides is known once its words have their lines.
        yield return Wait.NextFrame;
        place.Choose(node.popUpPosition);
        yield return Wait.NextFrame;
        tutorialPopUp.Opacity = 1;

        // Whoever was just pressing that button has not read the lesson yet.
        yield return Wait.Seconds(buttonAssignmentDelay);
        foreach (Widget button in condition.GetButtonsToProgress())
        {
            button.Interactable = true;
            if (condition.EndsOnPress)
                button.PointerPressed += QueueNextNode;
            else
                button.PointerReleased += QueueNextNode;
        }
    }

    private IEnumerable<Wait> CoolOff()
    {
        coolOffTriggered = true;
        yield return Wait.Seconds(delayBetweenPopups);
        coolOffTriggered = false;
    }

    private void Ring(Widget circle, Widget target, float scale)
    {
        (ringed[circle], circle.Scale) = (target, scale);
        circle.SetActive(true);
    }
}
