/*
 * Tells kinds of tackle apart; an unset field reads as Normal.
 */
namespace VisualEngine;

public enum TackleType { Normal, Header, Slide }
