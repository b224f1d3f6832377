using static Zavo.TacticsConstants;
using PlayerRoles = ME.FormationData.PlayerRoles;

namespace Zavo;

/// <summary>A card of the tactics screen in a match. It is dragged onto another, or picked and the other pressed.</summary>
public sealed class TacticsMatchPlayer : Component
{
    public const string Template = "MatchTacticsPlayerCard";

    private const int Goalkeeper = 1, LiftedOrder = 1;

    private static readonly Colour boosted = new(0, 1, 0);

    private readonly LineUpCard card = new();
    private readonly Text roleText = new("", Look.SmallStrong with { Size = 20 })
    {
        Name = "RoleName", Align = 0.5f, MaxLines = 4
    };
    private readonly Widget roleInfo;
    private readonly Panel booking = new()
    {
        Name = "Booking", Width = 24, Height = 32, Corner = 4, Anchor = Anchor.TopRight, Margin = -6
    };
    private readonly StateAnimator animator;
    private Vector2 playerStartPosition, grip;
    private int childIndex;

    public int PlayerID, LineupIndex, playerPosition, PlayerRoleIndex, YellowCardCount;
    public TacticsUsage TacticsArea;
    public List<PlayerRoles> playerRoles = [];
    public PlayerRoles CurrentPlayerRole = PlayerRoles.EMPTY;
    public string roleName = "";
    public List<TacticsInstructionRole> InstructionRoles = [];
    public bool SubbedOff, SentOff;

    private TacticsMatchPlayer()
    {
        roleInfo = card.AddChild(new Panel(Look.Raised)
        {
            Name = "RoleInfo", Corner = 14, Padding = 4, IgnoresPointer = true, Content = [roleText]
        }.Hidden());
        card.AddChild(booking.Hidden());
        (card.PointerPressed, card.DragStarted, card.Dragged, card.DragEnded, card.Clicked) =
            (NotePlace, PickUp, Drag, MouseUp, Choose);
        animator = card.Add(new StateAnimator()
            .With("MatchCardIdle", new ObjectClip("MatchCardIdle", Look.Quick).Change(1, 1, scale => card.Scale = scale))
            .With("MatchCardPickUp", new ObjectClip("MatchCardPickUp", Look.Quick).Change(1, 1.12f, scale => card.Scale = scale))
            .With("MatchCardDrop", new ObjectClip("MatchCardDrop", Look.Quick).Change(1.12f, 1, scale => card.Scale = scale)));
    }

    /// <summary>With the name of its template.</summary>
    public event Action<string>? Destroyed;

    /// <summary>From the middle of its container.</summary>
    public Vector2 Position { get => card.Offset; set => card.Offset = playerStartPosition = value; }

    private static MatchTacticsController Controller => MatchTacticsController.GetInstance();

    private bool IsKeeper => (playerPosition & Goalkeeper) != 0;
    private bool IsStarter => TacticsArea == TacticsUsage.LINEUP;

    public static Widget Create()
    {
        var player = new TacticsMatchPlayer();
        return player.On(player.card);
    }

    public void InitPlayer(int playerID, int lineupIndex, TacticsUsage tacticsArea)
    {
        (PlayerID, LineupIndex, TacticsArea) = (playerID, lineupIndex, tacticsArea);
        NotePlace();
        InstructionRoles = Controller.GetInstructionRoles(playerID);
        // They belong to the player, and the card may have shown another one, or not have been there yet.
        MatchdayTactics user = MatchdayData.instance.GetUserTactics();
        (YellowCardCount, SentOff) = (user.yellowCardCache.GetValueOrDefault(playerID), user.HasBeenSentOff(playerID));
        SubbedOff = Controller.subbedOff.Contains(playerID);
        UpdatePlayer();
        if (lineupIndex < OnThePitch)
            MatchTacticsController.SetPlayerRole(lineupIndex, PlayerRoleIndex);
        if (!Controller.TacticsPlayers.Contains(this))
            Controller.TacticsPlayers.Add(this);
        Fill(ZavoController.Zavoaccount.GetPlayerData(playerID));
    }

    public void SetLineupIndex(int lineupIndex) => LineupIndex = lineupIndex;

    public void UpdatePlayer()
    {
        (playerRoles, CurrentPlayerRole, roleName) = ([], PlayerRoles.EMPTY, "");
        if (LineupIndex is < 0 or >= OnThePitch)
            return;
        playerRoles = MatchTacticsController.GetUpdatedPlayerRoles(LineupIndex);
        int saved = MatchTacticsController.GetPlayerRoleIndex(LineupIndex);
        PlayerRoleIndex = saved < playerRoles.Count ? saved : 0;
        CurrentPlayerRole = playerRoles[PlayerRoleIndex];
        roleName = FormationData.GetRoleName((int)CurrentPlayerRole);
    }

    public void UpdatePlayerVisuals() => roleText.Value = roleName;

    public void ToggleCardView(TacticsCardView cardView)
    {
        bool showsRole = cardView == TacticsCardView.Roles && IsStarter;
        card.PlayerInfo.SetActive(!card.EmptyCard.ActiveSelf && cardView != TacticsCardView.Consumables && !showsRole);
        roleInfo.SetActive(showsRole);
    }

    public bool PositionsCanSwap(TacticsMatchPlayer swappingPlayer) =>
        !SubbedOff && !swappingPlayer.SubbedOff && PlayerID != EmptySlot && swappingPlayer.PlayerID != EmptySlot
        && (!SentOff && !swappingPlayer.SentOff || IsStarter && swappingPlayer.IsStarter)
        && (IsKeeper == swappingPlayer.IsKeeper || !IsStarter && !swappingPlayer.IsStarter);

    public void HitAnotherPlayer(TacticsMatchPlayer playerHit)
    {
        if (PositionsCanSwap(playerHit) && Controller.SwapPlayer(this, playerHit))
            SwapWithPlayer(playerHit);
        else
            ResetPlayer();
    }

    public void SwapWithPlayer(TacticsMatchPlayer playerHit)
    {
        var here = (Card: playerHit, Container: card.Parent!, Index: card.SiblingIndex, Place: playerStartPosition);
        var there = (Card: this, Container: playerHit.card.Parent!, Index: playerHit.card.SiblingIndex,
            Place: playerHit.Position);
        // The later place is only right once the earlier one is filled again.
        foreach (var move in here.Index < there.Index ? new[] { here, there } : [there, here])
            move.Card.MoveToNewPlayerPosition(move.Place, move.Container, move.Index);
    }

    public void MoveToNewPlayerPosition(Vector2 position, SceneObject container, int childIndex)
    {
        card.SetParent(container);
        (Position, this.childIndex) = (position, childIndex);
        SetSibling();
    }

    /// <summary>The cards of a container stand in the order of their slots.</summary>
    public void SetSibling() => card.SiblingIndex = childIndex;

    public void ResetPlayer()
    {
        animator.Play("MatchCardIdle");
        SetSibling();
        card.Offset = playerStartPosition;
    }

    /// <param name="at">On the canvas.</param>
    public void MouseUp(Vector2 at)
    {
        PutDown();
        if (Controller.TacticsPlayers.Find(other => other != this && other.card.AreaOnCanvas.Contains(at)) is { } target)
            HitAnotherPlayer(target);
        else
            ResetPlayer();
    }

    protected override void OnUpdate()
    {
        booking.SetActive(SentOff || YellowCardCount > 0);
        booking.Fill = SentOff ? Look.Bad : Look.Premium;
        card.Opacity = SubbedOff || SentOff ? 0.45f : 1;
        UpdatePlayerVisuals();
        ToggleCardView(TacticsMatchScreen.RolesMode ? TacticsCardView.Roles : TacticsCardView.Info);
    }

    protected override void OnDisabled() => (card.IsLifted, card.Order) = (false, null);

    protected override void OnDestroyed()
    {
        Controller.TacticsPlayers.Remove(this);
        Destroyed?.Invoke(Template);
    }

    private void Fill(PlayerData? record)
    {
        playerPosition = record?.Position ?? 0;
        if (record == null)
        {
            card.ShowEmpty();
            return;
        }
        card.Show(record);
        bool isBoosted = ZavoController.Zavoaccount.GetPlayer(PlayerID)?.PreMatchBoost == true;
        (card.Rating.Value, card.Rating.Colour) = ($"{record.AdjustedRating + (isBoosted ? 1 : 0)}",
            isBoosted ? boosted : Look.Ink);
    }

    private void NotePlace() => (playerStartPosition, childIndex) = (card.Offset, card.SiblingIndex);

    private void PickUp(Vector2 at)
    {
        Controller.TacticsPlayers.Find(static other => other.card.IsLifted)?.PutDown();
        animator.Play("MatchCardPickUp");
        (card.IsLifted, card.Order, grip) = (true, LiftedOrder, card.AreaOnCanvas.Centre - card.Offset);
    }

    private void Drag(Vector2 at) => card.Offset = at - grip;

    private void PutDown()
    {
        animator.Play("MatchCardDrop");
        (card.IsLifted, card.Order) = (false, null);
    }

    private void Choose()
    {
        if (Controller.TacticsPlayers.Find(static other => other.card.IsLifted) is not { } chosen)
        {
            PickUp(default);
            return;
        }
        chosen.PutDown();
        if (chosen != this)
            chosen.HitAnotherPlayer(this);
    }
}
