/*
 * Plays the drill that belongs to a training card. InitialiseScene leaves only the track of the
 * card's type unmuted and starts the director; OnAnimationEnd brings the menus back and destroys
 * the stage.
 */
using static Zavo.CardConstants;

namespace Zavo;

/// <summary>A footballer at the drill of one training card.</summary>
public sealed class TrainingCutScene : FacilityCutscene
{
    /// <summary>
    /// The order matters: the value is the index of the track that FacilityCutscenes makes from the
    /// same names.
    /// </summary>
    public enum TrainingType { Attacking, Defending, GoalKeeper, Technical, Physical }

    public const string SceneName = "ZavoTrainingCutscene";

    public SequenceTrack? animationTrack { get; private set; }

    /// <summary>
    /// Types cover blocks of five IDs: 7 is Defending and 12 Technical. Whatever lies outside 5 to
    /// 24 is Attacking.
    /// </summary>
    public static TrainingType TypeOf(TrainingCardID card) => (int)card switch
    {
        >= 5 and <= 9 => TrainingType.Defending,
        >= 10 and <= 14 => TrainingType.Technical,
        >= 15 and <= 19 => TrainingType.Physical,
        >= 20 and <= 24 => TrainingType.GoalKeeper,
        _ => TrainingType.Attacking,
    };

    public void InitialiseScene(TrainingCardID card)
    {
        IReadOnlyList<SequenceTrack> trackAssets = Root("TrainingAnimations").Children;
        animationTrack = trackAssets[(int)TypeOf(card)];
        foreach (SequenceTrack track in trackAssets)
            track.Muted = track != animationTrack;
        Play(OnAnimationEnd);
    }

    private void OnAnimationEnd()
    {
        animationTrack!.Muted = true;
        SetRunning(false);
        // Only a scene with this name is unloaded; inside another scene just the stage goes.
        if (Object.Scene is { Name: SceneName } own)
            Scenes.Unload(own);
        Object.Destroy();
    }
}
