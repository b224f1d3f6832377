/*
 * Assembles a ready-made ground under one scene object; the stands take the first home colour, so
 * that array must not be empty, and the crowd is left out when spectators is zero or less.
 */
using Platform;

namespace Content;

/// <summary>A whole ground: pitch, hoardings, stands, floodlights and spectators.</summary>
public static class Stadium
{
    public static SceneObject Make(int spectators, Colour[] home, Colour[] away)
    {
        var stadium = new SceneObject("Stadium");
        stadium.AddChild(Pitch.Make());
        stadium.AddChild(Hoardings.Make());
        stadium.AddChild(Stands.Make(home[0]));
        stadium.AddChild(Floodlights.Make());
        if (spectators > 0)
            stadium.AddChild(Crowd.Make(spectators, home, away));
        return stadium;
    }
}
