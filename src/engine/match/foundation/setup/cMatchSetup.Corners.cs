/*
 * Builds the corner kick layouts that each cMatchSetup instance keeps in corners and
 * cornerDefencePos. The attack has three variants, each placing team positions 2 to 11, while the
 * defence has one layout of eleven slots. An entry holds three places in order: two for the
 * set-up, then one for when the kick is taken. The builders make new lists and places at each
 * call, so a change to one instance's places leaves other matches alone.
 */
namespace ME;

public partial class cMatchSetup
{
    // Each place: x, y, what it is measured from, which way y points.
    private static List<cCorner> AttackingCorners() =>
    [
        new(7, 11,
        [
            new(2, [new(0, 5, 0, 0), new(0, 6, 0, 0), new(0, 5, 0, 0)]),
            new(3, [new(-15, 2, 0, 1), new(-10, 1, 0, 1), new(-10, 2, 0, 1)]),
            new(4, [new(4, 5, 1, 1), new(-1, -2, 1, -1), new(1, 1, 2, -1)]),
            new(5, [new(0, 5, 0, 2), new(0, 6, 0, 2), new(0, 5, 0, 2)]),
            new(6, [new(0, -5, 1, -1), new(0, -6, 1, -1), new(0, -5, 1, -1)]),
            new(7, [new(0, -8, 1, -1), new(0, -4, 1, -1), new(0, -3, 1, -1)]),
            new(8, [new(10, -8, 1, -1), new(10, -4, 1, -1), new(10, -1, 1, -1)]),
            new(9, [new(-7, 1, 1, -1), new(0, 2, 1, -1), new(-6, 8, 1, -1)]),
            new(10, [new(8, -2, 2, 3), new(5, 2, 2, 3), new(2, 4, 2, 3)]),
            new(11, [new(-10, -4, 1, -1), new(-10, -4, 1, -1), new(-8, 3, 1, 3)]),
        ]),
        new(7, 11,
        [
            new(2, [new(0, 5, 0, 0), new(0, 7, 0, 0), new(0, 5, 0, 0)]),
            new(3, [new(-15, 2, 0, 1), new(-10, 1, 0, 1), new(-11, 0, 0, 1)]),
            new(4, [new(4, 5, 1, 1), new(-1, -2, 1, -1), new(1, 1, 2, -1)]),
            new(5, [new(0, 5, 0, 2), new(0, 7, 0, 2), new(0, 5, 0, 2)]),
            new(6, [new(0, -5, 1, -1), new(1, -6, 1, -1), new(0, -5, 1, -1)]),
            new(7, [new(0, -8, 1, -1), new(0, -4, 1, -1), new(0, -4, 1, -1)]),
            new(8, [new(10, -8, 1, -1), new(10, -4, 1, -1), new(10, -6, 1, -1)]),
            new(9, [new(-7, 1, 1, -1), new(0, 2, 1, -1), new(-6, 8, 1, -1)]),
            new(10, [new(8, -2, 2, 3), new(5, 2, 2, 3), new(2, 4, 2, 3)]),
            new(11, [new(-10, -5, 1, -1), new(-10, -4, 1, -1), new(-8, 3, 1, 3)]),
        ]),
        new(7, 11,
        [
            new(2, [new(0, 5, 0, 0), new(0, 6, 0, 0), new(0, 5, 0, 0)]),
            new(3, [new(-15, 2, 0, 1), new(-10, 3, 0, 1), new(-10, 1, 0, 1)]),
            new(4, [new(4, 5, 1, 1), new(-1, -2, 1, -1), new(1, 1, 2, -1)]),
            new(5, [new(0, 5, 0, 2), new(0, 6, 0, 2), new(0, 5, 0, 2)]),
            new(6, [new(8, -2, 2, 3), new(5, 2, 2, 3), new(2, 4, 2, 3)]),
            new(7, [new(-10, -5, 1, -1), new(-10, -4, 1, -1), new(-8, 3, 1, 3)]),
            new(8, [new(10, -8, 1, -1), new(10, -4, 1, -1), new(10, -1, 1, -1)]),
            new(9, [new(-7, 1, 1, -1), new(0, 2, 1, -1), new(-6, 8, 1, -1)]),
            new(10, [new(0, -5, 1, -1), new(0, -7, 1, -1), new(0, -5, 1, -1)]),
            new(11, [new(0, -8, 1, -1), new(0, -4, 1, -1), new(0, -3, 1, -1)]),
        ]),
    ];

    /// <summary>
    /// A slot is known by its index alone, so moving a line gives its place to another defender.
    /// The last two arguments are a cRelPos and a cRelDir value: in the first slot y points toward
    /// the ball.
    /// </summary>
    private static List<List<cCornerPos>> DefendingCorners() =>
    [
        Thrice(0.5f, 0.25f, 2, 3),
        Thrice(2, 3, 1, 3),
        Thrice(0.5f, 0.25f, 3, 3),
        Thrice(-5, 1, 1, 3),
        Thrice(-5, 1, 1, 1),
        Thrice(-5, 1, 1, 1),
        Thrice(0, 5, 1, 3),
        Thrice(1, 4, 1, 3),
        Thrice(2, 5, 1, 3),
        Thrice(0, 6, 1, 3),
        Thrice(-2, 3, 0, 0),
    ];

    /// <summary>
    /// Fills all three stages with the same place, so the defence's data holds no movement. The
    /// three objects are separate because x and y can be written: a shared one would carry a change
    /// in one stage to the others.
    /// </summary>
    private static List<cCornerPos> Thrice(float x, float y, int rel, int plusYDir) =>
        [new(x, y, rel, plusYDir), new(x, y, rel, plusYDir), new(x, y, rel, plusYDir)];
}
