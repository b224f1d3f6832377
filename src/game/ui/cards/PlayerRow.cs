namespace Zavo;

/// <summary>One player of a list, with a way to compare him.</summary>
public sealed class PlayerRow : Row
{
    private readonly Text playerPositionText, playerNameText, playerRatingText;
    private readonly Button compareBtn;

    public PlayerRow() => AddChild(new Row
    {
        Name = "PlayerContent", Grow = 1, ContentAnchor = Anchor.MiddleAcross, MinHeight = Look.ControlHeight,
        Content =
        [
            new Text("", Look.Small) { Name = "PlayerPos", Width = 160 }.As(out playerPositionText),
            new Text("", Look.BodyStrong) { Name = "PlayerName", Grow = 1 }.As(out playerNameText),
            new Text("", Look.BodyStrong with { Figures = true })
            {
                Name = "PlayerRating", Width = 64, Align = 1,
            }.As(out playerRatingText),
            new QuonButton(kind: ButtonKind.Quiet, icon: Icons.Swap) { Name = "CompareBtn" }.Square().As(out compareBtn),
        ],
    });

    public string playerName { get; private set; } = "";

    public void InitRow(PlayerData player, Action? onclick)
    {
        playerName = player.GetSurname(true);
        playerNameText.Value = playerName;
        playerPositionText.Value = Helpers.getFormationPositionNameByString(
            Helpers.GetPlayerPositionString((ME.Data.PlayerPosition)player.Position));
        playerRatingText.Value = $"{player.AdjustedRating}";
        if (onclick != null)
            compareBtn.Clicked += onclick;
    }
}
