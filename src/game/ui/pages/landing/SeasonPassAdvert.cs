/*
 * Shows the user's level in the season pass, the progress within it and the next reward, as one
 * button. The constructor lays out empty parts and keeps hold of those that change; Show fills
 * them all from a pass and can be called again whenever it changes. Show also reads the level
 * table in StaticData and the current account, so the account must be there, while a missing table
 * merely leaves the bar empty and the reward unnamed.
 */
namespace Zavo;

/// <summary>How far the season pass is and what comes next; leads to it.</summary>
public sealed class SeasonPassAdvert : QuonButton
{
    /// <summary>
    /// From this level on there is no next reward to look up, and Show speaks of a random one.
    /// </summary>
    private const int LastLevel = 50;

    private static readonly Colour premiumTint = Colour.Hex("#FFB800"), freeTint = Colour.Hex("#00AAB2");

    private readonly Disc sign;
    private readonly Text title, daysRemaining, level, nextRewardTitle, rewardTitle;
    private readonly Platform.ProgressBar bar;
    private readonly Image reward;
    private readonly Widget lockIcon;
    private readonly Badge unclaimed;

    public SeasonPassAdvert(Action open) : base(clicked: open)
    {
        Name = "SeasonPass";
        Padding = 24;
        AddChild(new Column
        {
            Gap = 12,
            Content =
            [
                new Row
                {
                    Gap = 16, ContentAnchor = Anchor.MiddleAcross,
                    Content =
                    [
                        new Disc(Icons.Star, freeTint).As(out sign),
                        new Column
                        {
                            Gap = 0, Grow = 1,
                            Content =
                            [
                                new Text("", Look.BodyStrong) { Name = "Title" }.As(out title),
                                new Text("", Look.Small) { Name = "DaysRemaining" }.As(out daysRemaining),
                            ],
                        },
                    ],
                },
                new Text("", Look.Section) { Name = "Level", Margin = (0, 12, 0, 0) }.As(out level),
                new Platform.ProgressBar { Name = "XPBar" }.As(out bar),
                new Row
                {
                    Name = "NextReward", Gap = 16, ContentAnchor = Anchor.MiddleAcross, Margin = (0, 16, 0, 0),
                    Content =
                    [
                        new Image { WaitsForPicture = true, Name = "Rewards1", Width = 64, Height = 64 }.As(out reward),
                        new Column
                        {
                            Gap = 0, Grow = 1,
                            Content =
                            [
                                new Text("", Look.Small with { Size = 20 }) { Name = "NextRewardTitle" }.As(out nextRewardTitle),
                                new Text("", Look.SmallStrong) { Name = "Title", MaxLines = 2 }.As(out rewardTitle),
                            ],
                        },
                        new Icon(Icons.Lock, Look.Premium) { Name = "LockIcon" }.As(out lockIcon),
                    ],
                },
            ],
        });
        // Hidden hands back the badge itself, so the field is set in the same step; Show brings it
        // out when rewards are waiting.
        AddChild(unclaimed = new Badge("") { Name = "UnclaimedText", Anchor = Anchor.BottomLeft }.Hidden());
    }

    public void Show(UsersBattlePass pass)
    {
        bool isLast = pass.Level >= LastLevel;
        // The level serves as the index into the table. At level 49 entry 50 is read; at 50
        // nothing is, and next is null, as it is when the table is missing or too short.
        BattlePassLevel? next = isLast ? null : StaticData.BattlePassData?.ElementAtOrDefault(pass.Level + 1);
        Colour tint = pass.IsPremium ? premiumTint : freeTint;
        sign.Colour = sign.Icon.Colour = tint;
        // Runs from the tint to the same tint mixed with 30% white.
        bar.Fill = Fill.Across(tint, Colour.Lerp(tint, Colour.White, 0.3f));
        bar.Value = ShareOfLevel(pass);

        title.Value = Upper(pass.IsPremium ? "zavo-season-pass-gold" : "zavo-season-pass");
        daysRemaining.Value = CustomerDataController.Instance.GetBattlePassEndDate();
        // The number goes in before the capitals: afterwards the text would hold {NUMBER} and the
        // replacement would find nothing.
        level.Value = Translation.GetText("zavo-level").Replace("{Number}", $"{pass.Level}").ToUpperInvariant();
        nextRewardTitle.Value = Upper("next-reward");
        // The last level comes first, then the free reward's name. A level without a free reward,
        // or one that isn't in the table, falls through to the general words for a premium reward.
        rewardTitle.Value = isLast ? Upper("random-reward") : next?.FreeReward?.GetName() ?? Upper("premium-reward");

        // The lock is for users without premium, where the next level holds a premium reward or
        // the last level is reached.
        lockIcon.SetActive(!pass.IsPremium && (isLast || next?.PremiumReward != null));
        // On the last level next is null too, so the line below loads no picture. Otherwise the
        // free reward's picture goes before the premium one.
        reward.SetActive(!isLast);
        (next?.FreeReward ?? next?.PremiumReward)?.GetImage(reward);

        int waiting = ZavoController.Zavoaccount.UserHasUnclaimedSeasonPassRewards();
        // Set both ways, so the badge goes again once everything has been claimed.
        unclaimed.SetActive(waiting > 0);
        unclaimed.Label.Value = Upper("zavo-unclaimed-rewards");
    }

    /// <summary>
    /// Progress within the level: with 1300 XP, 1000 accumulated and 400 required it is 300 / 400 =
    /// 0.75. The pattern catches a missing entry and a requirement of zero, which would divide by
    /// zero, and gives 0. The cast comes before the division, which would otherwise drop the
    /// fraction.
    /// </summary>
    private static float ShareOfLevel(UsersBattlePass pass) =>
        StaticData.BattlePassData?.ElementAtOrDefault(pass.Level) is { XPRequired: > 0 } now
            ? (float)(pass.XP - now.XPAccumlated) / now.XPRequired
            : 0;

    private static string Upper(string key) => Translation.GetText(key).ToUpperInvariant();
}
