using System.Globalization;
using System.Numerics;
using ME;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>
/// A moment of a real match as twelve pictures, from near and from the match's camera. The environment may ask for others:
/// SEED=11 MOMENTS=25.5,Slide,Control/0.2 takes a time or the next clip so named, and after a slash the seconds between pictures.
/// Foul and Robbed are the next man who is fouled, or who loses the ball to a slide, from half a second before.
/// With STEERED=1 somebody steers the home side, as in the measured matches. At a time it is whoever is nearest to the ball,
/// with KEEPER=1 the nearer keeper, or with PERSON=28 who has that number in the measured matches.
/// </summary>
public sealed class MomentScene : TestScene
{
    private const int Pictures = 12, MostFrames = 60 * 600;
    private const float FrameSeconds = 1f / 60, LeadSeconds = 0.1f, DuelLeadSeconds = 0.5f;

    private static readonly bool isSteered = Environment.GetEnvironmentVariable("STEERED") == "1";
    private static readonly bool followsKeeper = Environment.GetEnvironmentVariable("KEEPER") == "1";
    private static readonly string? person = Environment.GetEnvironmentVariable("PERSON");
    private static readonly int seed = int.Parse(Environment.GetEnvironmentVariable("SEED") ?? "11");

    private readonly BusyPlayer player = new(seed);
    private readonly Image[] cells = new Image[2 * Pictures];
    private Camera near = null!;

    public MomentScene()
    {
        foreach (string moment in (Environment.GetEnvironmentVariable("MOMENTS") ?? "Control").Split(','))
            Step($"the moment {moment}", driver => Show(driver, moment.Split('/')));
    }

    private static IEnumerable<AnimationPlayerNode> Nodes =>
        VisualEngineManager.instance!.m_AnimationPlayerNodeRepository.GetNodes().Values;

    public override void Build(Scene scene)
    {
        MatchDriving.BuildFriendly(scene, seed);
        near = scene.Add(new SceneObject("Near")).Add(new Camera { FieldOfViewDegrees = 24, Enabled = false });
        var sheet = new Grid { Anchor = Anchor.Fill, Columns = Pictures / 2, CellHeight = 270, Gap = 0, Order = 1000 };
        for (int i = 0; i < cells.Length; i++)
            cells[i] = sheet.AddChild(new Image { Colour = Colour.White with { A = 0 } });
        scene.Add(sheet);
    }

    private void Show(Driver driver, string[] words)
    {
        driver.SkipUntil("the match", () => SeController.instance is { MatchLoadersComplete: true });
        if (isSteered)
            MatchDriving.Handover.TakeOver();
        float seconds = words.Length > 1 ? float.Parse(words[1], CultureInfo.InvariantCulture) : 0.05f;
        SceneObject followed = Reach(driver, words[0]);
        // A dive is seen from before the goal.
        var from = followsKeeper ? new Vector3(1.5f, 1.9f, 7) : new Vector3(5.2f, 1.9f, 3);
        Vector3 side = Vector3.Transform(from, followed.Children[0].Rotation);
        for (int i = 0; i < Pictures; i++)
        {
            near.Object.Position = followed.Position + side;
            near.Object.LookAt(followed.Position + Vector3.UnitY, Vector3.UnitY);
            Take(near, cells[i]);
            Take(Camera.Main!, cells[Pictures + i]);
            for (int frame = 0; frame < MathF.Round(seconds / FrameSeconds); frame++)
                Step();
        }
        driver.Step();
    }

    /// <summary>Plays on without drawing; gives the figure whose clip it is, or who is nearest to the ball.</summary>
    private SceneObject Reach(Driver driver, string moment)
    {
        bool isTime = float.TryParse(moment, CultureInfo.InvariantCulture, out float time);
        SeController match = SeController.instance;
        float begun = match.time;
        for (int frame = 0; ; frame++)
        {
            AnimationPlayerNode? node = isTime
                ? Nodes.Where(node => match.time >= time && (node.KeepsGoal || !followsKeeper)
                        && (person == null || $"{node.EntityID}" == person))
                    .MinBy(node => Vector3.Distance(node.PlayerTransform.Position, match.ball!.Position))
                : moment is "Foul" or "Robbed" ? Beaten(moment == "Foul", MathF.Max(begun, match.time) + DuelLeadSeconds)
                : Nodes.FirstOrDefault(node => node.PlayableGraphController.m_ClipInstructions.Any(piece => piece.StartWeight == 0
                    && piece.StartTime - match.time is > 0 and < LeadSeconds && piece.Clip!.Name.StartsWith(moment)));
            if (node != null)
                return node.PlayerTransform;
            driver.Expect(frame < MostFrames && match.match.finished == 0, $"the match has the moment {moment}");
            if (match.skipButtonShown)
                match.SkipButtonPressed();
            Step();
        }
    }

    /// <summary>Whoever is so just before a time.</summary>
    private static AnimationPlayerNode? Beaten(bool isFouled, float time)
    {
        ActionEventTimeline events = VisualEngineManager.instance!.ActionEventTimeline;
        for (int i = events.GetEventIndexAtOrAfterTime(time - LeadSeconds); events.GetEvent(i) is { } action
            && action.StartTime <= time; i++)
        {
            ActionEventSubject? beaten = action switch
            {
                FallOverActionEvent { Fouler: not null } or InjuredActionEvent when isFouled => action.Subject,
                TackleActionEvent { ForceSlide: true, TackleLoss: false } slide when !isFouled => slide.Dribbler,
                _ => null,
            };
            if (beaten != null)
                return Nodes.First(node => node.EntityID.Equals(beaten.EntityID));
        }
        return null;
    }

    private void Step()
    {
        if (isSteered)
            player.Play();
        GameLoop.Step(FrameSeconds);
    }

    private static void Take(Camera camera, Image cell)
    {
        var picture = new RenderedPicture(320, 270);
        picture.Render(camera);
        (cell.Picture, cell.Colour) = (picture, Colour.White);
    }
}
