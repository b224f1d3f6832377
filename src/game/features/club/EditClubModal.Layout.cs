/*
 * Lays out the club modal in two halves: what can be changed on one side, the club's record on the
 * other. The kit, badge and nameplate buttons show the views of the cosmetics in editCosmetics and
 * call its handlers when pressed. The name field and the save button both lead to CheckOnConfirm
 * in the other half, which reads the item IDs from those same cosmetics and the name from
 * nameField.
 */
namespace Zavo;

public sealed partial class EditClubModal
{
    /// <summary>
    /// Given out by the tree in the constructor; CheckOnConfirm reads it and writes the trimmed
    /// name back.
    /// </summary>
    private readonly TextField nameField;
    /// <summary>
    /// Created before the constructor's body runs, which places it in the page. Its form, division
    /// and scorer stay empty until OnCreated fills them.
    /// </summary>
    private readonly ClubHistory record = new();

    private EditClubModal(out Widget page)
    {
        Club club = Account.Club;
        var look = new Column
        {
            Name = "Look", Width = 880,
            Content =
            [
                new Row
                {
                    // The kit and the column beside it have equal shares. Within that column the
                    // badge has 1.7 parts against 1 for the nameplate, so about 63 percent of the
                    // room that is shared out.
                    Grow = 1,
                    Content =
                    [
                        Choice(editCosmetics.NewKit, editCosmetics.InitKitOnclick, "zavo-profile-choose-kit"),
                        new Column
                        {
                            Grow = 1,
                            Content =
                            [
                                Choice(editCosmetics.NewBadge, editCosmetics.InitBadgeOnclick, "zavo-profile-choose-badge",
                                    share: 1.7f),
                                Choice(editCosmetics.NewNamePlate, editCosmetics.InitNameplateOnclick,
                                    "zavo-profile-choose-nameplate"),
                            ],
                        },
                    ],
                },
                ClubHistory.Titled("zavo-club-name", new TextField(club.Name, Translation.GetText("zavo-entertext"))
                {
                    Name = "InputField", MaxLength = Validator.maximumCharacterLength, Height = 80,
                    Submitted = _ => CheckOnConfirm(),
                }.As(out nameField)),
                new QuonButton(Translation.GetText("zavo-save-changes"), ButtonKind.Main, clicked: CheckOnConfirm)
                {
                    Name = "SaveButton", Height = 88,
                },
            ],
        };
        // The frame is caught on its way into the page, so that the content can be added to it
        // afterwards.
        page = new Widget { Content = [ModalFrame.Page().As(out ModalFrame frame)] };
        frame.AddChild(new Row { Name = "Content", Grow = 1, Gap = 40, Content = [look, record] });
    }

    /// <summary>
    /// The constructor assigns page and the initialiser sets the ID before On joins the screen to
    /// its page.
    /// </summary>
    public static Widget Create() =>
        new EditClubModal(out Widget page) { ModalID = UIConstants.Modal.EditClub, CanClick = false }.On(page);

    /// <summary>
    /// Places the cosmetic's own View in the button, not a second one, so what that view shows
    /// later is seen here. The share is the button's weight against its neighbours.
    /// </summary>
    private static LitButton Choice(UserCosmetic cosmetic, Action clicked, string key, float share = 1) =>
        new(Look.Information.WithAlpha(0.6f))
        {
            Name = $"Choose{cosmetic.cosmeticType}", Grow = share, Padding = Look.Padding, Clicked = clicked,
            Content =
            [
                new Column
                {
                    // The view's holder is the one child here with a Grow, so it takes the room
                    // that the pencil and its label leave.
                    Gap = 12,
                    Content =
                    [
                        new Widget { Grow = 1, Content = [cosmetic.View] },
                        new Row
                        {
                            Gap = 12, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                new Icon(Icons.Pencil, Look.Accent) { Width = 28, Height = 28 },
                                new Text(Translation.GetText(key), Look.BodyStrong),
                            ],
                        },
                    ],
                },
            ],
        };
}
