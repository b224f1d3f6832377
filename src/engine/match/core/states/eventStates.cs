/*
 * A label that each cPersonEvent carries to the person it wakes.
 */
namespace ME;

public enum eventStates { NONE, CIRCLE_TEST, RUN }
