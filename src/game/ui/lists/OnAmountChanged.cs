/*
 * Hands the amount from MoneyValueEditor.UpdateValue to the editor's owner.
 */
namespace Zavo;

public delegate void OnAmountChanged(double amount);
