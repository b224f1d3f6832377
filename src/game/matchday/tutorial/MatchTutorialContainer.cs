using Zavo;
using static MatchTutorial.TutorialNode.HighlightType;

namespace MatchTutorial;

/// <summary>The lessons of the first match, and their pop-up.</summary>
internal static class MatchTutorialContainer
{
    public static Widget Make()
    {
        var container = new Widget
        {
            Name = "MatchTutorial",
            Content =
            [
                new Card
                {
                    Name = "TutorialModalPopUp", Width = 560, Padding = 32, Gap = 16, Fill = Look.Surface, Floats = true,
                    Content =
                    [
                        new Row
                        {
                            Gap = 16, ContentAnchor = Anchor.MiddleAcross,
                            Content =
                            [
                                new Text("", Look.Section) { Name = "Title", Grow = 1 }.As(out Text title),
                                new Text("", Look.Small with { Figures = true }) { Name = "ScreenNumber" }.As(out Text number),
                            ],
                        },
                        new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "Words", MaxLines = 7 }.As(out Text words),
                        new Button("", ButtonKind.Main)
                        {
                            Name = "NextButton", Margin = (0, 8, 0, 0),
                            Content =
                            [
                                new KeyCap(static () => Translation.GetText("match-lesson-key"), "↓")
                                {
                                    Anchor = Anchor.MiddleRight, IgnoresLayout = true,
                                },
                            ],
                        }.As(out Button next),
                    ],
                }.As(out Card popUp),
            ],
        }.Hidden();
        var root = new Widget { Content = [new Widget { Name = "TutorialPanel", Content = [container] }] };
        root.Add(new MatchTutorialController
        {
            tutorialNodes = Lessons(), matchTutorialContainer = container, tutorialPopUp = popUp, nextButton = next,
            tutorialTextTitle = title, tutorialTextContent = words, screenNumberText = number,
            MakeHighlight =
                static () => new Widget
                {
                    Name = "HighlighParent", Anchor = Anchor.TopLeft, IgnoresPointer = true, Content = [new HighlightBox()],
                },
        });
        return root;
    }

    /// <summary>After the kick-off each comes when the match first calls for it.</summary>
    private static TutorialNode[] Lessons()
    {
        TutorialNode[] lessons =
        [
            Lesson(new TutorialConditionPass(), "pass", ButtonAndJoystick),
            Lesson(new TutorialConditionSprint(), "sprint", ButtonAndJoystick),
            Lesson(new TutorialNodeShoot(), "shoot", ButtonAndJoystick),
            Lesson(new TutorialConditionSwitch(), "switch", ButtonOnly),
            Lesson(new TutorialConditionTackle(), "tackle", ButtonOnly),
            Lesson(new TutorialConditionSpeicalAbility(), "special", ButtonOnly),
        ];
        foreach (TutorialNode lesson in lessons)
            lesson.nextNodes = [.. lessons[1..]];
        // The camera is still on its way to the kick-off.
        (lessons[0].PauseImmediate, lessons[0].delay) = (false, 1);
        return lessons;
    }

    /// <summary>Beside the middle of the picture, where the ball is.</summary>
    private static TutorialNode Lesson(TutorialNodeCondition condition, string name, TutorialNode.HighlightType highlight) =>
        new(condition, $"match-lesson-{name}", $"match-lesson-{name}-words")
        {
            highlightType = highlight, PauseImmediate = true, delay = 0.2f,
            popUpAnchor = Anchor.TopLeft, popUpPosition = new Vector2(Look.PageMargin, 176),
        };
}
