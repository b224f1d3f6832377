/*
 * Shows the captain and the takers of set pieces as a column of buttons, each with a label and the
 * surname of the current holder. One static table drives both the building and the refilling: Show
 * builds the lines on its first call, then on every call finds their texts by name and writes into
 * them. A press emits a ChooseRoleOpts with the title, the skill to go by and the roles concerned.
 * Nothing here assigns a role, so a new holder appears only once Show runs again.
 */
using static Zavo.TacticsConstants;
using static Zavo.TacticsConstants.TacticsInstructionRole;

namespace Zavo;

/// <summary>Who leads the side and who takes its set pieces; a press on one offers the others.</summary>
internal sealed class RoleList : Card
{
    /// <summary>
    /// A line may cover two roles, but only the first names its widgets and supplies the holder
    /// shown: free kicks show whoever has FK_LEFT, even if FK_RIGHT is another man. The key is both
    /// the translation key and the label's widget name, so it must be unique within the list.
    /// </summary>
    private static readonly
        (TacticsInstructionRole[] Roles, string Key, Shape Sign, Func<PlayerAttributes, float> Skill)[] shown =
    [
        ([CAPTAIN], "tactics-captain", Icons.Star, static skills => skills.Leadership),
        ([PEN_TAKER], "tactics-penalties", Icons.Ball, static skills => skills.Penalties),
        ([FK_LEFT, FK_RIGHT], "tactics-free-kicks", Icons.Bolt, static skills => skills.Freekicks),
        ([CORNER_LEFT, CORNER_RIGHT], "tactics-corners", Icons.Flag, static skills => skills.Corners),
    ];

    public RoleList() => (Name, Gap, Gather, Floats, Padding) = ("Roles", 12, 0.5f, false, (8, 16));

    /// <summary>The lines stay, so that keys go on at the one whose holder was chosen.</summary>
    public void Show()
    {
        if (Children.Count == 0)
            this.Replace([.. shown.Select(static line => Line(line.Roles, line.Key, line.Sign, line.Skill))]);
        foreach ((TacticsInstructionRole[] roles, string key, _, _) in shown)
        {
            ((Text)this.FindAnywhere(key)!).Value = Translation.GetText(key);
            ((Text)this.FindAnywhere($"{roles[0]}")!).Value = HolderOf(roles[0]);
        }
    }

    private static string HolderOf(TacticsInstructionRole role)
    {
        // The id is matched only against the cards on the pitch, so one that belongs to a man on
        // the bench finds nobody and gives the dash.
        int id = TacticsController.GetInstance().GetPlayerInstructionID(role);
        Player? holder = ZavoController.Zavoaccount.GetTacticsPlayersOnPitch().Find(card => card.PlayerID == id);
        return holder?.PlayerData.GetSurname(true) ?? "–";
    }

    private static QuonButton Line(
        TacticsInstructionRole[] roles, string key, Shape sign, Func<PlayerAttributes, float> skill)
    {
        // The prefix keeps the button's name apart from that of the holder's text, which is the
        // bare role. Show casts what it finds under the bare name to Text.
        return new QuonButton(kind: ButtonKind.Quiet, clicked: Choose)
        {
            Name = $"Choose{roles[0]}", Padding = (16, 8),
            Content =
            [
                new Row
                {
                    Gap = 20, ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Icon(sign, roles[0] == CAPTAIN ? Look.Premium : Look.Quiet),
                        new Column
                        {
                            Gap = 0, Grow = 1,
                            Content =
                            [
                                new Text("", Look.Small with { Size = 20 }) { Name = key },
                                new Text("", Look.BodyStrong with { Size = 26 }) { Name = $"{roles[0]}" },
                            ],
                        },
                    ],
                },
            ],
        };

        void Choose() => ZavoController.Instance.Events.Emit(new ChooseRoleOpts(Translation.GetText(key), skill, roles));
    }
}
