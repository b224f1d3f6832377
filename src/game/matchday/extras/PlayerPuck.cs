/*
 * Draws coloured rings under a player and passes the card's colour on to his boots.
 * GeneratePuckForPlayer hangs a puck on the player and sets id, side and callback; OnUpdate then
 * does the colouring once and rests. The user's players wait for their card in the account, while
 * the others take their colour from a table shared by all pucks, which PopulateOppTeamData must
 * have filled before their first update.
 */
namespace Zavo;

/// <summary>A marker under one of the user's players in the colour of his card. It also tells that colour to his boots.</summary>
public sealed class PlayerPuck : Component
{
    private static readonly Picture ring =
        new DrawnPicture(128, 128, static painter => painter.Arc(new Rect(8, 8, 112, 112), 0, 360, Colour.White, 10));

    /// <summary>
    /// Replaced whole by PopulateOppTeamData; until then each id finds Black.
    /// </summary>
    private static Dictionary<int, Colour> oppTeam = [];

    private readonly PlateModel rating = Ring("Rating", 1.1f), role = Ring("Role", 0.95f);
    private readonly PlateModel outline1 = Ring("Outline1", 1.25f), outline2 = Ring("Outline2", 0.8f);
    private Action<Colour>? bootColourCallback;
    private bool hasGotData;

    public int id { get; private set; }
    public bool isMyPlayer { get; private set; }
    public Colour ratingsColor { get; private set; }
    public Colour positionColor { get; private set; }
    public Colour outlineColor { get; private set; }

    public static SceneObject Make()
    {
        var puck = new SceneObject();
        SceneObject infoParent = puck.AddChild(new SceneObject("Info"));
        foreach (PlateModel part in puck.Add<PlayerPuck>().Parts)
            infoParent.AddChild(part.Object);
        return puck;
    }

    public static PlayerPuck GeneratePuckForPlayer(SceneObject player, int playerID, TeamID team, Action<Colour>? ratingsCallback)
    {
        PlayerPuck puck = Resources.Instantiate("PlayerPuck", player)!.Get<PlayerPuck>()!;
        puck.Object.LocalPosition = new Vector3(0, 0.1f, 0);
        puck.SetPlayerID(playerID, team == GetMyTeam());
        puck.bootColourCallback = ratingsCallback;
        return puck;
    }

    public static TeamID GetMyTeam() => MatchdayData.instance.isHomeTeam ? TeamID.HOME : TeamID.AWAY;

    public static Colour GetColorForRating(int cardType) => CardData.GetColorForRating((CardConstants.PlayerCardType)cardType);

    public static Colour GetColorForRole(int position) => CardData.GetColorForRole(position);

    public static Colour GetColorForOutline(TeamID team) => Colour.Black.WithAlpha(team == GetMyTeam() ? 1 : 0);

    /// <summary>
    /// A repeated PlayerID would make ToDictionary throw, so the first record of each id wins and
    /// nulls drop out.
    /// </summary>
    public static void PopulateOppTeamData(IEnumerable<PlayerData?> oppPlayers) => oppTeam = oppPlayers.OfType<PlayerData>()
        .DistinctBy(static player => player.PlayerID)
        .ToDictionary(static player => player.PlayerID, static player => GetColorForRating(player.CardType));

    public static Colour GetColorForOppTeamMember(int id) => oppTeam.GetValueOrDefault(id, Colour.Black);

    public void SetPlayerID(int playerID, bool isMine) => (id, isMyPlayer) = (playerID, isMine);

    private PlateModel[] Parts => [rating, role, outline1, outline2];

    protected override void OnUpdate()
    {
        if (hasGotData)
            return;
        // An opponent gets no rings, only boots. His colour is asked for once, so an id missing
        // from the table leaves him with Black for good.
        if (!isMyPlayer)
        {
            hasGotData = true;
            bootColourCallback?.Invoke(GetColorForOppTeamMember(id));
            Array.ForEach(Parts, static part => part.Enabled = false);
            return;
        }
        // The account may not know the card yet; leaving hasGotData false makes the next update
        // ask again.
        if (ZavoController.Zavoaccount.GetPlayer(id) is not { } card)
            return;
        hasGotData = true;
        rating.Colour = role.Colour = ratingsColor = GetColorForRating((int)card.CardType);
        outline1.Colour = outline2.Colour = outlineColor = GetColorForOutline(GetMyTeam());
        positionColor = GetColorForRole(card.PlayerData.Position);
        bootColourCallback?.Invoke(ratingsColor);
    }

    /// <summary>
    /// Clear at first, so a ring stays unseen until OnUpdate gives it a colour.
    /// </summary>
    private static PlateModel Ring(string name, float metres) => PlayerRing.Flat(name, ring, metres, Colour.Clear);
}
