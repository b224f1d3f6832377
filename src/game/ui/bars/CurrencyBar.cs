namespace Zavo;

/// <summary>What the user owns of both currencies. A change is counted through.</summary>
public sealed partial class CurrencyBar : MenuPart
{
    public enum CurrencyType { Cash, Credits }

    private const string CommunitySetting = "communityAddress";
    private const float duration = 2;

    public void NavigateToScreen(UIConstants.Screen screenID)
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(screenID);
    }

    /// <summary>Where the community talks, if there is such a place; else the game's own form.</summary>
    private static void LeaveFeedback()
    {
        if (!WebPage.Open(Settings.GetText(CommunitySetting)))
            Events.Emit(new LeaveFeedbackModalOpts());
    }

    public void UpdateUsersMoneyValue(CurrencyValueChanged changed)
    {
        Show(cashText, ZavoController.Zavoaccount.ZavoCash, changed.cashChanged);
        Show(creditsText, ZavoController.Zavoaccount.ZavoCredits, changed.creditsChanged);
    }

    /// <summary>Counts a figure to its new value while it beats twice.</summary>
    public IEnumerable<Wait> AnimateBalance(long targetBalance, long startBalance, Text balanceText)
    {
        Pulse(balanceText);
        for (float elapsed = 0; elapsed < duration;)
        {
            elapsed += Clock.Delta;
            float share = Math.Clamp(elapsed / duration, 0, 1);
            long value = (long)MathF.Round(startBalance + (targetBalance - startBalance) * share);
            if (targetBalance < startBalance ? value < targetBalance : value > targetBalance)
                break;
            Write(balanceText, value);
            yield return Wait.EndOfFrame;
        }
        Write(balanceText, targetBalance);
    }

    protected override void OnEnabled()
    {
        Write(cashText, ZavoController.Zavoaccount.ZavoCash);
        Write(creditsText, ZavoController.Zavoaccount.ZavoCredits);
        HearWhileShown<CurrencyValueChanged>(UpdateUsersMoneyValue);
    }

    protected override void OnDisabled() => StopAllRoutines();

    private void Show(Text text, long balance, long change)
    {
        if (change == 0)
            Write(text, balance);
        else
            StartRoutine(AnimateBalance(balance, balance + change, text));
    }

    private static void Pulse(Text text)
    {
        const float Beat = duration * 0.25f;
        Tween.Sequence(
            () => text.ScaleTo(1.2f, Beat), () => text.ScaleTo(1, Beat), () => text.ScaleTo(1.2f, Beat),
            () => text.ScaleTo(1, Beat));
    }

    private static void Write(Text text, long amount) => text.Value = Writing.Whole(amount);
}
