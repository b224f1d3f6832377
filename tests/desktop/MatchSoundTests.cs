/*
 * Plays matches on a ShownMatch and checks that states, sounds and commentary agree. In the long
 * test Listen is hung on the match as its watcher: it notes states, lines, started clips and
 * booked sound events while drawing the matching stretch of audio from the mixer. The assertions
 * then compare these lists by way of TimesOf, Timed and AssertTogether. The other tests set up one
 * situation by hand, drive the sound code directly and look at the result. SoundMixer.HasDevice is
 * static, so Dispose turns it off again after each test.
 */
using ME;
using Platform;
using VisualEngine;
using Zavo;
using static ME.engineStates;
using Sound = VisualEngine.AudioManager.eSound;

/// <summary>
/// One match on the real scene, listened to and read. MATCH_MIX names a file for its mix, as raw stereo floats.
/// </summary>
public sealed class MatchSoundTests : IDisposable
{
    private const int Seed = 11, Rate = 22_050, Frames = 30;

    private readonly ShownMatch shown = new();
    private readonly List<float> mix = [];
    private readonly List<(int State, float Time, float Heard)> states = [];
    private readonly List<(MatchAudioClip Clip, float Time, float Heard)> started = [];
    /// <summary>
    /// Gets an entry whenever states does, with an empty text for an inserted post, because
    /// WriteDown pairs the two lists by index.
    /// </summary>
    private readonly List<(int State, string Text)> lines = [];
    private readonly HashSet<AudioEvent> timed = [];
    private readonly bool[] playing = new bool[12];
    /// <summary>
    /// One picture's worth of stereo samples: 2 * 22050 / 30 = 1470 floats, or 735 for each
    /// channel. If the division left a remainder, the mix would drift away from the time of the
    /// match.
    /// </summary>
    private readonly float[] frame = new float[2 * Rate / Frames];
    private float liveTime;

    [Fact]
    public void What_is_seen_is_heard_and_said()
    {
        shown.Load(PlayedMatch.SeedWithGoals(), Frames);
        // The clips must be ready before the mixer is switched on, or the first sounds could be
        // missing from the mix.
        foreach (SoundSource source in MatchAudio.Instance!.audioSources)
            SpinWait.SpinUntil(() => source.Clip!.IsReady);
        (SoundMixer.HasDevice, shown.Watch) = (true, Listen);
        shown.Skip(SeController.SkipReason.PREMATCH_LINEUP);
        shown.Until(() => shown.Match.engineStateVal == MATCH_END_DEPART);
        shown.Wait(10);
        // Written before the assertions, so that a failing run leaves its mix behind to be
        // listened to.
        WriteDown(Environment.GetEnvironmentVariable("MATCH_MIX"));

        Assert.Empty(shown.Errors);
        Assert.InRange(mix.Max(MathF.Abs), 0.4f, 0.9f);
        // Without a goal the comparisons below would pair empty arrays and prove nothing.
        Assert.NotEmpty(TimesOf(GOAL));
        AssertTogether(TimesOf(GOAL), Timed(Sound.NetHit));
        // Either cheer may answer a goal, so both kinds are merged and sorted before pairing. With
        // a delay of 0.18 s and a tolerance of 0.1 s, a goal at 100 s needs its cheer between
        // 100.08 and 100.28 s.
        AssertTogether(TimesOf(GOAL), [.. Timed(Sound.Goal1).Concat(Timed(Sound.Goal2)).Order()], later: 0.18f);
        AssertTogether(TimesOf(HITTING_POST), Timed(Sound.PostHit));
        Assert.Single(started, static sound => sound.Clip == MatchAudioClip.FINAL_WHISTLE);
        // The whistle may start up to 4 s before the kick-off or a tenth of a second after it: for
        // a kick-off at 50 s, between 46 and 50.1 s.
        Assert.All(TimesOf(KICK_OFF), time =>
            Assert.Contains(started, sound => sound.Clip == MatchAudioClip.WHISTLE && time - sound.Time is > -0.1f and < 4));

        Assert.DoesNotContain(lines, static line => line.Text.Contains('{') || line.Text.Contains("###"));
        Assert.True(lines.DistinctBy(static line => line.Text).Count() > 60, "the commentator has more than a few things to say");
        Assert.Equal(TimesOf(GOAL).Length + 1, CommenteryParent.Instance!.Children.Count);
    }

    /// <summary>The shot can't be undone any more, but any press plays anew what follows it.</summary>
    [Fact]
    public void A_press_during_the_shot_does_not_silence_the_net()
    {
        shown.Load(PlayedMatch.SeedWithGoals(), framesASecond: 10);
        shown.Until(() => shown.Match is { engineStateVal: PLAYER_IN_CONTROL, nextEngineStateVal: GOAL });
        shown.Match.PlayAnew();
        shown.Until(() => shown.Match.engineStateVal == GOAL);
        // Exactly one net sound must be booked at the very time of the goal, so playing anew may
        // neither lose nor double it.
        Assert.Single(AudioManager.Instance!.GetAudioEvents(),
            sound => sound.Sound == Sound.NetHit && sound.Time == shown.Match.time);
        Assert.Empty(shown.Errors);
    }

    [Fact]
    public void The_crowd_swells_towards_the_goal_and_the_button_silences_all()
    {
        shown.Load(Seed, Frames);
        (MatchAudio audio, cCommentary.cSoundData heard) = (MatchAudio.Instance!, shown.Match.commentary.soundData);
        foreach (SoundSource source in audio.audioSources)
            SpinWait.SpinUntil(() => source.Clip!.IsReady);
        SoundMixer.HasDevice = true;
        // Four seconds of stereo, overwritten by each call of Mix below.
        float[] seconds = new float[2 * 4 * Rate];
        float LevelWithBallAt(float metresFromMiddle)
        {
            audio.SoundStop();
            heard.ballStartPos = heard.ballEndPos = new v3d(metresFromMiddle, 0, 0);
            audio.UpdateSound();
            // Else another stretch of the crowd would be compared.
            Array.ForEach([MatchAudioClip.CROWD, MatchAudioClip.ROAR], loop => audio.audioSources[(int)loop].Play());
            SoundMixer.Mix(seconds, Rate);
            // The mean power in decibels. The 5 to 15 dB asked for below mean roughly 3 to 32
            // times the power.
            return 10 * MathF.Log10(seconds.Average(static sample => sample * sample));
        }

        float midfield = LevelWithBallAt(0), goalmouth = LevelWithBallAt(42);
        Assert.InRange(goalmouth - midfield, 5, 15);

        float PlaceOfOpening()
        {
            audio.SoundStop();
            audio.UpdateSound();
            return audio.audioSources[(int)MatchAudioClip.CROWD].Seconds;
        }
        Assert.NotEqual(PlaceOfOpening(), PlaceOfOpening());

        audio.SoundStop();
        SoundMixer.Mix(seconds, Rate);
        audio.PlaySound(MatchAudioClip.CROWD_CELEBRATE, 1, loop: true);
        SoundMixer.Mix(seconds, Rate);
        // Rate / 5 floats are 2205 stereo pairs, the first tenth of a second. Its peak must stay
        // under a fifth of the peak of all four seconds, which holds only if the song fades in.
        Assert.True(seconds[..(Rate / 5)].Max(MathF.Abs) < seconds.Max(MathF.Abs) / 5, "the song at the end is not switched on");

        AudioManager.Instance!.AddSound(0, Sound.Goal1);
        AudioManager.Instance.UpdateStep(1);
        shown.Scene.ToggleSound();
        SoundMixer.Mix(seconds, Rate);
        // Rate floats of stereo last half a second, so a short fade is allowed and after it each
        // sample must be exactly zero.
        Assert.True(seconds[Rate..].All(static sample => sample == 0), "the match's sound button silences the goal's cheer too");
    }

    [Fact]
    public void Every_foul_is_jeered_but_whistles_keep_their_distance()
    {
        shown.Load(Seed, Frames);
        (MatchAudio audio, cCommentary.cSoundData heard) = (MatchAudio.Instance!, shown.Match.commentary.soundData);
        (heard.engineState, heard.action) = (PLAYER_IN_CONTROL, (int)ME.Data.actions.FOUL);
        audio.matchSounds.Clear();
        bool Plays(MatchAudioClip clip) => audio.audioSources[(int)clip].IsPlaying;

        // The second foul comes 4 s after the first and gets no whistle; the third comes 11 s
        // after the last foul that was whistled and gets one. The whistle is not yet playing at
        // the foul itself but must be 0.31 s later. Stopping the sound each round keeps an earlier
        // jeer from counting for the next foul.
        foreach ((float time, bool isWhistled) in (ReadOnlySpan<(float, bool)>)[(20, true), (24, false), (31, true)])
        {
            audio.SoundStop();
            shown.Scene.time = heard.startTime = time;
            audio.UpdateSound();
            Assert.NotEqual(Plays(MatchAudioClip.JEER), Plays(MatchAudioClip.BOO));
            Assert.False(Plays(MatchAudioClip.WHISTLE));
            shown.Scene.time += 0.31f;
            audio.UpdateSound();
            Assert.Equal(isWhistled, Plays(MatchAudioClip.WHISTLE));
        }
    }

    public void Dispose()
    {
        SoundMixer.HasDevice = false;
        shown.Dispose();
    }

    private float[] TimesOf(int state) => [.. states.Where(seen => seen.State == state).Select(static seen => seen.Time)];

    private float[] Timed(Sound kind) =>
        [.. timed.Where(sound => sound.Sound == kind).Select(static sound => sound.Time).Order()];

    /// <summary>
    /// Pairs the times by their order, so both arrays must be sorted and equally long; one sound
    /// too many or too few fails even if the others fit.
    /// </summary>
    private static void AssertTogether(float[] seen, float[] heard, float later = 0) =>
        Assert.True(seen.Length == heard.Length && seen.Zip(heard).All(at => MathF.Abs(at.First + later - at.Second) < 0.1f),
            $"seen at {string.Join(' ', seen)}, heard at {string.Join(' ', heard)}");

    /// <summary>
    /// Runs once a picture. The time heard is taken before this picture's samples are added, so it
    /// is where they begin in the mix: 44,100 floats already there give 1.0 s.
    /// </summary>
    private void Listen()
    {
        (cMatch match, float heard) = (shown.Match, mix.Count / 2f / Rate);
        // A state is noted only when match.time has moved past the last one noted, so pictures
        // within one state add nothing, and replays are left out.
        if (!shown.Scene.IsInReplay && (states.Count == 0 || match.time > states[^1].Time))
        {
            // In off the post can be over between two frames.
            if (match.prevEngineState == HITTING_POST && states[^1].State != HITTING_POST)
            {
                states.Add((HITTING_POST, match.prevStateTime, heard));
                lines.Add((HITTING_POST, ""));
            }
            states.Add((match.engineStateVal, match.time, heard));
            lines.Add((match.engineStateVal, match.commentary.comRes.text));
        }
        foreach ((int i, SoundSource source) in MatchAudio.Instance!.audioSources.Index())
        {
            // Only the step from silent to playing counts as a start; a clip that plays on over
            // many pictures is noted once.
            if (source.IsPlaying && !playing[i])
                started.Add(((MatchAudioClip)i, shown.Scene.time, heard));
            playing[i] = source.IsPlaying;
        }
        // A replay books the cheer once more; only what is heard live counts here.
        timed.UnionWith(AudioManager.Instance?.GetAudioEvents()
            .Where(sound => sound.Time > liveTime && sound.Time <= shown.Scene.time) ?? []);
        // Never goes back, so when a replay turns the scene's time back, events already passed are
        // not taken again.
        liveTime = MathF.Max(liveTime, shown.Scene.time);
        SoundMixer.Mix(frame, Rate);
        mix.AddRange(frame);
    }

    private void WriteDown(string? file)
    {
        if (file == null)
            return;
        File.WriteAllBytes(file, System.Runtime.InteropServices.MemoryMarshal.AsBytes<float>(mix.ToArray()));
        // The sort is stable and states come first, so a state stands above the sounds that began
        // in the same picture.
        File.WriteAllLines(file + ".txt",
            states.Zip(lines, static (seen, line) => (seen.Heard, What: $"{seen.Time,6:F1} state {seen.State}: {line.Text}"))
            .Concat(started.Select(static sound => (sound.Heard, What: $"{sound.Time,6:F1} {sound.Clip}")))
            .OrderBy(static entry => entry.Heard).Select(static entry => $"{entry.Heard,6:F1} {entry.What}"));
    }
}
