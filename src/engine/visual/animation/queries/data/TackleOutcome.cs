/*
 * Lists how a tackle ends, with WonOrLost standing for either result.
 */
namespace VisualEngine;

public enum TackleOutcome { Avoided, Won, Lost, WonOrLost }
