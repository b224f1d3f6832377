/*
 * Chooses the sounds that answer what happens in the match. UpdateSound, meant to be called
 * regularly, keeps the two crowd loops going, plays booked sounds that are due, and compares the
 * commentary's sound data with the last one heard. A new start time or ForceByReplay leads to
 * Hear, which handles fouls and the ball and lets React choose by engine state. Between such
 * changes, FollowTheBall alone adjusts the roar.
 */
using VisualEngine;
using static ME.engineStates;
using static ME.MatchAudioClip;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

// What is heard at which state.
public sealed partial class MatchAudio
{
    private const float VOLUME_BALL = 1, VOLUME_WHISTLE = 0.5f, VOLUME_ROAR = 0.7f, VOLUME_JEER = 0.7f;
    private const float Quieter = 0.7f, WhistleSpacingSeconds = 10, RoarReachMetres = 70;

    public readonly List<cMatchSound> matchSounds = [];

    /// <summary>Has the present state heard once more, and quieter.</summary>
    public bool ForceByReplay;

    /// <summary>
    /// soundTime is the start time of the data last heard, and soundStart the scene's time when it
    /// was heard. They differ in a replay.
    /// </summary>
    private float soundTime = -1, soundStart, lastWhistle;

    private cMatch match => soccerEngine.match;

    public void UpdateSound()
    {
        if (seController.matchPaused)
            return;
        if (soundEnabled)
        {
            SoundUnPause();
            // PlaySound is asked again on each call until it succeeds. The flag then holds until
            // SoundPause or SoundStop clears it.
            crowdOn = crowdOn || PlaySound(CROWD, 1, true);
            roarOn = roarOn || PlaySound(ROAR, 0.18f, true);
        }
        // Only the head of the list is checked, so an entry that is not yet due holds back those
        // behind it.
        while (matchSounds is [var due, ..] && due.time <= seController.time)
        {
            if (due.type == "play")
                PlaySound(due.id, due.volume, false);
            matchSounds.RemoveAt(0);
        }
        cCommentary.cSoundData data = match.commentary.soundData;
        if (data.startTime != soundTime || ForceByReplay)
            Hear(data);
        if (roarOn && soundEnabled)
            FollowTheBall(data);
    }

    private void Hear(cCommentary.cSoundData data)
    {
        // The two reductions multiply: an away move in a replay is heard at 0.49. ForceByReplay
        // must be read here, before the next statement clears it.
        float volume = (match.currentState?.teamInPlay == TeamID.AWAY ? Quieter : 1) * (ForceByReplay ? Quieter : 1);
        (soundStart, soundTime, ForceByReplay) = (seController.time, data.startTime, false);
        bool isFoul = data.action == (int)actions.FOUL;
        if (isFoul || data is { engineState: FREE_KICK_PREPARE, prevEngineState: <= OUT_OF_PLAY })
            WhistleIn(0.3f);
        if (isFoul)
            PlaySound(Chance.Value < 0.5f ? BOO : JEER, volume * VOLUME_JEER, false);
        React(data, volume);
        // Loudness grows with the square of the ball's speed: 20 gives 0.4, and from about 32 on
        // it is full.
        PlaySound(BALL, MathF.Min(v3d.lengthSquared(match.ball.getVelocity(0)) * VOLUME_BALL / 1000, 1), false);
    }

    private void React(cCommentary.cSoundData data, float volume)
    {
        switch (data.engineState)
        {
            case 0 or KICK_OFF_PREPARE:
                WhistleIn(2.5f);
                break;
            // The first kick-off follows the line-up unprepared, and would go without a whistle.
            case KICK_OFF when lastWhistle == 0:
            // These whistles sound at once and leave lastWhistle alone, so the spacing in
            // WhistleIn does not apply to them.
            case FIRST_HALF_END or ET_FIRST_HALF_END or ET_SECOND_HALF_END or SHOOTOUT_CELEBRATE:
                PlaySound(WHISTLE, VOLUME_WHISTLE, false);
                break;
            case SECOND_HALF_END:
                PlaySound(FINAL_WHISTLE, VOLUME_WHISTLE, false);
                break;
            case KEEPER_MAKING_SAVE:
            // This matches by action or block whatever the state, and it stands before the goal
            // case, so a blocked shot groans rather than cheers.
            case var _ when data.action == (int)actions.PUNCH_BALL || data.engineStateInfo?.GetBool("shotBlocked") == true:
                Groan(FAR_MISS, volume);
                break;
            case GOAL or SHOOTOUT_PENALTY:
                StopCrowd();
                Cheer(seController.time + 0.18f);
                break;
            case HITTING_POST:
                Groan(MISS, volume);
                break;
            // A ball that leaves after a save, or at a height of 4.5 or more, draws no groan.
            // Otherwise one out at vy 8 gets MISS, one at vy 15 played from vy 5 gets FAR_MISS,
            // and one at 15 played from 30 gets nothing.
            case OUT_OF_PLAY when match.prevEngineState != KEEPER_MAKING_SAVE && match.ball.getPosition(0) is { vz: < 4.5f } ball:
                if (MathF.Abs(ball.vy) < 12)
                    Groan(MISS, 1);
                else if (MathF.Abs(data.ballStartPos.vy) < 20)
                    Groan(FAR_MISS, 1);
                break;
        }
    }

    private static void Cheer(float time)
    {
        // A replay passes the cheer that was booked live.
        bool isBooked = AudioManager.Instance?.GetAudioEvents().Exists(booked =>
            booked.Sound is AudioManager.eSound.Goal1 or AudioManager.eSound.Goal2
            && MathF.Abs(booked.Time - time) < 0.5f) == true;
        if (!isBooked)
            AudioManager.Instance?.AddSound(time, Chance.Value < 0.5f ? AudioManager.eSound.Goal2 : AudioManager.eSound.Goal1);
    }

    private void Groan(MatchAudioClip clip, float volume)
    {
        StopCrowd();
        PlaySound(clip, volume, false);
    }

    private void WhistleIn(float seconds)
    {
        // Since lastWhistle begins at 0, a request at time 8 is refused too: 0 is not below -2.
        if (lastWhistle >= seController.time - WhistleSpacingSeconds)
            return;
        matchSounds.Add(new cMatchSound(seController.time + seconds, WHISTLE, "play", VOLUME_WHISTLE));
        lastWhistle = seController.time;
    }

    private void FollowTheBall(cCommentary.cSoundData data)
    {
        float lasts = data.endTime - data.startTime;
        // Progress counts from when the state was heard, so a replay starts again at the ball's
        // first position. A state without length stays there, which also avoids dividing by zero.
        v3d ball = v3d.Lerp(data.ballStartPos, data.ballEndPos, lasts > 0 ? (seController.time - soundStart) / lasts : 0);
        float toGoal = v3d.length(new v3d(HalfLength - MathF.Abs(ball.vx), ball.vy, ball.vz));
        // The distance is to the nearer goal: at 35 metres the volume is 0.35, and from 70 on the
        // roar is silent.
        audioSources[(int)ROAR].Volume = Math.Clamp(VOLUME_ROAR * (1 - toGoal / RoarReachMetres), 0, 1);
    }
}
