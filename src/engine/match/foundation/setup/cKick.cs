/*
 * Turns raw speed limits into the ball speeds of each kind of kick, since cRange multiplies both
 * limits by the scale when it is built: pass becomes 15 to 24.75.
 */
namespace ME;

/// <summary>Ball speeds by kind of kick, in metres a second.</summary>
public class cKick
{
    public const float scale = 0.75f;
    public const float shotScale = 1.0f;

    public readonly cRange touch = new(0, 5, scale);
    public readonly cRange roll = new(5, 12, scale);
    public readonly cRange place = new(15, 22, scale);
    public readonly cRange pass = new(20, 33, scale);
    public readonly cRange fiftyFifty = new(12, 18, scale);
    public readonly cRange shortPass = new(15, 25, scale);
    public readonly cRange fastPass = new(25, 36, scale);
    public readonly cRange strike = new(25, 36, scale);
    /// <summary>
    /// Built with shotScale, as header is, so 20 to 35 stays as written.
    /// </summary>
    public readonly cRange shoot = new(20, 35, shotScale);
    public readonly cRange drive = new(25, 36, scale);
    public readonly cRange head = new(9, 17, scale);
    public readonly cRange throwin = new(9, 17, scale);
    public readonly cRange header = new(15, 25, shotScale);

    /// <summary>Radians.</summary>
    public float maxCurl = 0.0872664675f;
}
