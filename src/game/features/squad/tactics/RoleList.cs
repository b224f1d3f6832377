using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>Who leads the side and who takes its set pieces.</summary>
internal sealed class RoleList : Card
{
    private static readonly (TacticsInstructionRole Role, string Key, Shape Sign)[] shown =
    [
        (TacticsInstructionRole.CAPTAIN, "tactics-captain", Icons.Star),
        (TacticsInstructionRole.PEN_TAKER, "tactics-penalties", Icons.Ball),
        (TacticsInstructionRole.FK_LEFT, "tactics-free-kicks", Icons.Bolt),
        (TacticsInstructionRole.CORNER_LEFT, "tactics-corners", Icons.Flag),
    ];

    public RoleList() => (Name, Gap, Gather, Floats, Padding) = ("Roles", 32, 0.5f, false, (24, 16));

    public void Show() => this.Replace([.. shown.Select(static line => Line(line.Role, line.Key, line.Sign))]);

    private static Row Line(TacticsInstructionRole role, string key, Shape sign)
    {
        int id = TacticsController.GetInstance().GetPlayerInstructionID(role);
        Player? holder = ZavoController.Zavoaccount.GetTacticsPlayersOnPitch().Find(card => card.PlayerID == id);
        return new Row
        {
            Gap = 20,
            Content =
            [
                new Icon(sign, role == TacticsInstructionRole.CAPTAIN ? Look.Premium : Look.Quiet),
                new Column
                {
                    Gap = 0, Grow = 1,
                    Content =
                    [
                        new Text(Translation.GetText(key), Look.Small with { Size = 20 }),
                        new Text(holder?.PlayerData.GetSurname(true) ?? "–", Look.BodyStrong with { Size = 26 })
                        {
                            Name = $"{role}"
                        },
                    ],
                },
            ],
        };
    }
}
