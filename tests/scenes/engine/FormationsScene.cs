/*
 * Shows one formation at a time on a PitchBoard, and beside it the name of the chosen place, its
 * roles and the zone of one role. Changes run through two methods: Choose takes a formation and a
 * slot and ends in ShowZone, which takes a role and a phase. Formation tabs and places call
 * Choose; phase tabs and role buttons call ShowZone alone, so the place stays as it is. The fields
 * remember the selection, so that a control can change one part and pass on the others.
 */
using System.Numerics;
using ME;
using Platform;
using static ME.FormationData;

namespace Content;

/// <summary>Every formation, with the roles of each place and the room that each role takes.</summary>
public sealed class FormationsScene : TestScene
{
    public FormationsScene()
    {
        Step("look at the striker of 3-4-3", driver =>
        {
            driver.Press("3-4-3");
            driver.Press("Place 11");
            driver.Expect(driver.Read("Place") == "Centre forward", "he is a centre forward");
            driver.Expect(driver.Sees("Target man"), "target man is one of his roles");
        });
        Step("see where a deep lying forward goes", driver => driver.Press("Deep lying forward"));
        Step("and where he defends", driver =>
        {
            driver.Press("Defending");
            driver.Expect(driver.Sees("Deep lying forward"), "the place stays chosen");
        });
    }

    public override void Build(Scene scene) => scene.Add(new FormationsPage());

    private sealed class FormationsPage : Widget
    {
        private readonly PitchBoard board;
        private readonly Text place;
        private readonly Column roles;
        /// <summary>
        /// Both count from zero, while the places are named from one: slot 9 is "Place 10".
        /// </summary>
        private int formation, slot;
        private PlayerRoles role;
        private bool isDefending;

        public FormationsPage()
        {
            AddChild(new Ground());
            AddChild(new Column
            {
                Padding = Look.PageMargin,
                Content =
                [
                    new TabStrip([.. g_formations.Select(static (_, id) => GetName(id))], changed: id => Choose(id, slot))
                    {
                        Name = "Formations"
                    },
                    new Row
                    {
                        Grow = 1, Gap = 40,
                        Content =
                        [
                            new PitchBoard().As(out board),
                            new Card
                            {
                                Grow = 1,
                                Content =
                                [
                                    new Text("", Look.Section) { Name = "Place" }.As(out place),
                                    new TabStrip(["Attacking", "Defending"], changed: phase => ShowZone(role, phase == 1)),
                                    new Column { Gap = 16 }.As(out roles),
                                ],
                            },
                        ],
                    },
                ],
            });
            // Has to come last, because it fills board, place and roles, which are assigned only
            // while the tree above is built.
            Choose(0, 9);
        }

        private void Choose(int formation, int slot)
        {
            (this.formation, this.slot) = (formation, slot);
            // The board hands back the index of the pressed place, and the formation is read from
            // the field at that moment. Each choice therefore comes back here and builds the
            // places again.
            board.Show(GetFormation(formation).positions, slot, chosen => Choose(this.formation, chosen));
            TacticalPos position = GetTacticalPosFromPosition(g_formations[formation][slot].pos);
            place.Value = NameOf(position);
            // A new place or formation starts with the first role listed for its position, so that
            // list must not be empty. The phase carries over.
            ShowZone(AvailableRoles[position][0], isDefending);
        }

        private void ShowZone(PlayerRoles role, bool isDefending)
        {
            (this.role, this.isDefending) = (role, isDefending);
            board.Zone = isDefending
                ? FormationZoneData.GetDefendingRoleFormationZone(role)
                : FormationZoneData.GetAttackingRoleFormationZone(role);
            // ToArray takes a snapshot, so that destroying a child cannot disturb the walk over
            // Children. The buttons are made anew because IsChosen is set only when they are
            // created.
            foreach (SceneObject old in roles.Children.ToArray())
                old.Destroy();
            foreach (PlayerRoles option in AvailableRoles[GetTacticalPosFromPosition(g_formations[formation][slot].pos)])
                roles.AddChild(new Button(Words(option), clicked: () => ShowZone(option, this.isDefending))
                {
                    IsChosen = option == role
                });
        }

        private static string Words(PlayerRoles role)
        {
            // Turns an enum name into words: a name such as ADV_WIDE_MID becomes "adv wide mid",
            // then "advanced wide mid", and ends as "Advanced wide midfielder".
            string words = role.ToString().Replace('_', ' ').ToLowerInvariant().Replace("adv ", "advanced ");
            // The space before the ending limits this to a last word of its own: "wide def" grows
            // to "wide defender", a bare "def" stays.
            words = words.EndsWith(" def") ? words + "ender" : words.EndsWith(" mid") ? words + "fielder" : words;
            return char.ToUpperInvariant(words[0]) + words[1..];
        }

        /// <summary>
        /// Any position without a line of its own falls through to "Centre forward", also one added
        /// to the enum later.
        /// </summary>
        private static string NameOf(TacticalPos position) => position switch
        {
            TacticalPos.GK => "Goalkeeper",
            TacticalPos.DC => "Centre back",
            TacticalPos.DLR => "Full back",
            TacticalPos.DM => "Defensive midfielder",
            TacticalPos.MC => "Central midfielder",
            TacticalPos.MLR => "Wide midfielder",
            TacticalPos.AM => "Attacking midfielder",
            _ => "Centre forward",
        };
    }
}
