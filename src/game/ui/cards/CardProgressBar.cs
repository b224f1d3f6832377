using static Zavo.CardConstants;

namespace Zavo;

/// <summary>How far a card is from its next level.</summary>
public sealed class CardProgressBar : Component
{
    private static readonly Colour progressColour = new(0.07262372f, 0.8051831f, 0.9056604f);
    private static readonly Colour completeColour = new(0, 1, 0), maxLevelColour = new(0.5f, 0.5f, 0.5f);

    private float maxAmount, currentAmount;

    private Image progressBar => (Image)Object;

    private Image levelArrow => Object.Find<Image>("ArrowUp")!;

    public void InitProgressBar(float max, float current, CardSize cardSize, bool atMaxLevel)
    {
        (maxAmount, currentAmount) = (max, current);
        progressBar.SetActive(true);
        progressBar.Colour = progressColour;
        ResetFillAmount();
        if (cardSize is CardSize.Large or CardSize.LargeWorldClass)
            StartFillAnimation();
        else if (cardSize == CardSize.Small)
            ShowFillAmount();

        bool isFull = currentAmount >= maxAmount;
        if (isFull && atMaxLevel)
        {
            GreyOutMaxLevel();
            levelArrow.SetActive(false);
            return;
        }
        if (isFull)
            progressBar.Colour = completeColour;
        levelArrow.Colour = progressBar.Colour;
        levelArrow.SetActive(true);
    }

    public void ShowFillAmount() => progressBar.FillAmount = currentAmount / maxAmount;

    public void ResetFillAmount() => progressBar.FillAmount = 0;

    public void GreyOutMaxLevel() => progressBar.Colour = maxLevelColour;

    public void StartFillAnimation() => Helpers.StartPlayerCardFillProgress(this);

    public IEnumerable<Wait> FillProgressBar()
    {
        float target = Math.Min(currentAmount / maxAmount, 1);
        while (IsAlive && progressBar.FillAmount < target)
        {
            yield return Wait.EndOfFrame;
            progressBar.FillAmount += target * Clock.Delta;
        }
    }
}
