using System.Numerics;

namespace Content;

/// <summary>Where a movement wants a foot, in the figure's own space.</summary>
/// <param name="Turn">The foot's own turn, as the ground gives it.</param>
/// <param name="Grip">1 while the ground turns the foot, 0 while it hangs on its shin.</param>
/// <param name="Hang">In the air, degrees: toes down, leg turned outwards, sole turned inwards.</param>
internal readonly record struct FootGoal(Vector3 Ankle, Quaternion Turn, float Grip, Vector3 Hang, bool IsPlanted);
