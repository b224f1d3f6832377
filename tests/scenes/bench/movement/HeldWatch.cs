/*
 * Compares, once a frame, what the rules say of each player with what his figure does, and times
 * how long the two disagree. A man is noted when he has been held for longer than NoticedSeconds
 * without a break.
 */
using ME;
using VisualEngine;

namespace Desktop;

/// <summary>Finds men whom the rules keep from moving while play goes on and their figures stand at ease.</summary>
internal sealed class HeldWatch(MovementTable table, int seed)
{
    private const float AtEase = 0.9f, NoticedSeconds = 0.3f, Standing = 1;

    /// <summary>
    /// When each man's hold was first seen; negative infinity once it has been counted, which the
    /// test for from &gt;= 0 then keeps out.
    /// </summary>
    private readonly Dictionary<cPlayer, float> since = [];

    /// <summary>Once a frame; each man counts once for each time that he is held.</summary>
    public void Watch()
    {
        SeController scene = SeController.instance;
        foreach (cPlayer player in scene.match.persons.OfType<cPlayer>())
        {
            float now = scene.time;
            // The player is asked by offset from Match.SimTime, not by scene time.
            cIndySection held = player.GetIndySectionAtTime(now - Match.SimTime);
            AnimationPlayerNode? node = VisualEngineManager.instance!.m_AnimationPlayerNodeRepository
                .GetPlayerAnimationNode(player.Id);
            bool isAtEase = held.type is indyTypes.FALLING or indyTypes.SLIDING or indyTypes.INJURED
                && !scene.IsInReplay && scene.match.IsBallActive() && scene.match.nextEngineStateVal < engineStates.OUT_OF_PLAY
                && node is { PlayerTransform.IsActive: true, PlayableGraphController.LocomotionWeight: > AtEase }
                && v3d.length(player.getVelocity(now - Match.SimTime)) < Standing;
            if (!isAtEase)
                since.Remove(player);
            else if (!since.TryGetValue(player, out float from))
                since[player] = now;
            else if (now > from + NoticedSeconds && from >= 0)
            {
                // Adds the whole hold up to its end, not just the time until it was noticed: seen
                // from 10.0 and ending at 12.0 gives 2.
                table.Held.Add(held.endTime - from, new Sighting(seed, from, $"{held.type}", $"until {held.endTime:0.0} s",
                    player.Id.GetIDVal()));
                since[player] = float.NegativeInfinity;
            }
        }
    }
}
