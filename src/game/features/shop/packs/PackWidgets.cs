using static Zavo.CardConstants;

namespace Zavo;

/// <summary>What the stage and the dialogs that hand something over have in common.</summary>
public static class PackWidgets
{
    public static Button SkipButton(Action skip) => new QuonButton(Translation.GetText("zavo-skip"), clicked: skip)
    {
        Name = "SkipButton", Anchor = Anchor.BottomRight, Margin = (Look.PageMargin, 48), MinWidth = 200, IsFirstFocus = true,
    };

    public static Button CollectButton(Action collect)
    {
        var button = new QuonButton(Translation.GetText("zavo-pack-collect"), ButtonKind.Main, clicked: collect)
        {
            Name = "CollectButton", Anchor = Anchor.BottomCentre, Margin = 48, Width = 480, Height = 88, IsFirstFocus = true,
        };
        button.Label.Name = "ButtonText";
        return button;
    }

    /// <summary>Lets a button slide in, ready for the Enter key.</summary>
    public static void Offer(Button button)
    {
        button.Hidden(false).Arrive();
        button.Focus();
    }

    /// <summary>The light that suits a card.</summary>
    public static Colour LightOf(PlayerCardType type) =>
        PackFireParticleEffect.ColourOf(PackOpeningSceneController.StageColourOf(type))!.Value;
}
