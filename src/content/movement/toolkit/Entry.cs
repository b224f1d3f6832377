using VisualEngine;

namespace Content;

/// <summary>What a family says about one of its movements; the measurer reads all the rest from the baked clip.</summary>
internal sealed record Entry(Motion Motion, AnimationLibraryTag Tags)
{
    /// <summary>The root follows the clip's path. The direction by which the match places it is the ground's z.</summary>
    public bool HasPath { get; init; }

    public (QueryDataType Type, QueryData Data)[] Data { get; init; } = [];

    /// <summary>The speeds of the leaving ball that it suits.</summary>
    public (float Lower, float Upper) BallSpeed { get; init; } = (0, 60);

    /// <summary>The frames by which the blend-in ends before the contact.</summary>
    public int BlendLead { get; init; } = 3;

    /// <summary>The touch is also stated as the one that the ball leaves from.</summary>
    public bool HasOutput { get; init; }

    /// <summary>The input contact, where that is not the touch: the moment by which the clip has faded in.</summary>
    public float? Cue { get; init; }
}
