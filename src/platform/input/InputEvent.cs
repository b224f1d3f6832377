using System.Numerics;

namespace Platform;

/// <summary>
/// One thing that a hand did, as the window or a test reports it. Positions are pixels of the window; <see cref="Code"/>
/// is the pointer (0 the left button or first finger), the <see cref="Key"/>, or the gamepad's button or axis.
/// </summary>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, int Code = 0, float Amount = 0);
