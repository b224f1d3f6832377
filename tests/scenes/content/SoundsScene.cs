/*
 * Lays out two grids of buttons, one for sounds played once and one for sounds that go on. All the
 * buttons share a single SoundSource, created before them so that their handlers can capture it. A
 * clip is loaded by name when its button is clicked, not when the scene is built.
 */
using Platform;

namespace Content;

/// <summary>A button for each sound.</summary>
public sealed class SoundsScene : TestScene
{
    /// <summary>
    /// The strings serve both as button labels and as resource names, so changing one changes what
    /// is loaded.
    /// </summary>
    private static readonly string[] once =
    [
        "kickBall", "PostHit", "NetHit", "Whistle", "FinalWhistle", "Goal1", "Goal2", "Miss", "FarMiss",
        "ShortCrowdGroan", "Boo", "Jeer", "Clapping", "Click", "Drop", "Open",
        "Tear", "Whoosh", "Chime", "Fanfare", "SlotAppear", "SlotFill", "ReceiveCoins", "ReceiveCash",
        "UpgradeCard", "UpgradeStat", "UpgradeReady",
    ];
    private static readonly string[] loops =
        ["Crowd", "Roar", "Sounds/Menu0", "Sounds/Menu1", "Sounds/Menu2", "Sounds/Menu3"];

    public override void Build(Scene scene)
    {
        // Comes before any button exists, and so before a handler can ask Resources for a clip.
        Sounds.Register();
        // The source is set to loop for the second grid; the first goes through PlayOnce with a
        // clip of its own and leaves Clip as it was.
        var speaker = scene.Add(new SceneObject("Speaker")).Add(new SoundSource { Loops = true });
        scene.Add(new Panel(Fill.Down(Look.GroundTop, Look.GroundBottom))
        {
            Corner = 0,
            Content =
            [
                new Column
                {
                    Anchor = Anchor.Fill, Margin = 64,
                    Content =
                    [
                        new Text("Sounds", Look.Title),
                        new Grid
                        {
                            Columns = 5,
                            Content =
                            [
                                .. once.Select(
                                    name => new Button(name, clicked: () => speaker.PlayOnce(Resources.Load<SoundClip>(name)!)))
                            ]
                        },
                        new Text("Going on until another is chosen", Look.Section),
                        new Grid
                        {
                            Columns = 4,
                            Content =
                            [
                                .. loops.Select(name => new Button(name, clicked: () => Play(speaker, name))),
                                new Button("Silence", clicked: speaker.Stop)
                            ]
                        },
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// There is one source and one Clip, so choosing another loop replaces the former instead of
    /// adding to it.
    /// </summary>
    private static void Play(SoundSource speaker, string name)
    {
        speaker.Clip = Resources.Load<SoundClip>(name);
        speaker.Play();
    }
}
