/*
 * Keeps the colours and shirt patterns of a fixture and tells what each role wears. One of
 * PopulateWithVornData and SetFixtureKits fills the colours first; the latter also decides whether
 * the guests must change, and picks the keepers by contrast. SetKitStyle reads that decision, so
 * it belongs after it. GetColourUsingPlayerType and GetKitPatternTexture then answer for a single
 * character.
 */
namespace Assets.Character;

/// <summary>The colours of one fixture: both sides, their keepers and the referee.</summary>
public sealed partial class KitData
{
    /// <summary>
    /// Positions in a colour array. GetColourUsingPlayerType fills only 0 to 5, so its result must
    /// not be read with the name and number positions below.
    /// </summary>
    public const int PRIMARY = 0, SECONDARY = 1, SHORTS = 2, SOCKS = 3, TRIM_1 = 4, TRIM_2 = 5;
    public const int NAME_1 = 6, NAME_2 = 7, NUMBER_1 = 8, NUMBER_2 = 9, SHORTS_NUMBER_1 = 10, SHORTS_NUMBER_2 = 11;

    /// <summary>How much further from the home shirt the guests' second kit must be for them to change.</summary>
    private const float WorthChanging = 30;

    private static readonly Colour medic = new(0.6f, 0.6f, 0.1f);
    /// <summary>
    /// The position is the kit number; a number outside the list means black.
    /// </summary>
    private static readonly string[] refereeKitNames = ["green", "yellow", "cyan", "pink"];

    public Colour homeColour1, homeColour2, homeKeeper;
    public Colour awayColour1, awayColour2, awayKeeper;
    public ClubKitStyle homeKitStyle, awayKitStyle;
    public bool isAwayUsingHomeKit;
    public Colour refShirtColour, refTrim;

    /// <summary>Takes the fixture's colours as they are.</summary>
    public void PopulateWithVornData(string? homePrimaryHex, string? homeSecondaryHex, string? awayPrimaryHex,
        string? awaySecondaryHex)
    {
        (homeColour1, homeColour2) = Read(homePrimaryHex, homeSecondaryHex);
        (awayColour1, awayColour2) = Read(awayPrimaryHex, awaySecondaryHex);
        (homeKeeper, awayKeeper) = (new Colour(0, 1, 0), new Colour(1, 0, 1));
        // The three styles are home, guests in their first kit, and guests in their second. As
        // long as isAwayUsingHomeKit is false, the guests get Stripes.
        SetKitStyle(ClubKitStyle.Block, ClubKitStyle.Block, ClubKitStyle.Stripes);
    }

    /// <summary>
    /// The first colours of the three kits must be six plain hex digits, because HexColorDelta
    /// throws on null or short text. Second colours are only read by HexToColour, which has a
    /// fallback for those.
    /// </summary>
    public void SetFixtureKits(
        string homefirstKitColour1, string homefirstKitColour2, string awayFirstKitColour1, string awayFirstKitColour2,
        string awaySecondKitColour1, string awaySecondKitColour2)
    {
        // Only the first colours are compared; the second ones play no part in the choice.
        float first = HexColorDelta(homefirstKitColour1, awayFirstKitColour1);
        float second = HexColorDelta(homefirstKitColour1, awaySecondKitColour1);
        (homeColour1, homeColour2) = Read(homefirstKitColour1, homefirstKitColour2);
        // Both guest kits are equally far from the home shirt, for instance because they share a
        // first colour. The guests then wear one plain colour.
        if (first == second)
        {
            // Against a white home shirt black is 100 away and white 0, so the guests wear black.
            // A tie gives white.
            bool isBlackFurther = HexColorDelta(homefirstKitColour1, "000000") > HexColorDelta(homefirstKitColour1, "FFFFFF");
            awayColour1 = awayColour2 = isBlackFurther ? Colour.Black : Colour.White;
        }
        else if (second < first + WorthChanging)
        {
            (awayColour1, awayColour2) = Read(awayFirstKitColour1, awayFirstKitColour2);
            // The second kit must be at least 30 further away to be worn. With 45 for the first
            // and 70 for the second the guests stay in the first, as 70 is below 75; with 80 they
            // would change.
            isAwayUsingHomeKit = true;
        }
        else
        {
            (awayColour1, awayColour2) = Read(awaySecondKitColour1, awaySecondKitColour2);
        }
        // The keepers come last because they must stand out from the shirt the guests finally
        // wear.
        homeKeeper = GetHomeKeeperColor(homeColour1, awayColour1);
        awayKeeper = GetAwayKeeperColor(homeColour1, awayColour1);
    }

    /// <summary>
    /// Call this after SetFixtureKits, since the guests' pattern must belong to the kit chosen
    /// there.
    /// </summary>
    public void SetKitStyle(ClubKitStyle homeStyle, ClubKitStyle awayHomeStyle, ClubKitStyle awayStyle) =>
        (homeKitStyle, awayKitStyle) = (homeStyle, isAwayUsingHomeKit ? awayHomeStyle : awayStyle);

    /// <summary>The six slots from <see cref="PRIMARY"/> on. Linesmen wear what the referee was last given.</summary>
    public Colour[] GetColourUsingPlayerType(CharacterData.Type type, int id)
    {
        if (type == CharacterData.Type.REFEREE)
        {
            // Kept in fields, not only in the result, because the linesman branch below reads them
            // without choosing again.
            refShirtColour = FindHighestContrastColor(homeColour1, awayColour1, RefereeShirts);
            refTrim = GetBlackOrWhite(refShirtColour);
        }
        // Keeper colours are worked out here from the two shirts; homeKeeper and awayKeeper are
        // not read.
        return type switch
        {
            CharacterData.Type.HOME_GOALKEEPER => Plain(GetHomeKeeperColor(homeColour1, awayColour1)),
            CharacterData.Type.AWAY_GOALKEEPER => Plain(GetAwayKeeperColor(homeColour1, awayColour1)),
            CharacterData.Type.HOME_PLAYER => Outfield(homeColour1, homeColour2),
            CharacterData.Type.AWAY_PLAYER => Outfield(awayColour1, awayColour2),
            CharacterData.Type.REFEREE or CharacterData.Type.LINESMAN =>
                [refShirtColour, Colour.Black, Colour.Black, Colour.Black, refTrim, refTrim],
            CharacterData.Type.PHYSIO => Plain(Colour.Black),
            CharacterData.Type.MEDIC => Plain(medic),
            _ => Plain(Colour.White),
        };

        static Colour[] Plain(Colour colour) => Outfield(colour, colour);

        // Shorts take the second colour and socks the first. The trims are black on very bright
        // colours and white on others, so red with white gives red, white, white, red, white,
        // black.
        static Colour[] Outfield(Colour first, Colour second) =>
            [first, second, second, first, GetBlackOrWhite(first), GetBlackOrWhite(second)];
    }

    public Picture? GetKitPatternTexture(CharacterData.Type type, int id) => GetKitPatternTexture(type switch
    {
        CharacterData.Type.HOME_PLAYER => homeKitStyle,
        CharacterData.Type.AWAY_PLAYER when isAwayUsingHomeKit => awayKitStyle,
        _ => ClubKitStyle.Block,
    });

    /// <summary>
    /// Null means a shirt without a pattern. Block gives it, and so does a number outside the enum,
    /// which DeserializeClubKitStyle can let through.
    /// </summary>
    public Picture? GetKitPatternTexture(ClubKitStyle kitPattern) => kitPattern switch
    {
        ClubKitStyle.Stripes => Resources.Load<Picture>("Quon_Player_Kit_Stripes"),
        ClubKitStyle.Sleeves => Resources.Load<Picture>("Quon_Player_Kit_Sleeves"),
        ClubKitStyle.HalfHalf => Resources.Load<Picture>("Quon_Player_Kit_Half_And_Half"),
        ClubKitStyle.Hoops => Resources.Load<Picture>("Quon_Player_Kit_Hoops"),
        _ => null,
    };

    /// <summary>
    /// Kit 0 loads "RefereeKits/kit_ref_green_Diffuse"; 4, negative and larger numbers load the
    /// black one.
    /// </summary>
    public static Picture? GetRefereeKitFromResources(int kitID) =>
        Resources.Load<Picture>($"RefereeKits/kit_ref_{refereeKitNames.ElementAtOrDefault(kitID) ?? "black"}_Diffuse");

    /// <summary>
    /// Null, or the word "null", becomes black, so a kit without stored colours can still be read.
    /// </summary>
    private static (Colour, Colour) Read(string? first, string? second) =>
        (ColorExtensions.HexToColour(first), ColorExtensions.HexToColour(second));
}
